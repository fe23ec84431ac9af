using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Tells where on the board the dice of each camp place lie.</summary>
public interface ICampPlaceTransformsProvider
{
    Transform? GetTransformOfDicePlace(CampPlaceType type, int index);
    void SetDiceSpacesVissibility(bool visible);
}

/// <param name="DicePositions">One marker for each die, in the order of the place's slots.</param>
public sealed record CampPlaceListElement(CampPlaceType Type, IReadOnlyList<Transform> DicePositions);

public sealed class CampPlaceTransformsProvider : Component, ICampPlaceTransformsProvider
{
    public List<CampPlaceListElement> PlaceList { get; } = [];

    /// <summary>Where the cards of locations lie on the map.</summary>
    public IReadOnlyList<Transform> MapCards { get; set; } = [];

    /// <summary>Holds the marks on the ground where dice may lie.</summary>
    public SceneObject DiceSpacesContainer { get; set; } = null!;

    public Transform? GetTransformOfDicePlace(CampPlaceType type, int index) =>
        PlaceList.Find(place => place.Type == type)?.DicePositions.ElementAtOrDefault(index);

    public void SetDiceSpacesVissibility(bool visible) => DiceSpacesContainer.SetActive(visible);
}

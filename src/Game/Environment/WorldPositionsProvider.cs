using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

public enum WorldPlaceType { CreaturesCardsLine, Graveyard, Durodadodi, Firewood }

/// <summary>Tells where on the board the cards and the fire's display are.</summary>
public interface IWorldPositionsProvider
{
    Transform? GetWorldPlaceTransform(WorldPlaceType type);
}

public sealed record WorldPositionElement(WorldPlaceType PlaceType, Transform Transform);

public sealed class WorldPositionsProvider : Component, IWorldPositionsProvider
{
    static readonly (WorldPlaceType Type, Vector3 Place)[] Places =
    [
        (WorldPlaceType.CreaturesCardsLine, new(-2.22f, 0, -0.35f)),
        (WorldPlaceType.Graveyard, Graveyard.CardsPlace),
        (WorldPlaceType.Durodadodi, BossPlace.CardsPlace),
        (WorldPlaceType.Firewood, new(-1.28f, 0, -4.3f)),
    ];

    public List<WorldPositionElement> PlaceList { get; } = [];

    public static WorldPositionsProvider Build()
    {
        var provider = new SceneObject("World places").Add<WorldPositionsProvider>();
        foreach (var (type, place) in Places)
        {
            var marker = new SceneObject(type.ToString(), provider.Owner);
            marker.Transform.Position = place;
            provider.PlaceList.Add(new WorldPositionElement(type, marker.Transform));
        }
        return provider;
    }

    public Transform? GetWorldPlaceTransform(WorldPlaceType type) => PlaceList.Find(place => place.PlaceType == type)?.Transform;
}

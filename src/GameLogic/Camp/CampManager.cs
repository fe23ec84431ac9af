/*
 * Holds the six shared camp places by type and hands itself to each of them as the provider that
 * says whether dice values matter. Initialize must run before a rune's value is asked for, because
 * Vanquish and Seal read theirs from the game model. MarkRunesAsActivated sets the flag for woken
 * runes and Upkeep clears it.
 */
namespace Movra.Logic.Camp;

public class CampManager : ICampManager, IPlaceValidationStateProvider
{
    [Saved] readonly Dictionary<CampPlaceType, ICampPlace> campLocations;
    [Saved] bool _arePlacesRequirementsActive = true;
    [Saved] IGameModel _gameModel = null!;
    [Saved] bool _wereRunesActivated;

    public CampManager() => campLocations = new()
    {
        [CampPlaceType.ChopWood] = new ChopWoodCampPlace(this),
        [CampPlaceType.Heal] = new HealCampPlace(this),
        [CampPlaceType.CheckMap] = new CheckMapCampPlace(this),
        [CampPlaceType.ScoutAhead] = new ScoutAheadCampPlace(this),
        [CampPlaceType.Equip] = new EquipCampPlace(this),
        [CampPlaceType.Runes] = new RunesCampPlace(this),
    };

    public void Initialize(IGameModel gameModel) => _gameModel = gameModel;

    /// <summary>
    /// Gives null for Invalid, which has no entry.
    /// </summary>
    public ICampPlace? GetCampPlace(CampPlaceType type) => campLocations.GetValueOrDefault(type);

    public void RemoveAllDices()
    {
        foreach (var place in campLocations.Values)
            place.RemoveAllDices();
    }

    public bool ArePlacesRequirementsActive => _arePlacesRequirementsActive;

    public void SetPlacesRequirementsActive(bool active) => _arePlacesRequirementsActive = active;

    /// <summary>
    /// Bolster has an effect although its value below is 0; the others need at least one matching
    /// card.
    /// </summary>
    public bool HasRuneAnyEffect(RuneType rune) => rune == RuneType.Bolster || GetValueRelatedTo(rune) > 0;

    public int GetValueRelatedTo(RuneType rune) => rune switch
    {
        RuneType.Vanquish => _gameModel.Horde.CardsCount,
        RuneType.Seal => _gameModel.Graveyard.FindCreatureCardsWithTag(TagType.Durodadodi).Count,
        _ => 0,
    };

    public bool WereRunesActivated => _wereRunesActivated;

    public void MarkRunesAsActivated() => _wereRunesActivated = true;

    public void Upkeep() => _wereRunesActivated = false;
}

using Movra.Logic;
using Movra.Logic.Camp;

namespace Movra.Game.View;

/// <summary>What the tiles of the camp ask of a die, as short as it fits on them.</summary>
static class CampRequirements
{
    /// <summary>For what an adventurer alone can do.</summary>
    public static string Of(Adventurer adventurer) =>
        adventurer.SpecialActionPlace is HealSpecialActionPlace { AreRequirementsActive: true }
            ? $"{HealSpecialActionPlace.MIN_REQUIRED_DICE_VALUE}+"
            : "";

    /// <summary>Empty for a tile that takes any die.</summary>
    public static string Of(CampPlaceType type, int index, ICampManager camp,
        IReadOnlyDictionary<RuneType, Dice>? softUsedRunes) => type switch
        {
            _ when camp is IPlaceValidationStateProvider { ArePlacesRequirementsActive: false } => "",
            CampPlaceType.Runes => softUsedRunes is { Count: > 0 } ? $"{softUsedRunes.First().Value.Value}" : "",
            CampPlaceType.Heal => $"{HealCampPlace.HEAL_REQUIRED_DICE_VALUE}",
            CampPlaceType.CheckMap => $"{CheckMapCampPlace.CHECK_MAP_MINIMAL_VALUE}+",
            CampPlaceType.ScoutAhead when index > 0 =>
                camp.GetCampPlace(type)!.GetDiceAtPlace(index - 1) is { } before ? $"{before.Value + 1}+" : ">",
            _ => "",
        };
}

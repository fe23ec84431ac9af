using Movra.Game;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Tests;

/// <summary>The keys that are made from the game's data, which no compiler sees.</summary>
public class TextsTests
{
    static IEnumerable<string> Terms()
    {
        var data = GameData.Regular;
        var set = data.CreatureCardDataSet;
        foreach (var creature in (CreatureCardData[])[.. set.GetListCopyOfSet, .. set.GetListCopyOfAlwaysPresent, .. set.GetListCopyOfDurodadodi])
            yield return $"CreatureCards/LKey_{creature.Name}";
        foreach (var location in data.LocationCardDataSet.Set)
            yield return $"Locations/LKey_{location.Name}";
        foreach (var adventurer in data.AdventurerDataSet.Set)
            foreach (var part in (string[])["", "_Desc", "_Camp", "_CampDesc"])
                yield return $"Adventurers/LKey_{adventurer.Name}{part}";
        foreach (var card in Enum.GetValues<AbilityCardType>().Where(card => card != AbilityCardType.NoType))
            foreach (var part in (string[])["", "_Desc"])
                yield return $"AbilityCards/LKey_{card}{part}";
        foreach (var power in Enum.GetValues<CreaturePowerType>().Where(power => power != CreaturePowerType.Empty))
            yield return $"CreatureCards/LKey_Power_{power}";
        foreach (var power in Enum.GetValues<LocationPowerType>().Where(power => power != LocationPowerType.Empty))
            yield return $"Locations/LKey_{power}_Desc";
        foreach (var perk in Enum.GetValues<PerkType>().Where(perk => perk != PerkType.NoType))
            yield return $"Perks/LKey_{perk}";
        foreach (var tag in Enum.GetValues<TagType>().Where(tag => tag != TagType.NoType))
            yield return $"CreatureCards/LKey_Tag_{tag}";
        foreach (var timing in Enum.GetValues<PowerTiming>().Where(timing => timing != PowerTiming.None))
            yield return $"CreatureCards/LKey_Power_Timing_{timing}";
    }

    [Fact]
    public void Everything_in_the_game_has_a_text() =>
        Assert.DoesNotContain(Terms(), term => term.GetTranslation().Length == 0);

    [Fact]
    public void Terms_can_be_read_by_name()
    {
        Assert.Equal("Victory", ScriptLocalization.Game.LKey_Victory);
        Assert.Equal("Loading...", ScriptLocalization.Core.LKey_Core_Loading___);
        Assert.Equal("Normal", LocalizationHelper.GetDifficultyLevel(DifficultyLevel.Normal));
        Assert.Equal("<size=125%><color=#8A6A43><icon=UI/Reveal></color></size> Steals a die.", PowerText(PowerTiming.Reveal));
        Assert.Equal("Steals a die.", PowerText(PowerTiming.None));

        static string PowerText(PowerTiming timing) => LocalizationHelper.GetCreaturePowerTranslation(timing, "LKey_Power_Bandit");
    }
}

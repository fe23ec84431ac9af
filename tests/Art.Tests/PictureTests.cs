using System.Text.RegularExpressions;
using Movra.Art.Catalogue;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Platform;

namespace Movra.Tests;

public class PictureTests
{
    /// <summary>The names that are made from the game's data, or asked for by it.</summary>
    static IEnumerable<string> AskedFor()
    {
        var data = GameData.Regular;
        var creatures = data.CreatureCardDataSet;
        foreach (var creature in creatures.Regular)
            yield return $"Creature/{creature.Name}";
        yield return "Creature/Summons";
        foreach (var boss in creatures.GetListCopyOfDurodadodi)
            yield return $"Boss/{boss.Name}";
        foreach (var location in data.LocationCardDataSet.Set)
            foreach (var part in (string[])["", "_Wide"])
                yield return $"Location/{location.Name}{part}";
        foreach (var adventurer in data.AdventurerDataSet.Set)
        {
            foreach (var pose in (string[])["Image", "Victory", "Defeated", "Horizontal", "Portrait", "DeadPortrait"])
                yield return $"Adventurer/{adventurer.Name}{pose}";
            foreach (var ability in adventurer.AbilityCardTypes)
                yield return $"Ability/{$"{ability}".Split('_')[^1]}";
        }
        foreach (var name in (string[])[
            .. NamesOf<TagType>("Tag"), .. NamesOf<PerkType>("Perk"), .. NamesOf<CampPlaceType>("CampPlace"), .. NamesOf<RuneType>("Rune"),
            .. NamesOf<CampAdventurerSpecialActionType>("CampAction"), .. NamesOf<PowerTiming>("UI")])
            yield return name;
        foreach (Match picture in Regex.Matches(Assets.Text("Game Data/Rulebook")!, "\"image\": \"(.+?)\""))
            yield return picture.Groups[1].Value;
        foreach (var difficulty in Enum.GetValues<DifficultyLevel>().Where(difficulty => difficulty > 0))
            yield return $"MenuAtlas/bg_difficulty_{$"{difficulty}".ToLowerInvariant()}";
    }

    static IEnumerable<string> NamesOf<T>(string atlas) where T : struct, Enum =>
        Enum.GetNames<T>().Skip(1).Select(name => $"{atlas}/{name}");

    [Fact]
    public void Everything_that_the_game_shows_is_drawn() =>
        Assert.Empty(AskedFor().Except(Drawing.All.Select(drawing => $"{drawing.Atlas}/{drawing.Name}")));

    [Fact]
    public void No_two_pictures_have_the_same_name() =>
        Assert.DoesNotContain(Drawing.All.CountBy(drawing => $"{drawing.Atlas}/{drawing.Name}".ToLowerInvariant()), name => name.Value > 1);
}

/*
 * Checks texts whose keys are put together at run time, where a misspelt or missing key would only
 * show as an empty text. Terms builds the keys from the card sets and enums, and one test asks for
 * the translation of each. Notes of ability cards depend on the state of a game, so they are
 * gathered by playing random games instead. The other tests read named terms, the tutorial's notes
 * for translators, the rulebook and the credits.
 */
using Movra.Game;
using Movra.Game.Credits;
using Movra.Game.Rulebook;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;
using Movra.Platform;
using static Movra.Game.Tutorial.TutorialSpeakerType;

namespace Movra.Tests;

/// <summary>The keys that are made from the game's data, which no compiler sees.</summary>
public class TextsTests
{
    /// <summary>
    /// Yields keys of the form category/LKey_name, such as AbilityCards/LKey_Wizard_02_Shockbolt
    /// and the same with _Desc. New cards in the sets and new enum members are covered without a
    /// change here.
    /// </summary>
    static IEnumerable<string> Terms()
    {
        var data = GameData.Regular;
        var set = data.CreatureCardDataSet;
        // The Durodadodi are kept in a list apart from the regular creatures, so both are joined.
        foreach (var creature in set.Regular.Concat(set.GetListCopyOfDurodadodi))
        {
            yield return $"CreatureCards/LKey_{creature.Name}";
            // A power's key brings its own LKey_ start, as in LKey_Power_Bandit, so none is added.
            foreach (var power in CreaturePowers.Of(creature))
                yield return $"CreatureCards/{power.LocalizationKey}";
        }
        foreach (var location in data.LocationCardDataSet.Set)
            foreach (var part in (string[])["", "_Desc"])
                yield return $"Locations/LKey_{location.Name}{part}";
        foreach (var adventurer in data.AdventurerDataSet.Set)
            foreach (var part in (string[])["", "_Desc", "_Camp", "_CampDesc"])
                yield return $"Adventurers/LKey_{adventurer.Name}{part}";
        // NoType stands for the absence of a card and has no text, so it is left out; the enums
        // below are filtered likewise.
        foreach (var card in Enum.GetValues<AbilityCardType>().Where(card => card != AbilityCardType.NoType))
            foreach (var part in (string[])["", "_Desc"])
                yield return $"AbilityCards/LKey_{card}{part}";
        foreach (var perk in Enum.GetValues<PerkType>().Where(perk => perk != PerkType.NoType))
            yield return $"Perks/LKey_{perk}";
        foreach (var tag in Enum.GetValues<TagType>().Where(tag => tag != TagType.NoType))
            yield return $"CreatureCards/LKey_Tag_{tag}";
        foreach (var timing in Enum.GetValues<PowerTiming>().Where(timing => timing != PowerTiming.None))
            yield return $"CreatureCards/LKey_Power_Timing_{timing}";
        // Achievements are only numbered, with two digits and spaces in the key, as in
        // "LKey_Achievement Title 01". Anyone who adds a thirty-sixth has to raise this bound.
        for (var achievement = 1; achievement <= 35; achievement++)
            foreach (var part in (string[])["Title", "Description"])
                yield return $"Core/LKey_Achievement {part} {achievement:00}";
    }

    [Fact]
    public void Everything_in_the_game_has_a_text() =>
        Assert.DoesNotContain(Terms(), term => term.GetTranslation().Length == 0);

    /// <summary>In two games that all adventurers have a part in.</summary>
    [Fact]
    public void What_ability_cards_have_to_say_has_a_text()
    {
        var notes = new HashSet<AbilityNote>();
        // Each seed fixes both the game's setup and the player's choices. If either is drawn
        // differently one day, other seeds may be needed for all adventurers to take part.
        foreach (var seed in (int[])[14, 15])
        {
            var game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed);
            var player = new RandomPlayer(seed);
            // A game ends when no legal move is left. Notes are collected before each move,
            // because a card may have something to say only in passing; cards without a note give
            // null, which OfType drops.
            while (LegalMoves.Find(game) is { Count: > 0 } moves)
            {
                notes.UnionWith(game.AbilityCardsManager.AllCards.Select(card => card.GetNote(game)).OfType<AbilityNote>());
                game.PerformAction(player.Choose(game, moves));
            }
        }
        // Assert.All passes on an empty set, so without this line a run that finds no notes would
        // prove nothing.
        Assert.NotEmpty(notes);
        Assert.All(notes, note => Assert.NotEmpty($"Game/LKey_{note.Name}".GetTranslation()));
    }

    [Fact]
    public void Terms_can_be_read_by_name()
    {
        Assert.Equal("Victory", ScriptLocalization.Game.LKey_Victory);
        Assert.Equal("Loading...", ScriptLocalization.Core.LKey_Core_Loading___);
        Assert.Equal("Normal", LocalizationHelper.GetDifficultyLevel(DifficultyLevel.Normal));

        var (sign, power) = (ScriptLocalization.CreatureCards.LKey_Power_Timing_Reveal, ScriptLocalization.CreatureCards.LKey_Power_Bandit);
        // The sign of the timing stands directly before the power's name; for None, the name comes
        // alone.
        Assert.Equal(sign + power, LocalizationHelper.GetCreaturePowerTranslation(PowerTiming.Reveal, "LKey_Power_Bandit"));
        Assert.Equal(power, LocalizationHelper.GetCreaturePowerTranslation(PowerTiming.None, "LKey_Power_Bandit"));
    }

    [Fact]
    public void Translators_are_told_who_speaks_in_the_tutorial()
    {
        var file = new ByteReader(Assets.Text("texts/Tutorial")!);
        var notes = new Dictionary<string, string>();
        // The first call passes over the heading row, and the loop then reads until there are no
        // rows left. The key is in the second column and the note in the third, which a row may
        // lack.
        for (file.ReadCSV(); file.ReadCSV() is { } row;)
            notes[row[1]] = row.Count > 2 ? row[2] : "";

        // Ids without a dialog set are skipped. A dialog whose text has no row in the file fails
        // too, as the dictionary throws on an unknown key.
        foreach (var dialog in Enum.GetValues<TutorialDialogSetId>().SelectMany(id => TutorialDialogSet.GetSetForId(id)?.RemainingDialogs ?? []))
            Assert.StartsWith(dialog.Speaker is NoSpeakerLeft or NoSpeakerRight ? "Nobody" : $"{dialog.Speaker}, a ", notes[$"{dialog.Text}"]);
    }

    [Fact]
    public void The_rulebook_and_the_credits_are_complete()
    {
        var chapters = Assets.Load<RulebookChapterSet>("Game Data/Rulebook")!.GetListCopyOfSet;
        Assert.NotEmpty(chapters);
        Assert.All(chapters, chapter => Assert.False(chapter.Title.IsEmpty));
        // The pattern also refuses an entry that is null.
        Assert.All(chapters.SelectMany(chapter => chapter.Content),
            entry => Assert.True(entry is { Title.IsEmpty: false, Text.IsEmpty: false }));

        var credits = Assets.Load<CreditsEntitySet>("Game Data/Credits")!.GetListCopyOfSet;
        Assert.NotEmpty(credits);
        Assert.All(credits, entry => Assert.True(entry.Role.Length > 0 && entry.Names.Count > 0));
    }
}

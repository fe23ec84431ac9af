/*
 * Checks when the notes about new achievements appear at the table. Notes wait while the player
 * has a choice to make, then come one after the other in the order of unlocking. At the end of the
 * game they make way for the title and come back further to the right. The tests unlock
 * achievements through the shared manager, advance frames and read the title, which is empty while
 * nothing is told.
 */
using Movra.Game;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

public class AchievementNotesTests : TableTest
{
    [Fact]
    public void A_new_achievement_is_told_when_no_choice_waits()
    {
        Open();
        PlayTo<SelectAdventurerToRestEAD>();
        var achievements = PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsController;
        achievements.UnlockAchievementWithKeyName(AchievementController.Achievements.DEAL_100_DAMAGE);
        achievements.UnlockAchievementWithKeyName(AchievementController.Achievements.REACH_ZERO_FIREWOOD_LEVEL);
        var notes = Scenes.FindAll<AchievementNotes>()[0];
        Frames(50, FrameLength);
        // Fifty frames would be enough for a note to appear, so the silence is due to the waiting
        // choice.
        Assert.Equal("", notes.Title);

        PlayTo<VirtualCampPhaseEAD>();
        Frames(5, FrameLength);
        Assert.Equal("Bruises", notes.Title);
        // By now the first note has run out and the second has followed. Another sixty frames end
        // that one too.
        Frames(60, FrameLength);
        Assert.Equal("Cold Ashes", notes.Title);
        Frames(60, FrameLength);
        Assert.Equal("", notes.Title);
    }

    [Fact]
    public void What_is_told_when_the_game_ends_leaves_the_title_free()
    {
        Open();
        PlayTo<VirtualCampPhaseEAD>();
        PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsController
            .UnlockAchievementWithKeyName(AchievementController.Achievements.DEAL_100_DAMAGE);
        var notes = Scenes.FindAll<AchievementNotes>()[0];
        Frames(5, FrameLength);
        var before = Place();
        Game.Timeline.AddEAD(new GameOverEAD(TestGame.Player, isVictory: true));
        Frames(1, FrameLength);
        // The game's end takes the note away within a single frame.
        Assert.Equal("", notes.Title);
        State.OnTutorialNextClicked();
        // The wait is bounded, so a note that never returns fails the assertion instead of hanging
        // the test.
        for (var frame = 0; frame < 300 && notes.Title == ""; frame++)
            Frames(1, FrameLength);
        Assert.Equal("Bruises", notes.Title);
        Assert.True(Place() > before);

        // The left edge of the panel, in world units.
        float Place() => notes.Owner.Find("Panel")!.Rect.ToWorld(0, 0).X;
    }
}

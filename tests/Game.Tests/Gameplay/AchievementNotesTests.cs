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
        Assert.Equal("", notes.Title);

        PlayTo<VirtualCampPhaseEAD>();
        Frames(5, FrameLength);
        Assert.Equal("Bruises", notes.Title);
        Frames(60, FrameLength);
        Assert.Equal("Cold Ashes", notes.Title);
        Frames(60, FrameLength);
        Assert.Equal("", notes.Title);
    }
}

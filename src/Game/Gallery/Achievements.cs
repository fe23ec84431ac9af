/*
 * Fills the stage with a scrolling list of achievements, then plays one notice as a demonstration.
 * Build only defers Fill, which takes the refreshed list from the statistics manager and has
 * AddRow lay out each entry. The same list then supplies the achievement for the notice.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Every achievement with its texts, won and still to be won, and how the game tells of a new one.</summary>
static class Achievements
{
    const float Coin = 56, Height = 64;

    public static void Build(SceneObject stage) => Routines.After(0, () => Fill(stage), linkedTo: stage);

    /// <summary>The manager only comes to life when the scene stands.</summary>
    static void Fill(SceneObject stage)
    {
        var all = PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsController.GetRefreshedAchievementList();
        var list = Ui.ScrollView(stage);
        list.Rect.Fill(24, 60, 24, 24);
        foreach (var achievement in all)
            AddRow(list.Content.Owner, achievement);
        var notes = AchievementNotes.Build();
        // The steps use the fourteenth entry, so the list must hold at least that many. They wait
        // first for its title to appear and then for the title to become empty.
        Steps.On(stage)
            .Do("a new one", () => notes.Add(all[13]))
            .Until("it is told", () => notes.Title == all[13].GetLocalizedTitle())
            .Until("it is gone", () => notes.Title.Length == 0);
    }

    static void AddRow(SceneObject list, Achievement_core achievement)
    {
        var row = Ui.Row(list, achievement.achievementKeyName, spacing: 16).Sized(height: Height);
        Ui.Picture(row, "Achievements/ic_A_01").Sprite = Sprites.Get(achievement.GetUnlockedSprite()!);
        Ui.Picture(row, "Achievements/ic_A_01").Sprite = Sprites.Get(achievement.GetLockedSprite()!);
        // This has to run before the text column is added, or the loop would force the texts into
        // 56 by 56 too.
        foreach (var picture in row.Transform.Children)
            picture.Owner.Sized(Coin, Coin);
        var texts = Ui.Column(row, "Texts", spacing: 0).Growing();
        Ui.Heading(texts, achievement.GetLocalizedTitle(), 22);
        Ui.Text(texts, achievement.GetLocalizedDescription(), 17);
    }
}

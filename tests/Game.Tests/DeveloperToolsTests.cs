/*
 * Checks the developers' tools inside a running engine: the log window, the tools panel,
 * screenshots, the grey conversion of pixels and the start at a chosen tutorial chapter. The
 * interface tests build a tool, let frames pass, click buttons found by the name of their object
 * and then look for exact label texts. The logger, the display and the chosen chapter are static
 * state that outlives a test, so they are put back afterwards.
 */
using Game.DebugTools;
using Movra.ControllersAndViews;
using Movra.DeveloperTools;
using Movra.Game;
using Movra.Game.DebugTools;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Tutorial;
using Movra.Platform;
using SkiaSharp;

namespace Movra.Tests;

public sealed class DeveloperToolsTests : FocusTest
{
    public override void Dispose()
    {
        // The logger is static, so its mode and collected lines would otherwise reach the next
        // test.
        DebugLogger_core.SavingLogsMode = SaveLogsMode_core.DISABLED;
        DebugLogger_core.GetLogs(TestingDeveloper.NoTests).Clear();
        base.Dispose();
    }

    [Fact]
    public void The_log_shows_its_newest_lines_and_those_that_follow()
    {
        Devices.Display = new NoDisplay { DotsPerInch = 200 };
        DevLogger_core.CreateDevLogger();
        for (var line = 0; line < 50; line++)
            DebugLogger_core.Log($"line {line}.");
        Frames(2);
        var button = Button("Show Logs");
        // The button grows with the density: 180 by 80 at 200 dots per inch, twice the 90 by 40 it
        // gets when the density is 0.
        Assert.Equal((180, 80), (button.Rect.Width, button.Rect.Height));
        Click(button);
        Frames(2);
        Assert.True(IsSeen("line 49."));
        Assert.False(IsSeen("line 3."));
        // Logged while the window is open, so it must appear without opening the window again.
        DebugLogger_core.Log("one more");
        Frames(2);
        Assert.True(IsSeen("one more"));
        Click(Button("Hide Logs"));
        Assert.False(IsSeen("one more"));
        Devices.Display = new NoDisplay();
    }

    [Fact]
    public void The_log_opens_also_on_a_screen_whose_inches_nobody_knows()
    {
        // A density of 0 means unknown. The button must still get a usable size instead of
        // shrinking to nothing.
        Devices.Display = new NoDisplay { DotsPerInch = 0 };
        DevLogger_core.CreateDevLogger();
        Frames(2);
        var button = Button("Show Logs");
        Assert.Equal((90, 40), (button.Rect.Width, button.Rect.Height));
        Click(button);
        Assert.NotNull(Button("Hide Logs"));
        Devices.Display = new NoDisplay();
    }

    [Fact]
    public void Everything_is_at_hand_in_the_panel()
    {
        DeveloperOverlay.Build();
        Frames(1);
        Click(Button("Tools"));
        Frames(300);
        Assert.True(IsSeen("50 FPS"));
        Assert.True(IsSeen("FPS: 50"));

        Click(Button("All cards"));
        Frames(3);
        var creatures = GameData.Regular.CreatureCardDataSet;
        // Two views come on top of one for each regular creature and each card of the second list,
        // so this count follows the card data.
        Assert.Equal(2 + creatures.Regular.Count + creatures.GetListCopyOfDurodadodi.Count, Scenes.FindAll<DEBUG_CardViewInUI>().Count);
        Assert.True(IsSeen("EMPTY SLOT"));

        var scale = Scenes.FindAll<UIScaleSetterView>()[0];
        // A scale of 1.25 must survive the way to the normalized value and back within 0.001,
        // while 3 becomes exactly 0.
        Assert.Equal(1.25f, scale.getUIScaleFromNormalizedValue(scale.getUIScaleNormalizedValue(1.25f)), 0.001f);
        Assert.Equal(0, scale.getUIScaleNormalizedValue(3));

        Click(Button("Report"));
        Assert.True(LoadingPopUpWindow_core.IsAnyInstanceVisible);
        FramesUntil(() => !LoadingPopUpWindow_core.IsAnyInstanceVisible);
        Assert.False(LoadingPopUpWindow_core.IsAnyInstanceVisible);
    }

    [Fact]
    public void A_key_takes_pictures_one_after_the_other()
    {
        var taker = new SceneObject("Screenshots").Add<ScreenShotTaker_core>();
        // With two takers in the scene, one key press must still give one picture: the two presses
        // below leave two files, not four.
        new SceneObject("Second").Add<ScreenShotTaker_core>();
        Frames(1);
        Push(Key.F12);
        taker.superSize = 2;
        Push(Key.PrintScreen);
        // The file system promises no order, so the names are sorted before they are compared.
        var files = Directory.GetFiles(DataFolder.File("Screenshots")).Select(Path.GetFileNameWithoutExtension).Order().ToList();
        Assert.Equal(["0", "1"], files.Select(file => file!.Split('_')[^1]));
        Assert.All(files, file => Assert.StartsWith("_English_", file));
        var window = Devices.Graphics.Size.Width;
        // The second picture was taken with superSize 2, so it is twice as wide as the window.
        Assert.Equal([window, window * 2], files.Select(file => SKBitmap.DecodeBounds(DataFolder.File($"Screenshots/{file}.png")).Width));
    }

    [Fact]
    public void A_grey_copy_is_as_bright_and_as_clear_as_the_picture()
    {
        // Four RGBA pixels, changed in place. Red 255 gives 0.299 × 255 = 76 and green gives 0.587
        // × 255 = 149.7, rounded to 150. Half red at alpha 128 gives 38, so alpha is kept and
        // doesn't darken the grey.
        byte[] pixels = [255, 0, 0, 255, 128, 0, 0, 128, 0, 255, 0, 255, 9, 9, 9, 0];
        Testing_TextureToMonochromatic_Core.desaturate(pixels);
        Assert.Equal([76, 76, 76, 255, 38, 38, 38, 128, 150, 150, 150, 255, 9, 9, 9, 0], pixels);
    }

    [Theory]
    [InlineData(TutorialChapterType.R1_Watch, 1)]
    [InlineData(TutorialChapterType.R2_Camp, 2)]
    [InlineData(TutorialChapterType.R2_Watch, 2)]
    [InlineData(TutorialChapterType.R3, 3)]
    public void The_tutorial_begins_at_any_chapter(TutorialChapterType chapter, int night)
    {
        TestSettings.TutorialChapter = chapter;
        GameplayScene.Open(TutorialChapters.Open(chapter, GameData.Tutorial));
        Frames(5);
        // Put back before the assertions, so that a failing one can't leave the chapter set for
        // later tests.
        TestSettings.TutorialChapter = TutorialChapterType.NoTutorial;
        Assert.Equal(night, Scenes.FindAll<GameplayController>()[0].GameModel!.RoundNumber);
        var views = Scenes.FindAll<ViewControllerManager>()[0];
        // Relies on the order of the enum's values: of the chapters tried here, only R1_Watch lies
        // before R2_Camp and hides the slots.
        Assert.Equal(chapter < TutorialChapterType.R2_Camp, views.AdventurersView.HideAbilityCardSlots);
    }

    /// <summary>
    /// Gives null if no button has that name, which the check for "Hide Logs" relies on.
    /// </summary>
    static Button Button(string name) => Scenes.FindAll<Button>().Find(button => button.Owner.Name == name)!;
    static bool IsSeen(string text) => Scenes.FindAll<Label>().Exists(label => label.Text == text);
}

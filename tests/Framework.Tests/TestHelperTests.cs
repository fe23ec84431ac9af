/*
 * Checks two helpers for play tests: a change of scenes that keeps the test runner alive, and a
 * check whether a label's text fits its box.
 */
using System.Numerics;
using Movra.Managers;

namespace Movra.Tests;

public sealed class TestHelperTests : EngineTest
{
    [Fact]
    public void The_test_runner_survives_a_change_of_scenes()
    {
        Scenes.Register("First", () => new SceneObject("Runner").Add<PlayModeTestRunner>());
        Scenes.Register("Second", () => { });
        Scenes.LoadAdditive("First");
        Frames(1);

        var change = Routines.Run(TestHelper_core.InitScene("Second"));
        Frames(2);

        Assert.True(change.Ended);
        Assert.Equal(["Second"], Scenes.Loaded.Select(scene => scene.Name));
        Assert.Equal("Runner", TestHelper_core._testRunner?.Name);
        // The First scene is gone by now, so the runner must have been taken out of it before it
        // was unloaded.
        Assert.True(TestHelper_core._testRunner.Exists());
    }

    /// <summary>
    /// In a box of 150 by 40 the second text is too long at size 30 but fits once it may shrink to
    /// 12; the last is too long even then.
    /// </summary>
    [Theory]
    [InlineData("Fire", false, true)]
    [InlineData("The fire loses wood", false, false)]
    [InlineData("The fire loses wood", true, true)]
    [InlineData("The fire loses wood, and the night has only begun", true, false)]
    public void A_text_fits_when_its_smallest_size_does(string text, bool shrinks, bool fits)
    {
        var thing = new SceneObject("Title", flat: true);
        thing.Rect.SetSize(new Vector2(150, 40));
        thing.Add<Label>(label => (label.Text, label.Size, label.BestFit, label.MinSize) = (text, 30, shrinks, 12));
        Assert.Equal(fits, TestHelper_core.CheckIfTextFits("Title"));
    }

    sealed class PlayModeTestRunner : Component;
}

using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.Gallery;
using Movra.Game.View;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>Opens every gallery scene and uses whatever is in it.</summary>
public class GalleryTests : FocusTest
{
    readonly Action<Uri> _browser = WebOpener.Browser;

    /// <summary>Links are pressed as well.</summary>
    public GalleryTests() => WebOpener.Browser = _ => { };

    /// <summary>One of the scenes changes the speed of all animations.</summary>
    public override void Dispose()
    {
        WebOpener.Browser = _browser;
        GlobalPrefs_core.Instance.AnimationTimeScale = 1;
        base.Dispose();
    }

    public static TheoryData<string> Names => [.. GalleryScenes.All.Select(scene => scene.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Everything_in_a_gallery_scene_can_be_used(string name)
    {
        Assert.True(GalleryScenes.Open(name));
        Frames(3);
        foreach (var steps in Scenes.FindAll<Steps>())
            PlayThrough(steps);
        var controls = Scenes.FindAll<Selectable>();
        Assert.NotEmpty(controls);
        foreach (var control in controls.Where(control => control.Exists() && !IsSceneChoice(control)))
        {
            var pixel = PixelOf(control);
            MoveTo(pixel.X, pixel.Y);
            Press();
            Release();
            Write("7");
        }
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void A_gamepad_gets_from_the_list_to_the_controls(string name)
    {
        Assert.True(GalleryScenes.Open(name));
        Frames(3);
        // Some scenes take the focus by themselves, or have a pop-up that does.
        if (Focused!.Owner.Scene.Name == name || PopUpWindow.IsAnyPopupInstanceVisible())
            return;
        var hasNodes = Scenes.FindAll<SelectableComponentUI>().Exists(node => node.Owner.Scene.Name == name);
        Assert.Equal(name, Focused.Owner.Name);
        TakeGamepad();
        PushStick(1, 0);
        Assert.Equal(hasNodes, Focused.Owner.Scene.Name == name);
    }

    [Fact]
    public void The_cursor_of_a_gamepad_lays_dice_on_the_board()
    {
        Assert.True(GalleryScenes.Open("Tiles"));
        Frames(3);
        TakeGamepad();
        Scenes.FindAll<GamepadSelectableController_core>()[0].FocusAtMap(saveLastState: true, actionOnMap: true, allowWindowArea: false);
        Frames(1);
        var (cursor, tile) = (Scenes.FindAll<GamepadMapCursorController_core>()[0], Scenes.FindAll<CampPlaceDiceView>()[1]);
        var place = tile.Transform.ToScreen();
        for (var i = 0; i < 100 && Vector2.Distance(place, cursor.GetCursorScreenPosition()) > 10; i++)
            Hold(Vector2.Normalize(place - cursor.GetCursorScreenPosition()));
        Assert.True(tile.Owner.Get<Clickable3D>()!.IsPointerOver);
        Push(GamepadButton.South);
        Assert.NotNull(tile.GetDiceView().Dice);
    }

#if DEBUG
    [Fact(Skip = "Only optimised code does without boxes.")]
#else
    [Fact]
#endif
    public void A_quiet_board_allocates_nothing()
    {
        Assert.True(GalleryScenes.Open("Whole board"));
        Frames(300);
        // A collection that falls into a measurement adds the rest of a block.
        Assert.InRange(Enumerable.Range(0, 3).Min(_ => AllocatedIn(100)), 0, 1000);

        static long AllocatedIn(int frames)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames(frames);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    void PlayThrough(Steps steps)
    {
        const int mostFrames = 1000;
        Click(steps.Play);
        for (var frames = 0; !steps.IsDone && frames < mostFrames; frames++)
            Frames(1);
        Assert.True(steps.IsDone, $"It never ends: {steps.Current}");
    }

    static bool IsSceneChoice(Selectable control) => GalleryScenes.All.Any(scene => scene.Name == control.Owner.Name);

    static Vector3 PixelOf(Selectable control)
    {
        var middle = control.Transform is RectTransform rect ? rect.ToWorld(0.5f, 0.5f) : control.Transform.Position;
        return Canvas.Of(control.Transform)?.Root.Kind == CanvasKind.Screen ? middle : Camera.Main!.WorldToScreen(middle);
    }
}

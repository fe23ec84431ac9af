using System.Numerics;
using Movra.Game.Gallery;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Tests;

/// <summary>Opens every gallery scene and uses whatever is in it.</summary>
public class GalleryTests : IDisposable
{
    readonly FakeInput _player = new();
    readonly List<string> _errors = [];

    public GalleryTests()
    {
        Engine.Reset();
        Devices.Graphics = new NoGraphics();
        Devices.Input = _player;
        DevConsole.Logged += Listen;
    }

    public static TheoryData<string> Names => [.. GalleryScenes.All.Select(scene => scene.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void EverythingInAGallerySceneCanBeUsed(string name)
    {
        Assert.True(GalleryScenes.Open(name));
        Frames(3);
        var controls = Scenes.FindAll<Selectable>();
        Assert.NotEmpty(controls);
        foreach (var control in controls)
        {
            if (!control.Exists() || control.Owner.GetInParents<ToggleGroup>() is { } choices && choices.Owner.Name == "Content")
                continue;
            _player.PointerPosition = PixelOf(control);
            Frames(1);
            _player.Buttons.Add(MouseButton.Left);
            Frames(1);
            _player.Buttons.Clear();
            _player.TypedText = "7";
            Frames(2);
            _player.TypedText = "";
        }
        Assert.Empty(_errors);
    }

    public void Dispose()
    {
        DevConsole.Logged -= Listen;
        Engine.Reset();
    }

    static Vector2 PixelOf(Selectable control)
    {
        var middle = control.Rect.ToWorld(0.5f, 0.5f);
        if (Canvas.Of(control.Transform)!.Root.Kind == CanvasKind.World)
            middle = Camera.Main!.WorldToScreen(middle);
        return new Vector2(middle.X, middle.Y);
    }

    static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            Engine.Step(0.02f);
    }

    void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            _errors.Add(text);
    }
}

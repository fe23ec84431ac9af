using System.Diagnostics;
using System.Numerics;

namespace Movra.Runtime;

/// <summary>
/// Draws the things of a new scene beside the picture, in every light in which they may stand. Drivers finish a shader only when something is
/// drawn with it, and that would hold up the game when a light goes on or a die begins to fly.
/// </summary>
static class Rehearsal
{
    /// <summary>Milliseconds; the rest waits for the next frame.</summary>
    const double MostPerFrame = 12;

    /// <summary>A view that shows everything in one point outside of the picture.</summary>
    static readonly Matrix4x4 Beside = new() { M41 = 2, M42 = 2, M43 = 2, M44 = 1 };

    static readonly Queue<(int Points, Component Thing)> Waiting = [];
    static RenderTarget? _print;

    /// <summary>To be called before anything of the frame is drawn.</summary>
    public static void Step()
    {
        if (Devices.Graphics is NoGraphics || Camera.Main is not { } camera)
            return;
        if (Scenes.HasJustSettled)
            Plan();
        if (Waiting.Count == 0)
            return;
        var (start, lights) = (Stopwatch.GetTimestamp(), Lighting.Points);
        for (var left = Waiting.Count; left > 0 && Stopwatch.GetElapsedTime(start).TotalMilliseconds < MostPerFrame; left--)
        {
            var next = Waiting.Dequeue();
            Lighting.Points = next.Points;
            if (!next.Thing.Exists())
                continue;
            if (next.Thing is MeshRenderer { Material.IsReady: false })
                Waiting.Enqueue(next);
            else if (next.Thing is Visual visual)
                Draw(visual, camera);
            else if (next.Thing is Canvas canvas)
                Draw(canvas);
        }
        Lighting.Points = lights;
    }

    static void Plan()
    {
        Waiting.Clear();
        // Dice and cards lie ready until they are wanted.
        var things = Scenes.FindAll<Visual>(inactive: true)
            .Where(visual => visual is MeshRenderer { Material: not null } || visual.IsActiveAndEnabled);
        var canvases = Scenes.FindAll<Canvas>(inactive: true).Where(canvas => canvas.Material != null);
        foreach (var thing in things.Concat<Component>(canvases))
        {
            Waiting.Enqueue((1, thing));
            Waiting.Enqueue((Lighting.MostPoints, thing));
        }
    }

    /// <summary>What is still is also printed for the backdrop; what stands in a panel covers whatever lies behind it.</summary>
    static void Draw(Visual visual, Camera camera)
    {
        if (visual.IsStill)
        {
            Devices.Graphics.Begin(_print ??= Devices.Graphics.CreateTarget(1, 1, withDepth: true), null);
            Devices.Graphics.SetCamera(Beside, Matrix4x4.Identity);
            visual.Draw(camera);
        }
        Devices.Graphics.Begin(null, null);
        Devices.Graphics.SetCamera(Beside, Matrix4x4.Identity);
        Devices.Graphics.Cover(visual.Owner.GetInParents<Showcase>() != null ? Area.Everything : null);
        visual.Draw(camera);
        Devices.Graphics.Cover(null);
    }

    /// <summary>Texts and pictures lie on different kinds of textures.</summary>
    static void Draw(Canvas canvas)
    {
        var picture = Scenes.FindAll<Image>().Find(image => image.Sprite is { IsReady: true })?.Sprite?.Texture ?? 0;
        Devices.Graphics.Begin(null, null);
        Devices.Graphics.SetCamera(Beside, Matrix4x4.Identity);
        foreach (var texture in (ReadOnlySpan<int>)[TexturePages.White.Texture, picture])
        {
            canvas.Material!.Textures["image"] = texture;
            Devices.Graphics.Draw(new FlatVertex[3], [0, 1, 2], canvas.Material);
        }
    }
}

using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Movra.Platform;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>The pictures in "content/art", by atlas and name such as "Creature/Wolf".</summary>
public static class Sprites
{
    const int StandInSize = 256, LargestSide = 4096;

    /// <summary>After so many pixels have gone to the graphics card, the others wait for the next frame; those that nobody waits for do so earlier.</summary>
    internal const int PixelsPerFrame = 1_000_000;
    const int PixelsAhead = 250_000;

    /// <summary>In pixels. Up to here nothing of these atlases is shown at more than half the size at which it was drawn.</summary>
    const int SmallWindow = 800;
    static readonly string[] DrawnLarge = ["Ability/", "Board/", "Boss/", "Creature/", "Gameplay/", "Perk/", "UI/"];

    static readonly Dictionary<string, Sprite> Known = [];

    /// <summary>Textures that larger ones have replaced; what was drawn with them may still be seen.</summary>
    static readonly List<int> Outgrown = [];
    static bool _wasLarge;

    /// <summary>Reads what nobody has asked to see yet, a few files at a time, so that what is seen doesn't wait for it.</summary>
    static readonly Task[] ReadingAhead = [Task.CompletedTask, Task.CompletedTask, Task.CompletedTask];

    static readonly ConcurrentQueue<WeakReference<Sprite>> JustRead = [];
    static int _lanes, _outgrownBefore, _taken;

    public static bool Exists(string path) => File.Exists(FileOf(path));

    public static bool HasAtlas(string atlas) => Directory.Exists(Path.Combine(Assets.Folder, "art", atlas));

    /// <summary>The paths of all pictures of an atlas.</summary>
    public static IEnumerable<string> In(string atlas)
    {
        var folder = new DirectoryInfo(Path.Combine(Assets.Folder, "art", atlas));
        return folder.Exists ? folder.EnumerateFiles("*.png").Select(file => $"{atlas}/{file.Name[..^4]}").Order() : [];
    }

    /// <summary>The picture at a path. Its file is read beside the game; a missing one is reported once and gets a stand-in.</summary>
    public static Sprite Get([ContentName("art/")] string path)
    {
        if (!Known.TryGetValue(path, out var sprite))
            Known[path] = sprite = Open(path);
        return sprite;
    }

    /// <summary>A picture from bytes, such as a download; null when they hold none, or one that no screen has room for.</summary>
    public static Sprite? Decode(string name, byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        return codec?.Info is { Width: <= LargestSide, Height: <= LargestSide } && Pixels.Read(codec) is { } pixels ? From(name, pixels) : null;
    }

    /// <summary>A picture as it is shown, as the file of a photo: where something shone through it, that is dark.</summary>
    public static byte[] Encode(Sprite picture)
    {
        const int quality = 75, pixel = 4;
        picture.Await();
        var (width, height) = Pixels.LevelsOf((int)picture.Size.X, (int)picture.Size.Y).Select(level => (level.Width, level.Height))
            .ElementAt(picture.IsHalved ? 1 : 0);
        // Pictures lie on the card from the top down, unlike what is drawn there.
        var upsideDown = Devices.Graphics.ReadPixels(new RenderTarget(0, picture.Texture, 0, width, height), out _, out _);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        for (var row = 0; row < height; row++)
            Marshal.Copy(upsideDown, (height - 1 - row) * width * pixel, bitmap.GetAddress(0, row), width * pixel);
        using var file = bitmap.Encode(SKEncodedImageFormat.Jpeg, quality);
        return file.ToArray();
    }

    /// <summary>A copy of one of the game's pictures, painted over before it is shown.</summary>
    /// <param name="paint">Gets the pixels with red, green, blue and alpha, a byte each; the colours are premultiplied.</param>
    public static Sprite Repaint(Sprite original, Action<Span<byte>> paint)
    {
        var path = original.Name;
        return ReadAhead(path, (int)original.Size.X, (int)original.Size.Y, () =>
        {
            var pixels = Read(SKData.Create(FileOf(path)));
            if (pixels != null)
                paint(pixels.Levels.Span);
            return pixels;
        });
    }

    /// <summary>Takes what has been read to the graphics card, so that the frame that shows it first isn't held up.</summary>
    internal static void Step()
    {
        _taken = 0;
        if (IsWindowLarge && !_wasLarge)
            ReadHalvedAgain();
        _wasLarge = IsWindowLarge;
        while (_taken < PixelsAhead && JustRead.TryPeek(out var read) && (!read.TryGetTarget(out var sprite) || sprite.TakeToCard(PixelsAhead)))
            JustRead.TryDequeue(out _);
        if (Outgrown.Count > _outgrownBefore)
        {
            Canvas.RedrawAll();
            Backdrop.PrintAgain();
        }
        _outgrownBefore = Outgrown.Count;
    }

    static bool IsWindowLarge => Devices.Graphics.Size.Height > SmallWindow;

    internal static bool IsHalfEnough(string path) => !IsWindowLarge && DrawnLarge.Any(path.StartsWith);

    internal static void Outgrow(int texture)
    {
        if (texture != 0)
            Outgrown.Add(texture);
    }

    static void ReadHalvedAgain()
    {
        foreach (var (path, sprite) in Known)
            if (sprite.IsHalved)
            {
                var reading = ReadLater(path);
                sprite.ReadAgain(reading);
                ReadInTurn(sprite, reading);
            }
    }

    /// <summary>Has the frame wait for all that a window needs that has just become larger.</summary>
    internal static void Sharpen()
    {
        var halved = Known.Values.Where(sprite => sprite.IsHalved).ToList();
        ReadHalvedAgain();
        halved.ForEach(sprite => sprite.Await());
        Canvas.RedrawAll();
    }

    internal static bool HasTakenEnough => _taken > PixelsPerFrame;
    internal static void CountTaken(int pixels) => _taken += pixels;

    /// <summary>Frees the room of a large picture that won't be seen for long. Where it is still shown, it is read again.</summary>
    public static void Release(Sprite picture)
    {
        picture.Forget(ReadLater(picture.Name));
        Canvas.RedrawAll();
    }

    /// <summary>For another picture as large as this one, so that no frame is held up when it is needed.</summary>
    public static void MakeRoomLikeThatOf(Sprite picture) => SpareTexture.Prepare((int)picture.Size.X, (int)picture.Size.Y);

    /// <summary>Forgets the pictures that nobody holds, and frees their room on the graphics card. It takes a moment.</summary>
    public static void ReleaseUnused()
    {
        Canvas.RedrawAll();
        Outgrown.ForEach(Devices.Graphics.DeleteTexture);
        Outgrown.Clear();
        SpareTexture.Release();
        var pictures = LetGo();
        GC.Collect();
        foreach (var (path, textures, picture) in pictures)
            if (picture.TryGetTarget(out var used))
                Known[path] = used;
            else
                Array.ForEach(textures, Devices.Graphics.DeleteTexture);
    }

    /// <summary>In a method of its own, so that nothing on the stack holds a picture.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static List<(string Path, int[] Textures, WeakReference<Sprite> Picture)> LetGo()
    {
        var pictures = Known.Select(it => (it.Key, it.Value.Textures, new WeakReference<Sprite>(it.Value))).ToList();
        Known.Clear();
        return pictures;
    }

    static string FileOf(string path) => Path.Combine(Assets.Folder, "art", path + ".png");

    static Sprite Open(string path)
    {
        using var codec = Exists(path) ? SKCodec.Create(FileOf(path)) : null;
        if (codec != null)
            return ReadAhead(path, codec.Info.Width, codec.Info.Height, () => Read(SKData.Create(FileOf(path))));
        DevConsole.LogWarning($"The picture {path} is missing.");
        return From(path, DrawStandIn(path));
    }

    static Sprite From(string name, Pixels pixels) =>
        new(name, pixels.Width, pixels.Height, new Lazy<Task<Pixels?>>(Task.FromResult<Pixels?>(pixels)));

    static Sprite ReadAhead(string path, int width, int height, Func<Pixels?> readFile)
    {
        var reading = new Lazy<Task<Pixels?>>(() => Task.Run(readFile));
        var sprite = new Sprite(path, width, height, reading);
        ReadInTurn(sprite, reading);
        return sprite;
    }

    static Lazy<Task<Pixels?>> ReadLater(string path) => new(() => Task.Run(() => Read(SKData.Create(FileOf(path)))));

    static void ReadInTurn(Sprite sprite, Lazy<Task<Pixels?>> reading)
    {
        var read = new WeakReference<Sprite>(sprite);
        ref var lane = ref ReadingAhead[_lanes++ % ReadingAhead.Length];
        lane = lane.ContinueWith(_ => reading.Value, TaskScheduler.Default).Unwrap()
            .ContinueWith(_ => JustRead.Enqueue(read), TaskScheduler.Default);
    }

    static Pixels? Read(SKData? file)
    {
        using (file)
        using (var codec = file == null ? null : SKCodec.Create(file))
            return codec == null ? null : Pixels.Read(codec);
    }

    /// <summary>A dark plate with the name of what should be there.</summary>
    static Pixels DrawStandIn(string path)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(StandInSize, StandInSize, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Colours.White.Dark(0.1f).ToSkia());
        using var line = new SKPaint { Color = Colours.White.Dark(0.3f).ToSkia(), Style = SKPaintStyle.Stroke, StrokeWidth = 8 };
        canvas.DrawRect(4, 4, StandInSize - 8, StandInSize - 8, line);
        var style = new TextStyle { Size = 30, Bold = true, Alignment = TextAlign.Centre };
        var text = new TextLayout(path.Replace("/", "\n"), style, StandInSize - 40);
        text.Paint(canvas, 20, (StandInSize - text.Size.Y) / 2, Colours.White.Dark(0.5f));
        return Pixels.From(bitmap);
    }
}

using System.Runtime.InteropServices;
using Movra.Platform;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>Saves what the window shows. To be called between drawing and the next frame.</summary>
public static class Screenshot
{
    /// <param name="times">How many times as wide and as high as the window the picture becomes. It is as sharp as in such a window.</param>
    public static bool Save(string file, int times = 1)
    {
        var pixels = times == 1 ? Devices.Graphics.ReadPixels(null, out var width, out var height) : DrawLarger(times, out width, out height);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            using var stream = File.Create(file);
            return bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DevConsole.LogError($"The picture could not be saved: {error.Message}");
            return false;
        }
    }

    /// <summary>Draws the frame once more. Nobody in the game notices that the window was larger for a moment.</summary>
    static byte[] DrawLarger(int times, out int width, out int height)
    {
        var graphics = Devices.Graphics;
        var picture = graphics.CreateTarget(graphics.Size.Width * times, graphics.Size.Height * times, withDepth: true);
        try
        {
            graphics.Window = picture;
            Sprites.Sharpen();
            Canvas.UpdateAll();
            Renderer.Draw();
            return graphics.ReadPixels(null, out width, out height);
        }
        finally
        {
            graphics.Window = null;
            graphics.DeleteTarget(picture);
        }
    }
}

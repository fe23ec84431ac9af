using System.Runtime.InteropServices;
using Movra.Platform;
using SkiaSharp;

namespace Movra.Runtime;

/// <summary>Saves what the window shows. To be called between drawing and the next frame.</summary>
public static class Screenshot
{
    public static bool Save(string file)
    {
        var pixels = Devices.Graphics.ReadPixels(null, out var width, out var height);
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
}

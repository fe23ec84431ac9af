using Movra.Runtime;

namespace Movra.DeveloperTools;

/// <summary>Shows what a picture would be without its colours.</summary>
public sealed class Testing_TextureToMonochromatic_Core : Component
{
    const float Red = 0.299f, Green = 0.587f, Blue = 0.114f;

    public Image image { get; set; } = null!;

    /// <summary>The picture itself keeps its colours wherever else it is seen.</summary>
    public void desaturate()
    {
        if (image.Sprite is { } sprite)
            image.Sprite = Sprites.Repaint(sprite, desaturate);
    }

    /// <summary>What shines through goes on doing so.</summary>
    public static void desaturate(Span<byte> pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
            pixels.Slice(i, 3).Fill((byte)MathF.Round(Red * pixels[i] + Green * pixels[i + 1] + Blue * pixels[i + 2]));
    }
}

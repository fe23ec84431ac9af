using System.Numerics;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Makes a picture of the interface as large as one on the board looks, or the other way round.</summary>
public static class TransformHelper_core
{
    public static void AdjustScaleOfImageToMatchSpriteRenderer(Image? image, Graphic? spriteRenderer) => Match(image, spriteRenderer);
    public static void AdjustScaleOfSpriteRendererToMatchImage(Graphic? spriteRenderer, Image? image) => Match(spriteRenderer, image);

    static void Match(Graphic? thing, Graphic? model)
    {
        if (thing.Exists() && model.Exists() && PixelsHigh(thing) is > 0 and var height)
            thing.Transform.LocalScale = new Vector3(thing.Transform.LocalScale.Y * PixelsHigh(model) / height);
    }

    static float PixelsHigh(Graphic thing) => Vector2.Distance(thing.Rect.ToScreen(0.5f, 0), thing.Rect.ToScreen(0.5f, 1));
}

using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A frame on the ground or a table in which a die can lie.</summary>
static class DieSpace
{
    const float Width = 0.62f, Height = 0.04f;

    static readonly Vector3 MiddleOfDie = Vector3.UnitY * (Height + DieShape.SixSided.RestingHeight);

    /// <summary>Marks where the middle of a die is when it lies in the frame.</summary>
    public static Transform AddMarker(SceneObject place, Vector3 foot, int index)
    {
        var marker = new SceneObject($"Die {index + 1}", place);
        marker.Transform.LocalPosition = foot + MiddleOfDie;
        return marker.Transform;
    }

    /// <summary>Carves the frame round a marker.</summary>
    public static void Carve(Carving it, Transform marker)
    {
        using var _ = it.Place(marker.Position - MiddleOfDie, marker.Euler);
        Carve(it);
    }

    public static void Carve(Carving it)
    {
        it.Box(Tone.Hide, default, new(Width, Height, Width));
        Square(Tone.Paper, Width * 0.44f, Height + 0.014f);
        Square(Tone.Ink, Width * 0.36f, Height + 0.018f);

        void Square(Tone tone, float half, float y) =>
            it.Face(tone, Vector3.UnitY, new(-half, y, -half), new(half, y, -half), new(half, y, half), new(-half, y, half));
    }
}

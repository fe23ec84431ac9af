using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A wooden tile on the ground or a table in which a die can lie: the sign of a die is cut into it.</summary>
static class DieSpace
{
    const float Width = 0.64f, Height = 0.05f;

    /// <summary>A die with one edge towards the player, from its top round, and the corner where its three sides meet.</summary>
    static readonly Vector3[] Outline =
        [new(0, 0, 0.24f), new(0.19f, 0, 0.14f), new(0.19f, 0, -0.12f), new(0, 0, -0.23f), new(-0.19f, 0, -0.12f), new(-0.19f, 0, 0.14f)];
    static readonly Vector3 Middle = new(0, 0, 0.03f);

    static readonly Vector3 MiddleOfDie = Vector3.UnitY * (Height + DieShape.SixSided.RestingHeight);

    /// <summary>Marks where the middle of a die is when it lies on the tile.</summary>
    public static Transform AddMarker(SceneObject place, Vector3 foot, int index)
    {
        var marker = new SceneObject($"Die {index + 1}", place);
        marker.Transform.LocalPosition = foot + MiddleOfDie;
        return marker.Transform;
    }

    /// <summary>Carves the tile under a marker.</summary>
    public static void Carve(Carving it, Transform marker)
    {
        using var _ = it.Place(marker.Position - MiddleOfDie, marker.Euler);
        Carve(it);
    }

    public static void Carve(Carving it)
    {
        it.Box(Tone.Wood, default, new(Width, Height, Width), taper: 0.94f);
        using var _ = it.Place(new(0, Height + 0.02f, 0));
        for (var i = 0; i < Outline.Length; i++)
        {
            Line(Outline[i], Outline[(i + 1) % Outline.Length]);
            if (i % 2 == 1)
                Line(Outline[i], Middle);
        }

        void Line(Vector3 from, Vector3 to)
        {
            var along = Vector3.Normalize(to - from) * 0.02f;
            var aside = Vector3.Cross(along, Vector3.UnitY);
            it.Face(Tone.Ink, Vector3.UnitY, from - along - aside, from - along + aside, to + along + aside, to + along - aside);
        }
    }
}

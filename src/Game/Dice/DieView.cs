using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The mesh of a die that shows a value by turning its side up.</summary>
public abstract class DieView : Component
{
    const float OutlineWidth = 0.075f, GlowWidth = 0.05f;

    /// <summary>The turn for each value, beginning with 1.</summary>
    public IReadOnlyList<Quaternion> Rotations { get; set; } = [];
    public int MaxValue => Rotations.Count;
    public Quaternion DiceRotation => Transform.LocalRotation;

    public void SetActive(bool active) => Owner.SetActive(active);

    /// <summary>Marks the die that is chosen.</summary>
    public void SetOutline(bool visible) => Outline.Colour = Colours.Amber with { W = visible ? 1 : 0 };

    /// <summary>A thin edge of light round a die that can be used. Its size says how far it breathes out.</summary>
    public void SetGlow(Vector4 colour, float size) => (Glow.Colour, Glow.Width) = (colour, GlowWidth * size);

    /// <summary>Whether the player holds it before the board.</summary>
    public void SetInHand(bool inHand) => Shadow.Owner.SetActive(inHand);

    protected void TurnUp(int value)
    {
        if (value >= 1 && value <= MaxValue)
            Transform.LocalRotation = Rotations[value - 1];
    }

    DieShadow Shadow => field ??= DieShadow.Build(Owner);
    MeshOutline Outline => field ??= Owner.Add<MeshOutline>(it => it.Width = OutlineWidth);
    MeshOutline Glow => field ??= Owner.Add<MeshOutline>();
}

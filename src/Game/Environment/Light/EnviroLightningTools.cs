using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The light of the night in one mood. It holds from the moment its object is activated.</summary>
public sealed class EnviroLightningTools : Component
{
    /// <summary>A colour for what no light reaches.</summary>
    public Vector4 RealtimeShadow { get; set; } = Colours.Black;
    public Vector4 SkyColor { get; set; } = Vector4.One;
    public Vector4 EquatorColor { get; set; } = Vector4.One;
    public Vector4 GroundColor { get; set; } = Vector4.One;
    public float EnviroReflectionsMultiper { get; set; } = 1;

    Ambience Ambience => new(SkyColor, EquatorColor, GroundColor, RealtimeShadow, EnviroReflectionsMultiper);

    public void Refresh() => Lighting.Ambience = Ambience;

    public static void SetLerp(EnviroLightningTools from, EnviroLightningTools to, float share) =>
        Lighting.Ambience = Ambience.Lerp(from.Ambience, to.Ambience, Math.Clamp(share, 0, 1));

    protected override void OnEnabled() => Refresh();
}

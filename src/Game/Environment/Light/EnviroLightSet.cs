using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How brightly and in which colour a light shines.</summary>
public readonly record struct Glow(Vector4 Colour, float Intensity)
{
    public static Glow Lerp(Glow from, Glow to, float share) =>
        new(Vector4.Lerp(from.Colour, to.Colour, share), float.Lerp(from.Intensity, to.Intensity, share));
}

/// <summary>The lights of one mood: what the moon and the fire are like in it, and the small lights that shine only then.</summary>
public sealed class EnviroLightSet : Component
{
    readonly Dictionary<Light, float> _originalIntensities = [];
    readonly Dictionary<LightNoise_core, float> _originalNoiseIntensities = [];

    public Glow DirectionalLight { get; set; }
    public Glow BonfireLight { get; set; }

    /// <summary>How much of their own brightness the small lights show.</summary>
    public void SetLightIntensity(float factor)
    {
        foreach (var (light, intensity) in _originalIntensities)
            light.Intensity = intensity * factor;
        foreach (var (noise, intensity) in _originalNoiseIntensities)
            noise.SetDefaultIntensity(intensity * factor);
    }

    /// <summary>A light is remembered as it was first, not as a fade may have left it.</summary>
    protected override void OnEnabled()
    {
        foreach (var light in Owner.GetAllInChildren<Light>(inactive: true))
            _originalIntensities.TryAdd(light, light.Intensity);
        foreach (var noise in Owner.GetAllInChildren<LightNoise_core>(inactive: true))
            _originalNoiseIntensities.TryAdd(noise, noise.Owner.Get<Light>()!.Intensity);
    }
}

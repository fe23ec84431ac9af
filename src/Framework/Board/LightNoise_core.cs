/*
 * Takes the light's brightness and colour when created and, on each update, sets them anew from
 * those values and a smooth noise over time. Subclasses can shape the flicker by overriding
 * GetNoiseValue.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lets the light on its object flicker around its own brightness and colour.</summary>
public class LightNoise_core : Component
{
    const float MostOffset = 1000;

    /// <summary>
    /// Starts each light at its own place in the noise, so that neighbours don't flicker in step.
    /// </summary>
    readonly float _randomOffset = Random.Shared.NextSingle() * MostOffset;
    float _defaultIntensity;
    Vector4 _defaultColor;

    public float _intensityModifer = 0.2f, _noiseSpeed = 1;
    public float _colorRModifer, _colorGModifer, _colorBModifer;

    public float Intensity => _defaultIntensity;

    /// <summary>Without any intensity the light is off and rests.</summary>
    public void SetDefaultIntensity(float intensity)
    {
        _defaultIntensity = intensity;
        // Disabling stops the updates, so the light has to be darkened by hand.
        Enabled = intensity > 0;
        if (!Enabled)
            Light.Intensity = 0;
    }

    public void SetDefaultColor(Vector4 color) => _defaultColor = color;

    /// <summary>From -0.5 to 0.5.</summary>
    protected virtual float GetNoiseValue() => Noise - 0.5f;

    Light Light => field ??= Owner.Get<Light>()!;

    protected float Noise => SmoothNoise.At((float)Time.Now * _noiseSpeed + _randomOffset);

    protected override void OnCreated() => (_defaultIntensity, _defaultColor) = (Light.Intensity, Light.Colour);

    protected override void OnUpdate()
    {
        var noise = GetNoiseValue();
        // Added, not multiplied: 1 with a modifier of 0.2 swings between 0.9 and 1.1.
        Light.Intensity = _defaultIntensity + noise * _intensityModifer;
        var change = noise * new Vector4(_colorRModifer, _colorGModifer, _colorBModifer, 0);
        Light.Colour = (_defaultColor * (Vector4.One + change)) with { W = 1 };
    }
}

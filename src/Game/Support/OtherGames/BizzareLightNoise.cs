using Movra.ControllersAndViews;

namespace Movra.Game.View;

/// <summary>Flickers mostly near the dark.</summary>
public sealed class BizzareLightNoise : LightNoise_core
{
    protected override float GetNoiseValue() => Noise * Noise;
}

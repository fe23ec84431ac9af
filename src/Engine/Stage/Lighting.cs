using System.Numerics;

namespace Movra.Runtime;

/// <summary>The light that is everywhere on the board. White is a clear night; darker and coloured values make another mood.</summary>
/// <param name="Sky">From above.</param>
/// <param name="Equator">From the sides.</param>
/// <param name="Ground">From below.</param>
/// <param name="Shadow">A colour for what no light reaches. Black leaves it as dark as the background.</param>
/// <param name="Reflections">How brightly the hottest edges of dice, stones and carved things shine.</param>
public readonly record struct Ambience(Vector4 Sky, Vector4 Equator, Vector4 Ground, Vector4 Shadow, float Reflections)
{
    public static readonly Ambience ClearNight = new(Colours.White, Colours.White, Colours.White, Colours.Black, 1);

    public static Ambience Lerp(in Ambience from, in Ambience to, float share) => new(
        Vector4.Lerp(from.Sky, to.Sky, share), Vector4.Lerp(from.Equator, to.Equator, share), Vector4.Lerp(from.Ground, to.Ground, share),
        Vector4.Lerp(from.Shadow, to.Shadow, share), float.Lerp(from.Reflections, to.Reflections, share));
}

/// <summary>Tells the shaders how the board is lit: by its <see cref="Ambience"/> and by the <see cref="Light"/>s on it.</summary>
public static class Lighting
{
    /// <summary>The shaders see so many point lights, the first ones that shine.</summary>
    public const int MostPoints = 3;

    /// <summary>What is still is lit by the mean of so many seconds, and anew when that has changed noticeably: a flicker costs nothing.</summary>
    const float MeanTime = 1, Noticeable = 0.08f;

    /// <summary>A change that nobody takes for a flicker counts at once.</summary>
    const float Jump = 0.5f;

    static readonly string[] Names = ["skyAbove", "skyAround", "skyBelow", "shade", "ink", "moon", "flame",
        .. Enumerable.Range(0, MostPoints).SelectMany(i => (string[])[$"pointPlace[{i}]", $"pointGlow[{i}]"])];

    static readonly Vector4[] Now = new Vector4[Names.Length], Mean = new Vector4[Names.Length], Steady = new Vector4[Names.Length];

    public static Ambience Ambience { get; set; } = Ambience.ClearNight;

    /// <summary>How many point lights the shaders reckon with: none, one or all.</summary>
    internal static int Points { get; set; }

    /// <summary>Another number whenever still things have to be lit anew.</summary>
    internal static int Version { get; private set; }

    internal static void Reset() => Ambience = Ambience.ClearNight;

    /// <summary>Lights the frame.</summary>
    internal static void Prepare()
    {
        var next = 0;
        var (sky, equator, ground, shadow, reflections) = Ambience;
        Set(sky);
        Set(equator);
        Set(ground);
        Set((Renderer.Background + shadow) with { W = reflections });
        Set(Renderer.Background);
        Set(Find(LightKind.Moon)?.Glow ?? Vector4.One);
        Set(Find(LightKind.Fire)?.Glow ?? Vector4.One);

        var points = 0;
        foreach (var light in Light.All)
            if (light is { Kind: LightKind.Point, Intensity: > 0, Range: > 0 } && points < MostPoints)
            {
                points++;
                Set(new Vector4(light.Transform.Position, light.Range));
                Set(light.Glow);
            }
        Points = points > 1 ? MostPoints : points;
        while (next < Names.Length)
        {
            Set(Vector4.UnitW);
            Set(Vector4.Zero);
        }

        void Set(Vector4 value) => Change(next++, value);
    }

    /// <summary>Lights what is still, which is printed over several frames, or all the rest.</summary>
    internal static void Use(bool steady)
    {
        for (var i = 0; i < Names.Length; i++)
            Material.Common[Names[i]] = steady ? Steady[i] : Now[i];
    }

    static void Change(int index, Vector4 value)
    {
        var (before, mean) = (Now[index], Mean[index]);
        var hasSettled = value == before || Vector4.Distance(value, mean) > Jump;
        Mean[index] = mean = hasSettled ? value : Vector4.Lerp(mean, value, Math.Min(1, Time.RealDelta / MeanTime));
        if (mean != Steady[index] && (hasSettled || Vector4.Distance(mean, Steady[index]) > Noticeable))
        {
            Steady[index] = mean;
            Version++;
        }
        Now[index] = value;
    }

    static Light? Find(LightKind kind)
    {
        foreach (var light in Light.All)
            if (light.Kind == kind)
                return light;
        return null;
    }
}

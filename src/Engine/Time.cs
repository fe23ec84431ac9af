namespace Movra.Runtime;

/// <summary>The clock of the frames. It stands still unless <see cref="Engine.Step"/> moves it.</summary>
public static class Time
{
    public const float FixedDelta = 0.02f;

    /// <summary>Seconds of game time since the start, and the length of this frame.</summary>
    public static double Now { get; internal set; }
    public static float Delta { get; internal set; }

    /// <summary>The same, untouched by <see cref="Scale"/>.</summary>
    public static double RealNow { get; internal set; }
    public static float RealDelta { get; internal set; }

    /// <summary>What <see cref="Delta"/> would be without <see cref="Scale"/>: the game may stand still behind its interface.</summary>
    public static float UnscaledDelta { get; internal set; }

    public static float Scale { get; set; } = 1;
    public static int Frame { get; internal set; }
    public static int FixedSteps { get; internal set; }
}

namespace Movra.Runtime;

/// <summary>Values between 0 and 1 that wander smoothly with the time, the same every time.</summary>
public static class SmoothNoise
{
    public static float At(float time, int line = 0)
    {
        var step = (int)MathF.Floor(time);
        var within = time - step;
        within *= within * (3 - 2 * within);
        return Random(step, line) * (1 - within) + Random(step + 1, line) * within;
    }

    static float Random(int step, int line)
    {
        var bits = unchecked((uint)step * 2654435761u + (uint)line * 2246822519u);
        bits = (bits ^ bits >> 15) * 2246822519u;
        bits = (bits ^ bits >> 13) * 3266489917u;
        return ((bits ^ bits >> 16) & 0xffffff) / 16777216f;
    }
}

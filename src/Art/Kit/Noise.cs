namespace Movra.Art.Kit;

/// <summary>Unevenness that is the same every time.</summary>
public static class Noise
{
    /// <summary>Smooth hills between 0 and 1, one unit wide. Each layer has hills of its own.</summary>
    public static float At(float x, float y, int layer = 0)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        float u = Smooth(x - column), v = Smooth(y - row);
        float a = Corner(column, row), b = Corner(column + 1, row), c = Corner(column, row + 1), d = Corner(column + 1, row + 1);
        return a + (b - a) * u + (c - a) * v + (a - b - c + d) * u * v;

        float Corner(int cx, int cy) => Of(cx * 73 + cy * 9176 + layer * 131071);
    }

    /// <summary>A number between 0 and 1 that belongs to n.</summary>
    public static float Of(int n)
    {
        unchecked
        {
            var hash = (uint)n * 2654435761u;
            hash ^= hash >> 15;
            hash *= 2246822519u;
            hash ^= hash >> 13;
            return (hash & 0xFFFFFF) / 16777216f;
        }
    }

    static float Smooth(float t) => t * t * (3 - 2 * t);
}

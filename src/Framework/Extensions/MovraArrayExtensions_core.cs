namespace Movra.Extensions;

public static class MovraArrayExtensions_core
{
    /// <summary>A longer copy. None for a shorter one, which would lose elements.</summary>
    public static T[]? ResizeArray<T>(this T[]? array, int newSize)
    {
        if (array == null || newSize < array.Length)
            return null;
        Array.Resize(ref array, newSize);
        return array;
    }
}

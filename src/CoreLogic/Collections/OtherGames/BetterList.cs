namespace Movra.Logic;

/// <summary>A list whose array may be read directly, for loops that run in every frame. Only the first <see cref="size"/> places count.</summary>
public class BetterList<T>
{
    public T[] buffer = [];
    public int size;

    public void Add(T element)
    {
        if (size == buffer.Length)
            Array.Resize(ref buffer, Math.Max(4, size * 2));
        buffer[size++] = element;
    }
}

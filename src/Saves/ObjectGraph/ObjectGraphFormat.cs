namespace Movra.Saves.ObjectGraph;

/// <summary>Turns whole object graphs into bytes and back, with shared objects and cycles kept.</summary>
/// <remarks>
/// What a class saves is decided by <see cref="SavedAttribute"/> and <see cref="NotSavedAttribute"/>; which classes may be
/// created from bytes, by <see cref="SavedTypesAttribute"/>. Objects are made without running their constructors.
/// </remarks>
public static class ObjectGraphFormat
{
    /// <summary>
    /// Stands at the end of each game. Raise it when earlier programs would take new saves for something that they aren't: they then
    /// refuse them. A new or renamed member doesn't need it.
    /// </summary>
    internal const int Version = 1;

    /// <summary>Nodes within nodes. Each takes some of the thread's stack.</summary>
    internal const int MaxDepth = 500;

    [ThreadStatic] static GraphWriter? _writer;

    public static byte[] Write(object root) => Write(root, static bytes => bytes.ToArray());

    /// <summary>The bytes as Base64 text.</summary>
    public static string WriteText(object root) => Write(root, static bytes => Convert.ToBase64String(bytes));

    static T Write<T>(object root, Func<ReadOnlySpan<byte>, T> take)
    {
        HeldTypes.AddRoot(root.GetType());
        var writer = _writer ??= new GraphWriter();
        try
        {
            ValueFormat<object?>.Instance.Write(writer, default, root);
            if (SavedTypes.IsModel(root.GetType()))
                Seal.Close(writer);
            return take(writer.Written);
        }
        finally
        {
            writer.Clear();
        }
    }

    /// <summary>Works out, on another thread, how each class is saved, so that the first save doesn't have to.</summary>
    public static Task Prepare() => Task.Run(() =>
    {
        foreach (var type in SavedTypes.ModelTypes().Concat(HeldTypes.All))
            NodeFormat.For(type);
    });

    /// <exception cref="ObjectGraphException">The bytes are no complete graph with a <typeparamref name="T"/> at its root.</exception>
    public static T Read<T>(byte[] bytes)
    {
        if (SavedTypes.IsModel(typeof(T)))
            Seal.Check(bytes);
        HeldTypes.AddRoot(typeof(T));
        var reader = new GraphReader(bytes);
        try
        {
            if (ValueFormat<object?>.Instance.Read(reader, reader.NextElement()) is not T root || !reader.AtEnd)
                throw new ObjectGraphException("The bytes hold something else.");
            // Whoever takes any object learns only now that this one has a seal.
            if (!SavedTypes.IsModel(typeof(T)) && SavedTypes.IsModel(root.GetType()))
                Seal.Check(bytes);
            reader.Finish();
            return root;
        }
        catch (Exception error) when (error is not ObjectGraphException)
        {
            // A property's own code may stumble over values that no program would have written.
            throw new ObjectGraphException("The bytes hold impossible values.", error);
        }
    }

    /// <inheritdoc cref="Read{T}"/>
    /// <exception cref="FormatException">The text isn't Base64.</exception>
    public static T ReadText<T>(string text) => Read<T>(Convert.FromBase64String(text));
}

/// <summary>The bytes can't be read as an object graph.</summary>
public sealed class ObjectGraphException(string message, Exception? cause = null) : Exception(message, cause)
{
    /// <summary>They hold a type that this program doesn't know, or lack what it needs: another version wrote them.</summary>
    public bool IsOtherVersion { get; init; }
}

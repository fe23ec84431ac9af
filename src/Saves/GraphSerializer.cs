using Movra.Saves.ObjectGraph;

namespace Movra.Saves;

/// <summary>Object graphs as one line of Base64 text.</summary>
public sealed class GraphSerializer : ISerializer
{
    public string Serialize<T>(T data) => data == null ? "" : ObjectGraphFormat.WriteText(data);

    /// <exception cref="FormatException">The text isn't Base64.</exception>
    /// <exception cref="ObjectGraphException">It holds no complete <typeparamref name="T"/>.</exception>
    public T? Deserialize<T>(string text) =>
        string.IsNullOrEmpty(text) ? default : ObjectGraphFormat.ReadText<T>(text);
}

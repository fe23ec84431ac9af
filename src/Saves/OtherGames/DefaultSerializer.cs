using Movra.Platform;
using Movra.Saves.ObjectGraph;

namespace Movra.Saves;

/// <summary>Like <see cref="GraphSerializer"/>, for callers that take an object of another type for a missing one.</summary>
public sealed class DefaultSerializer : ISerializer
{
    public string Serialize<T>(T data) => ObjectGraphFormat.WriteText(data!);

    public T? Deserialize<T>(string text)
    {
        if (string.IsNullOrEmpty(text))
        {
            DevConsole.LogError("Data is  null or empty");
            return default;
        }
        if (ObjectGraphFormat.ReadText<object>(text) is T data)
            return data;
        DevConsole.LogError("Failed to deserialize data");
        return default;
    }
}

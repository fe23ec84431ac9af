using System.Text.Json;
using System.Text.Json.Serialization;

namespace Movra.Runtime;

/// <summary>What the parts of one kind of device do. It can be kept as a text and read again.</summary>
public sealed record ControllerMap(ControllerKind Kind, string Category, IReadOnlyList<Binding> Bindings)
{
    static readonly JsonSerializerOptions Json = new()
    {
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false) },
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    public string ToJson() => JsonSerializer.Serialize(this, Json);

    /// <summary>Null when the text holds no map.</summary>
    public static ControllerMap? FromJson(string text)
    {
        try
        {
            var map = JsonSerializer.Deserialize<ControllerMap>(text, Json);
            var complete = map is { Bindings: not null, Category: not null } && map.Bindings.All(binding => binding is { Action: not null });
            return complete ? map : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

using Newtonsoft.Json;

namespace Movra.Online.Nakama;

/// <summary>Reads what arrives in a room.</summary>
public class JsonConverter_core
{
    /// <returns>Null for what isn't such a message.</returns>
    public T? DeserializeRoomMessage<T>(string message) where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(message);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

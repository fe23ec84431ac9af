using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;

namespace Movra.Online.Nakama;

public static class RoomMessages
{
    /// <summary>The room answers with a message of its own, or with OP_FAILURE.</summary>
    public static Task SendToRoomAsync(this ISocket socket, string roomId, RoomOpCode code, object? request = null)
    {
        var text = request == null ? "" : JsonConvert.SerializeObject(request, ServerConsts.GetJsonSerializerSettingsForRoomOpMessages());
        return socket.SendMatchStateAsync(roomId, ServerConsts.GetLongForRoomOpCode(code), text);
    }
}

using Movra.Logic;
using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;

namespace Movra.Online.Nakama;

/// <summary>Reads what arrives in a room. Nothing that others send makes it throw.</summary>
public class JsonConverter_core
{
    /// <summary>The first record that fits tells how its custom data is created.</summary>
    (Type Record, JsonConverter[] Factories)[] factoriesOfRecords = [];

    public void inject(
        ActorCustomDataConverter_core actorDataConverter, RoomPublicCustomDataConverter_core roomPublicCustomDataConverter,
        RoomCustomDataConverter_core roomCustomDataConverter, InvitedPlayersDataConverter_core invitedPlayersDataConverter,
        DecisionInRoomDefinitionCustomDataConverter_core decisionInRoomDefinitionCustomDataConverter)
    {
        factoriesOfRecords =
        [
            (typeof(GetRoomStateOpData_Response),
                [actorDataConverter, roomPublicCustomDataConverter, roomCustomDataConverter, invitedPlayersDataConverter]),
            (typeof(JoinGameOpData_Response), [actorDataConverter]),
            (typeof(UpdateCustomPublicRoomDataOpData), [roomPublicCustomDataConverter]),
            (typeof(AddAIActorOpData_Response), [actorDataConverter]),
            (typeof(UpdateAIActorOpData), [actorDataConverter]),
            (typeof(RoomLabel), [roomPublicCustomDataConverter]),
            (typeof(StartDecisionProcessOpData_Response), [decisionInRoomDefinitionCustomDataConverter]),
        ];
    }

    /// <returns>Null, and a line in the log, for what isn't such a message.</returns>
    public T? DeserializeRoomMessage<T>(string? message) where T : class
    {
        var settings = ServerConsts.GetJsonSerializerSettingsForDeserializeRoomOpMessages();
        settings.Converters = factoriesOfRecords.FirstOrDefault(entry => entry.Record.IsAssignableFrom(typeof(T))).Factories ?? [];
        // Nobody can lock a room for others by what they bring into it, nor sit there unseen.
        if (typeof(T) == typeof(GetRoomStateOpData_Response) || typeof(T) == typeof(JoinGameOpData_Response))
            settings.Error = (_, error) => error.ErrorContext.Handled = true;
        return Read<T>(message, settings);
    }

    /// <summary>For records without custom data, or whose custom data names its class.</summary>
    /// <inheritdoc cref="DeserializeRoomMessage"/>
    public static T? DeserializeDirectly<T>(string? message) where T : class =>
        Read<T>(message, ServerConsts.GetJsonSerializerSettingsForRoomOpMessages());

    static T? Read<T>(string? message, JsonSerializerSettings settings) where T : class
    {
        T? record = null;
        try
        {
            record = JsonConvert.DeserializeObject<T>(message ?? "", settings);
        }
        catch (Exception)
        {
            // What it says may be private.
        }
        if (record == null)
            DebugLogger_core.LogError($"Nieprawidłowy format {typeof(T).Name}");
        return record;
    }
}

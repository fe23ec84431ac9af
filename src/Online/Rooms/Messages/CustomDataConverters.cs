using Movra.Online.Nakama.Messages;
using Newtonsoft.Json.Converters;

namespace Movra.Online.Nakama;

// With these a game has its own custom data created where the framework only knows the base.

public abstract class ActorCustomDataConverter_core : CustomCreationConverter<ActorCustomData_Core>;
public abstract class RoomPublicCustomDataConverter_core : CustomCreationConverter<RoomPublicCustomData_Core>;
public abstract class RoomCustomDataConverter_core : CustomCreationConverter<RoomCustomData_Core>;

public class InvitedPlayersDataConverter_core : CustomCreationConverter<InvitedPlayersData>
{
    public override InvitedPlayersData Create(Type objectType) => new();
}

/// <summary>Only games that match players need to derive it.</summary>
public class DecisionInRoomDefinitionCustomDataConverter_core : CustomCreationConverter<DecisionInRoomDefinitionCustomData_core>
{
    public override DecisionInRoomDefinitionCustomData_core Create(Type objectType) =>
        throw new NotImplementedException("This game has no data for decisions.");
}

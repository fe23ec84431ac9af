/*
 * Puts this game's own systems and data types into the online installer. The constructor sets the
 * saved games manager, registers the message types and gives the JSON converter the nested
 * converters. makeGame creates the actors, room and gameplay systems, connects them and returns
 * them together with their data providers.
 */
using Movra.Managers;
using Movra.Online.Data.Room;
using Movra.Online.Nakama;

namespace Movra.Online.Sample;

/// <summary>Adds to the online systems what only this game knows.</summary>
public sealed class SampleSystemsInstaller : OnlineSystemsInstaller
{
    public SampleSystemsInstaller(ScriptableConnectionData? settings) : base(settings)
    {
        SavedGamesManager_core.Use(new SampleSavedGamesManager());
        RoomMessageTypes.Register<SampleActorCustomData>();
        RoomMessageTypes.Register<SamplePublicRoomData>();
        RoomMessageTypes.Register<SampleRoomData>();
        // Each nested converter overrides Create to name the concrete class that stands for a
        // general type. A new kind of custom data needs its place both here and among the message
        // types above.
        jsonConverter.inject(
            new ActorData(), new PublicRoomData(), new RoomData(), new InvitedPlayersDataConverter_core(),
            new DecisionData());
    }

    protected override GameSystems makeGame()
    {
        var (actors, actorData) = (connect(new SampleActorsSystem()), new SampleActorDataProvider());
        var room = connect(new SampleRoomSystem());
        // Actors and room need each other, so this can only come once both exist. The same
        // actorData is also handed out in the result below.
        actors.initSystem(room, lobby, actorData, authorization);
        return new(room, connect(new SampleGameplaySystem()), actors)
        {
            RoomData = new RoomDataProvider_core(jsonConverter),
            ActorData = actorData,
            MatchmakingQueryData = new SampleMatches(),
        };
    }

    sealed class ActorData : ActorCustomDataConverter_core
    {
        public override ActorCustomData_Core Create(Type objectType) => new SampleActorCustomData();
    }

    sealed class PublicRoomData : RoomPublicCustomDataConverter_core
    {
        public override RoomPublicCustomData_Core Create(Type objectType) => new SamplePublicRoomData();
    }

    sealed class RoomData : RoomCustomDataConverter_core
    {
        public override RoomCustomData_Core Create(Type objectType) => new SampleRoomData();
    }

    /// <summary>Matched players only say yes or no.</summary>
    sealed class DecisionData : DecisionInRoomDefinitionCustomDataConverter_core
    {
        public override DecisionInRoomDefinitionCustomData_core Create(Type objectType) => new();
    }
}

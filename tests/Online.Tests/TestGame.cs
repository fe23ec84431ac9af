using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Data.Room;
using Movra.Online.Nakama;
using Movra.Online.Nakama.V1.Room;

namespace Movra.Tests;

/// <summary>A game without rules: its rooms are real.</summary>
sealed class TestGame(ScriptableConnectionData? settings) : OnlineSystemsInstaller(settings)
{
    protected override GameSystems makeGame()
    {
        var models = Fake.Of<IOnlineGameModelManagerInternal_core>();
        var gameplay = Fake.Of<IGameplayInternalSystem_core>(
            (nameof(IGameplayInternalSystem_core.OnlineGameModelManagerInternal), () => models));
        return new GameSystems(connect(new Room()), gameplay, Fake.Of<IActorsInternalSystem_core>())
        {
            RoomData = new RoomDataProvider_core(jsonConverter),
        };
    }

    sealed class Room : RoomSystem_core
    {
        public override bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData) => true;
        public override bool UpdateRoomPublicCustomData() => true;
    }
}

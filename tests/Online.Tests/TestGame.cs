/*
 * Builds an online game whose rooms are real while its models, gameplay and actors are fakes, for
 * tests that need rooms but no rules. `makeGame` connects one `Room` and points the faked
 * `StartGame` back at `Room.Start`, so a request to start a game returns to the room itself.
 */
using Movra.Online;
using Movra.Online.Data.Room;
using Movra.Online.Nakama;
using Movra.Online.Nakama.V1.Room;
using Movra.Online.Sample;

namespace Movra.Tests;

/// <summary>A game without rules: its rooms are real.</summary>
sealed class TestGame(ScriptableConnectionData? settings, OutsideServices? outside = null, IProfanityFilter_core? words = null)
    : OnlineSystemsInstaller(settings)
{
    protected override OutsideServices outsideServices { get; } = outside ?? new();
    protected override IProfanitySystem_core profanity { get; } =
        new DefaultProfanitySystem_core(words ?? new BWFProfanityFilter_core(), platformFilter: null);

    protected override GameSystems makeGame()
    {
        var room = connect(new Room());
        var models = Fake.Of<IOnlineGameModelManagerInternal_core>();
        // `models` is made outside the lambda, so every caller gets the same manager.
        var gameplay = Fake.Of<IGameplayInternalSystem_core>(
            (nameof(IGameplayInternalSystem_core.OnlineGameModelManagerInternal), () => models),
            (nameof(IGameplayInternalSystem_core.StartGame), () => room.Start()));
        return new GameSystems(room, gameplay, Fake.Of<IActorsInternalSystem_core>())
        {
            RoomData = new RoomDataProvider_core(jsonConverter),
            MatchmakingQueryData = new SampleMatches(),
        };
    }

    sealed class Room : RoomSystem_core
    {
        public override bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData) => true;
        public override bool UpdateRoomPublicCustomData() => true;

        /// <summary>Matched players want nothing else. In other rooms the tests start the game.</summary>
        public object? Start()
        {
            // Each actor id is mapped to itself, so actors 1 and 2 become the players 1 and 2. The
            // actor data must already be in the room properties here.
            if (GetRoomCreationType() == RoomCreationType.Automatchmaking)
                StartGameInCurrentRoom("a game", GetActorDataFromRoomProperties()!.Keys.ToDictionary(id => id), [], null);
            return null;
        }
    }
}

using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Data.Matchmaking;
using Movra.Online.Data.Room;
using Movra.Online.Nakama;
using Movra.Online.Nakama.V1.Room;

namespace Movra.Tests;

/// <summary>A game without rules: its rooms are real.</summary>
sealed class TestGame(ScriptableConnectionData? settings) : OnlineSystemsInstaller(settings)
{
    protected override GameSystems makeGame()
    {
        var room = connect(new Room());
        var models = Fake.Of<IOnlineGameModelManagerInternal_core>();
        var gameplay = Fake.Of<IGameplayInternalSystem_core>(
            (nameof(IGameplayInternalSystem_core.OnlineGameModelManagerInternal), () => models),
            (nameof(IGameplayInternalSystem_core.StartGame), () => room.Start()));
        return new GameSystems(room, gameplay, Fake.Of<IActorsInternalSystem_core>())
        {
            RoomData = new RoomDataProvider_core(jsonConverter),
            MatchmakingQueryData = new Interpreter(),
        };
    }

    sealed class Room : RoomSystem_core
    {
        public override bool CheckIfActorCustomDataIsLegalToJoin(ActorCustomData_Core actorCustomData) => true;
        public override bool UpdateRoomPublicCustomData() => true;

        /// <summary>Matched players want nothing else. In other rooms the tests start the game.</summary>
        public object? Start()
        {
            if (GetRoomCreationType() == RoomCreationType.Automatchmaking)
                StartGameInCurrentRoom("a game", GetActorDataFromRoomProperties()!.Keys.ToDictionary(id => id), [], null);
            return null;
        }
    }

    /// <summary>Wishes nothing of its own.</summary>
    public sealed class Wishes : MatchmakingQueryData_core
    {
        public Wishes(int players) : base(MatchType_core.Normal, players, players, playerElo: 1000, minEloRating: 0, maxEloRating: 0) { }
        public Wishes(Dictionary<string, string> properties) : base(properties) { }

        public override bool IsBaseCustomDataValid() => true;
        public override Dictionary<string, string> GetCustomStringProperties() => [];
        public override Dictionary<string, double> GetCustomNumericProperties() => [];
        public override void FromCustomProperties(Dictionary<string, string> properties) { }
        public override string ToCustomQuery() => "";
        public override void FromCustomQuery(string query) { }
    }

    sealed class Interpreter : IMatchmakingQueryDataInterpreter_core
    {
        public MatchmakingQueryData_core GetMatchmakingQueryDataFromProperties(Dictionary<string, string> properties) => new Wishes(properties);
        public DecisionInRoomDefinitionCustomData_core GetDecisionCustomData(List<MatchmakingQueryData_core> queries) => new();

        public RoomPublicCustomData_Core DecideCustomDataFromExpectedPlayersQueries(
            List<MatchmakingQueryData_core> queries, RoomPublicCustomData_Core? currentCustomData) => new();
    }
}

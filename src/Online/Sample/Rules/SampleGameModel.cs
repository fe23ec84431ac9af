using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Saves.ObjectGraph;

namespace Movra.Online.Sample;

/// <summary>
/// Kindling, a game for two to four: all choose at the same time what to lay on the fire, then each throws as many dice as it is worth.
/// Two equal dice put the fire out; else it leaves as many embers as the dice show. After five rounds most embers win.
/// </summary>
public sealed class SampleGameModel : GameModel_core
{
    public const int LastRound = 5, MostPlayers = 4;

    /// <summary>For who alone has chosen a piece of wood.</summary>
    public const int EmbersForTheOnlyOne = 2;

    public SampleGameModel(NewGameData_core newGameData) : base(newGameData) => InitPlayers();

    public IEnumerable<SamplePlayer> Hands => Players.Cast<SamplePlayer>();

    public bool IsOver => GetFirstExpected() is GameOverEAD;

    public SamplePlayer Hand(int playerId) => (SamplePlayer)Players[playerId];

    /// <summary>Whether all have chosen, so that everybody may see it.</summary>
    public bool IsWoodRevealed => Timeline.CurrentTurnType == TurnType_core.InSeries;

    /// <summary>Whether all throws of a round are made, and this was the last thing done. A change of who plays comes in between.</summary>
    public bool HasJustEndedRound(TimelineElement_core last) =>
        last.PAD is not ChangePlayerTypePAD_core && (IsOver || Hands.All(hand => hand.Wood == Wood.None));

    public bool IsOnlyOneWith(Wood wood) => Hands.Count(hand => hand.Wood == wood) == 1;

    /// <summary>Equal hands share a place.</summary>
    public int PlaceOf(SamplePlayer hand) => 1 + Hands.Count(other => other.Embers > hand.Embers);

    /// <summary>What two players compare to see whether they have played the same game.</summary>
    public string Summary => string.Join("; ",
        [$"round {CurrentRoundNumber}{(IsOver ? ", over" : "")}", .. Hands.Select(hand => $"{hand.Id} {hand.PlayerType}: {hand.History}")]);

    public override void StartGame()
    {
        Timeline.AddEAD(new BeginRoundEAD());
        PerformAction(new BeginRoundPAD());
    }

    public override GameModelBase_core GetCopy()
    {
        var copy = ObjectGraphFormat.Read<SampleGameModel>(ObjectGraphFormat.Write(this));
        copy.InitializeAfterLoadFromSave();
        return copy;
    }

    protected override void InitPlayers() => Players = new(GameData!.PlayersData!.Index()
        .Select(player => (Player_core)new SamplePlayer(player.Index, player.Item.PlayerType, player.Item.PlayerName ?? "")).ToList());

    protected override void initActionSystems()
    {
        base.initActionSystems();
        actionSystems.AddActionsSystems(new SteadyEADSystem(this), new BeginRoundPADSystem(this));
        actionSystems.AddActionsSystems(new SteadyEADSystem(this), new ChooseWoodPADSystem(this));
        actionSystems.AddActionsSystems(new SteadyEADSystem(this), new ThrowDicePADSystem(this));
        actionSystems.AddActionsSystems(new SteadyEADSystem(this), new GameOverPADSystem(this));
    }
}

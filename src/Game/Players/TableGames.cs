using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Players;

/// <summary>Plays whole games at the table, one after the other, with a hand that holds a real device.</summary>
/// <param name="create">Makes the game that belongs to a seed.</param>
public sealed class TableGames(int games, int seed, Func<int, GameModel> create, Func<ViewControllerManager, IHand> takeDevice)
{
    /// <summary>Seconds without a move after which it counts as stuck.</summary>
    const float Patience = 60;

    /// <summary>Seconds before the first move, in which a program that has just started lays the table and fetches its pictures.</summary>
    const float SettlingTime = 4;

    GameplayController? _table;
    BoardPlayer _player = null!;
    IHand _hand = null!;
    double _start, _lastMove;
    bool _isCounted;

    public int Victories { get; private set; }
    public int Defeats { get; private set; }
    public int Stuck { get; private set; }

    /// <summary>How often something that the rules allow was refused.</summary>
    public int Refusals { get; private set; }

    /// <summary>From the first move of a game to its end: what is loaded before and after doesn't count.</summary>
    public bool IsPlaying { get; private set; }
    public int Played => Victories + Defeats + Stuck;

    public void Begin() => GameplayScene.Open(create(seed + Played));

    /// <summary>To be called once a frame; false when all games have been played.</summary>
    public bool Step()
    {
        if (!_table.Exists())
            TakeSeat();
        else if (_player.IsAsked && !_isCounted && Time.RealNow > _start)
            Act();
        else if (Time.RealNow - _lastMove > Patience)
            GiveUp();
        return Played < games;
    }

    void TakeSeat()
    {
        _table = Scenes.FindAll<GameplayController>().Find(table => table.GameModel != null);
        if (_table == null)
            return;
        _hand = takeDevice(Scenes.FindAll<ViewControllerManager>()[0]);
        _player = new BoardPlayer(_table, new SensiblePlayer(), _hand);
        (_start, _lastMove, _isCounted) = (Time.RealNow + SettlingTime, Time.RealNow, false);
        _table.EventTriedAction += (_, action, status) => Note(action, status);
    }

    void Note(PerformedActionData_core? action, ActionStatus_core status)
    {
        if (status == ActionStatus_core.Ok)
        {
            (_lastMove, IsPlaying) = (Time.RealNow, true);
            return;
        }
        Refusals++;
        DevConsole.LogWarning($"Refused: {action} ({status})");
    }

    void Act()
    {
        if (!_player.IsOver)
        {
            _player.Act();
            return;
        }
        (_isCounted, IsPlaying, _lastMove) = (true, false, Time.RealNow);
        _ = _table!.GameModel!.GetFirstExpected() is GameOverEAD { IsVictory: true } ? Victories++ : Defeats++;
        if (Played < games)
            _hand.PlayAgain();
    }

    void GiveUp()
    {
        DevConsole.LogError($"Stuck in round {_table!.GameModel!.RoundNumber}: {_table.GameModel.GetFirstExpected()}");
        Stuck++;
        if (Played < games)
            Begin();
    }
}

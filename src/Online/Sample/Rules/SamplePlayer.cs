using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Online.Sample;

/// <summary>What can be laid on the fire. Its number is that of the dice.</summary>
public enum Wood { None = 0, Twig = 1, Branch = 2, Log = 3 }

public sealed class SamplePlayer : Player_core
{
    public SamplePlayer(int id, PlayerType type, string name) : base(id, type, name) { }

    SamplePlayer(SamplePlayer player) : base(player) =>
        (Embers, LastGain, Wood, Dice, History) = (player.Embers, player.LastGain, player.Wood, [.. player.Dice], player.History);

    [Saved] public int Embers { get; private set; }

    /// <summary>This round's choice.</summary>
    [Saved] public Wood Wood { get; internal set; }

    /// <summary>The last throw. It stays on the table until all have chosen again.</summary>
    [Saved] public List<int> Dice { get; private set; } = [];

    /// <summary>Every round in short, as "3:452+2".</summary>
    [Saved] public string History { get; private set; } = "";

    /// <summary>The embers of the last throw.</summary>
    [Saved] public int LastGain { get; private set; }

    public bool IsOut => Dice.Distinct().Count() < Dice.Count;

    public override Player_core GetCopy() => new SamplePlayer(this);

    internal void BeginRound() => Wood = Wood.None;

    internal void TakeUpDice() => Dice = [];

    internal void Throw(List<int> dice, int extra)
    {
        Dice = dice;
        LastGain = IsOut ? 0 : dice.Sum() + extra;
        Embers += LastGain;
        History += $"{(int)Wood}:{string.Concat(dice)}={LastGain} ";
    }
}

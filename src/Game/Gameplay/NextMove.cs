using Movra.Logic;

namespace Movra.Game;

/// <summary>
/// What the player does with a die while the board still shows the last action. Nothing is performed then, but the newest wish is kept and
/// fulfilled as soon as the board listens again.
/// </summary>
/// <param name="isBoardBusy">Whether something is still being shown, or comes by itself.</param>
/// <param name="answer">Tells the player at once that the die waits or, with nothing, that none does any more.</param>
sealed class NextMove(Func<bool> isBoardBusy, Action<Dice?> answer)
{
    Action<GameplayControllerState>? _use;

    /// <summary>The one that waits.</summary>
    public Dice? Dice { get; private set; }

    public bool IsBoardBusy => isBoardBusy();

    /// <summary>Whether it is known what the die is for.</summary>
    public bool HasUse => _use != null;

    /// <summary>The same die once more means none, as it does at other times.</summary>
    public void Choose(Dice dice) => Set(dice == Dice && _use == null ? null : dice);

    /// <returns>Whether there is a die for it.</returns>
    public bool Use(Action<GameplayControllerState, Dice> how)
    {
        if (Dice is not { } dice)
            return false;
        _use = state => how(state, dice);
        return true;
    }

    public void Forget()
    {
        if (Dice != null)
            Set(null);
    }

    /// <summary>What the game asks for meanwhile may have no use for the die.</summary>
    public void Fulfil(GameplayControllerState state)
    {
        if (Dice is not { } dice || IsBoardBusy)
            return;
        var use = _use ?? (it => it.OnDiceClicked(dice));
        Set(null);
        if (state is WatchActionGCS or CampActionGCS && state.IsDiceActive(dice))
            use(state);
    }

    void Set(Dice? dice)
    {
        (Dice, _use) = (dice, null);
        answer(dice);
    }
}

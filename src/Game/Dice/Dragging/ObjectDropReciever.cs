using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A target on which the player can drop something. Whoever listens says whether it is taken.</summary>
public abstract class ObjectDropReciever<T> : Component
{
    public event Func<T, bool>? EventObjectDropped;

    public virtual bool OnDieceDropped(T dropped) => EventObjectDropped?.Invoke(dropped) ?? false;
}

public sealed class DiceDropReciever : ObjectDropReciever<Dice>;

public sealed class TamedCreatureDropReciever : ObjectDropReciever<CreatureCard>;

using System.Numerics;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A place for the die of a tamed creature.</summary>
public sealed class TamedCreatureDiceOnBoard : DiceOnBoardTemplate
{
    CreatureCard? _creatureCard;

    public event Action<CreatureCard>? EventCreatureClicked;

    public TamedCreatureDiceView DiceView { get; private set; } = null!;

    protected override Quaternion CurrentDiceRotation => DiceView.DiceRotation;

    public static TamedCreatureDiceOnBoard Build(SceneObject place) =>
        Build<TamedCreatureDiceOnBoard>(place, (it, container) => it.DiceView = TamedCreatureDiceView.Build(container));

    public void Setup(CreatureCard? creature)
    {
        _creatureCard = creature;
        if (creature != null)
            DiceView.Setup(creature);
        DiceView.SetActive(creature != null);
        FitToRoom(TamedDie.Width);
        Refresh();
    }

    public void Refresh()
    {
        SwitchLight(_creatureCard != null);
        DiceView.Refresh();
    }

    public void Hide() => Setup(null);

    protected override void OnClicked()
    {
        if (_creatureCard != null)
            EventCreatureClicked?.Invoke(_creatureCard);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (_creatureCard == null)
            Hide();
    }
}

using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The powers on the card of a creature.</summary>
public sealed class CardViewPowersListView : Component
{
    bool _isAvailable = true;

    public IReadOnlyList<CreatureCardPowerView> Powers { get; set; } = [];

    /// <summary>Whether the creature's powers work in this turn.</summary>
    public bool IsAvailableThisTurn
    {
        set
        {
            if (_isAvailable == value)
                return;
            _isAvailable = value;
            foreach (var power in Powers)
                power.IsAvailableThisTurn = value;
        }
    }

    internal static CardViewPowersListView Build(SceneObject card, IReadOnlyList<CardFace.Slip> slips, IReadOnlyList<CardFace.Power> powers) =>
        card.Add<CardViewPowersListView>(list => list.Powers =
        [
            .. slips.Zip(powers, (slip, power) => slip.Owner.Add<CreatureCardPowerView>(row =>
                (row.PowerTiming, row.BackgroundImage, row.Glow) = (power.Timing, slip.Paper, slip.Glow))),
        ]);

    public IAnimationSequenceElement_core GetPowerActivationAnimation(PowerTiming timing) => new EmptyASE_core();
}

using System.Collections;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The powers on the card of a creature.</summary>
public sealed class CardViewPowersListView : Component
{
    bool _isAvailableThisTurn = true;

    public IReadOnlyList<CreatureCardPowerView> Powers { get; set; } = [];

    /// <summary>Whether the creature's powers work in this turn.</summary>
    public bool IsAvailableThisTurn
    {
        set
        {
            if (_isAvailableThisTurn == value)
                return;
            _isAvailableThisTurn = value;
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

    /// <summary>Lets the powers that work now glow for a while.</summary>
    public IAnimationSequenceElement_core GetPowerActivationAnimation(PowerTiming timing)
    {
        return ASECreator_core.Create(Glow)!;

        IEnumerator Glow()
        {
            Activate(true);
            yield return Wait.Seconds(AnimationConsts.CreatureCardPowerAnimationDuration);
            Activate(false);
        }

        void Activate(bool activated)
        {
            foreach (var power in Powers)
                if (power.PowerTiming == timing)
                    power.IsActivated = activated;
        }
    }
}

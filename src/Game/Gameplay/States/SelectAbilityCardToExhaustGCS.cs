using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Damage, a cold fire, a creature's power or a summons costs the watch ability cards.</summary>
public class SelectAbilityCardToExhaustGCS : AbilityCardsChoice
{
    SelectAbilityCardToExhaustEAD _ead = null!;

    /// <summary>Nobody gives more than the watch still holds.</summary>
    protected override int Count => gameModel.CardsToExhaust(_ead);

    protected override void onEnter()
    {
        base.onEnter();
        Refresh();
    }

    public override bool RefreshState()
    {
        Refresh();
        return true;
    }

    protected override ActionStatus_core CanBeChosen(AbilityCard card) =>
        card.IsExhausted ? ActionStatus.CardAlreadyExhausted
        : card.GetOwner(gameModel).IsResting ? ActionStatus.CantChooseRestingAdventurer
        : ActionStatus_core.Ok;

    public override void OnConfirmButtonClicked()
    {
        if (performActionWithConfirmSound(Answer()) == ActionStatus_core.Ok)
            decideNextState();
    }

    void Refresh()
    {
        _ead = Expected<SelectAbilityCardToExhaustEAD>()!;
        RefreshWatchPhase();
        SetVisibleAdventurers(gameModel.NotRestingAdventurers);
        SetAbilityVisibilityState(AbilityVisibilityStateType.ShowAbilityCardDetails);
        SetSelectedAdventurer(null);
        if (Count == 0)
        {
            // Where a strike costs nothing, there is nothing to choose or to confirm.
            if (performAction(Answer()) == ActionStatus_core.Ok)
                decideNextState();
            return;
        }
        PlaySound("SOUND_NEGATIVE_EFFECT");
        ChooseWithoutChoice(gameModel.NotRestingAdventurers);
    }

    SelectAbilityCardToExhaustPAD Answer() => new(Player, ChosenIds, _ead.Source);
}

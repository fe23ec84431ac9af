using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>The player lets a tamed creature go.</summary>
public class SelectTamedCreatureGCS : GameplayControllerState
{
    protected override void onEnter()
    {
        base.onEnter();
        RefreshWatchPhase();
        OnSetActive();
    }

    public override void OnSetActive()
    {
        AdventurersView.RefreshImmediately();
        AdventurersView.EnterFirstTamedCreatureSelectableComponentUI();
    }

    public override bool IsTamedCreatureActive(CreatureCard creatureCard) => true;

    public override void OnTamedCreatureClicked(CreatureCard creatureCard, Adventurer adventurer)
    {
        var sentry = gameModel.AbilityCardsManager.GetCardByType(AbilityCardType.BeastMaster_03_AnimalSentry)!;
        performAction(new SelectTamedCreaturePAD(Player, creatureCard.Id, sentry.Id));
        decideNextState();
    }

    public override void OnSelectButtonClicked()
    {
        if (AdventurersView.GetTamedCreatureWithFocus(out var owner) is { } creature)
            OnTamedCreatureClicked(creature, owner!);
    }
}

/*
 * Answers an ability's request with a card of the line, whether a creature or a summons. Clicks
 * and the select button meet in Choose, which reads the request anew each time and then has the
 * next state decided, even after a refusal.
 */
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>An ability asks for a card of the creature line.</summary>
public class SelectCreatureGCS : GameplayControllerState
{
    protected override void onEnter()
    {
        base.onEnter();
        RefreshViews();
    }

    public override bool RefreshState()
    {
        RefreshViews();
        return true;
    }

    protected override void onExit()
    {
        base.onExit();
        RefreshViews();
    }

    public override void OnSetActive() => RefreshViews();

    public override void OnCreatureCardAtLineClicked(CreatureCard creatureCard) => Choose(creatureCard);
    public override void OnSummonCardAtLineClicked(SummonCard summonCard) => Choose(summonCard);

    public override void OnSelectButtonClicked()
    {
        if (LineView.GetCreatureCardWithFocus() is { } card)
            Choose(card);
    }

    void Choose(IAdversityCard card)
    {
        if (Expected<SelectCreatureCardEAD>() is { } choice)
        {
            // A revealed card goes to the rules even when it is illegal, so the player gets their
            // own reason. A hidden one is tested first, and each illegal hidden card gets the same
            // status.
            var action = new SelectCreatureCardPAD(Player, card.Id, choice.SourceCardId);
            // In the dark a summons must not be refused in other words than a creature.
            if (card.IsRevealed || IsLegal(action))
                performAction(action);
            else
                Refuse(ActionStatus.UnrevealedCreatureCanNotBeTarget);
        }
        decideNextState();
    }

    void RefreshViews()
    {
        RefreshWatchPhase();
        LineView.EnterFirstSelectableComponentUI();
        // Entering allowed this navigation in the base class, so it is turned off after that and
        // again at each refresh.
        ViewGamepadManager.AllowLineVsAbilitiesNavigation = false;
    }
}

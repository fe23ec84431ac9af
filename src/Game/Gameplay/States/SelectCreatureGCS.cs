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

    public override void OnCreatureCardAtLineClicked(CreatureCard creatureCard) => Choose(creatureCard);
    public override void OnSummonCardAtLineClicked(SummonCard summonCard) => Choose(summonCard);

    /// <summary>A hidden summons answers like any other hidden card.</summary>
    public override void OnSelectButtonClicked()
    {
        if (LineView.GetCreatureCardWithFocus() is { } card)
            Choose(card);
    }

    void Choose(IAdversityCard card)
    {
        if (Expected<SelectCreatureCardEAD>() is { } choice)
            performAction(new SelectCreatureCardPAD(Player, card.Id, choice.SourceCardId));
        decideNextState();
    }

    void RefreshViews()
    {
        RefreshWatchPhase();
        LineView.EnterFirstSelectableComponentUI();
        ViewGamepadManager.AllowLineVsAbilitiesNavigation = false;
    }
}

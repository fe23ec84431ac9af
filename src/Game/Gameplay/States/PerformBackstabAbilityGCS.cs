/*
 * Collects hidden cards of the line and sends them as one action on confirmation. While it is
 * active, the state serves as the line's card state provider, and the line asks it which cards are
 * active or selected. Clicks and the select button meet in OnAdversityCardClicked, and each change
 * to the choice ends in RefreshViews.
 */
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>The Rogue looks at one or two hidden cards of the line.</summary>
public class PerformBackstabAbilityGCS : GameplayControllerState, ICreatureCardStateProvider
{
    readonly List<IAdversityCard> _selectedCards = [];

    protected override void onEnter()
    {
        base.onEnter();
        // Assigned before the first refresh, so that the cards are drawn by the answers of this
        // state.
        LineView.CreatureCardStateProvider = this;
        RefreshViews();
        OnSetActive();
    }

    public override void OnSetActive() => LineView.EnterFirstSelectableComponentUI();

    protected override void onExit()
    {
        base.onExit();
        LineView.CreatureCardStateProvider = null;
    }

    /// <summary>
    /// A chosen card reports itself inactive too, yet OnAdversityCardClicked still takes it back,
    /// since it turns away only revealed cards.
    /// </summary>
    public InteractiveElementStateType ShouldBeActive(IAdversityCard card) =>
        card.IsRevealed || _selectedCards.Contains(card) ? InteractiveElementStateType.Inactive : InteractiveElementStateType.Active;

    public bool ShouldBeSelected(IAdversityCard card) => _selectedCards.Contains(card);
    public bool ShouldBeLookedAt(IAdversityCard card) => false;

    public override void OnCreatureCardAtLineClicked(CreatureCard creatureCard) => OnAdversityCardClicked(creatureCard);
    public override void OnSummonCardAtLineClicked(SummonCard summonCard) => OnAdversityCardClicked(summonCard);

    public override void OnSelectButtonClicked()
    {
        if (LineView.GetCreatureCardWithFocus() is { } card)
            OnAdversityCardClicked(card);
    }

    public override void OnConfirmButtonClicked()
    {
        performAction(new PerformBackstabAbilityPAD(Player, _selectedCards.ConvertAll(card => card.Id)));
        decideNextState();
    }

    /// <summary>The first choice and the newest one stay.</summary>
    void OnAdversityCardClicked(IAdversityCard card)
    {
        if (card.IsRevealed)
        {
            TriggerWarning(ActionStatus.InvalidTarget);
            return;
        }
        PlaySound("SOUND_CLICK");
        // Remove returns false for a card that wasn't chosen, so this one test makes a click
        // toggle the card.
        if (!_selectedCards.Remove(card))
            _selectedCards.Add(card);
        // With a limit of two, A and B chosen and then C clicked, the list is A, B, C; index 1
        // drops B and leaves A, C.
        if (_selectedCards.Count > PerformBackstabAbilityPAD.SELECT_CARDS_COUNT)
            _selectedCards.RemoveAt(1);
        RefreshViews();
    }

    void RefreshViews()
    {
        RefreshWatchPhase();
        EndPhaseView.NeedToSelectSthBeforeConfirm = _selectedCards.Count == 0;
    }
}

using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Each adventurer exhausts one ability card to heal another.</summary>
public class SwapExhaustedAbilityCardsGCS : GameplayControllerState
{
    const float LOCKED_DELAY = 1.2f;

    readonly List<AbilityCard> _selectedCards = [];
    Routine? _unlocking;
    bool _isLocked;

    protected override void onEnter()
    {
        base.onEnter();
        SetVisibleAdventurers(gameModel.Adventurers);
        SetAbilityVisibilityState(AbilityVisibilityStateType.ShowAbilityCardDetails);
        SetSelectedAdventurer(null);
        MakeDefaultSelection();
        _isLocked = EndPhaseView.NeedToSelectSthBeforeConfirm = true;
        _unlocking = Routines.After(LOCKED_DELAY, Unlock);
    }

    protected override void onExit()
    {
        base.onExit();
        _unlocking?.Stop();
    }

    public override void OnSetActive()
    {
        if (!_isLocked)
            EnterFirstAbilityDetailsSelectableComponentUI(gameModel.Adventurers);
    }

    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) =>
        CanSwap(card) ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive;

    public override void OnAbilityCardClicked(AbilityCard abilityCard)
    {
        if (!CanSwap(abilityCard))
        {
            TriggerWarning(abilityCard.IsExhausted ? ActionStatus.NoCardsToExhaust : ActionStatus.NoCardsToHeal);
            RefreshAdventurers();
            return;
        }
        PlaySound("SOUND_CLICK");
        if (!_selectedCards.Contains(abilityCard))
            _selectedCards.Add(abilityCard);
        RemoveExtraCardsFromSelected();
        SetMarkedAbilityCards(_selectedCards);
    }

    public override void OnConfirmButtonClicked()
    {
        if (_isLocked)
        {
            Decline();
            return;
        }
        List<AbilityCardSwapData> swaps = [];
        foreach (var adventurer in gameModel.Adventurers)
            if (FindSelected(adventurer, exhausted: true) is { } heal && FindSelected(adventurer, exhausted: false) is { } exhaust)
                swaps.Add(new(heal.Id, exhaust.Id));
        performActionWithConfirmSound(new SwapExhaustedAbilityCardsPAD(Player, swaps));
        decideNextState();
    }

    void Unlock()
    {
        _isLocked = EndPhaseView.NeedToSelectSthBeforeConfirm = false;
        OnSetActive();
    }

    void MakeDefaultSelection()
    {
        foreach (var adventurer in gameModel.Adventurers.Where(adventurer => adventurer.CanSwapExhaustedAbilityCard()))
        {
            SelectFirstAvailableCard(exhausted: true, adventurer);
            SelectFirstAvailableCard(exhausted: false, adventurer);
        }
        SetMarkedAbilityCards(_selectedCards);
    }

    void SelectFirstAvailableCard(bool exhausted, Adventurer adventurer)
    {
        _selectedCards.Add(adventurer.EquippedAbilityCards.First(card => card.IsExhausted == exhausted));
        PlaySound("SOUND_CLICK");
    }

    /// <summary>A new choice takes the place of the older one of its kind.</summary>
    void RemoveExtraCardsFromSelected()
    {
        foreach (var twins in _selectedCards.GroupBy(card => (card.Id.AdventurerId, card.IsExhausted)).ToList())
            if (twins.Count() > 1)
                _selectedCards.Remove(twins.First());
    }

    AbilityCard? FindSelected(Adventurer adventurer, bool exhausted) =>
        _selectedCards.Find(card => card.Id.AdventurerId == adventurer.Id && card.IsExhausted == exhausted);

    bool CanSwap(AbilityCard card) => card.GetOwner(gameModel).CanSwapExhaustedAbilityCard();
}

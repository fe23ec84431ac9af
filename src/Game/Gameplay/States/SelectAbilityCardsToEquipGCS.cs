/*
 * Builds a swap from two marks on the cards of one adventurer, one equipped and one not. Refresh
 * reads the request and marks the first card of each kind; a click then replaces the mark on its
 * own side, and confirming sends both ids. The views learn of the marks only through RefreshMarks,
 * so it has to follow each change.
 */
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>An adventurer puts one ability card away and equips another.</summary>
public class SelectAbilityCardsToEquipGCS : GameplayControllerState
{
    /// <summary>
    /// Kept to tell a new request from the one already shown.
    /// </summary>
    SelectAbilityCardsToEquipEAD _ead = null!;
    Adventurer _adventurer = null!;

    /// <summary>The equipped card that makes room, and the one that replaces it.</summary>
    AbilityCard? _selectedActiveCard, _selectedInactiveCard;

    protected override void onEnter()
    {
        base.onEnter();
        Refresh();
    }

    public override bool RefreshState()
    {
        // While the same request stands, the player's marks survive; only another request resets
        // them to its own first cards.
        if (gameModel.GetFirstExpected() != _ead)
            Refresh();
        RefreshMarks();
        return true;
    }

    protected override void onExit()
    {
        base.onExit();
        // The cleared marks are sent out as well, or the cards would stay marked after the state
        // has ended.
        _selectedActiveCard = _selectedInactiveCard = null;
        RefreshMarks();
    }

    public override void OnSetActive() => EnterFirstAbilityDetailsSelectableComponentUI([_adventurer]);
    public override bool ShowUnequippedCards => true;
    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => InteractiveElementStateType.Active;
    public override void OnAbilityCardClicked(AbilityCard abilityCard)
    {
        // With A equipped and B not, both marked, a click on another equipped card C leaves C and
        // B marked.
        if (_adventurer.EquippedAbilityCards.Contains(abilityCard))
            _selectedActiveCard = abilityCard;
        else
            _selectedInactiveCard = abilityCard;
        PlaySound("SOUND_CLICK");
        RefreshMarks();
    }

    public override void OnConfirmButtonClicked()
    {
        // A mark is null when the adventurer has no card of that kind, and then confirming does
        // nothing.
        if (_selectedActiveCard == null || _selectedInactiveCard == null)
            return;
        // The card to equip goes first and the one to put away second; both are ids, so swapping
        // them by mistake would go unnoticed here.
        performActionWithConfirmSound(new SelectAbilityCardsToEquipPAD(Player, _selectedInactiveCard.Id, _selectedActiveCard.Id));
        decideNextState();
    }

    void Refresh()
    {
        _ead = Expected<SelectAbilityCardsToEquipEAD>()!;
        _adventurer = gameModel.AdventurerManager.GetAdventurerById(_ead.AdventurerId)!;
        _selectedActiveCard = _adventurer.EquippedAbilityCards.FirstOrDefault();
        _selectedInactiveCard = _adventurer.NotEquippedAbilityCards.FirstOrDefault();
        SetVisibleAdventurer(_adventurer);
        SetAbilityVisibilityState(AbilityVisibilityStateType.ShowAbilityCardDetails);
        RefreshMarks();
        OnSetActive();
    }

    /// <summary>
    /// OfType drops the nulls, so a single mark gives a list of one and no marks an empty list.
    /// </summary>
    void RefreshMarks() => SetMarkedAbilityCards([.. new[] { _selectedActiveCard, _selectedInactiveCard }.OfType<AbilityCard>()]);
}

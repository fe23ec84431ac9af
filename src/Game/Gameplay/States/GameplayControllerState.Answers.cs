using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Game;

// What the views are answered, and what the player can do. A state overrides what it cares about.
public partial class GameplayControllerState
{
    public virtual bool ShowUnequippedCards => false;
    public virtual GameplayWindowType ShowGameplayWindowType => GameplayWindowType.NoType;
    public virtual InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => InteractiveElementStateType.Default;
    public virtual bool ShowExhaustOption(AbilityCard card) => false;
    public virtual bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => false;
    public virtual bool IsCampSpecialActionActive => false;
    public virtual AbilityCard? SelectedAbilityCard => null;
    public virtual CampPlaceType SelectedCampPlaceType => CampPlaceType.Invalid;
    public virtual int SelectedCampPlaceIndex => -1;
    public virtual bool IsSpecialCampActionSelected => false;
    public virtual bool IsDiceActive(Dice dice) => false;
    public virtual bool IsAdventurerActive(Adventurer adventurer) => false;
    public virtual bool IsTamedCreatureActive(CreatureCard creatureCard) => false;

    /// <summary>Answers a press on something that plays no part now.</summary>
    protected virtual void Decline()
    {
        PlaySound("SOUND_INACTIVE_CLICK");
        RefreshAdventurers();
    }

    public override void OnConfirmButtonClicked() => Decline();

    // ---- the party panel

    public virtual void OnDiceClicked(Dice dice) => Decline();
    public virtual void OnDiceBeginDrag(Dice dice) { }
    public virtual void OnDiceDroppedOnInvalidTarget() { }
    public virtual void OnAdventurerClicked(Adventurer adventurer) => Decline();
    public virtual void OnCampAbilityClicked(Adventurer adventurer) { }
    public virtual bool OnDiceDroppedOnCampAbility(Dice dice, Adventurer adventurer) => false;
    public virtual void OnTamedCreatureClicked(CreatureCard creatureCard, Adventurer adventurer) => Decline();

    // ---- the board

    public virtual void OnCampPlaceClicked(CampPlaceType campPlaceType, int placeIndex) { }
    public virtual bool OnDiceDroppedOnCampPlace(Dice dice, CampPlaceType campPlaceType, int placeIndex) => false;
    public virtual void OnLocationCardClicked(LocationCard locationCard) { }
    public virtual void OnCreatureCardAtLineClicked(CreatureCard creatureCard) => Decline();
    public virtual bool OnDiceDroppedOnCreatureCard(Dice dice, CreatureCard creatureCard) => false;
    public virtual bool OnTamedCreatureDroppedOnCreatureCard(CreatureCard tamedCreature, CreatureCard creatureCard) => false;
    public virtual void OnSummonCardAtLineClicked(SummonCard summonCard) => Decline();
    public virtual void OnAbilityCardClicked(AbilityCard abilityCard) => Decline();
    public virtual bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard abilityCard) => false;
    public virtual void OnAbilityCardToExhaustClicked(AbilityCard abilityCard) { }
    public virtual void OnCreatureCardGraveyardClicked(CreatureCard creatureCard) { }
    public virtual void OnTutorialNextClicked() => decideNextState();

    /// <summary>The camera leaves the part of the board where the state plays.</summary>
    public virtual void OnSetInactive() { }

    /// <summary>The player comes back to what is asked, which may be something else than before: the focus has to find it.</summary>
    public virtual void OnSetActive() { }
    public virtual void OnClickAnywhere() { }

    // ---- gamepad and keyboard

    public virtual void OnNavigationUp() { }
    public virtual void OnNavigationDown() { }
    public virtual void OnNextTab() { }
    public virtual void OnPreviousTab() { }

    public virtual void OnSelectButtonClicked()
    {
        var focused = AdventurersView.GetAbilityDetailsViewWithFocus();
        if (focused != AbilityCardId.NoId)
            OnAbilityCardClicked(gameModel.AbilityCardsManager.GetCardById(focused)!);
    }

    public virtual void OnConfirmGamepadButtonClicked() => OnConfirmButtonClicked();
    public virtual void OnBackButtonClicked() { }
    public virtual void OnCameraMoved(WorldPositionType worldPositionType) { }
}

using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

// Steps in which the player only looks for something on the screen.

/// <summary>The player is to open an ability card.</summary>
public class TutorialSelectAbilityGCS : TutorialCardGCS, ITutorialCGS
{
    public void Setup(AbilityCardId abilityCardId) => Follow(abilityCardId);
}

/// <summary>The player is to put the open card away again.</summary>
public class TutorialDeselectAbilityGCS : TutorialCardGCS, ITutorialCGS
{
    public override AbilityCard? SelectedAbilityCard => _abilityCard;

    public void Setup(AbilityCardId abilityCardId) => Follow(abilityCardId);

    /// <summary>It is shown, since the tutorial speaks of it.</summary>
    public override bool ShowExhaustOption(AbilityCard card) => card == _abilityCard;
}

/// <summary>One ability card can be chosen.</summary>
public abstract class TutorialCardGCS : GameplayControllerState, ICreatureCardStateProvider
{
    protected AbilityCard? _abilityCard;

    protected override void onEnter()
    {
        base.onEnter();
        LineView.CreatureCardStateProvider = this;
        RefreshWatchPhase();
    }

    protected override void onExit()
    {
        base.onExit();
        LineView.CreatureCardStateProvider = null;
    }

    /// <summary>The cards appear while the tutorial speaks of them; then the focus goes there.</summary>
    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!parent.IsDialogWithNextButtonActive && AdventurersView.GetAbilityCardWithFocus() == AbilityCardId.NoId)
            AdventurersView.EnterFirstAbilitySelectableComponentUI(_abilityCard!.GetOwner(gameModel));
    }

    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) =>
        card == _abilityCard ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive;

    public override void OnAbilityCardClicked(AbilityCard abilityCard)
    {
        if (abilityCard == _abilityCard)
            GoForward();
        else
            Decline();
    }

    /// <summary>For keyboard and gamepad the focus stands on the owner's cards.</summary>
    public override void OnSelectButtonClicked()
    {
        if (gameModel.AbilityCardsManager.GetCardById(AdventurersView.GetAbilityCardWithFocus()) is { } card)
            OnAbilityCardClicked(card);
    }

    public InteractiveElementStateType ShouldBeActive(IAdversityCard card) => InteractiveElementStateType.Default;
    public bool ShouldBeSelected(IAdversityCard card) => false;
    public bool ShouldBeLookedAt(IAdversityCard card) => false;

    public void GoForward()
    {
        PlaySound("SOUND_CLICK");
        MoveTutorialForward();
    }

    protected void Follow(AbilityCardId abilityCardId)
    {
        _abilityCard = gameModel.AbilityCardsManager.GetCardById(abilityCardId);
        var owner = _abilityCard!.GetOwner(gameModel);
        SetSelectedAdventurer(owner);
        // Gamepad and keyboard see the cards of whoever they stand at.
        EnterFirstDieSelectableComponentUI([owner]);
    }
}

/// <summary>The player is to choose an adventurer in the panel.</summary>
public class TutorialClickAdventurerGCS : GameplayControllerState, ITutorialCGS
{
    Adventurer? _adventurer;

    public void Setup(Adventurer adventurer) => _adventurer = adventurer;

    public override void OnAdventurerClicked(Adventurer adventurer)
    {
        if (adventurer == _adventurer)
            Proceed();
        else
            Decline();
    }

    /// <summary>One of the adventurer's dice is as good.</summary>
    public override void OnDiceClicked(Dice dice) => OnAdventurerClicked(gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)!);

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (parent.IsDialogWithNextButtonActive)
            return;
        if (!gameModel.NotRestingAdventurers.Any(adventurer => Entry(adventurer).Selected))
            Entry(_adventurer!).Enter(NavigationDirection.INVALID, true);
    }

    public void GoForward() => Proceed();

    SelectableComponentUI Entry(Adventurer adventurer) => AdventurersView.GetAdventurerView(adventurer.Id)!.SelectableComponentUI;

    void Proceed()
    {
        PlaySound("SOUND_CLICK");
        SetSelectedAdventurer(_adventurer);
        RefreshAdventurers();
        MoveTutorialForward();
    }
}

/// <summary>The Warrior is to rest.</summary>
public class TutorialSelectAdventurerGCS : SelectAdventurerGCS, ITutorialCGS
{
    Adventurer? _adventurer, _lastClickedAdventurer;

    public void Setup(Adventurer adventurer) => _adventurer = adventurer;

    public override bool IsAdventurerActive(Adventurer adventurer) => adventurer == _adventurer && base.IsAdventurerActive(adventurer);

    public override void OnAdventurerClicked(Adventurer adventurer)
    {
        _lastClickedAdventurer = adventurer;
        if (adventurer == _adventurer)
        {
            base.OnAdventurerClicked(adventurer);
            return;
        }
        _selectedAdventurer = null;
        RefreshConfirmButton();
        TriggerWarning(ActionStatus.SelectWarrior);
    }

    public override void OnConfirmButtonClicked()
    {
        if (_lastClickedAdventurer != null && _lastClickedAdventurer != _adventurer)
            TriggerWarning(ActionStatus.SelectWarrior);
        else
            base.OnConfirmButtonClicked();
    }

    public void GoForward()
    {
        OnAdventurerClicked(_adventurer!);
        OnConfirmButtonClicked();
    }
}

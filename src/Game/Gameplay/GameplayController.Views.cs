using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Managers;

namespace Movra.Game;

// What the current state wants shown and marked, and how the views read it.
public partial class GameplayController
{
    IReadOnlyCollection<Adventurer> _visibleAdventurers = [];
    Adventurer? _selectedAdventurer;
    List<Dice> _markedDices = [];
    CreatureCard? _markedTamedCreature;
    AbilityVisibilityStateType _abilityVisibilityState;
    List<AbilityCard> _markedAbilityCards = [];

    public delegate void WarningTriggeredAction(ActionStatus_core status);
    public delegate void SetNewPositionAction(WorldPositionType position);

    public event WarningTriggeredAction? EventWarningTriggered;
    public event SetNewPositionAction? EventSetNewPosition;

    public bool IsSelectingRunes => SoftUsedRunes is { Count: > 0 };
    public GameplayWindowType ShowGameplayWindowType => State?.ShowGameplayWindowType ?? GameplayWindowType.NoType;
    public AbilityCard? SelectedAbilityCard => State?.SelectedAbilityCard;

    GameplayControllerState? State => currentStateBase as GameplayControllerState;
    IReadOnlyDictionary<RuneType, Dice>? SoftUsedRunes => (currentStateBase as CampActionGCS)?.SoftUsedRunes;

    public VisibleElementsData VisibleElementsData => new(_visibleAdventurers, _selectedAdventurer, MarkedDices, SoftUsedRunes,
        _markedTamedCreature, _abilityVisibilityState, gameModel!.AbilityCardsManager.ActiveCard, SelectedAbilityCard,
        State?.SelectedCampPlaceType ?? CampPlaceType.Invalid, State?.SelectedCampPlaceIndex ?? -1,
        State?.IsSpecialCampActionSelected ?? false, _markedAbilityCards, State?.ShowUnequippedCards ?? false);

    public bool IsActivationEffectNegative => gameModel?.GetFirstExpected() is SelectDiceToStealEAD or SelectAdventurerToStealDiceEAD;
    public bool IsCampSpecialActionActive => State?.IsCampSpecialActionActive ?? false;

    public bool IsDiceActive(Dice dice) => !_tutorialManager.IsDialogWithNextButtonActive && (State?.IsDiceActive(dice) ?? false);
    public bool IsAdventurerActive(Adventurer adventurer) =>
        !_tutorialManager.IsDialogWithNextButtonActive && (State?.IsAdventurerActive(adventurer) ?? false);

    public bool IsTamedCreatureActive(CreatureCard creatureCard) => State?.IsTamedCreatureActive(creatureCard) ?? false;
    public bool IsExhaustOptionActive(AbilityCard card) => State?.ShowExhaustOption(card) ?? false;

    public bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) =>
        State?.IsCampPlaceActive(campPlaceType, placeIndex) ?? false;

    public InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => _tutorialManager.IsDialogWithNextButtonActive
        ? InteractiveElementStateType.Default
        : State?.IsAbilityCardActive(card) ?? InteractiveElementStateType.Default;

    /// <summary>A state keeps these also after its exit: it may still clear what it marked.</summary>
    protected override void setEvents(GameplayControllerState_core<GameModel, ViewControllerManager> state)
    {
        var events = (GameplayControllerState)state;
        events.EventSetVisibleAdventurers += SetVisibleAdventurers;
        events.EventSetSelectedAdventurer += adventurer => Show(_selectedAdventurer = adventurer);
        events.EventSetSelectedAdventurer += Adventurers.ForgetDieOfOthers;
        events.EventSetMarkedDices += dices => Show(_markedDices = [.. dices]);
        events.EventSetTamedCreatureMarked += card => Show(_markedTamedCreature = card);
        events.EventSetAbilityVisibilityState += visibility => Show(_abilityVisibilityState = visibility);
        events.EventSetMarkedAbilityCards += cards => Show(_markedAbilityCards = [.. cards]);
        events.EventMoveTutorialForward += SetGCS;
        events.EventWarningTriggered += status => EventWarningTriggered?.Invoke(status);
        events.EventSetNewPosition += position => EventSetNewPosition?.Invoke(position);

        void Show(object? _) => Adventurers.RequestedRefresh();
    }

    /// <summary>The die that waits stays marked, whatever the states do meanwhile.</summary>
    List<Dice> MarkedDices => _viewToGCSEventsManager.NextMove?.Dice is { } waiting ? [waiting] : _markedDices;

    void AnswerPress(Dice? dice)
    {
        if (dice != null)
            FxSingleton_core.Instance.PlayFx("SOUND_CLICK");
        else
            viewControllersManager!.CampView.RequestRefresh(); // its tiles told where the die fits
        Adventurers.RequestedRefresh();
    }

    void SetVisibleAdventurers(IReadOnlyCollection<Adventurer> adventurers)
    {
        _visibleAdventurers = [.. adventurers];
        if (_visibleAdventurers.Count > 0 && !_visibleAdventurers.Contains(_selectedAdventurer))
            _selectedAdventurer = _visibleAdventurers.First();
        Adventurers.RequestedRefresh();
    }
}

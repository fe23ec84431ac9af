using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class AdventurersView : Component
{
    public event Action<Dice>? EventDiceClicked;
    public event Action<Dice>? EventDiceBeginDrag;
    public event Action? EventDiceDroppedOnInvalidTarget;
    public event Action<Adventurer>? EventAdventurerClicked;
    public event Action<Adventurer>? EventCampAbilityClicked;
    public event Func<Dice, Adventurer, bool>? EventCampAbilityDiceDropped;
    public event Action<CreatureCard, Adventurer>? EventTamedCreatureClicked;
    public event Action<AbilityCard>? EventAbilityCardClicked;
    public event Func<Dice, AbilityCard, bool>? EventDiceDroppedOnAbilityCard;
    public event Action<AbilityCard>? EventAbilityCardToExhaustClicked;
    
    public bool HideAbilityCardSlots { get; set; }
    public bool HideNotSelectedAdventurers { get; set; }
    public bool HasSpecialActionFocus => false;
    
    public void Initialize(IViewsStateProvider viewsStateProvider, AdventurersVisualDataSet adventurers, AbilityCardsVisualDataSet abilityCards) { }
    public void Deinitialize() { }
    public void Setup(GameModel model) { }
    public void RequestedRefresh() { }
    public void RequestedRefresh(bool focusOnTop) { }
    public void RefreshImmediately() { }
    public void OnCameraMoved(WorldPositionType position) { }
    
    public DiceOnBoard? GetDiceView(DiceId id) => null;
    public DiceOnBoard? GetAbilityDiceView(AbilityCardId id) => null;
    public DiceOnBoard? GetCampAbilityDiceView() => null;
    public AdventurerView? GetAdventurerView(AdventurerId id) => null;
    public System.Numerics.Vector3 PositionForDialogView(AdventurerId id) => default;
    
    public IAnimationSequenceElement_core GetHealAnimation() => new EmptyASE_core();
    public IAnimationSequenceElement_core GetSwapAnimation(AbilityCardId toActivate, AbilityCardId toDeactivate) => new EmptyASE_core();
    public IAnimationSequenceElement_core ReRollDicesAnimation(IReadOnlyList<DiceId> dices) => new EmptyASE_core();
    
    public void EnterSelectableComponentUI() { }
    public void EnterFirstDieSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers) { }
    public void EnterFirstAbilitySelectableComponentUI(Adventurer adventurer) { }
    public void EnterFirstAbilityDetailsSelectableComponentUI(IReadOnlyCollection<Adventurer> adventurers) { }
    public Dice? GetDiceWithFocus() => null;
    public AbilityCardId GetAbilityCardWithFocus() => AbilityCardId.NoId;
    public AbilityCardId GetAbilityDetailsViewWithFocus() => AbilityCardId.NoId;
    public CreatureCard? GetTamedCreatureWithFocus(out Adventurer? owner)
    {
        owner = null;
        return null;
    }
}

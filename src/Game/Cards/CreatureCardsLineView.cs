using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class CreatureCardsLineView : Component
{
    public event Action<CreatureCard>? EventCreatureCardClicked;
    public event Func<Dice, CreatureCard, bool>? EventDiceDroppedOnCreatureCard;
    public event Func<CreatureCard, CreatureCard, bool>? EventTamedCreatureDroppedOnCreatureCard;
    public event Action<SummonCard>? EventSummonCardClicked;
    
    public ICreatureCardStateProvider? CreatureCardStateProvider { get; set; }
    public Dice? SelectedDice { get; set; }
    public Adventurer? SelectedAdventurerWithTamedCreature { get; set; }
    
    public void MarkLineAsJustCreated() { }
    public void ResetScroll() { }
    public void EnterFirstSelectableComponentUI() { }
    public IAdversityCard? GetCreatureCardWithFocus() => null;
}

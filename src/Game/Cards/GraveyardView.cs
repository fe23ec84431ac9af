using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class GraveyardView : Component
{
    public event Action<CreatureCard>? EventCreatureCardClicked;
    
    public TagType TagToSelect { get; set; }
    
    public void Reset() { }
    public void ResetScroll() { }
    public void ShowHUD() { }
    public void HideHUD() { }
    public void ChangeToggle() { }
    public void EnterFirstSelectableComponentUI() { }
    public IAdversityCard? GetCreatureCardWithFocus() => null;
}

using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public class GraveyardView : Component
{
    public event CreatureClickedCardAction? EventCreatureCardClicked;
    
    public TagType TagToSelect { get; set; }
    public static GraveyardView Build(SceneObject? parent = null) => new SceneObject("Graveyard", parent).Add<GraveyardView>();
    public void Initialize(ICardsPile graveyard, ICardsViewProvider cardsViewProvider, CreatureCardViewsAnimator animator) { }
    public void Deinitialize() { }
    public void Refresh(bool withAnimation) { }
    public void Reset() { }
    public void ResetScroll() { }
    public void ShowHUD() { }
    public void HideHUD() { }
    public void ChangeToggle() { }
    public void EnterFirstSelectableComponentUI() { }
    public IAdversityCard? GetCreatureCardWithFocus() => null;
}

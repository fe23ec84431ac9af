using System.Numerics;
using Movra.Game.View.CreatureCards;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The bosses that wait, one behind the other before their idol. While a game is played the status bar shows the next one instead.</summary>
public sealed class DurodadodiView : CardsOnBoardView
{
    ICardsPile _durodadodiStack = null!;

    /// <summary>From one card to the next.</summary>
    public Vector3 PositionShift { get; set; } = new(0.3f, 0.12f, 0.12f);

    protected override WorldPlaceType Place => WorldPlaceType.Durodadodi;

    public static DurodadodiView Build(SceneObject? parent = null) => new SceneObject("Bosses", parent).Add<DurodadodiView>();

    public void Initialize(ICardsPile durodadodiStack, ICardsViewProvider cardsViewProvider, CreatureCardViewsAnimator creatureCardViewsAnimator)
    {
        _durodadodiStack = durodadodiStack;
        Initialize(cardsViewProvider, creatureCardViewsAnimator);
    }

    public void Refresh()
    {
        foreach (var (i, card) in _durodadodiStack.Cards.Index())
        {
            if (ViewOf(card) is not { } view)
                continue;
            view.Refresh();
            // Until now it lay out of sight: the stack opens from its first card.
            if (!view.Body.ActiveSelf)
                _creatureCardViewsAnimator.SetPosition(view, Transform.Position, PileType.Durodadodi);
            _creatureCardViewsAnimator.MoveCard(view, Transform.Position + PositionShift * i, PileType.Durodadodi, 0, withAnimation: true);
            view.Layer = -i;
            view.ActiveState = InteractiveElementStateType.Default;
            view.IsLookedAt = true;
            view.Owner.SetActive(true);
        }
    }

    protected override bool IsHere(IAdversityCard card) => _durodadodiStack.TryGetPositionIndex(card, out _);
}

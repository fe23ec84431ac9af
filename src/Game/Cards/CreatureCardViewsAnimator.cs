using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Moves cards between the line and the piles. It knows where each was sent last, so that only those that change move.</summary>
public sealed class CreatureCardViewsAnimator : Component
{
    const float HOW_FAR_GOES_WHILE_LONG_MOVE = 0.5f;

    Vector3[] _positions = [];
    PileType[] _pileTypeByCardIndex = [];
    bool[] _isLeaving = [];
    CreatureCardUIAnimationController _creatureCardUIAnimationController = null!;

    /// <param name="maxCardIdIndex">All ids are below it.</param>
    public void Initialize(int maxCardIdIndex, CreatureCardUIAnimationController creatureCardUIAnimationController)
    {
        _positions = new Vector3[maxCardIdIndex];
        _pileTypeByCardIndex = new PileType[maxCardIdIndex];
        _isLeaving = new bool[maxCardIdIndex];
        _creatureCardUIAnimationController = creatureCardUIAnimationController;
    }

    /// <summary>Whether the card lies in the line for the player, whatever the game has done with it since.</summary>
    public bool IsInLine(CreatureCardView3D view) => _pileTypeByCardIndex[view.Card.Card!.Id.Index] == PileType.Line;

    /// <summary>Whether the card is seen no longer or still at its old place, on the way to another pile.</summary>
    public bool IsLeaving(CreatureCardView3D view) => _isLeaving[view.Card.Card!.Id.Index];

    /// <summary>Where the card lies or is on its way to.</summary>
    public Vector3 PlaceOf(CreatureCardView3D view) => _positions[view.Card.Card!.Id.Index];

    /// <summary>Puts a card somewhere at once.</summary>
    public void SetPosition(CreatureCardView3D view, Vector3 position, PileType pileType)
    {
        Record(view, position, pileType);
        Tweens.Kill(view.MainCanvasGroup);
        view.MainCanvasGroup.Alpha = 1;
        Place(view, position, pileType);
    }

    public void MoveCard(CreatureCardView3D view, Vector3 position, PileType pileType, float startDelay, bool withAnimation)
    {
        var index = view.Card.Card!.Id.Index;
        var oldPileType = _pileTypeByCardIndex[index];
        if (pileType == oldPileType && position.IsAlmostEqual(_positions[index]))
        {
            // Whoever hurried to the graveyard has seen it burn there.
            if (pileType != PileType.Line && !_isLeaving[index] && view.Card is { IsBusy: false, Firelight.Burnt: > 0 })
                view.Card.UnlockRefresh();
            return;
        }
        if (!withAnimation)
        {
            SetPosition(view, position, pileType);
            return;
        }
        Record(view, position, pileType);
        if (pileType != oldPileType)
            LongMove(view, oldPileType, pileType, startDelay);
        // A card that is still on its way from another pile will appear at the new place.
        else if (!_isLeaving[index])
            ShortMove(view, position, startDelay);
    }

    /// <summary>After a card was led elsewhere: the line may have been laid out anew meanwhile.</summary>
    public void Return(CreatureCardView3D view)
    {
        if (!view.Transform.Position.IsAlmostEqual(PlaceOf(view)))
            ShortMove(view, PlaceOf(view), startDelay: 0);
    }

    /// <summary>Whatever was done to the creature before, it is whole here.</summary>
    void Place(CreatureCardView3D view, Vector3 position, PileType pileType)
    {
        Tweens.Kill(view.Transform);
        view.Card.UnlockRefresh();
        _isLeaving[view.Card.Card!.Id.Index] = false;
        view.PutOn(pileType, position);
    }

    void Record(CreatureCardView3D view, Vector3 position, PileType pileType)
    {
        var index = view.Card.Card!.Id.Index;
        (_positions[index], _pileTypeByCardIndex[index]) = (position, pileType);
    }

    static void ShortMove(CreatureCardView3D view, Vector3 position, float startDelay) =>
        MoveTo(view, position).Delay(startDelay).OnComplete(view.Card.UnlockRefresh);

    /// <summary>The card leaves one place, and appears at the other; a small card flies between the piles that the status bar shows.</summary>
    void LongMove(CreatureCardView3D view, PileType oldPileType, PileType newPileType, float startDelay)
    {
        var detour = HOW_FAR_GOES_WHILE_LONG_MOVE * (newPileType == PileType.Graveyard ? Vector3.UnitX : Vector3.UnitY);
        var icons = _creatureCardUIAnimationController;
        var (isFromPile, isToPile) = (CreatureCardUIAnimationController.ShowAnimationRelatedToPile(oldPileType), CreatureCardUIAnimationController.ShowAnimationRelatedToPile(newPileType));
        if (oldPileType == PileType.Line && isToPile)
            icons.AnimateCardToPile(view.AddOrRemoveAnimationPosition + detour, newPileType, 0);
        var index = view.Card.Card!.Id.Index;
        _isLeaving[index] = true;
        view.MainCanvasGroup.FadeTo(0, AnimationConsts.CreatureCardAnimationDuration);
        MoveTo(view, view.Transform.Position + detour).Delay(startDelay).OnComplete(() =>
        {
            Place(view, _positions[index] + detour, newPileType);
            MoveTo(view, _positions[index]);
            view.MainCanvasGroup.FadeTo(1, AnimationConsts.CreatureCardAnimationDuration);
            if (isFromPile && newPileType == PileType.Line)
                icons.AnimateCardFromPile(oldPileType, view.AddOrRemoveAnimationPosition, 0);
        });
        if (isFromPile && isToPile)
            icons.AnimateCardFromPileToPile(oldPileType, newPileType);
    }

    static Tween MoveTo(CreatureCardView3D view, Vector3 position)
    {
        var place = view.Transform;
        Tweens.Kill(place);
        return Tween.To(() => place.Position, value => place.Position = value, position, AnimationConsts.CreatureCardAnimationDuration, place);
    }
}

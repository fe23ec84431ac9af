using System.Numerics;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lets a small card fly between the board and the piles of the status bar, or from one pile to another.</summary>
public sealed class CreatureCardUIAnimationController : Component
{
    const float MOVE_DURATION = 0.45f, CardWidth = 30;

    /// <summary>A flight between two piles makes a detour, so that it can be followed.</summary>
    static readonly Vector3 ShiftBelowView = new(0, -20, 0), ShiftOnTheLeftView = new(-15, 0, 0);

    // The signs of the piles in the status bar.
    public RectTransform? DeckViewTransform { get; set; }
    public RectTransform? GraveyardViewTransform { get; set; }
    public RectTransform? HordeViewTransform { get; set; }
    public RectTransform? DurodadodiViewTransform { get; set; }

    /// <param name="parent">Somewhere on a canvas that lies over the board.</param>
    public static CreatureCardUIAnimationController Build(SceneObject parent)
    {
        var flights = Ui.Node(parent, "Card flights");
        flights.Add<CanvasGroup>(group => group.BlocksPointer = false);
        return flights.Add<CreatureCardUIAnimationController>();
    }

    public static bool ShowAnimationRelatedToPile(PileType pileType) =>
        pileType is PileType.Remaining or PileType.Graveyard or PileType.Durodadodi or PileType.Horde;

    public Vector3 GetPosition(PileType pileType)
    {
        var place = pileType switch
        {
            PileType.Remaining => DeckViewTransform,
            PileType.Graveyard => GraveyardViewTransform,
            PileType.Durodadodi => DurodadodiViewTransform,
            PileType.Horde => HordeViewTransform,
            _ => null,
        };
        return (place ?? Rect).ToWorld(0.5f, 0.5f);
    }

    /// <summary>The place on the canvas that lies over a place of the board.</summary>
    public Vector3 WorldToScreenPoint(Vector3 position) =>
        Camera.Main is { } camera && Rect.FromScreen(camera.WorldToScreen(position).AsVector2()) is { } point
            ? Transform.ToWorld(new Vector3(point, 0)) : Transform.Position;

    /// <param name="endPos">Is asked all the way: it may still be sliding in itself.</param>
    public void AnimateCard(Vector3 startPos, Func<Vector3> endPos, float startDelay, float startAlpha, float endAlpha)
    {
        var card = BuildCard(startPos, startAlpha);
        card.Owner.SetActive(false);
        MoveTo(card, endPos).Delay(startDelay).OnStart(() => card.Owner.SetActive(true)).OnComplete(card.Owner.DestroyNow);
        Tween.Value(startAlpha, endAlpha, MOVE_DURATION / 2, alpha => card.Alpha = alpha, card)
            .Delay(startAlpha < 0.5f ? startDelay : startDelay + MOVE_DURATION / 2);
    }

    public void AnimateCardFromPile(PileType oldPileType, Vector3 newPosition, float startDelay) =>
        AnimateCard(GetPosition(oldPileType), () => WorldToScreenPoint(newPosition), startDelay, 1, 0);

    public void AnimateCardToPile(Vector3 oldPosition, PileType newPileType, float startDelay) =>
        AnimateCard(WorldToScreenPoint(oldPosition), () => GetPosition(newPileType), startDelay, 0, 1);

    public void AnimateCardFromPileToPile(PileType oldPileType, PileType newPileType)
    {
        var card = BuildCard(GetPosition(oldPileType), 1);
        var detour = (newPileType == PileType.Graveyard ? ShiftOnTheLeftView : ShiftBelowView) * Transform.WorldScale;
        new TweenSequence(card).Append(MoveTo(card, () => GetPosition(newPileType) + detour))
            .Append(MoveTo(card, () => GetPosition(newPileType))).OnComplete(card.Owner.Destroy);
    }

    CanvasGroup BuildCard(Vector3 place, float alpha)
    {
        var card = Ui.Node(Owner, "Card");
        card.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        card.Transform.LocalScale = new Vector3(CardWidth / CardFace.Size.X);
        card.Transform.Position = place;
        CardFace.AddBack(card);
        return card.Add<CanvasGroup>(group => group.Alpha = alpha);
    }

    static Tween MoveTo(CanvasGroup card, Func<Vector3> place)
    {
        var start = card.Transform.Position;
        return Tween.Play(MOVE_DURATION, share => card.Transform.Position = Vector3.Lerp(start, place(), share), card)
            .OnStart(() => start = card.Transform.Position);
    }
}

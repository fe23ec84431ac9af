using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A hand of cards. A press plays one, and the others close the gap.</summary>
static class Hand
{
    const int Cards = 7;
    const float CardWidth = 150;

    public static void Build(SceneObject stage)
    {
        var hand = Ui.Node(stage, "Hand");
        hand.Rect.Fill(0.12f, 0, 0.88f, 0, 0, 160, 0, -300);
        var row = Ui.Node(hand, "Cards");
        row.Rect.Place(0.5f, 0, 0, 0, 0, 0);
        var types = Enum.GetValues<AbilityCardType>().Skip(1).Take(Cards).ToArray();
        var cards = Array.ConvertAll(types, type => Card.Build(row, CardFace.Ability.Of(type)));
        var scroll = hand.Add<PlayersCardsScroll_core>(it => it.container = row.Rect);
        foreach (var card in cards)
        {
            card.OnCardContainerLMBClicked += _ => Play(card);
            card.OnCardContainerTap += _ => Play(card);
            card.OnSlideAnimationFinished += _ => Arrange(animating: true);
        }
        var draw = Ui.Button(stage, "Take one back", () => Array.Find(cards, card => !card.Owner.ActiveSelf)?.SlideIn());
        draw.Rect.Place(0.5f, 1, 0, -40, 260, 48);
        Routines.After(0, () => Arrange(animating: false), linkedTo: stage);

        Steps.On(stage)
            .Do("play the first", () => EventSystem.Click(cards[0].Owner))
            .Until("it is gone", () => !cards[0].Owner.ActiveSelf)
            .Do("take it back", () => EventSystem.Click(draw.Owner))
            .Until("everything rests", () => !Array.Exists(cards, card => card.IsAnimating));

        void Play(Card card)
        {
            if (card.IsSlideAnimating)
                return;
            card.CancelAllAnimations();
            card.SlideOut();
        }

        // Cards on their way are let go there first.
        void Arrange(bool animating)
        {
            if (!Array.Exists(cards, card => card.IsSlideAnimating))
                scroll.SetCardsTransformData(scroll.GetCardsTransformData(cards.Count(card => card.Owner.ActiveSelf)), animating, false);
        }
    }

    /// <summary>Rises under the pointer, and falls out of sight when it is played.</summary>
    sealed class Card : PlayerCardsScrollCardContainer_core
    {
        const float SlideTime = 0.35f, HoverTime = 0.12f, Rise = 46;

        RectTransform _face = null!;
        Canvas _layer = null!;

        public static Card Build(SceneObject row, CardFace.Ability ability)
        {
            var holder = Ui.Node(row, $"{ability.Name}");
            var height = CardWidth * CardFace.AbilitySize.Y / CardFace.AbilitySize.X;
            holder.Rect.Place(0.5f, 0, 0, 0, CardWidth, height);
            holder.Add<Image>(image => image.Colour = Colours.Clear);
            var content = Ui.Node(holder, "Content");
            content.Rect.Place(0.5f, 0.5f, 0, 0, CardWidth, height);
            content.Rect.Pivot = new(0.5f);
            var face = Ui.Node(content, "Card");
            face.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.AbilitySize.X, CardFace.AbilitySize.Y);
            face.Transform.LocalScale = new Vector3(CardWidth / CardFace.AbilitySize.X);
            CardFace.AddAbility(face, ability);
            holder.Add<Selectable>();
            return holder.Add<Card>(it => (it.rotatedContent, it._face, it._layer) = (content.Rect, face.Rect, content.Add<Canvas>()));
        }

        public override void OnPointerEnter(PointerEvent pointer)
        {
            base.OnPointerEnter(pointer);
            Lift(Rise);
        }

        public override void OnPointerExit(PointerEvent pointer)
        {
            base.OnPointerExit(pointer);
            Lift(0);
        }

        public override void SlideOut()
        {
            invokeOnSlideOutStarted();
            Run(Slide(PlayersCardsScroll_core.DiscardedCardStartYPos, isLeaving: true));
        }

        public override void SlideIn()
        {
            Owner.SetActive(true);
            invokeOnSlideInStarted();
            Run(Slide(0, isLeaving: false));
        }

        IEnumerator Slide(float y, bool isLeaving)
        {
            IsSlideAnimating = true;
            yield return iTweenUI.MoveRectTransformToLocalPosition(this, Rect.LocalPosition with { Y = y }, SlideTime);
            if (isLeaving)
                Owner.SetActive(false);
            onSlideAnimationFinished();
        }

        void Lift(float height)
        {
            // The others lie behind it, so that it can be read.
            _layer.SortOrder = height > 0 ? 1 : 0;
            Tweens.Kill(this);
            Tween.To(() => _face.AnchoredPosition, place => _face.AnchoredPosition = place, new Vector2(0, height), HoverTime, this);
        }
    }
}

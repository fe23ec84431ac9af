/*
 * Tests how the cards of a hand are spread out and how they get to their places.
 * GetCardsTransformData works out places for a number of cards, and SetCardsTransformData hands
 * them to the cards, at once or as a glide over several frames. Hand builds the hand with a given
 * width and number of cards. Most tests start a glide, disturb it after five frames, and then wait
 * 80 frames to see where the cards end and how often an arrival was told.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class HandTests : FocusTest
{
    [Theory]
    [InlineData(500, -80)]
    [InlineData(400, -100)]
    [InlineData(200, -125)]
    public void Cards_move_closer_together_where_there_is_little_room(float room, float spacing)
    {
        // The hand is empty here, as the places depend on its width and the number asked for, not
        // on the cards present.
        var places = Hand(room, 0).GetCardsTransformData(5);
        // A card is 150 wide, so the spacing is what the distance lacks to that. In a room of 500
        // the cards stand 70 apart, which gives -80.
        Assert.Equal(spacing, places[1].XAnchoredPos - places[0].XAnchoredPos - 150, 1e-3f);
        Assert.Equal((0f, 0f, 0f), (places[2].XAnchoredPos, places[2].YLocalPos, places[2].Rotation));
        // Left and right mirror each other: the same height and opposite turns, with the outer
        // cards lower than the inner ones.
        Assert.Equal((places[0].YLocalPos, places[0].Rotation), (places[4].YLocalPos, -places[4].Rotation));
        Assert.True(places[0].YLocalPos < places[1].YLocalPos && places[0].Rotation > 0);
    }

    [Fact]
    public void The_cards_that_are_there_glide_to_their_places()
    {
        var hand = Hand(800, 4);
        var cards = hand.Owner.GetAllInChildren<PlayerCardsScrollCardContainer_core>();
        // Of four cards three are left, so places are asked for three, and the hidden card must
        // neither take one nor report an arrival.
        cards[1].Owner.SetActive(false);
        var arrived = 0;
        cards.ForEach(card => card.OnCardAnimationFinished += _ => arrived++);
        hand.SetCardsTransformData(hand.GetCardsTransformData(3), animating: true, allowBounceInDiscarded: false);
        Frames(5);
        // Another order on the way replaces the first.
        hand.SetCardsTransformData(hand.GetCardsTransformData(3), animating: true, allowBounceInDiscarded: false);
        Frames(80);
        // Two orders were given to three cards, but only three arrivals count. The replaced glide
        // ends without telling anyone.
        Assert.Equal((3, false), (arrived, cards.Exists(card => card.IsAnimating)));
        Assert.Equal([-70, 0, 70], cards.Where(card => card.Owner.ActiveSelf).Select(card => MathF.Round(card.Rect.AnchoredPosition.X, 3)));
        // The angles of the outer cards cancel each other out. The remainder is needed because a
        // turn to the right may be given as a negative angle or as one just below 360.
        Assert.Equal(0, MathF.IEEERemainder(cards[0].rotatedContent!.LocalEuler.Z + cards[3].rotatedContent!.LocalEuler.Z, 360), 1e-3f);
    }

    [Fact]
    public void Cards_that_are_laid_down_on_their_way_stay_there()
    {
        var hand = Hand(800, 3);
        var cards = hand.Owner.GetAllInChildren<PlayerCardsScrollCardContainer_core>();
        hand.SetCardsTransformData(hand.GetCardsTransformData(3), animating: true, allowBounceInDiscarded: false);
        Frames(5);
        cards[2].Owner.SetActive(false);
        hand.SetCardsTransformData(hand.GetCardsTransformData(2), animating: false, allowBounceInDiscarded: false);
        // Long enough for the earlier glide to drag the cards away again if laying them down had
        // not ended it.
        Frames(80);
        Assert.Equal([-35, 35], cards.Take(2).Select(card => card.Rect.AnchoredPosition.X));
    }

    [Fact]
    public void A_card_that_is_hidden_under_the_pointer_is_left()
    {
        var (card, left) = (Hand(800, 1).Owner.GetInChildren<PlayerCardsScrollCardContainer_core>()!, 0);
        card.OnCardContainerPointerExit += _ => left++;
        Frames(1);
        MoveTo(card);
        Assert.True(card.IsPointerInside);
        card.Owner.SetActive(false);
        // No frame runs after the card is hidden, so the exit has to be told by the hiding itself,
        // and just once.
        Assert.Equal((1, false), (left, card.IsPointerInside));
    }

    [Fact]
    public void Cards_also_arrive_while_the_hand_is_hidden()
    {
        var (hand, arrived) = (Hand(800, 2), 0);
        var cards = hand.Owner.GetAllInChildren<PlayerCardsScrollCardContainer_core>();
        cards.ForEach(card => card.OnCardAnimationFinished += _ => arrived++);
        hand.SetCardsTransformData(hand.GetCardsTransformData(2), animating: true, allowBounceInDiscarded: false);
        Frames(5);
        // From here on the cards are no longer active in the scene, but the glide must still end
        // and be told for both.
        hand.Owner.SetActive(false);
        Frames(80);
        Assert.Equal((2, false), (arrived, cards.Exists(card => card.IsAnimating)));
    }

    [Fact]
    public void Cards_find_their_places_in_a_hand_that_gets_another_width_meanwhile()
    {
        var (hand, arrived) = (Hand(800, 5), 0);
        var cards = hand.Owner.GetAllInChildren<PlayerCardsScrollCardContainer_core>();
        cards.ForEach(card => card.OnCardAnimationFinished += _ => arrived++);
        hand.SetCardsTransformData(hand.GetCardsTransformData(5), animating: true, allowBounceInDiscarded: false);
        Frames(5);
        // At 400 the cards stand 50 apart instead of 70. The running glide must aim at the new
        // places without another order, and each card still reports only one arrival.
        hand.Rect.SetSize(Axis.Horizontal, 400);
        Frames(80);
        Assert.Equal([-100, -50, 0, 50, 100], cards.Select(card => MathF.Round(card.Rect.AnchoredPosition.X, 3)));
        Assert.Equal(5, arrived);
    }

    PlayersCardsScroll_core Hand(float room, int cards) => Builders.Build(() =>
    {
        var hand = Box("hand", 0, 0, room, 100);
        for (var i = 0; i < cards; i++)
        {
            var card = Box("card", 0, 0, 150, 200, hand);
            // The card holds a separate face that takes the turn.
            card.Add<PlayerCardsScrollCardContainer_core>(it => it.rotatedContent = Box("face", 0, 0, 150, 200, card).Rect);
        }
        return hand.Add<PlayersCardsScroll_core>(it => it.container = hand.Rect);
    });
}

using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>Cards of the deck are dragged from place to place.</summary>
public class ScoutingTests : InterfaceTest
{
    readonly IReadOnlyList<IAdversityCard> _deck = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 5)
        .CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards;

    [Fact]
    public void A_card_can_be_put_to_the_bottom_of_the_deck()
    {
        var window = ScoutView.Build(Screen);
        Open(window);
        window.Setup([.. _deck.Take(2)]);
        Frames(30);
        Assert.Equal(2, window.CardViews.Count(view => view.Owner.ActiveInHierarchy));

        Drag(window, from: 1, to: 3);
        Assert.Equal([_deck[0].Id], window.GetAdversityCardIdsToTop());
        Assert.Equal([_deck[1].Id], window.GetAdversityCardIdsToBottom());

        // The place is taken, so they trade places.
        Drag(window, from: 0, to: 3);
        Assert.Equal([_deck[1].Id], window.GetAdversityCardIdsToTop());
        Assert.Equal([_deck[0].Id], window.GetAdversityCardIdsToBottom());
    }

    [Fact]
    public void A_card_that_is_let_go_beside_the_places_returns()
    {
        var window = ScoutView.Build(Screen);
        Open(window);
        window.Setup([_deck[0]]);
        Frames(30);
        MoveTo(window.SlotViews[0]);
        Press();
        MoveTo(640, 40);
        Release();
        Frames(2);
        // The window grows while the card is on its way.
        Devices.Graphics = new NoGraphics(1920, 1080);
        Frames(15);
        Assert.Equal(0, Vector3.Distance(window.SlotViews[0].Transform.Position, window.CardViews[0].Place.Position), 0.1f);
        Assert.Equal([_deck[0].Id], window.GetAdversityCardIdsToTop());
    }

    [Fact]
    public void A_card_can_be_taken_again_while_it_still_settles()
    {
        var window = ScoutView.Build(Screen);
        Open(window);
        window.Setup([_deck[0]]);
        Frames(30);
        foreach (var (from, to) in new[] { (0, 3), (3, 1) })
        {
            MoveTo(window.SlotViews[from]);
            Press();
            MoveTo(window.SlotViews[to]);
            Release();
        }
        Assert.Equal([_deck[0].Id], window.GetAdversityCardIdsToTop());
    }

    [Fact]
    public void A_window_that_closes_at_once_leaves_the_focus_where_it_went()
    {
        var other = Box("Other", 0, 0, 20, 20).Add<SelectableComponentUI>();
        var window = ScoutView.Build(Screen);
        Open(window);
        window.Setup([_deck[0]]);
        window.TryClose();
        other.Enter(NavigationDirection.INVALID, animating: false);
        Frames(30);
        Assert.Same(other, RewiredMovraInputManager.Instance.CurrentSelectedComponent);
    }

    [Theory]
    [InlineData(0, 3, 1)]
    [InlineData(3, 0, 1)]
    [InlineData(0, 3, 3)]
    public void Cards_that_are_passed_make_room_at_once(int from, int to, int placesPerFrame)
    {
        var window = ElvenScoutView.Build(Screen);
        Open(window);
        window.Setup([.. _deck.Take(4)]);
        Frames(30);
        MoveTo(window.SlotViews[from]);
        Press();
        for (var slot = from; slot != to;)
        {
            slot += Math.Sign(to - from) * placesPerFrame;
            MoveTo(window.SlotViews[slot]);
            Assert.Equal(slot, window.AdversityCards.IndexOf(_deck[from]));
        }
        Release();
        Frames(30);
        var wanted = _deck.Take(4).ToList();
        wanted.RemoveAt(from);
        wanted.Insert(to, _deck[from]);
        Assert.Equal(wanted, window.AdversityCards);
        Assert.Equal(wanted, window.CardViews.OrderBy(view => view.Place.Position.X).Select(view => view.Card));
        Assert.Equal(4, window.CardViews.DistinctBy(view => MathF.Round(view.Place.Position.X)).Count());
    }

    [Fact]
    public void A_card_that_is_clicked_goes_to_the_place_that_is_clicked_next()
    {
        var window = ScoutView.Build(Screen);
        Open(window);
        window.Setup([.. _deck.Take(2)]);
        Frames(30);
        Click(window.CardViews[0]);
        Click(window.SlotViews[3]);
        Frames(15);
        Assert.Equal([_deck[1].Id], window.GetAdversityCardIdsToTop());
        Assert.Equal([_deck[0].Id], window.GetAdversityCardIdsToBottom());

        // Nor does a drag pick the card.
        Drag(window, from: 3, to: 0);
        Assert.DoesNotContain(window.CardViews, view => view.IsSelected);
    }

    [Fact]
    public void A_gamepad_swaps_the_two_cards_that_it_picks()
    {
        var window = ElvenScoutView.Build(Screen);
        Open(window);
        window.Setup([.. _deck.Take(4)]);
        Frames(30);
        window.OnSelectButtonClicked();
        Assert.True(window.CardViews[0].IsSelected);
        window.OnBackButtonClicked();
        Assert.DoesNotContain(window.CardViews, view => view.IsSelected);

        window.OnSelectButtonClicked();
        window.SlotViews[0].SelectableComponentUI.Exit(false);
        window.SlotViews[3].SelectableComponentUI.Enter(NavigationDirection.INVALID, false);
        window.OnSelectButtonClicked();
        Assert.Equal([_deck[3], _deck[1], _deck[2], _deck[0]], window.AdversityCards);
        Assert.DoesNotContain(window.CardViews, view => view.IsSelected);
    }

    [Fact]
    public void The_last_cards_of_the_deck_only_trade_places_with_each_other()
    {
        var window = ElvenScoutView.Build(Screen);
        Open(window);
        window.Setup([.. _deck.Take(3)]);
        Frames(30);
        Click(window.CardViews[0]);
        Click(window.SlotViews[3]);
        Assert.Equal(_deck.Take(3), window.AdversityCards);
        Click(window.CardViews[2]);
        Assert.Equal([_deck[2], _deck[1], _deck[0]], window.AdversityCards);
    }

    [Fact]
    public void Only_the_bosses_that_may_come_can_be_chosen()
    {
        var game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 5);
        var window = SelectDurodadodiView.Build(Screen);
        window.Initialize(new(), game.CreaturesDeck.AllCards);
        List<CreatureCard> offered = [.. game.Durodadodi.Cards.OfType<CreatureCard>().Take(2)];
        window.TryOpen(offered);
        Frames(40);
        var shown = Scenes.FindAll<Game.View.CreatureCards.AdversityCardView>();
        Assert.Equal(offered.Select(card => card.Id).Order(Comparer<AdversityCardId>.Create((a, b) => a.Index - b.Index)),
            shown.Select(view => view.Card!.Id).Order(Comparer<AdversityCardId>.Create((a, b) => a.Index - b.Index)));
        Click(shown[0]);
        Assert.Equal(shown[0].Card!.Id, window.SelectedCreatureCardId);
    }

    static void Open(BaseScoutView window)
    {
        window.Initialize(new());
        window.TryOpen();
    }

    void Drag(BaseScoutView window, int from, int to)
    {
        MoveTo(window.SlotViews[from]);
        Press();
        MoveTo(window.SlotViews[to]);
        Release();
        Frames(15);
    }
}

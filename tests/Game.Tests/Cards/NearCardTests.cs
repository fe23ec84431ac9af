using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Tests;

public class NearCardTests : CardsTest
{
    const int Patience = 25;
    const string Note = "Near card/What its signs mean";

    readonly NearCardView _near;

    public NearCardTests()
    {
        _near = NearCardView.Build(Screen);
        StartWatch();
        Settle();
    }

    bool IsSeen => _near.Group.Owner.ActiveInHierarchy;

    [Fact]
    public void A_card_comes_near_when_the_pointer_rests_on_it()
    {
        MoveTo(InLine[0]);
        Frames(5);
        Assert.False(IsSeen);
        Frames(Patience);
        Assert.True(IsSeen);
        Assert.Same(InLine[0].Card.Card, _near.Card.Card);
        MoveTo(640, 20);
        Assert.False(IsSeen);
    }

    [Fact]
    public void Nothing_comes_near_while_the_player_or_the_game_acts()
    {
        MoveTo(InLine[0]);
        Press();
        Frames(Patience);
        Assert.False(IsSeen);
        Release();
        Frames(Patience);
        Assert.False(IsSeen);

        MoveTo(640, 20);
        MoveTo(InLine[0]);
        InLine[0].GetDamageAnimation(1).Play(0);
        Frames(Patience);
        Assert.False(IsSeen);
        Frames(3 * Patience);
        Assert.True(IsSeen);
    }

    [Fact]
    public void A_card_with_the_focus_comes_near_at_once_unless_something_is_in_the_hand()
    {
        MoveTo(InLine[1]);
        InLine[0].SelectableComponentUI.Enter(NavigationDirection.INVALID, animating: false);
        Navigation.IsInUse = true;
        Frames(1);
        Assert.True(IsSeen);
        Press();
        Frames(1);
        Assert.False(IsSeen);
        Release();
        Frames(1);
        Assert.True(IsSeen);
    }

    [Fact]
    public void A_mouse_that_was_put_aside_over_a_card_does_not_hold_it_near()
    {
        MoveTo(InLine[0]);
        Frames(2 * Patience);
        Navigation.IsInUse = true;
        Frames(1);
        Assert.False(IsSeen);
    }

    [Fact]
    public void A_finger_that_rests_on_a_card_brings_it_near_until_the_next_touch_and_presses_nothing()
    {
        var clicks = 0;
        InLine[0].Card.EventSelectedAdversityCard += _ => clicks++;
        var place = Camera.Main!.WorldToScreen(InLine[0].Card.Rect.ToWorld(0.3f, 0.5f));
        Player.Touches.Add(new(0, new Vector2(place.X, place.Y)));
        Frames(2 * Patience);
        Assert.True(IsSeen);
        Player.Touches.Clear();
        Frames(Patience);
        Assert.True(IsSeen);

        Player.Touches.Add(new(0, new Vector2(place.X, place.Y)));
        Frames(2);
        Player.Touches.Clear();
        Frames(Patience);
        Assert.Equal((false, 0), (IsSeen, clicks));
    }

    [Fact]
    public void A_finger_that_presses_slowly_chooses_the_card_instead_of_looking_at_it()
    {
        var clicks = 0;
        InLine[0].Card.EventSelectedAdversityCard += _ => clicks++;
        var place = Camera.Main!.WorldToScreen(InLine[0].Card.Rect.ToWorld(0.3f, 0.5f));
        Player.Touches.Add(new(0, new Vector2(place.X, place.Y)));
        Frames(40);
        Player.Touches.Clear();
        Frames(Patience);
        Assert.Equal((false, 1), (IsSeen, clicks));
    }

    [Fact]
    public void A_fallen_creature_that_still_has_the_focus_stays_in_its_grave()
    {
        var fallen = InLine[0];
        Push(Key.X);
        fallen.SelectableComponentUI.Enter(NavigationDirection.INVALID, animating: false);
        Frames(5);
        Assert.True(IsSeen);

        Model.CreatureCardsManager.DefeatCreatureCardAtLine(fallen.Card.Card!.Id, null, AbilityCardId.NoId);
        Graveyard.Transform.Position = new Vector3(-23, 0, 5);
        Cards.RequestRefresh();
        Frames(2);
        for (var frame = 0; frame < 100; frame++)
        {
            Frames(1);
            Assert.False(IsSeen);
        }
    }

    [Fact]
    public void What_was_done_to_a_creature_is_seen_near_as_well()
    {
        var card = InLine[0].Card;
        card.IsIncreaseDDBy2PerRevealedPerkActive = true;
        MoveTo(InLine[0]);
        Frames(2 * Patience);
        Assert.True(_near.Card.IncreaseDirectDamagePerkIndicator.ActiveInHierarchy);
    }

    [Fact]
    public void No_sign_is_explained_on_a_creature_that_has_lost_its_power()
    {
        var creature = InLine.Select(view => view.Card.Card).OfType<CreatureCard>().First(card => card is { IsRevealed: true, Power: not CreaturePowerType.Empty });
        var view = Cards.GetCardViewById(creature.Id)!;
        MoveTo(view);
        Frames(2 * Patience);
        Assert.True(Screen.Find(Note)!.ActiveInHierarchy);
        MoveTo(640, 20);
        creature.DisablePower(Model);
        MoveTo(view);
        Frames(2 * Patience);
        Assert.Equal((true, false), (IsSeen, Screen.Find(Note)!.ActiveInHierarchy));
    }

    [Fact]
    public void Hidden_cards_stay_hidden()
    {
        MoveTo(InLine[^1]);
        Assert.False(InLine[^1].Card.Card!.IsRevealed);
        Frames(2 * Patience);
        Assert.False(IsSeen);
    }
}

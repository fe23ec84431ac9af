using System.Numerics;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;

namespace Movra.Tests;

public class CreatureLineTests : CardsTest
{
    /// <summary>Further than a card moves in a frame, however fast it is.</summary>
    const float Jump = 0.45f;

    readonly List<CreatureCard> _clicked = [];

    [Theory]
    [InlineData(1, 1)]
    [InlineData(7, 2)]
    [InlineData(12, 3)]
    public void Cards_beyond_the_firelight_stand_closer_together(int firewood, int range)
    {
        StartWatch(firewood, atRest: false);
        Settle();
        var step = Line.PositionShift.X * CreatureCardViewsManager.CARD_SCALE;
        for (var i = 1; i < InLine.Count; i++)
            Assert.Equal(i < range ? step : 0.65f * step, InLine[i].Transform.Position.X - InLine[i - 1].Transform.Position.X, 0.001f);
    }

    [Fact]
    public void Health_that_is_lost_can_be_read()
    {
        StartWatch();
        var card = InLine.First(view => view.Card.Card is CreatureCard { CurrentHealth: > 1 }).Card;
        ((CreatureCard)card.Card!).MakeDamage(1, isDirectAttack: true, Model.Adventurers[0]);
        Refresh();
        var number = card.Owner.GetInChildren<ImageNumber>()!.DefaultColor;
        var heart = card.Owner.GetAllInChildren<Image>().Find(image => image.Owner.Name == "HealthBadge")!.Colour * Colours.Blood;
        Assert.NotEqual(Colours.White, number);
        Assert.True(BrightnessOf(number) / BrightnessOf(heart) >= 4.5f);

        // As contrasts are measured, for eyes that see green best.
        static float BrightnessOf(Vector4 colour) =>
            0.05f + Vector3.Dot(new(0.2126f, 0.7152f, 0.0722f), new(Linear(colour.X), Linear(colour.Y), Linear(colour.Z)));

        static float Linear(float part) => part < 0.04f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
    }

    /// <summary>They would tell how much health a hidden creature has.</summary>
    [Fact]
    public void The_back_of_a_card_bears_no_signs()
    {
        StartWatch();
        Model.CreatureLineHolder.AddPerk(PerkType.IncreaseDirectDamageBy2PerRevealedCreature2);
        Refresh();
        Assert.All(InLine, view =>
            Assert.Equal(view.Card.Card!.IsRevealed, view.Card.IncreaseDirectDamagePerkIndicator.ActiveInHierarchy));
    }

    [Fact]
    public void A_refresh_without_changes_touches_no_card()
    {
        StartWatch();
        Settle();
        Cards.RequestRefresh();
        Frames(2);
        Assert.DoesNotContain(Cards.CardViews, view => Tweens.IsPlaying(view.Transform) || Tweens.IsPlaying(view.MainCanvasGroup));
    }

    [Fact]
    public void No_card_jumps_however_quickly_the_line_changes()
    {
        StartWatch(atRest: false);
        Line.MarkLineAsJustCreated();
        var places = new Dictionary<CreatureCardView3D, Vector3>();
        for (var frame = 0; frame < 1500; frame++)
        {
            if (frame % 7 == 0 && frame < 1300)
            {
                PlayUntil(() => true);
                Play();
                Cards.RequestRefresh();
            }
            Frames(1);
            foreach (var view in Cards.CardViews)
            {
                var isSeen = view.Body.ActiveInHierarchy && view.MainCanvasGroup.Alpha > 0.1f;
                if (isSeen && places.TryGetValue(view, out var before))
                    Assert.True(Vector3.Distance(before, view.Transform.Position) < Jump,
                        $"{view.Owner.Name} jumps from {before} to {view.Transform.Position} in frame {frame}");
                places.Remove(view);
                if (isSeen)
                    places[view] = view.Transform.Position;
            }
        }

        void Play()
        {
            if (LegalMoves.Find(Model) is { Count: > 0 } moves)
                Model.PerformAction(new SensiblePlayer().Choose(Model, moves));
        }
    }

    [Fact]
    public void A_card_is_picked_by_a_click_but_not_by_the_drag_that_scrolls_the_line()
    {
        StartWatch();
        Settle();
        Line.EventCreatureCardClicked += _clicked.Add;
        var (first, place) = (InLine[0], InLine[0].Transform.Position.X);

        MoveTo(first);
        Press();
        MoveTo(Player.PointerPosition.X - 60, Player.PointerPosition.Y);
        Release();
        Assert.Empty(_clicked);
        Assert.True(first.Transform.Position.X < place);

        MoveTo(first);
        Press();
        Release();
        Assert.Equal([(CreatureCard)first.Card.Card!], _clicked);
    }

    /// <summary>Else the drag would tell it from the creatures.</summary>
    [Fact]
    public void Nor_is_a_summons_that_lies_face_down()
    {
        PlayUntil(() => Model.GetFirstExpected() is TriggerRefreshCreaturesLineEAD && Model.CreatureLineHolder.Cards.Skip(1).Any(card => card is SummonCard));
        StartWatch(firewood: 0);
        Settle();
        var clicks = 0;
        Line.EventSummonCardClicked += _ => clicks++;
        MoveTo(InLine.First(view => view.Card.Card is SummonCard));
        Press();
        MoveTo(Player.PointerPosition.X - 10, Player.PointerPosition.Y);
        Release();
        Assert.Equal(0, clicks);
        Press();
        Release();
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_chosen_die_shows_whom_it_can_hit_and_never_what_lies_face_down()
    {
        StartWatch(firewood: 7);
        Settle();
        var adventurer = Model.NotRestingAdventurers[0];
        Line.SelectedDice = adventurer.Dices[0];
        foreach (var view in InLine)
        {
            var canBeHit = view.Card.Card is CreatureCard creature && Model.CanAdventurerDirectAttackCreature(adventurer, creature, out _);
            Assert.Equal(canBeHit ? InteractiveElementStateType.Active : InteractiveElementStateType.Inactive, view.ActiveState);
            Assert.Equal(canBeHit, view.Card.ActiveOutline.ActiveInHierarchy);
        }
        Line.SelectedDice = null;
        Assert.All(InLine, view => Assert.Equal(InteractiveElementStateType.Default, view.ActiveState));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_board_answers_whether_a_dropped_die_stays(bool answer)
    {
        StartWatch();
        Settle();
        var (target, die) = ((CreatureCard)InLine[0].Card.Card!, Model.Adventurers[0].Dices[0]);
        Assert.False(InLine[0].Card.DiceDropReciever.OnDieceDropped(die));
        Line.EventDiceDroppedOnCreatureCard += (dice, card) => answer && dice == die && card == target;
        Assert.Equal(answer, InLine[0].Card.DiceDropReciever.OnDieceDropped(die));

        Model.CreatureLineHolder.RemoveAdversityCard(target);
        Assert.False(Cards.GetCardViewById(target.Id)!.Card.DiceDropReciever.OnDieceDropped(die));
    }

    [Fact]
    public void A_card_that_is_just_sliding_under_the_die_takes_none()
    {
        StartWatch();
        Settle();
        var next = InLine.Skip(1).First(view => view.Card.Card is CreatureCard).Card;
        Line.EventDiceDroppedOnCreatureCard += (_, _) => true;
        Model.CreatureLineHolder.RemoveAdversityCard(InLine[0].Card.Card!);
        Cards.RequestRefresh();
        Frames(5);
        Assert.False(next.DiceDropReciever.OnDieceDropped(Model.Adventurers[0].Dices[0]));
        Settle();
        Assert.True(next.DiceDropReciever.OnDieceDropped(Model.Adventurers[0].Dices[0]));
    }

    [Fact]
    public void A_defeated_creature_burns_and_stands_whole_in_the_graveyard()
    {
        StartWatch();
        Settle();
        var view = InLine[0];
        view.GetDefeatedAnimation().Play(0);
        Frames(30);
        Assert.True(view.Card.IsDeadCanvasGroup.Owner.ActiveInHierarchy);
        Frames(40);
        Assert.Equal(1, view.Card.Firelight!.Burnt);

        Model.CreatureCardsManager.DefeatCreatureCardAtLine(view.Card.Card!.Id, null, AbilityCardId.NoId);
        PlayUntil(() => Model.GetFirstExpected() is not TriggerRefreshCreaturesLineEAD);
        Refresh();
        Assert.Contains(view.Card.Card, Model.Graveyard.Cards);
        Assert.Equal(0, view.Card.Firelight.Burnt);
        Assert.True(view.Body.ActiveInHierarchy && view.MainCanvasGroup.Alpha == 1);
        Assert.True(Vector3.Distance(view.Transform.Position, Graveyard.Transform.Position) < 5);
    }

    [Fact]
    public void Whoever_falls_out_of_reach_of_the_die_falls_in_full_light()
    {
        StartWatch();
        Settle();
        var card = InLine[0].Card;
        card.ActiveState = InteractiveElementStateType.Inactive;
        card.GetDefeatedAnimation().Play(0);
        Assert.False(card.InactiveIndicator.ActiveSelf);
    }

    [Fact]
    public void No_skull_is_seen_before_it_is_stamped()
    {
        StartWatch();
        Settle();
        InLine[0].GetDefeatedAnimation().Play(0);
        Assert.Equal(0, InLine[0].Card.IsDeadCanvasGroup.Alpha);
    }

    [Fact]
    public void A_stolen_die_burns_with_the_thief()
    {
        StartWatch();
        Settle();
        var thief = InLine[0].Card;
        ((CreatureCard)thief.Card!).PutDice(Model.Adventurers[0].Dices[0]);
        thief.Refresh();
        var die = thief.GetStolenDiceView().GetDiceView()!.Owner;
        thief.GetDefeatedAnimation().Play(0);
        Frames(20);
        Assert.True(die.ActiveSelf);
        Frames(20);
        Assert.True(thief.IsDeadCanvasGroup.Owner.ActiveSelf);
        Assert.False(die.ActiveSelf);
    }

    [Fact]
    public void A_blow_that_is_only_seen_at_the_graveyard_leaves_the_fallen_there()
    {
        StartWatch();
        Settle();
        var fallen = InLine[0];
        Model.CreatureCardsManager.DefeatCreatureCardAtLine(fallen.Card.Card!.Id, null, AbilityCardId.NoId);
        Refresh();
        fallen.GetDefeatedAnimation().Play(0);
        Settle();
        Refresh();
        Assert.Equal((0, 1), (fallen.Card.Firelight!.Burnt, fallen.MainCanvasGroup.Alpha));
    }

    /// <param name="frames">After the blow, until the player looks at the graveyard.</param>
    [Theory]
    [InlineData(10)]
    [InlineData(40)]
    [InlineData(75)]
    [InlineData(90)]
    public void Whoever_hurries_to_the_graveyard_finds_the_fallen_there(int frames)
    {
        StartWatch();
        Settle();
        var fallen = InLine.Take(2).ToList();
        foreach (var view in fallen)
        {
            view.GetDefeatedAnimation().Play(0);
            Model.CreatureCardsManager.DefeatCreatureCardAtLine(view.Card.Card!.Id, null, AbilityCardId.NoId);
        }
        for (var frame = 0; frame < 200; frame++)
        {
            if (frame == frames)
                Graveyard.ResetScroll();
            if (frame == 70)
                Cards.RequestRefresh();
            Frames(1);
        }
        foreach (var view in fallen)
        {
            Assert.Contains(view.Card.Card, Model.Graveyard.Cards);
            Assert.Equal((0, 1), (view.Card.Firelight!.Burnt, view.MainCanvasGroup.Alpha));
            Assert.True(view.Body.ActiveInHierarchy && Vector3.Distance(view.Transform.Position, Graveyard.Transform.Position) < 5);
        }
    }

    [Fact]
    public void A_block_holds_the_cards_until_its_end()
    {
        StartWatch();
        Settle();
        Cards.BlockForSeconds(0.8f);
        Frames(25);
        Cards.BlockForSeconds(0.8f);
        Model.CreatureLineHolder.MoveCreatureToTheEndOfLine(InLine[0].Card.Card!.Id);
        Cards.RequestRefresh();
        Frames(39);
        Assert.DoesNotContain(Cards.CardViews, view => Tweens.IsPlaying(view.Transform));
        Frames(3);
        Assert.Contains(Cards.CardViews, view => Tweens.IsPlaying(view.Transform));
    }
}

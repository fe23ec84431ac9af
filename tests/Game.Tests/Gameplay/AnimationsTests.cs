/*
 * Checks the timing and places of what the table animates. A test brings a game to a phase, then
 * either acts as the player through State or builds a timeline action and hands it to the
 * animations controller. It advances in steps of FrameLength and inspects the views on the way,
 * since many of the faults looked for last only a moment. Some tests change the line of creatures
 * in the model first, so that the views have to catch up.
 */
using System.Numerics;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class AnimationsTests : TableTest
{
    [Fact]
    public void What_happens_to_many_creatures_is_shown_to_its_end()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var creature = Game.CreatureLineHolder.Cards.OfType<CreatureCard>().First(card => card.IsRevealed);
        // Thirty separate losses of one health make a sequence long enough to outlast the
        // watchdog.
        var action = new TimelineElement_core(0, null);
        for (var i = 0; i < 30; i++)
            action.AddResult(new CreatureCardHealthChangedRAD(creature.Id, -1));

        // Null until a sequence finishes. Only the first one counts, and one that is still
        // animating when it is reported as finished was cut short.
        bool? wasCutShort = null;
        Table.AnimationsController.EventAnimationSequenceFinished += sequence => wasCutShort ??= sequence.IsAnimating;
        Table.AnimationsController.PlayAnimations(Game, [action]);
        // One frame of 60 seconds must not use up the watchdog's time.
        Frames(1, seconds: 60); // the window was hidden, or the machine asleep
        var seconds = 0f;
        for (; wasCutShort == null; seconds += FrameLength)
            Frames(1, FrameLength);

        // Guards the test itself: a sequence shorter than the timeout would pass without proving
        // anything.
        Assert.True(seconds > AnimationConsts.WatchdogTimeout, $"{seconds} s are too short to show the fault");
        Assert.False(wasCutShort);
    }

    [Fact]
    public void A_reveal_power_that_elf_senses_stop_doesnt_light_up()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9), TestGame.Creature(202, health: 9),
            TestGame.Creature(AdversityCardId.GoblinId.Index, health: 3, power: CreaturePowerType.Goblins)]).ToWatch(TestGame.Warrior));
        Settle();
        State.OnAbilityCardToExhaustClicked(Game.AbilityCardsManager.GetCardByType(AbilityCardType.Ranger_01_ElfSenses)!);
        var hasLitUp = false;
        // Looks after every frame, because a glow that came and went would be missed at the end.
        for (var frame = 0; frame < 40; frame++)
        {
            Frames(1, FrameLength);
            hasLitUp |= Scenes.FindAll<CreatureCardPowerView>().Any(power => power.Glow.ActiveInHierarchy);
        }
        // The power has to count as triggered in the model, otherwise the missing glow would prove
        // nothing.
        Assert.True(Game.CreatureLineHolder.Cards[2]!.TriggeredAllRevealedPower);
        Assert.False(hasLitUp);
    }

    [Fact]
    public void A_trap_strikes_when_the_face_of_its_victim_has_been_seen()
    {
        var victim = new AdversityCardId(201);
        var game = TestGame.Start([TestGame.Creature(victim.Index, health: 9)]).PlayTo<EndCampPhaseEAD>();
        // The trap is laid before the table opens, so the views find it in place.
        game.CreatureLineHolder.SetTrap(game.Adventurers[0].Dices[0]);
        Open(game);
        Settle();
        State.OnConfirmButtonClicked();
        var card = Views.CreatureCardViewsManager.GetCardViewById(victim)!.Card;
        // Stops at the first frame that shows the wound, so the check of the face below is about
        // that very moment.
        for (var frame = 0; frame < 40 && !card.WoundedCanvasGroup.Owner.ActiveSelf; frame++)
            Frames(1, FrameLength);
        Assert.True(card.WoundedCanvasGroup.Owner.ActiveSelf);
        Assert.True(card.Avers.ActiveSelf);
    }

    [Fact]
    public void The_status_bar_counts_the_firewood_as_soon_as_the_fire_shows_it()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        Game.Firewood.ModifyFirewood(1);
        // No frame passes in between: the indicator must take over the level at once.
        Assert.Equal(Game.Firewood.Level, Scenes.FindAll<FireIndicatorView>()[0].PrevValue);
    }

    [Fact]
    public void A_die_waits_for_a_thief_that_is_still_on_its_way_into_the_line()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var (line, thief) = (Views.CreatureCardsLineView, Game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards[0]!);
        ((CreatureCardsLine)Game.CreatureLineHolder).Insert(0, thief);
        // Starts the thief's way to the front of the line. The theft is played straight after,
        // while it is still moving.
        line.Refresh(hideDiceAtCreature: false, withAnimation: true);
        var die = Game.Adventurers.First(adventurer => !adventurer.IsResting).Dices[0];
        var action = new TimelineElement_core(0, null);
        action.AddResult(new StealDiceRAD(die.Id, thief.Id));
        Table.AnimationsController.PlayAnimations(Game, [action]);
        // Stops when the die disappears, for ten frames at most. The thief must then be within 1
        // of its place.
        for (var frame = 0; frame < 10 && Views.AdventurersView.GetDiceView(die.Id)!.GetDiceView()!.Owner.ActiveSelf; frame++)
            Frames(1, FrameLength);
        var place = Views.CreatureCardViewsManager.GetCardViewById(thief.Id)!.Transform.Position;
        Assert.Equal(0, Vector3.Distance(line.PlaceOf(thief), place), 1f);
    }

    [Fact]
    public void A_boss_that_comes_while_the_line_is_laid_out_anew_takes_its_new_place()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var (line, boss) = (Views.CreatureCardsLineView, (CreatureCard)Game.Durodadodi.Cards[0]!);
        var cards = (CreatureCardsLine)Game.CreatureLineHolder;
        cards.Add(boss);
        var action = new TimelineElement_core(0, null);
        action.AddResult(new NewCreatureAppearedRAD(boss.Id));
        Table.AnimationsController.PlayAnimations(Game, [action]);
        Frames(5, FrameLength);
        // Inserted in front while the boss is still arriving, which moves the boss's place. It
        // must end at the new one, not where it was first heading.
        cards.Insert(0, Game.Durodadodi.Cards[1]!);
        line.Refresh(hideDiceAtCreature: false, withAnimation: true);
        Frames(40, FrameLength);
        var place = Views.CreatureCardViewsManager.GetCardViewById(boss.Id)!.Transform.Position;
        Assert.Equal(0, Vector3.Distance(line.PlaceOf(boss), place), 0.01f);
    }

    [Fact]
    public void A_boss_that_comes_to_the_front_is_seen_whole()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var boss = Game.Durodadodi.Cards[0]!;
        ((CreatureCardsLine)Game.CreatureLineHolder).Insert(0, boss);
        var action = new TimelineElement_core(0, null);
        action.AddResult(new NewCreatureAppearedRAD(boss.Id));
        Table.AnimationsController.PlayAnimations(Game, [action]);
        Frames(10, FrameLength);
        Assert.True(Views.MomentView.IsPlaying);
        var card = Views.CreatureCardViewsManager.GetCardViewById(boss.Id)!.Card.Place;
        // The card's left edge must lie to the right of the adventurers' panel. Both are compared
        // in screen pixels, as the camera sees them.
        Assert.True(PixelOf(card.ToWorld(0, 0.5f)) > PixelOf(Views.AdventurersView.Panel.ToWorld(1, 0.5f)));

        static float PixelOf(Vector3 place) => Camera.Main!.WorldToScreen(place).X;
    }

    [Fact]
    public void A_game_that_is_left_in_the_middle_of_a_great_moment_leaves_an_even_fire()
    {
        Open();
        Views.MomentView.GetLastNight(horde: 0).Play(0);
        Frames(3, FrameLength);
        // Opens a new table in the middle of the moment. Only one campfire may remain, without any
        // flare carried over.
        Open();
        Assert.Equal(0, Scenes.FindAll<Campfire>().Single().Flaring);
    }
}

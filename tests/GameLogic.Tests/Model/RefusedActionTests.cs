/*
 * Sends moves that don't belong to the current question or name things that don't exist, and
 * checks the status that comes back. The pattern is to record the expected actions, try the move,
 * and compare the list again, because a refusal must not consume the question or half-apply the
 * move. Attempts to take moves back are held to the same standard.
 */
using static Movra.Tests.Skirmish;
using static Movra.Tests.TestGame;

namespace Movra.Tests;

/// <summary>What doesn't fit the question is refused with a status, and the game goes on as it was.</summary>
public class RefusedActionTests
{
    /// <summary>
    /// No adventurer has the id 77. Dice are counted from 0 and the warrior has three, so index 3
    /// is just past the last one for an adventurer who does exist.
    /// </summary>
    static readonly AbilityCardId NoCard = new(new AdventurerId(77), 0);
    static readonly DiceId NoDice = new(new AdventurerId(77), 0), FourthDice = new(Warrior, 3);

    [Fact]
    public void A_choice_in_the_name_of_another_card_is_refused()
    {
        var table = new Skirmish(AbilityCardType.Wizard_03_Polymorph, [Foe(1), Foe(2)], deck: [Foe(11)]);
        table.Bury(11).Use();
        // The card asks two questions in turn, first for a creature in line and then for one in
        // the graveyard. Each is answered once in the name of another adventurer's card and once
        // properly, which shows that the refusal left the question open.
        var other = table.Game.Adventurers[1].EquippedAbilityCards.First().Id;

        Assert.Equal(ActionStatus.CardIsIllegal, table.Game.PerformAction(new SelectCreatureCardPAD(TestGame.Player, new(2), other)));
        Assert.Equal(ActionStatus_core.Ok, table.Choose(2));
        Assert.Equal(ActionStatus.CardIsIllegal, table.Game.PerformAction(new SelectCreatureCardFromGraveyardPAD(TestGame.Player, new(11), other)));
        Assert.Equal(ActionStatus_core.Ok, table.ChooseFromGraveyard(11));
    }

    /// <summary>
    /// Each row has at least one id that the game can't resolve: the die, the target, the tamed
    /// creature or the card. The third row uses a real die so that only the target is wrong.
    /// </summary>
    public static TheoryData<PerformedActionData_core> Unknown =>
    [
        new DirectAttackPAD(TestGame.Player, NoDice, new(1)), new DirectAttackPAD(TestGame.Player, FourthDice, new(1)),
        new DirectAttackPAD(TestGame.Player, new DiceId(Warrior, 0), new(9999)),
        new TamedCreatureAttackPAD(TestGame.Player, new(77), new(1), new(1)),
        new TriggerAbilityCardWithDicePAD(TestGame.Player, NoDice, NoCard), new TriggerAbilityCardWithoutDicePAD(TestGame.Player, NoCard),
    ];

    [Fact]
    public void Dice_that_do_not_exist_are_not_rolled_again()
    {
        var game = Start();
        // The question is put on the timeline by hand, so no runes have to be played first. A die
        // that can't be found counts as not selected.
        game.Timeline.AddEAD(new BolsterEAD(TestGame.Player));
        Assert.Equal(ActionStatus.NoDiceSelected, game.PerformAction(new BolsterPAD(TestGame.Player, ListOf(FourthDice))));
    }

    [Theory]
    [MemberData(nameof(Unknown))]
    public void What_is_not_in_this_game_is_refused(PerformedActionData_core action)
    {
        var game = Start([Creature(1, 5)]).ToWatch(resting: Cleric);
        var expected = game.Expected();
        Assert.NotEqual(ActionStatus_core.Ok, game.PerformAction(action));
        Assert.Equal(expected, game.Expected());
    }

    [Fact]
    public void Taking_back_is_refused_before_anything_changes()
    {
        var game = Start([Creature(1, 5), Creature(2, 5)]).ToWatch(resting: Cleric);
        game.Do(new DirectAttackPAD(TestGame.Player, new DiceId(Warrior, 0), new(1)));
        // Taken after the attack and before the attempts. Both the coming and the done actions
        // must survive, even when the undo is forced.
        var (expected, done) = (game.Expected(), game.Timeline.DoneActions.Count);

        Assert.Equal(ActionStatus_core.ActionCannotBeUndo, game.CanUndoLastDoneAction(TestGame.Player, false));
        Assert.NotEqual(ActionStatus_core.Ok, game.UndoAction(TestGame.Player));
        Assert.NotEqual(ActionStatus_core.Ok, game.ForceUndoAction(TestGame.Player));
        Assert.Equal(expected, game.Expected());
        Assert.Equal(done, game.Timeline.DoneActions.Count);
    }

    /// <summary>The camp says that its actions can be taken back, but what they did to the table can't.</summary>
    [Fact]
    public void Taking_back_an_action_of_the_camp_does_not_lose_what_comes_next()
    {
        var game = Start().PlayTo<VirtualCampPhaseEAD>();
        var dices = game.RestingAdventurers[0].Dices;
        game.Do(new ChopWoodPAD(TestGame.Player, dices[0].Id, 0));
        // The refused undo must leave the camp waiting for its next move.
        Assert.Equal(ActionStatus_core.NoResponsibleSystem, game.UndoAllLastDoneActions(TestGame.Player));
        Assert.IsType<VirtualCampPhaseEAD>(game.GetFirstExpected());

        // Equipping opens a follow-up question. If the undo dropped it before being refused, the
        // player could no longer choose the cards.
        game.Do(new CampEquipPAD(TestGame.Player, dices[1].Id));
        Assert.Equal(ActionStatus_core.NoResponsibleSystem, game.UndoAction(TestGame.Player));
        Assert.IsType<SelectAbilityCardsToEquipEAD>(game.GetFirstExpected());
    }
}

using Movra.Game;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class PossibleMovesTests
{
    static List<AbilityCard> Ready(GameModel game) =>
        [.. game.NotRestingAdventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards).Where(card => !card.IsExhausted)];

    [Fact]
    public void In_the_watch_every_die_hits_the_first_creature_and_without_dice_it_strikes()
    {
        var game = TestGame.Start([TestGame.Creature(201, health: 9, attack: 2)]).ToWatch(TestGame.Rogue);
        var attacks = DummyPADHelper.GeneratePossibleMoves(game).Cast<DirectAttackPAD>().ToList();
        Assert.Equal(game.Adventurers.SelectMany(adventurer => adventurer.ActiveDices).Select(dice => dice.Id), attacks.Select(attack => attack.DiceId));
        Assert.All(attacks, attack => Assert.Equal(game.CreatureLineHolder.Cards[0]!.Id, attack.AdversityCardId));

        game.NotRestingAdventurers.ForEach(adventurer => adventurer.MarkAllDicesAsUsed());
        game.Do(Assert.IsType<TakeAttackFromCreaturePAD>(Assert.Single(DummyPADHelper.GeneratePossibleMoves(game))));

        var strike = Assert.IsType<SelectAbilityCardToExhaustPAD>(Assert.Single(DummyPADHelper.GeneratePossibleMoves(game)));
        Assert.Equal(Ready(game).Take(2).Select(card => card.Id), strike.AbilityCardIds.ToList());
        game.Do(strike);
    }

    /// <summary>Whatever is listed for the camp can be done there.</summary>
    [Fact]
    public void The_camp_takes_what_is_listed()
    {
        var game = TestGame.Start().PlayTo<VirtualCampPhaseEAD>();
        var moves = DummyPADHelper.GeneratePossibleMoves(game);
        Assert.NotEmpty(moves);
        Assert.All(moves, move => Assert.Equal(ActionStatus_core.Ok, game.IsActionLegal(move)));
        Assert.IsType<ChopWoodPAD>(moves[0]);
    }
}

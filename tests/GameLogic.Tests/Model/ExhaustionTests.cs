/*
 * Covers paying with ability cards, either because the fire went out or because a creature's
 * attack hit. The shared game starts with a fire of 1 and a creature with attack 3, so one lost
 * wood or one attack is enough to raise the demand. Exhaust only asks whether a payment is legal,
 * while Do really pays.
 */
namespace Movra.Tests;

public class ExhaustionTests
{
    const int Player = TestGame.Player;

    readonly GameModel _game = TestGame.Start([TestGame.Creature(1, health: 20, attack: 3)], firewood: 1, summonCards: 0);

    [Fact]
    public void A_fire_that_goes_out_costs_a_card_and_burns_again()
    {
        _game.PlayTo<SelectAdventurerToRestEAD>();
        _game.Firewood.ModifyFirewood(-1);
        var cards = _game.Get(TestGame.Warrior).EquippedAbilityCards;

        // The fire costs one card, and the payment must name the source that was asked for. The
        // third card is already exhausted and can't pay.
        Assert.Equal(ActionStatus.InvalidCardsCount, Exhaust(ExhaustAbilitySourceType.Firewood, cards[0], cards[0]));
        Assert.Equal(ActionStatus_core.InvalidEnumValue, Exhaust(ExhaustAbilitySourceType.Damage, cards[0]));
        Assert.Equal(ActionStatus.CardAlreadyExhausted, Exhaust(ExhaustAbilitySourceType.Firewood, cards[2]));
        _game.Do(new SelectAbilityCardToExhaustPAD(Player, TestGame.ListOf(cards[0].Id), ExhaustAbilitySourceType.Firewood));
        // The fire was at 0, and paying lifts it by 2.
        Assert.Equal(2, _game.Firewood.Level);
    }

    [Fact]
    public void One_card_does_not_pay_twice()
    {
        _game.ToWatch(TestGame.Cleric).Do(new TakeAttackFromCreaturePAD(Player));
        var (mine, rests) = (_game.Get(TestGame.Warrior).EquippedAbilityCards, _game.Get(TestGame.Cleric).EquippedAbilityCards);

        // An attack of 3 costs three cards. Naming one twice makes three entries but only two
        // cards.
        Assert.Equal(ActionStatus.InvalidCardsCount, Exhaust(ExhaustAbilitySourceType.Damage, mine[0], mine[0], mine[1]));
        Assert.Equal(ActionStatus.CantChooseRestingAdventurer, Exhaust(ExhaustAbilitySourceType.Damage, mine[0], mine[1], rests[0]));
    }

    [Fact]
    public void The_game_is_lost_with_the_last_card_on_watch()
    {
        _game.ToWatch(TestGame.Cleric);
        LeaveOnWatch(2);
        _game.Do(new TakeAttackFromCreaturePAD(Player));

        // Only two cards are left for an attack of 3, so the demand shrinks to 2 instead of asking
        // for the impossible.
        Assert.Equal(2, Assert.IsType<SelectAbilityCardToExhaustEAD>(_game.GetFirstExpected()).Count);
        _game.PlayTo<GameOverEAD>();
        Assert.True(_game.GetFirstExpected() is GameOverEAD { IsVictory: false });
    }

    /// <summary>The last card went for an ability, which still did its work.</summary>
    [Theory]
    [InlineData(ExhaustAbilitySourceType.Damage)]
    [InlineData(ExhaustAbilitySourceType.Firewood)]
    public void A_party_without_cards_loses_as_soon_as_it_has_to_give_one(ExhaustAbilitySourceType source)
    {
        _game.ToWatch(TestGame.Cleric);
        LeaveOnWatch(0);
        if (source == ExhaustAbilitySourceType.Damage)
            _game.Do(new TakeAttackFromCreaturePAD(Player));
        else
            _game.Firewood.ModifyFirewood(-1);

        // With nothing left to give, an empty payment is accepted and leads to defeat.
        _game.Do(new SelectAbilityCardToExhaustPAD(Player, new(), source));
        Assert.True(_game.GetFirstExpected() is GameOverEAD { IsVictory: false });
    }

    void LeaveOnWatch(int count)
    {
        // The first count cards are made ready and the rest exhausted. With 2, the comparison sees
        // 2, 1, 0, -1, so exhaustion begins at the third card. The resting adventurer's cards are
        // left alone.
        foreach (var card in _game.NotRestingAdventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards))
            card.IsExhausted = count-- <= 0;
    }

    ActionStatus_core Exhaust(ExhaustAbilitySourceType source, params AbilityCard[] cards) =>
        _game.IsActionLegal(new SelectAbilityCardToExhaustPAD(Player, new(cards.Select(card => card.Id).ToList()), source));
}

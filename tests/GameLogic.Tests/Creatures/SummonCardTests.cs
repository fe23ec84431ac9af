/*
 * Checks what a summon card does when the line reveals it: it asks for a price, leaves, and a
 * Durodadodi from the game's pile takes its place. Tests stock that pile through Summonable, line
 * the card up and refresh. Perks on the line change where the card goes and who picks the
 * Durodadodi, and marks on the card pass to the newcomer. Table and card are fresh for each test.
 */
namespace Movra.Tests;

public class SummonCardTests
{
    readonly CardTable _table = new();
    readonly SummonCard _summonCard = new(new AdversityCardId(200));

    [Fact]
    public void Wears_the_party_out_then_gives_its_place_to_a_Durodadodi()
    {
        var boss = Summonable();
        var wolf = _table.Card();
        _table.LineUp(wolf, _summonCard);
        _table.Refresh();

        // The wolf in front shows that the boss takes the card's own place and is not put at the
        // front.
        Assert.Equal([wolf, boss], _table.Line.Cards);
        Assert.Equal([_summonCard], _table.Graveyard.Cards);
        // The card goes to its grave face down, ready to be revealed again.
        Assert.False(_summonCard.IsRevealed);
        var price = Assert.IsType<SelectAbilityCardToExhaustEAD>(_table.Expected);
        Assert.Equal((1, ExhaustAbilitySourceType.Summon, _summonCard.Id), (price.Count, price.Source, price.AdversityCardId));
    }

    [Fact]
    public void Loses_the_game_when_no_Durodadodi_is_left()
    {
        // The table starts without any Durodadodi, so revealing the card ends the game in defeat.
        _table.LineUp(_summonCard);
        _table.Refresh();
        Assert.False(Assert.IsType<GameOverEAD>(_table.Expected).IsVictory);
    }

    [Fact]
    public void Returns_to_the_deck_at_the_sea_and_asks_at_the_crypt()
    {
        // The pile must not be empty, or the game would be lost before anyone could choose.
        Summonable();
        _table.Line.AddPerk(PerkType.ReturnSummonCardToCreatureDeck);
        _table.Line.AddPerk(PerkType.SelectDurodadodiIfSummonCard);
        _summonCard.MarkAsTargetOfBlindingLight();
        _table.LineUp(_table.Card(), _summonCard);
        _table.Refresh();

        Assert.Equal([_summonCard], _table.Deck.Cards);
        var choice = Assert.IsType<SelectDurodadodiToSummonEAD>(_table.Expected);
        // The question carries the card's index and its marks, because the card has already left
        // the line when the player answers.
        Assert.Equal((1, false, false, true), (choice.PlaceIndexToInsert, choice.DefeatAfterSummon, choice.WasTargetOfBackstab,
            choice.WasTargetOfBlindingLight));
    }

    [Fact]
    public void What_struck_the_summon_card_strikes_the_Durodadodi()
    {
        var (shot, blinded) = (Summonable(), Summonable());
        _summonCard.MarkAsTargetOfLongShot();
        _table.LineUp(_summonCard);
        _table.Refresh();
        // The Durodadodi added first is summoned first, and the shot defeats it on arrival with
        // the ranger as attacker.
        Assert.Contains(shot, _table.Graveyard.Cards);
        Assert.Equal(AdventurerId.RangerId, shot.LastAttacker?.Id);

        _summonCard.MarkAsTargetOfBlindingLight();
        _table.LineUp(_table.Card(), _summonCard);
        _table.Refresh();
        // The same card is used again. If the mark of the long shot had stayed on it, the second
        // Durodadodi would have fallen too.
        Assert.Equal(2, _table.Line.CardsCount);
        Assert.Equal(blinded, _table.Line.Cards[1]);
    }

    [Fact]
    public void A_sealed_Durodadodi_comes_back_with_its_power()
    {
        var boss = Summonable();
        boss.Reveal(null);
        // Leaves the boss as a defeated one might be: revealed, its power used and switched off.
        // Sealing has to undo these for the power to fire again.
        boss.MarkRevealedPowerAsUsed();
        boss.DisablePower(_table.Game);
        // Taken out of the pile before it is buried, so that it does not lie in two places at
        // once.
        _table.Game.Durodadodi.RemoveCreatureCard(boss);
        _table.Bury(boss);

        _table.Creatures.SealDurodadodi(boss);
        _table.LineUp(_summonCard);
        _table.Refresh();

        Assert.Equal([boss], _table.Line.Cards);
        Assert.True(boss.IsPowerActive);
        Assert.Contains(_table.Results, result => result is CreatureCardPowerTriggeredRAD { PowerTiming: PowerTiming.Reveal });
    }

    CreatureCard Summonable()
    {
        // A goblin chief has a reveal power, which lets a test see whether that power fires on
        // arrival.
        var boss = _table.Card(CreaturePowerType.GoblinChief, health: 9, TagType.Durodadodi);
        _table.Game.Durodadodi.AddCreatureCard(boss);
        return boss;
    }
}

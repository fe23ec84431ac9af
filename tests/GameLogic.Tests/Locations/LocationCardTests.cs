/*
 * Checks what each kind of location does to the game when it is activated and that lasting effects
 * vanish on deactivation. Most tests hand a kind and a yes-or-no question to ExpectWhileActive,
 * which builds the card, switches it on and off and asks the question around each step. Locations
 * that queue a player decision are checked through the first expected action on the timeline
 * instead, and the wood cost through the fire's level.
 */
using static Movra.Logic.Cards.LocationPowerType;

namespace Movra.Tests;

public class LocationCardTests
{
    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so perks and graveyard cards
    /// left here don't reach the next case.
    /// </summary>
    readonly GameModel _game = new CardTable().Game;

    [Theory]
    [InlineData(ForgottenGraveyard, PerkType.UndeadCreaturesGoesToCreaturesDeck)]
    [InlineData(FetidSwamp, PerkType.DecreaseFireIf1stPositionPowerIsTriggered)]
    [InlineData(MountainKeep, PerkType.RespawnStrongestCreature)]
    [InlineData(SeaFortress, PerkType.ReturnSummonCardToCreatureDeck)]
    [InlineData(HiddenTemple, PerkType.HealExtra2AbilitiesAtEndOfWatchPhase)]
    [InlineData(AncientCrypt, PerkType.SelectDurodadodiIfSummonCard)]
    public void Puts_a_perk_on_the_line(LocationPowerType kind, PerkType perk) =>
        ExpectWhileActive(kind, () => _game.CreatureLineHolder.HasPerk(perk));

    [Theory]
    [InlineData(UndergroundTomb, PerkType.DecreaseFireRange)]
    [InlineData(WitchsShack, PerkType.ChopWoodBoost)]
    [InlineData(ForbiddenTower, PerkType.IncreaseAfterExhaustAbilityBoost)]
    public void Puts_a_perk_on_the_fire(LocationPowerType kind, PerkType perk) =>
        ExpectWhileActive(kind, () => _game.Firewood.HasPerk(perk));

    [Theory]
    [InlineData(RemoteTavern, PerkType.HealExtraAbilityAtStartOfCampPhase)]
    [InlineData(SnowyPass, PerkType.StealDiceAfterRoll)]
    [InlineData(LostOutpost, PerkType.UpgradeLowestDice)]
    public void Puts_a_perk_on_the_game(LocationPowerType kind, PerkType perk) =>
        ExpectWhileActive(kind, () => _game.HasPerk(perk));

    /// <summary>
    /// Modifiers are found by Id, which has to equal the member's name as nameof gives it.
    /// </summary>
    [Theory]
    [InlineData(FrostCaverns, nameof(CreatureCardsHealthModifier.DragonCreatureHealthDecreasedBy2))]
    [InlineData(DarkWoods, nameof(CreatureCardsHealthModifier.ForestCreatureHealthIncreasedBy1))]
    [InlineData(GoblinCaves, nameof(CreatureCardsHealthModifier.GoblinCreatureHealthIncreasedBy3))]
    public void Changes_the_health_of_creatures(LocationPowerType kind, string modifier) =>
        ExpectWhileActive(kind, () => _game.CreatureLineHolder.HealthModifiers.Any(held => held.Id == modifier));

    [Fact]
    public void Lets_everyone_reach_further_from_a_cliff() => ExpectWhileActive(CliffWatch, () => _game.Adventurers[1].Range == 2);

    [Fact]
    public void Frees_the_camp_places_in_the_grove() =>
        ExpectWhileActive(ElvenGrove, () => !_game.PlaceValidationStateProvider.ArePlacesRequirementsActive);

    [Fact]
    public void Offers_to_swap_exhausted_cards_at_the_monolith()
    {
        Location(TheWhiteMonolith).Activate(_game);
        Assert.IsType<SwapExhaustedAbilityCardsEAD>(_game.Timeline.GetFirstExpected());
    }

    [Fact]
    public void Offers_to_seal_a_buried_Durodadodi_in_the_city()
    {
        // With no Durodadodi buried, activation must leave the timeline empty. Otherwise the
        // second half would prove nothing.
        Location(SacredCity).Activate(_game);
        Assert.Null(_game.Timeline.GetFirstExpected());

        _game.Graveyard.AddCreatureCard(new CreatureCard(new AdversityCardId(100), new CreatureCardData { Tags = [TagType.Durodadodi] },
            _game.CreatureLineHolder));
        Location(SacredCity).Activate(_game);
        Assert.IsType<SelectDurodadodiToSealEAD>(_game.Timeline.GetFirstExpected());
    }

    /// <summary>
    /// A plain modifier is added to the level, so 7 with -2 gives 5. BarrenPlains leaves half,
    /// rounded up: 7 becomes 4, 15 becomes 8, and 1 stays 1.
    /// </summary>
    [Theory]
    [InlineData(Empty, -2, 7, 5)]
    [InlineData(BarrenPlains, 0, 7, 4)]
    [InlineData(BarrenPlains, 0, 15, 8)]
    [InlineData(BarrenPlains, 0, 1, 1)]
    public void Costs_wood_on_arrival_but_not_in_the_first_round(LocationPowerType kind, int modifier, int before, int after)
    {
        var game = new CardTable(before).Game;
        // The card receives its fire on creation, so this test's own game has to be passed. The
        // default would tie the card to the fire of _game.
        var location = Location(kind, modifier, game);
        location.Activate(game);
        Assert.Equal(before, game.Firewood.Level);

        // The same card that was free before must charge once two rounds have been started.
        game.performAction_StartRoundPAD(new());
        game.performAction_StartRoundPAD(new());
        location.Activate(game);
        Assert.Equal(after, game.Firewood.Level);
    }

    /// <summary>
    /// The effect is a function because it is evaluated three times. The check before activation
    /// makes sure that the card causes the effect, and the last one that nothing stays behind.
    /// </summary>
    void ExpectWhileActive(LocationPowerType kind, Func<bool> effect)
    {
        var location = Location(kind);
        Assert.False(effect());
        location.Activate(_game);
        Assert.True(effect());
        location.Deactivate(_game);
        Assert.False(effect());
    }

    LocationCard Location(LocationPowerType kind, int firewoodModifier = 0, GameModel? game = null) => LocationCardFactory.Create(
        new LocationCardId(1), new LocationCardData { PowerType = kind, FirewoodModifier = firewoodModifier }, (game ?? _game).Firewood);
}

using static Movra.Art.Icons.Marks;
using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>Lasting effects, called as in the game's rules. A plus, a minus or a tick in the corner means what it says.</summary>
static class Perks
{
    const string Atlas = "Perk";

    // reach

    [Icon(atlas: Atlas)]
    static SKPath IncreaseRangeUntilEndOfRound() => Signs.Range().More();

    /// <summary>A watchtower sees far.</summary>
    [Icon(atlas: Atlas)]
    static SKPath IncreaseRange() => Symmetrical("52,0* 50,0* 16,28* 22,29* 22,38* 30,40* 22,98* 52,98*")
        .Without(Closed("36,30* 64,30* 63,42* 37,42*")).More();

    /// <summary>A dagger in flight.</summary>
    [Icon(atlas: Atlas)]
    static SKPath IncreaseDaggerRangeUntilEndOfRound() => Join(
        Closed("98,2* 88,34 62,62* 44,44* 68,14"), Closed("32,40* 40,32* 74,66* 66,74*"), Closed("36,54* 48,66* 28,84* 18,74*"),
        Closed("4,40* 26,20* 28,24* | 20,4* 48,-2* 22,10*")).More();

    // fights

    /// <summary>Half a heart.</summary>
    [Icon(atlas: Atlas)]
    static SKPath Wounded()
    {
        var crack = "58,-4* 44,24* 58,40* 42,58* 54,74* 46,104*";
        var left = Signs.Health().Within(Closed("-4,-4* " + crack + " -4,104*"));
        var right = Signs.Health().Without(Closed("-4,-4* " + crack + " -4,104*").Grown(7));
        return left.Moved(-2, 0).With(right.Without(right.Grown(.1f).Scaled(.68f, 72, 42)).Moved(4, 0));
    }

    [Icon(atlas: Atlas)]
    public static SKPath DoubleAllDicesUsedForCreaturesWith10PlusHealth() => Plate(4, 4, 92, 92, 14, 2, 5)
        .Without(Lettering.Word("×2", 50, 76, 78, 84, rough: .4f).Grown(2.5f));

    /// <summary>A blow goes through a die.</summary>
    [Icon(atlas: Atlas)]
    static SKPath RecoverDiceValueAboveLimit()
    {
        var die = Plate(12, 12, 76, 76, 10, 1.5f, 5).Without(Circle(33, 33, 8), Circle(67, 67, 8), Circle(33, 67, 8), Circle(67, 33, 8));
        var above = Closed("-20,-20* 120,-20* 120,14* -20,86*");
        return die.Within(above).Moved(-3, -7).With(die.Without(above).Moved(3, 7));
    }

    [Icon(atlas: Atlas)]
    public static SKPath IncreaseDirectDamageBy2PerRevealedCreature1() => Poisoned(Drop(74, 70, 1.15f));

    [Icon(atlas: Atlas)]
    public static SKPath IncreaseDirectDamageBy2PerRevealedCreature2() => Poisoned(Drop(54, 78, .9f).With(Drop(82, 62, .9f)));

    static SKPath Poisoned(SKPath drops) => drops.Over(Join(
        Closed("98,2* 92,26 54,64* 36,46* 74,8"), Closed("22,42* 30,34* 66,70* 58,78*"), Closed("28,58* 42,72* 20,94* 6,80*")));

    static SKPath Drop(float x, float y, float scale) => Closed("0,-24* 12,-2 13,10 0,20 -13,10 -12,-2").Scaled(scale).Moved(x, y);

    // the fire

    [Icon(atlas: Atlas)]
    static SKPath DecreaseFireRange() => Signs.Fire().Less();

    /// <summary>A flame that shines.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath IncreaseFireRangeUntilEndOfRound() => Join(Signs.Fire().Scaled(.62f).Moved(19, 34),
        Gouges("50,0,50,26,7 12,12,28,36,7 88,12,72,36,7 -2,48,18,58,7 102,48,82,58,7"));

    /// <summary>A skull in the flames.</summary>
    [Icon(atlas: Atlas)]
    static SKPath DecreaseFireIfMoveCreatureToGraveyard() => Flame.Without(Signs.Defeated().Scaled(.56f).Moved(22, 40));

    /// <summary>A burning flag.</summary>
    [Icon(atlas: Atlas)]
    static SKPath DecreaseFireIf1stPositionPowerIsTriggered() => Join(Closed("10,2* 21,2* 21,98* 10,98*"),
        Closed("25,8* 96,12* 82,38* 96,66* 25,70*").Without(Signs.Fire().Scaled(.56f).Moved(24, 11)));

    [Icon(atlas: Atlas)]
    static SKPath ChopWoodBoost() => Camp.WoodAxe().More();

    /// <summary>A card burns.</summary>
    [Icon(atlas: Atlas)]
    static SKPath IncreaseAfterExhaustAbilityBoost() =>
        Plate(10, 2, 68, 96, 6, 1.5f, 3).Without(Signs.Fire().Scaled(.56f).Moved(16, 12)).More();

    static SKPath Flame =>
        Closed("50,97 24,92 8,70 14,46 24,30* 30,42 36,46* 34,26 46,14 44,-2* 64,14 72,30 72,42* 80,34 80,24* 92,48 92,74 76,92");

    // creatures that come and go

    /// <summary>One climbs out of its grave.</summary>
    [Icon(atlas: Atlas)]
    static SKPath UndeadCreaturesGoesToCreaturesDeck() => Common.Graveyard().Without(Box(20, 14, 60, 64))
        .With(Closed("22,84* 20,34 32,12 50,6 68,12 80,34 78,84* 68,84* 68,36 60,22 50,18 40,22 32,36 32,84*"))
        .With(Closed("50,28* 64,48* 56,48* 56,80* 44,80* 44,48* 36,48*"));

    /// <summary>The horn that summons.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath ReturnSummonCardToCreatureDeck() => Join(
        Closed("96,4* 88,0* 84,34 70,50 48,52 34,44* 14,84* 34,96 60,92 84,72 98,38"), Closed("30,34* 40,40* 14,94* 2,88*"))
        .Without(Gouges("66,42,78,78,4.5 82,26,99,34,4"));

    /// <summary>A crowned skull.</summary>
    [Icon(atlas: Atlas)]
    static SKPath RespawnStrongestCreature() => Join(Signs.Defeated().Scaled(.72f).Moved(14, 28),
        Closed("18,0* 34,14* 50,-4* 66,14* 82,0* 76,28* 24,28*"))
        .Without(Closed("20,28* 80,28* 80,33* 20,33*"));

    [Icon(atlas: Atlas)]
    static SKPath BlockNextRevealCreaturePower() => Closed("10,86* 84,8* 92,16* 18,94*").Over(Signs.Reveal());

    [Icon(atlas: Atlas)]
    static SKPath SelectDurodadodiIfSummonCard() => Tags.Durodadodi().Chosen();

    /// <summary>A coffin that is nailed up.</summary>
    [Icon(atlas: Atlas)]
    static SKPath RemoveDefeatedCreatures() => Closed("34,2* 66,2* 86,30* 70,98* 30,98* 14,30*")
        .Without(Closed("44,20* 56,20* 56,34* 70,34* 70,44* 56,44* 56,74* 44,74* 44,44* 30,44* 30,34* 44,34*"));

    // ability cards and dice

    /// <summary>A tankard for the heart.</summary>
    [Icon(atlas: Atlas)]
    static SKPath HealExtraAbilityAtStartOfCampPhase() => Join(
        Closed("10,22* 4,12 14,4 26,8 38,0 50,7 64,4 70,14 66,24* 68,98* 12,98*"), Ring(70, 56, 26, 15).Without(Box(40, 20, 26, 80)))
        .Without(Signs.Health().Scaled(.42f).Moved(19, 36));

    [Icon(atlas: Atlas)]
    static SKPath HealExtra2AbilitiesAtEndOfWatchPhase() =>
        Signs.Health().Scaled(.66f).Moved(34, 34).Over(Signs.Health().Scaled(.6f).Moved(-2, -2));

    [Icon(atlas: Atlas)]
    static SKPath StealDiceAfterRoll() => Signs.Dice().Less();

    [Icon(atlas: Atlas)]
    static SKPath UpgradeLowestDice() => Signs.Dice().More();
}

/*
 * Checks that random results depend on the seed and on what was drawn before, and not on the last
 * argument. Tests that compare sequences start from fresh randomizers, because drawing moves a
 * randomizer on.
 */
namespace Movra.Tests;

public class RandomizerTests
{
    /// <summary>
    /// The values are distinct, so two shuffles are equal only if their order is the same.
    /// </summary>
    static readonly List<int> Numbers = [.. Enumerable.Range(0, 5)];

    [Fact]
    public void Draws_at_one_moment_differ_and_come_again_with_the_same_seed()
    {
        Assert.Equal(Draws(Seeded(7)), Draws(Seeded(7)));
        Assert.NotEqual(Draws(Seeded(7)), Draws(Seeded(8)));
        Assert.True(Draws(Seeded(7)).Distinct().Count() > 10);

        static List<int> Draws(Randomizer randomizer) =>
            [.. Enumerable.Range(0, 20).Select(_ => randomizer.RandomValueInRange(0, 1000, 0))];
    }

    [Fact]
    public void Shuffles_at_one_moment_have_nothing_to_do_with_each_other()
    {
        // the chance that two shuffles of five agree is 1 in 120
        var alike = 0;
        for (var seed = 0; seed < 1200; seed++)
        {
            var randomizer = Seeded(seed);
            if (randomizer.Shuffle(Numbers, 0).SequenceEqual(randomizer.Shuffle(Numbers, 0)))
                alike++;
        }
        // About 1200 / 120 = 10 pairs should agree. None would be as suspicious as too many, and
        // the fixed seeds keep the count the same in each run.
        Assert.InRange(alike, 1, 30);
    }

    [Fact]
    public void A_draw_repeats_nothing_of_the_list_before_it()
    {
        var randomizer = Seeded(7);
        var list = randomizer.RandomListInRange(0, 1_000_000, 10, 0);
        // A draw that started again from the seed would return a number of the list.
        Assert.DoesNotContain(randomizer.RandomValueInRange(0, 1_000_000, 0), list);
    }

    [Fact]
    public void A_modifier_from_outside_changes_nothing() =>
        Assert.Equal(Seeded(7).RandomValueInRange(1, 1000, 0), Seeded(7).RandomValueInRange(1, 1000, 5));

    static Randomizer Seeded(int seed)
    {
        var randomizer = new Randomizer();
        randomizer.SetSeed(seed);
        return randomizer;
    }
}

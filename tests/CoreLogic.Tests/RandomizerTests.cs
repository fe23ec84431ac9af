/*
 * Fixes the numbers that Randomizer_core draws from a seed and a modifier. A draw keeps no state
 * between calls: the same seed and modifier give the same value, and callers vary the modifier to
 * get another. The tests share one fixed seed, which makes even the fairness check repeatable.
 */
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Tests;

public class RandomizerTests
{
    readonly Randomizer_core _randomizer = new() { TimeSeed = 1010000 };

    /// <summary>Saved games and shared ones rely on these very numbers.</summary>
    [Fact]
    public void Draws_never_change()
    {
        Assert.Equal([5, 5, 2, 1, 3, 2, 3, 3, 6, 6, 2, 6], _randomizer.RandomListInRange(1, 7, 12, 0));
        Assert.Equal("24735601", string.Concat(_randomizer.Shuffle([0, 1, 2, 3, 4, 5, 6, 7], 5)));
    }

    [Fact]
    public void A_draw_depends_on_nothing_but_seed_and_modifier()
    {
        var first = _randomizer.RandomValueInRange(0, 1_000_000, 3);
        _randomizer.RandomValueInRange(0, 10, 8);
        Assert.Equal(first, _randomizer.RandomValueInRange(0, 1_000_000, 3));
        // The first element of a list equals the single draw with the same modifier, and a copy
        // keeps the seed.
        Assert.Equal(first, _randomizer.GetCopy().RandomListInRange(0, 1_000_000, 2, 3)[0]);
        Assert.NotEqual(first, _randomizer.RandomValueInRange(0, 1_000_000, 4));
    }

    [Fact]
    public void Dice_of_neighbouring_seeds_are_fair()
    {
        var counts = new int[6];
        for (var modifier = 0; modifier < 60_000; modifier++)
            counts[_randomizer.RandomValueInRange(1, 7, modifier) - 1]++;
        // 60,000 throws over six faces make 10,000 each; the bounds allow four percent either way.
        Assert.All(counts, count => Assert.InRange(count, 9_600, 10_400));
    }

    /// <summary>
    /// The maximum is exclusive, so 5 to 6 holds only 5. Equal or reversed bounds also give the
    /// minimum.
    /// </summary>
    [Theory]
    [InlineData(5, 6, 5)]
    [InlineData(5, 5, 5)]
    [InlineData(5, 2, 5)]
    public void A_range_of_one_value_or_none_gives_its_minimum(int minimum, int maximum, int value) =>
        Assert.Equal(value, _randomizer.RandomValueInRange(minimum, maximum, 0));

    [Fact]
    public void A_shuffle_keeps_every_element_and_the_given_list()
    {
        List<int> cards = [.. Enumerable.Range(0, 30)];
        var shuffled = _randomizer.Shuffle(cards, 0);
        Assert.Equal(Enumerable.Range(0, 30), cards);
        Assert.NotEqual(cards, shuffled);
        Assert.Equal(cards, shuffled.Order());
        Assert.Empty(_randomizer.Shuffle<int>(null, 0));
    }

    [Fact]
    public void The_seed_comes_from_the_clock()
    {
        var source = Clock.Source;
        Clock.Source = () => new(2031, 12, 31, 23, 59, 59);
        var seed = new Randomizer_core().TimeSeed;
        // Restored before the assertion, so a failure does not leave the clock frozen for other
        // tests.
        Clock.Source = source;
        // Works out as 12 * 1,000,000 + (31 + 23) * 10,000 + 59 * 100 + 59.
        Assert.Equal(12_545_959, seed);
    }
}

/*
 * Runs Workshop.Make in a temporary folder, created anew for each test, and compares the number of
 * files it reports as made. Every call uses a new Workshop, so the runs share the folder and not
 * the object. Text supplies recipes that write a single byte, and Dispose removes the folder.
 */
using Movra.Art;
using Movra.Platform;

namespace Movra.Tests;

public sealed class WorkshopTests : IDisposable
{
    readonly string _folder = TemporaryFolders.Create();

    [Fact]
    public void Makes_only_what_is_missing_or_changed_and_clears_away_what_is_gone()
    {
        Recipe sun = Text("art/sun.png"), moon = Text("art/moon.png");
        Assert.Equal(2, new Workshop(_folder).Make([sun, moon]));
        Assert.Equal(0, new Workshop(_folder).Make([sun, moon]));

        File.Delete(Path.Combine(_folder, sun.File));
        Assert.Equal(1, new Workshop(_folder).Make([sun, moon]));

        // The file name stays the same and only the source type differs, which is enough to have
        // moon made again.
        var otherCode = moon with { Source = typeof(Recipe) };
        Assert.Equal(1, new Workshop(_folder).Make([sun, otherCode]));

        Assert.Equal(0, new Workshop(_folder).Make([sun]));
        Assert.False(File.Exists(Path.Combine(_folder, moon.File)));
    }

    [Fact]
    public void A_failed_recipe_is_tried_again_and_the_others_stand()
    {
        Recipe sun = Text("sun.png"), broken = new("broken.png", typeof(Workshop), _ => throw new InvalidOperationException());
        void Fail(int made, int all) => throw new OperationCanceledException(); // after the first
        Assert.ThrowsAny<Exception>(() => new Workshop(_folder).Make([sun], Fail));
        Assert.ThrowsAny<Exception>(() => new Workshop(_folder).Make([sun, broken]));
        Assert.False(File.Exists(Path.Combine(_folder, broken.File)));
        Assert.False(File.Exists(Path.Combine(_folder, "made.txt")), "The build takes everything for made.");
        // Only broken.File is made: sun stands although both earlier runs ended in an exception,
        // one from the callback and one from the other recipe.
        Assert.Equal(1, new Workshop(_folder).Make([sun, Text(broken.File)]));
    }

    [Fact]
    public void No_two_recipes_write_the_same_file() =>
        Assert.DoesNotContain(Recipe.All.CountBy(recipe => recipe.File, StringComparer.OrdinalIgnoreCase), file => file.Value > 1);

    public void Dispose() => Directory.Delete(_folder, true);

    static Recipe Text(string file) => new(file, typeof(Workshop), stream => stream.WriteByte(1));
}

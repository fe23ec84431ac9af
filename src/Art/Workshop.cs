using System.Collections.Concurrent;

namespace Movra.Art;

/// <summary>Makes every file of the game that is made by code, and only those whose code changed since the last time.</summary>
public sealed class Workshop(string folder)
{
    const string Unfinished = ".new";

    /// <summary>
    /// Which key each file was made with: "key path" on a line. It is written when all are made, and the build asks for them until then.
    /// </summary>
    string Ledger => Path.Combine(folder, "made.txt");

    /// <summary>What was made since, so that somebody who interrupts the work needn't begin again.</summary>
    string Draft => Path.Combine(folder, "made-since.txt");

    /// <summary>Returns how many files were made.</summary>
    /// <param name="tell">Is told after each how many are made, and of how many.</param>
    public int Make(IReadOnlyCollection<Recipe> recipes, Action<int, int>? tell = null)
    {
        Directory.CreateDirectory(folder);
        using var turn = WaitForTurn();
        var made = new Dictionary<string, string>();
        foreach (var line in new[] { Ledger, Draft }.Where(File.Exists).SelectMany(File.ReadLines))
            if (line.Split(' ', 2) is [var key, var file])
                made[file] = key;
        foreach (var gone in made.Keys.Except(recipes.Select(recipe => recipe.File)).ToList())
        {
            made.Remove(gone);
            if (File.Exists(PathOf(gone)))
                File.Delete(PathOf(gone));
        }
        var due = recipes.Where(recipe => made.GetValueOrDefault(recipe.File) != Sources.KeyOf(recipe.Source)
            || !File.Exists(PathOf(recipe.File))).ToList();
        using (var draft = new StreamWriter(Draft, append: true) { AutoFlush = true })
        {
            var count = 0;
            // One by one: else one processor gets several pieces of music to record while the others have nothing left to do.
            Parallel.ForEach(Partitioner.Create(due, EnumerablePartitionerOptions.NoBuffering), recipe =>
            {
                Make(recipe);
                lock (made)
                {
                    made[recipe.File] = Sources.KeyOf(recipe.Source);
                    draft.WriteLine($"{made[recipe.File]} {recipe.File}");
                    tell?.Invoke(++count, due.Count);
                }
            });
        }
        File.WriteAllLines(Ledger + Unfinished, made.Select(entry => $"{entry.Value} {entry.Key}"));
        File.Move(Ledger + Unfinished, Ledger, overwrite: true);
        File.Delete(Draft);
        return due.Count;
    }

    void Make(Recipe recipe)
    {
        var path = PathOf(recipe.File);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = File.Create(path + Unfinished))
            recipe.Write(file);
        File.Move(path + Unfinished, path, overwrite: true);
    }

    string PathOf(string file) => Path.Combine(folder, file);

    /// <summary>Several projects may be built at the same time and ask for the same files: the second waits for the first.</summary>
    FileStream WaitForTurn()
    {
        while (true)
        {
            try
            {
                return new FileStream(Path.Combine(folder, ".turn"), FileMode.Create, FileAccess.Write, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(100);
            }
        }
    }
}

using System.Collections.Concurrent;

namespace Movra.Art;

/// <summary>Makes every file of the game that is made by code, and only those whose code changed since the last time.</summary>
public sealed class Workshop(string folder)
{
    /// <summary>Which key each file was made with: "key path" on a line.</summary>
    string Ledger => Path.Combine(folder, "made.txt");

    /// <summary>Returns how many files were made.</summary>
    public int Make(IReadOnlyCollection<Recipe> recipes)
    {
        Directory.CreateDirectory(folder);
        using var turn = WaitForTurn();
        var made = new ConcurrentDictionary<string, string>(ReadLedger());
        foreach (var gone in made.Keys.Except(recipes.Select(recipe => recipe.File)))
        {
            File.Delete(PathOf(gone));
            made.Remove(gone, out _);
        }
        var due = recipes.Where(recipe => made.GetValueOrDefault(recipe.File) != Sources.KeyOf(recipe.Source)
            || !File.Exists(PathOf(recipe.File))).ToList();
        try
        {
            Parallel.ForEach(Partitioner.Create(due, loadBalance: true), recipe =>
            {
                Make(recipe);
                made[recipe.File] = Sources.KeyOf(recipe.Source);
            });
        }
        finally
        {
            File.WriteAllLines(Ledger, made.Select(entry => $"{entry.Value} {entry.Key}"));
        }
        return due.Count;
    }

    void Make(Recipe recipe)
    {
        var path = PathOf(recipe.File);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var file = File.Create(path + ".new"))
            recipe.Write(file);
        File.Move(path + ".new", path, overwrite: true);
    }

    string PathOf(string file) => Path.Combine(folder, file);

    IEnumerable<KeyValuePair<string, string>> ReadLedger() => !File.Exists(Ledger) ? [] :
        File.ReadLines(Ledger).Select(line => line.Split(' ', 2)).Select(entry => KeyValuePair.Create(entry[1], entry[0]));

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

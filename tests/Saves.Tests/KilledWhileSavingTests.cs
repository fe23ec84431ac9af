using System.Diagnostics;
using Movra.Platform;
using Movra.Saves;

namespace Movra.Tests;

public class KilledWhileSavingTests
{
    const int Kills = 24;

    [Fact]
    public void A_killed_program_leaves_the_last_good_save()
    {
        var folder = TemporaryFolders.Create();
        try
        {
            var reported = new int[Kills];
            Parallel.For(0, Kills, new ParallelOptions { MaxDegreeOfParallelism = 4 }, kill =>
                reported[kill] = SaveUntilKilled(Path.Combine(folder, $"{kill}"), milliseconds: 3 * kill));

            for (var kill = 0; kill < Kills; kill++)
            {
                DataFolder.Path = Path.Combine(folder, $"{kill}");
                var manager = SavingProgram.NewManager();
                Assert.True(manager.LoadSave<SmallGame>()?.Round >= reported[kill], $"{manager.LastProblem} after save {reported[kill]}");
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>The number of the last save that the program reported as done.</summary>
    static int SaveUntilKilled(string folder, int milliseconds)
    {
        using var program = Process.Start(new ProcessStartInfo("dotnet", [typeof(SavingProgram).Assembly.Location, folder])
        {
            RedirectStandardOutput = true,
            // A killed program couldn't take away the sockets that it offers to debuggers.
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" },
        })!;
        var last = program.StandardOutput.ReadLine();
        Thread.Sleep(milliseconds);
        program.Kill();
        while (program.StandardOutput.ReadLine() is { } line && line.EndsWith('.'))
            last = line;
        return int.Parse(last!.TrimEnd('.'));
    }
}

/// <summary>Saves a game again and again, and says so each time.</summary>
static class SavingProgram
{
    public static SingleSlotSavesManager NewManager() => new("save_0", new DefaultStringSaver(), new GraphSerializer());

    static void Main(string[] arguments)
    {
        DataFolder.Path = arguments[0];
        var game = SmallGame.InPlay();
        // Long enough that the file is often cut while it is written.
        game.Data["history"] = Enumerable.Repeat("A long night.", 50_000).ToList();
        for (; ; game.Round++)
        {
            NewManager().MakeSave(game);
            Console.WriteLine($"{game.Round}.");
        }
    }
}

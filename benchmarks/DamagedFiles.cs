using System.Diagnostics;
using System.Text;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Platform;
using Movra.Saves.ObjectGraph;
using Movra.Tests;

namespace Movra.Benchmarks;

/// <summary>Reads saves and text files in any state of damage. Whatever isn't refused cleanly ends the run.</summary>
static class DamagedFiles
{
    public static void Read(int count)
    {
        var save = ObjectGraphFormat.Write(new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(1));
        Report("saves", count, save, bytes =>
        {
            try
            {
                ObjectGraphFormat.Read<GameModel>(bytes).InitializeAfterLoadFromSave();
                return true;
            }
            catch (ObjectGraphException)
            {
                return false;
            }
        });

        DevConsole.Output = null;
        var texts = File.ReadAllBytes(Path.Combine(Assets.Folder, "texts/CreatureCards.csv"));
        Report("text files", count, texts, bytes => LocalizationTable.Read(Encoding.UTF8.GetString(bytes)) != null);
    }

    static void Report(string kind, int count, byte[] original, Func<byte[], bool> tryRead)
    {
        var random = new Random(1);
        var started = Stopwatch.GetTimestamp();
        var (accepted, slowest, memory) = (0, 0.0, 0L);
        for (var i = 0; i < count; i++)
        {
            var damaged = Damage.Apply(original, random);
            var (before, at) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            accepted += tryRead(damaged) ? 1 : 0;
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(at).TotalMilliseconds);
            memory = Math.Max(memory, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Console.WriteLine($"{count} damaged {kind} of {original.Length / 1024} KB "
            + $"in {Stopwatch.GetElapsedTime(started).TotalSeconds:F0} s: "
            + $"{accepted} could be read, {count - accepted} were refused; at most {slowest:F0} ms and {memory / 1024} KB each");
    }
}

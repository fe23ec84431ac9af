using System.Text.Json;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Desktop;

/// <summary>Plays games without a window and tells in one line of JSON what came of them.</summary>
static class SimulationMode
{
    public static readonly JsonSerializerOptions Json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public static int Run(Options options)
    {
        Func<int, IPlayer> player = options.Player switch
        {
            "casual" => seed => new CasualPlayer(seed),
            "random" => seed => new RandomPlayer(seed),
            _ => _ => new SensiblePlayer(),
        };
        var report = new Simulation(GameData.Regular, options.Difficulty).Run(options.Simulate, options.Seed, player);
        Console.WriteLine(JsonSerializer.Serialize(report, Json));
        return report.Stuck == 0 ? 0 : 1;
    }
}

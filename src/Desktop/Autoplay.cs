using System.Diagnostics;
using System.Text.Json;
using Movra.Game.Players;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Desktop;

/// <summary>Plays whole games in the window with real input, and tells in a line of JSON what came of them.</summary>
sealed class Autoplay
{
    readonly FakeInput _device = new();
    readonly List<double> _frames = new(100_000);
    readonly TableGames _games;
    readonly float _speed;

    /// <summary>In megabytes, after each game.</summary>
    readonly List<long> _memory = [];

    long _lastFrame = Stopwatch.GetTimestamp();
    int _errors;

    public Autoplay(Options options)
    {
        var games = new Simulation(GameData.Regular, options.Difficulty);
        _games = new TableGames(options.Autoplay, options.Seed, games.Create, table => options.Input == "mouse"
            ? new MouseHand(table, _device)
            : new FocusHand(table, _device, isGamepad: options.Input == "gamepad"));
        _speed = options.Speed;
    }

    /// <summary>Returns 1 when a game got stuck or an error was reported.</summary>
    public int Run(GameWindow window)
    {
        DevConsole.Logged += (level, _) => _errors += level == LogLevel.Error ? 1 : 0;
        // Whoever sits before the window may watch, but not play.
        Devices.Input = _device;
        Time.Scale = _speed;
        _games.Begin();
        window.Run(Step);
        Report();
        return _games.Stuck + _errors == 0 ? 0 : 1;
    }

    bool Step()
    {
        if (_games.IsPlaying)
            _frames.Add(Stopwatch.GetElapsedTime(_lastFrame).TotalSeconds);
        var isOn = _games.Step();
        // While the hand thinks, the game only waits.
        _lastFrame = Stopwatch.GetTimestamp();
        if (_games.Played > _memory.Count)
            _memory.Add(Environment.WorkingSet / 1_000_000);
        return isOn;
    }

    void Report()
    {
        _frames.Sort();
        if (_frames.Count == 0)
            _frames.Add(Time.RealNow);
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            Games = _games.Played, _games.Victories, _games.Defeats, _games.Stuck, Errors = _errors, _games.Refusals,
            MedianFramesPerSecond = Math.Round(1 / _frames[_frames.Count / 2], 1),
            SlowestFrameMilliseconds = Math.Round(_frames[^1] * 1000, 1),
            FramesOver50Milliseconds = _frames.Count(frame => frame > 0.05),
            Megabytes = _memory,
        }, SimulationMode.Json));
    }
}

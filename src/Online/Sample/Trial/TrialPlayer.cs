using System.Diagnostics;

namespace Movra.Online.Sample;

/// <summary>One client of a trial, a program of its own.</summary>
sealed class TrialPlayer(string name, Func<Process> start)
{
    const int LinesToKeep = 80;

    /// <summary>What a lost connection or a failing server brings with it. Players have to live with that.</summary>
    static readonly string[] expected = ["TaskCanceledException", "A task was canceled", "WebSocketException", "ApiResponseException"];

    readonly string _email = $"{Guid.NewGuid():N}@trial.example", _password = $"{Guid.NewGuid()}";
    readonly Lock _lock = new();
    readonly List<string> _said = [];
    Process? _process;
    TaskCompletionSource _news = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public string Name => name;

    /// <summary>When it made the moves of the present game, its own and those of others.</summary>
    public Dictionary<string, long> Moves { get; } = [];

    /// <summary>What else it has said lately, to find out why it is stuck.</summary>
    public Queue<string> Log { get; } = [];

    /// <summary>What it has complained about.</summary>
    public List<string> Complaints { get; } = [];

    public async Task Start()
    {
        var isNew = _process == null;
        _process = start();
        _process.OutputDataReceived += (_, line) => Hear(line.Data);
        _process.ErrorDataReceived += (_, line) => Hear(line.Data);
        _process.BeginOutputReadLine();
        _process.BeginErrorReadLine();
        Order($"sign-in {_email} {_password} {name} {isNew}");
        await Say("online");
        await Say("in-menu");
    }

    public void Kill()
    {
        _process!.Kill();
        _process.WaitForExit();
    }

    /// <summary>Waits until the player has gone by itself.</summary>
    public async Task Ends()
    {
        using var patience = new CancellationTokenSource(OnlineTrial.Patience);
        try
        {
            await _process!.WaitForExitAsync(patience.Token);
        }
        catch (OperationCanceledException)
        {
            throw new TimeoutException($"{name} never vanished");
        }
    }

    public void End()
    {
        _process?.StandardInput.Close();
        if (_process?.WaitForExit(5000) == false)
            _process.Kill();
    }

    /// <summary>Whether the player was in the menu before is of no interest then.</summary>
    public void Order(string order)
    {
        lock (_lock)
            _said.RemoveAll(line => line.StartsWith("in-menu"));
        _process!.StandardInput.WriteLine(order);
    }

    public void BeginGame()
    {
        lock (_lock)
        {
            _said.Clear();
            Moves.Clear();
        }
    }

    /// <summary>Waits until the player says that, and answers the rest of the line.</summary>
    public Task<string> Say(string what) => WaitFor($"never said \"{what}\"", () =>
    {
        var index = _said.FindIndex(line => line.StartsWith(what + ' '));
        if (index < 0)
            return null;
        var line = _said[index];
        _said.RemoveAt(index);
        return line[(what.Length + 1)..];
    });

    /// <summary>Waits until so many moves of the game were made.</summary>
    public Task MakesMove(int count) => WaitFor($"never made {count} moves", () => Moves.Count >= count ? "" : null);

    async Task<string> WaitFor(string complaint, Func<string?> find)
    {
        using var patience = new CancellationTokenSource(OnlineTrial.Patience);
        while (true)
        {
            Task news;
            lock (_lock)
            {
                if (find() is { } found)
                    return found;
                news = _news.Task;
            }
            try
            {
                patience.Token.ThrowIfCancellationRequested();
                await news.WaitAsync(patience.Token);
            }
            catch (OperationCanceledException)
            {
                throw new TimeoutException($"{name} {complaint}");
            }
        }
    }

    void Hear(string? line)
    {
        if (line == null)
            return;
        TaskCompletionSource news;
        lock (_lock)
        {
            if (line.StartsWith("@move ") && line.Split(' ') is [_, var move, var time])
                Moves.TryAdd(move, long.Parse(time));
            else if (line.StartsWith('@'))
                _said.Add(line[1..]);
            else if (line.Contains("Exception") && !line.StartsWith(" ---> ") && !expected.Any(line.Contains)) // that would only be its cause
                Complaints.Add(line);
            else if (line.StartsWith("   at ") && Complaints.Count > 0 && Log.LastOrDefault()?.EndsWith(Complaints[^1].Split('\n')[^1]) == true)
                Complaints[^1] += '\n' + line;
            Log.Enqueue($"{DateTime.Now:mm:ss.ff} {line}");
            if (Log.Count > LinesToKeep)
                Log.Dequeue();
            (news, _news) = (_news, new(TaskCreationOptions.RunContinuationsAsynchronously));
        }
        news.SetResult();
    }
}

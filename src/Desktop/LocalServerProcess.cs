using System.Diagnostics;
using Movra.Online.Nakama;
using Movra.Platform;

namespace Movra.Desktop;

/// <summary>A game server on this machine. The build puts it where this looks.</summary>
static class LocalServerProcess
{
    static readonly string? Configuration = new DirectoryInfo(AppContext.BaseDirectory).Parent?.Name;

    static readonly string Program = Path.GetFullPath(Path.Combine(
        AppContext.BaseDirectory, $"../../../../../server/local/bin/{Configuration}/net10.0/Movra.LocalServer.dll"));

    /// <summary>A published game has none.</summary>
    public static bool IsThere => File.Exists(Program);

    /// <param name="trouble">What it does wrong.</param>
    public static Uri Start(params string[] trouble)
    {
        var keys = ScriptableConnectionData.Load() ?? new();
        var process = Process.Start(new ProcessStartInfo("dotnet", [Program, "0", "--with", $"{Environment.ProcessId}", .. trouble])
        {
            RedirectStandardOutput = true,
            Environment = { ["SERVER_KEY"] = keys.ServerKey, ["HTTP_KEY"] = keys.HttpKey },
        })!;
        const string Address = "127.0.0.1:";
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.IndexOf(Address) is >= 0 and var start)
            {
                // What else it says has to be read, or it stops.
                new Thread(() => Repeat(process.StandardOutput)) { IsBackground = true }.Start();
                return new($"http://{line[start..].TrimEnd('.')}");
            }
        throw new InvalidOperationException("The game server doesn't start.");
    }

    static void Repeat(StreamReader output)
    {
        while (output.ReadLine() is { } line)
            DevConsole.Log($"Server: {line}");
    }
}

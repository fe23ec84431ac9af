namespace Movra.Platform;

public enum LogLevel { Info, Warning, Error }

/// <summary>The developer console: everything the program reports about itself, without the player's secrets.</summary>
public static class DevConsole
{
    /// <summary>Raised for every line, on the thread that wrote it.</summary>
    public static event Action<LogLevel, string>? Logged;

    /// <summary>Where lines go besides the event; tests silence it.</summary>
    public static TextWriter? Output { get; set; } = Console.Error;

    public static void Log(string text) => Write(LogLevel.Info, text);
    public static void LogWarning(string text) => Write(LogLevel.Warning, text);
    public static void LogError(string text) => Write(LogLevel.Error, text);

    static void Write(LogLevel level, string text)
    {
        text = Secrets.Hide(text);
        Output?.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
        Logged?.Invoke(level, text);
    }
}

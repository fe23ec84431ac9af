namespace Movra.Logic;

public static class AppVersion
{
    /// <summary>The program's version, as the whole solution is built with it.</summary>
    public static string Text { get; } = typeof(AppVersion).Assembly.GetName().Version!.ToString(fieldCount: 3);
}

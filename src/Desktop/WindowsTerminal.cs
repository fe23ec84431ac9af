using System.Runtime.InteropServices;

namespace Movra.Desktop;

/// <summary>Under Windows a program with a window has no terminal, not even the one that it was started from.</summary>
static partial class WindowsTerminal
{
    const int OfParent = -1;
    const uint SignOfError = 0x10;

    /// <summary>To be called before anything is written. Who reads the output through a pipe or a file gets it anyway.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows() && Console.OpenStandardOutput() == Stream.Null)
            AttachConsole(OfParent);
    }

    /// <summary>Tells why the game can't start, also a player who started it without a terminal.</summary>
    public static void Explain(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows())
            MessageBox(0, text, "Emberline", SignOfError);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string title, uint signs);
}

using System.Runtime.InteropServices;

namespace Movra.Desktop;

/// <summary>Looks whether a window can be opened. Without this the graphics library would crash and say nothing.</summary>
static class Display
{
    public const string WindowSystem = "libX11.so.6", OpenGl = "libGL.so.1";

    /// <summary>Null when there is all that a window needs.</summary>
    public static string? FindWhatIsMissing()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        foreach (var library in (ReadOnlySpan<string>)[WindowSystem, OpenGl])
            if (!NativeLibrary.TryLoad(library, out _))
                return $"the library {library}";
        var name = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(name))
            return "a display: DISPLAY is not set";
        // This connection stays open as long as the program: a virtual display starts anew when its last client leaves,
        // and the window would find nobody there.
        return XOpenDisplay(null) == 0 ? $"a display: \"{name}\" can't be opened" : null;
    }

    [DllImport(WindowSystem)]
    static extern nint XOpenDisplay(string? name);
}

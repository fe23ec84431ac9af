using System.Numerics;
using System.Runtime.InteropServices;
using Movra.Platform;
using Movra.Runtime;
using Raylib_cs;

namespace Movra.Desktop;

/// <summary>The window on the player's screen.</summary>
sealed class RaylibDisplay : IDisplay
{
    const string WidthKey = "ScreenWidth", HeightKey = "ScreenHeight", ModeKey = "ScreenMode";
    const float UsualDotsPerInch = 96, MillimetresOfAnInch = 25.4f;

    /// <summary>What the window's title and the system's bar take of a screen.</summary>
    const int HeightOfBars = 80;

    static readonly (int Width, int Height)[] UsualSizes =
        [(1280, 720), (1366, 768), (1600, 900), (1920, 1080), (1920, 1200), (2560, 1440), (2560, 1600), (3440, 1440), (3840, 2160)];

    Vector2 _windowSize = new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
    ScreenMode _windowMode = ScreenMode.Windowed;
    (int Width, int Height) _screenBefore = ShownOnScreen;
    double _nextLook;

    public ScreenMode Mode =>
        Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) ? ScreenMode.Borderless
        : Raylib.IsWindowFullscreen() ? ScreenMode.FullScreen
        : Raylib.IsWindowMaximized() ? ScreenMode.Maximized
        : ScreenMode.Windowed;

    public float DotsPerInch => Raylib.GetMonitorPhysicalWidth(Monitor) is var width and > 0
        ? ShownOnScreen.Width * MillimetresOfAnInch / width
        : UsualDotsPerInch;

    public string Model { get; } = ReadModel();

    public bool HasFocus => Raylib.IsWindowFocused();

    public IReadOnlyList<(int Width, int Height)> Resolutions
    {
        get
        {
            var screen = Screen;
            return [.. UsualSizes.Where(size => size.Width <= screen.Width && size.Height <= screen.Height && size != screen), screen];
        }
    }

    /// <summary>Such as "LENOVO ThinkPad X1", or else the system that runs on it.</summary>
    static string ReadModel()
    {
        const string folder = "/sys/class/dmi/id";
        return Directory.Exists(folder) && Read("sys_vendor") + Read("product_name") is { Length: > 0 } name
            ? name.Trim() : RuntimeInformation.OSDescription;

        static string Read(string entry)
        {
            var file = Path.Combine(folder, entry);
            return File.Exists(file) ? File.ReadAllText(file).Trim() + " " : "";
        }
    }

    static int Monitor => Raylib.GetCurrentMonitor();
    static (int Width, int Height) ShownOnScreen => (Raylib.GetMonitorWidth(Monitor), Raylib.GetMonitorHeight(Monitor));

    /// <summary>The screen's own size, also while it fills itself with fewer pixels.</summary>
    (int Width, int Height) Screen => Mode == ScreenMode.FullScreen ? _screenBefore : ShownOnScreen;

    /// <summary>Shows the window as the player last wanted it.</summary>
    public void Restore()
    {
        var (width, height, mode) = (Preferences.GetInt(WidthKey), Preferences.GetInt(HeightKey), (ScreenMode)Preferences.GetInt(ModeKey));
        var fits = mode == ScreenMode.Windowed ? width > 0 && height > 0 && width <= Screen.Width && height <= Screen.Height
            : Resolutions.Contains((width, height));
        if (Preferences.HasKey(ModeKey) && Enum.IsDefined(mode) && fits)
            Set(width, height, mode);
        else if (Screen.Width < Raylib.GetScreenWidth() || Screen.Height < Raylib.GetScreenHeight() + HeightOfBars)
            Raylib.MaximizeWindow();
    }

    /// <summary>The player may have pulled the window to another size, or let it fill the screen.</summary>
    public void Remember()
    {
        if (Raylib.IsWindowMinimized())
            return;
        if (Mode == ScreenMode.Windowed)
            Remember(Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), Mode);
        else if (Mode == ScreenMode.Maximized)
            Remember(Screen.Width, Screen.Height, Mode);
    }

    public void Set(int width, int height, ScreenMode mode)
    {
        _screenBefore = Screen;
        // Only a screen that changes its own resolution fills itself with fewer pixels.
        if (mode == ScreenMode.Borderless && (width, height) != Screen)
            mode = ScreenMode.FullScreen;
        if (mode != Mode)
            Toggle(Mode);
        if (mode is ScreenMode.Windowed or ScreenMode.FullScreen)
            Raylib.SetWindowSize(width, height);
        if (mode == ScreenMode.Windowed)
            Centre(width, height);
        if (mode != Mode)
            Toggle(mode);
        Remember(width, height, mode);
    }

    public void RunFree() => GameWindow.RunFree();

    public void ToggleFullScreen()
    {
        if (Mode is ScreenMode.Windowed or ScreenMode.Maximized)
        {
            (_windowSize, _windowMode) = (new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), Mode);
            Set(Screen.Width, Screen.Height, ScreenMode.Borderless);
        }
        else
            Set((int)_windowSize.X, (int)_windowSize.Y, _windowMode);
    }

    /// <summary>The screen may become another one while the game covers it, as when a laptop is unplugged from its large one.</summary>
    public void FollowScreen()
    {
        if (Raylib.GetTime() < _nextLook || Mode != ScreenMode.Borderless)
            return;
        _nextLook = Raylib.GetTime() + 1;
        if (ShownOnScreen == _screenBefore)
            return;
        _screenBefore = ShownOnScreen;
        Raylib.SetWindowSize(_screenBefore.Width, _screenBefore.Height);
        Centre(_screenBefore.Width, _screenBefore.Height);
    }

    static void Remember(int width, int height, ScreenMode mode)
    {
        Preferences.SetInt(WidthKey, width);
        Preferences.SetInt(HeightKey, height);
        Preferences.SetInt(ModeKey, (int)mode);
    }

    /// <summary>Also where a larger window would else jut out.</summary>
    static void Centre(int width, int height)
    {
        var (corner, screen) = (Raylib.GetMonitorPosition(Monitor), ShownOnScreen);
        Raylib.SetWindowPosition((int)corner.X + Math.Max(0, screen.Width - width) / 2, (int)corner.Y + Math.Max(0, screen.Height - height) / 2);
    }

    /// <summary>Enters a mode, or leaves it for a plain window.</summary>
    void Toggle(ScreenMode mode)
    {
        if (mode == ScreenMode.Borderless)
            Raylib.ToggleBorderlessWindowed();
        else if (mode == ScreenMode.FullScreen)
            Raylib.ToggleFullscreen();
        else if (mode == ScreenMode.Maximized && Mode == mode)
            Raylib.RestoreWindow();
        else if (mode == ScreenMode.Maximized)
            Raylib.MaximizeWindow();
    }
}

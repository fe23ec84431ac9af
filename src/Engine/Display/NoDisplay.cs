namespace Movra.Runtime;

/// <summary>Stands in where there is no window; remembers what it was asked for.</summary>
public sealed class NoDisplay : IDisplay
{
    Area? _safeArea;

    public ScreenMode Mode { get; private set; } = ScreenMode.Windowed;
    public float DotsPerInch { get; set; } = 96;
    public bool IsHandheld { get; set; }
    public ScreenOrientation Orientation { get; set; } = ScreenOrientation.LandscapeLeft;
    public Area SafeArea { get => _safeArea ?? new(0, 0, Devices.Graphics.Size.Width, Devices.Graphics.Size.Height); set => _safeArea = value; }
    public bool HasFocus { get; set; } = true;
    public IReadOnlyList<(int Width, int Height)> Resolutions { get; set; } = [(1280, 720), (1920, 1080)];

    public void Set(int width, int height, ScreenMode mode)
    {
        Mode = mode;
        if (Devices.Graphics is NoGraphics graphics)
            graphics.Size = (width, height);
    }

    public void ToggleFullScreen() => Mode = Mode == ScreenMode.Borderless ? ScreenMode.Windowed : ScreenMode.Borderless;
}

namespace Movra.Runtime;

/// <summary>Stands in where there is no window; remembers what it was asked for.</summary>
public sealed class NoDisplay : IDisplay
{
    public ScreenMode Mode { get; private set; } = ScreenMode.Windowed;
    public float DotsPerInch { get; set; } = 96;
    public bool IsHandheld { get; set; }
    public bool HasFocus { get; set; } = true;
    public IReadOnlyList<(int Width, int Height)> Resolutions { get; set; } = [(1280, 720), (1920, 1080)];

    public void Set(int width, int height, ScreenMode mode) => Mode = mode;
    public void ToggleFullScreen() => Mode = Mode == ScreenMode.Borderless ? ScreenMode.Windowed : ScreenMode.Borderless;
}

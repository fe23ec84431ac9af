namespace Movra.Runtime;

/// <summary>How the window takes its place on the screen.</summary>
public enum ScreenMode { FullScreen, Borderless, Maximized, Windowed }

/// <summary>How a phone or tablet is held; the landscapes are named by the side where its upper edge is.</summary>
public enum ScreenOrientation { Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight }

/// <summary>The window and the screen it is on. Without one, <see cref="NoDisplay"/> stands in.</summary>
public interface IDisplay
{
    ScreenMode Mode { get; }
    float DotsPerInch { get; }

    /// <summary>Whether it is a phone or a tablet.</summary>
    bool IsHandheld => false;

    /// <summary>The maker's name for the device, if it tells one.</summary>
    string Model => "";

    ScreenOrientation Orientation => ScreenOrientation.LandscapeLeft;

    /// <summary>The pixels that no notch and no round corner covers.</summary>
    Area SafeArea => new(0, 0, Devices.Graphics.Size.Width, Devices.Graphics.Size.Height);

    /// <summary>Whether the player's keys go to this window.</summary>
    bool HasFocus { get; }

    /// <summary>The sizes that the screen has room for, the smallest first and its own last.</summary>
    IReadOnlyList<(int Width, int Height)> Resolutions { get; }

    /// <summary>Changes the window; its new size holds from the next frame on.</summary>
    void Set(int width, int height, ScreenMode mode);

    /// <summary>Shows as many frames as the machine can draw, not as many as the player chose.</summary>
    void RunFree() { }

    /// <summary>Covers the whole screen, or goes back to the window as it was.</summary>
    void ToggleFullScreen();
}

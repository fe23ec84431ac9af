namespace Movra.Runtime;

/// <summary>The machine the game runs on. Each device has a stand-in, so everything also runs without it.</summary>
public static class Devices
{
    public static IGraphics Graphics { get; set; } = new NoGraphics();
    public static IInputSource Input { get; set; } = new FakeInput();
    public static IAudio Audio { get; set; } = new NoAudio();
    public static IDisplay Display { get; set; } = new NoDisplay();
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Movra.Platform;
using Movra.Runtime;
using Raylib_cs;

namespace Movra.Desktop;

/// <summary>The window with its devices, and the loop that plays frames until it is closed.</summary>
sealed unsafe class GameWindow : IDisposable
{
    const int Width = 1280, Height = 720, SmallestWidth = 800, SmallestHeight = 450;

    /// <summary>Numbers of the errors that there is no OpenGL, none of this version, or none that can draw in a window.</summary>
    static readonly string[] NoOpenGl = ["65542", "65543", "65545"];

    static double _shortestFrame;

    readonly RaylibInput _input = new();
    readonly RaylibDisplay _display;
    double _frameStart;

    /// <summary>What the graphics library may say in the terminal.</summary>
    public static TraceLogLevel LogLevel => DevConsole.Output == null ? TraceLogLevel.None : TraceLogLevel.Warning;

    /// <param name="size">Else it looks as the player left it.</param>
    public GameWindow((int Width, int Height)? size = null)
    {
        var (width, height) = size ?? (Width, Height);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&EndWithoutOpenGl);
        Raylib.InitWindow(width, height, "Emberline");
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(LogLevel);
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        Raylib.SetExitKey(KeyboardKey.Null);
        ShowIcon();
        Devices.Graphics = new RaylibGraphics();
        Renderer.Background = Colours.Ink;
        Devices.Input = _input;
        Devices.Display = _display = new RaylibDisplay();
        if (size == null)
            _display.Restore();
        Devices.Audio = RaylibAudio.Open();
    }

    /// <summary>60 frames a second, or 30 to spare the machine.</summary>
    public static void LimitFrames(bool allows60) => _shortestFrame = 1.0 / (allows60 ? 60 : 30);

    /// <summary>As many frames as the machine can draw.</summary>
    public static void RunFree()
    {
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        _shortestFrame = 0;
    }

    /// <summary>Plays until the window is closed or the game asks to end.</summary>
    /// <param name="afterFrame">Looks at each finished frame before it is shown; false ends the loop.</param>
    public void Run(Func<bool>? afterFrame = null)
    {
        MainThread.Enter();
        _frameStart = Raylib.GetTime();
        var goOn = true;
        while (goOn && !Engine.HasQuit)
        {
            var seconds = WaitForNextFrame();
            _input.Step();
            if (_input.AsksForFullScreen)
                _display.ToggleFullScreen();
            _display.FollowScreen();
            Devices.Audio.Step();
            Engine.Step(seconds);
            goOn = afterFrame?.Invoke() ?? true;
            if (Raylib.WindowShouldClose())
                Engine.Close();
            Raylib.SwapScreenBuffer();
        }
        _display.Remember();
        Engine.End();
    }

    /// <summary>Returns how long the last frame took. What is pressed while waiting belongs to the next one.</summary>
    float WaitForNextFrame()
    {
        Raylib.WaitTime(Math.Max(0, _frameStart + _shortestFrame - Raylib.GetTime()));
        var before = _frameStart;
        _frameStart = Raylib.GetTime();
        return (float)(_frameStart - before);
    }

    /// <summary>Without OpenGL raylib reports it, goes on and crashes: so this is the moment to end.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void EndWithoutOpenGl(int level, sbyte* text, sbyte* values)
    {
        var report = Logging.GetLogMessage((nint)text, (nint)values);
        if (!NoOpenGl.Any(report.Contains))
            return;
        WindowsTerminal.Explain($"Emberline needs a display with OpenGL 3.3. {report}");
        Environment.Exit(1);
    }

    static void ShowIcon()
    {
        var icon = RaylibFile.Open(Path.Combine(Assets.Folder, "art/Title/Icon.png"), Raylib.LoadImage);
        if (Raylib.IsImageValid(icon))
            Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }

    public void Dispose()
    {
        if (Raylib.IsAudioDeviceReady())
            Raylib.CloseAudioDevice();
        Raylib.CloseWindow();
        Devices.Graphics = new NoGraphics();
    }
}

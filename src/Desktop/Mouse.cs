using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Movra.Desktop;

/// <summary>The mouse, with every press of its buttons and every notch of its wheel.</summary>
/// <remarks>
/// Raylib only tells how the buttons are at the end of a frame, so a tap on a touchpad, which is pressed and released at once,
/// would be lost, and of several notches only the last would count. What happened is therefore read where it waits for raylib.
/// </remarks>
static unsafe partial class Mouse
{
    const int ButtonPress = 4, ButtonRelease = 5, PointerMove = 6, Uncovered = 12;

    readonly record struct Change(MouseButton Button, bool IsDown, Vector2 Place);

    /// <summary>In the order of the window system.</summary>
    static readonly MouseButton[] Buttons = [MouseButton.Left, MouseButton.Middle, MouseButton.Right];

    static readonly Queue<Change> Waiting = [];
    static readonly bool[] Down = new bool[3];
    static Vector2 _notches;

    /// <summary>In units of the window from its upper left corner.</summary>
    public static Vector2 Position { get; private set; }
    public static Vector2 Wheel { get; private set; }
    public static bool AnyIsDown => Down.Contains(true);

    /// <summary>The window system's number of the window, known from the first frames on; 0 before, and where there is none.</summary>
    public static nint Window { get; private set; }

    public static bool IsDown(MouseButton button) => Down[(int)button];

    /// <summary>Looks at what waits for raylib; to be called right before it is taken away.</summary>
    public static void LookAhead()
    {
        if (OperatingSystem.IsLinux() && WindowConnection() is var connection and not 0)
            VisitEvents(connection, out _, &Note, 0);
        if (OperatingSystem.IsWindows())
            HookMessages();
    }

    /// <summary>Buttons change once a frame, each time at the place where they did.</summary>
    public static void Step()
    {
        (Wheel, _notches) = (_notches != Vector2.Zero ? _notches : Raylib.GetMouseWheelMoveV(), Vector2.Zero);
        if (Waiting.TryDequeue(out var change))
        {
            (Down[(int)change.Button], Position) = (change.IsDown, change.Place);
            return;
        }
        Position = Raylib.GetMousePosition();
        for (var button = 0; button < Down.Length; button++)
            Down[button] = Raylib.IsMouseButtonDown((MouseButton)button);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Note(nint connection, WindowEvent* happened, nint unused)
    {
        if (happened->Type is ButtonPress or PointerMove or Uncovered)
            Window = happened->Window;
        if (happened->Type is ButtonPress or ButtonRelease)
            Note(happened->Button, happened->Type == ButtonPress, new Vector2(happened->X, happened->Y));
        return 0; // leaves the event to raylib
    }

    /// <summary>The window system counts the ways of the wheel as buttons.</summary>
    static void Note(uint button, bool isDown, Vector2 place)
    {
        if (button is >= 1 and <= 3)
            Waiting.Enqueue(new Change(Buttons[button - 1], isDown, place));
        else if (isDown)
            _notches += button switch
            {
                4 => Vector2.UnitY,
                5 => -Vector2.UnitY,
                6 => Vector2.UnitX,
                7 => -Vector2.UnitX,
                _ => Vector2.Zero,
            };
    }

    /// <summary>The beginning of every event, and what those of buttons hold.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct WindowEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public uint Button;
    }

    /// <summary>The connection through which the window that is drawn on gets its events.</summary>
    [LibraryImport(Display.OpenGl, EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint WindowConnection();

    /// <summary>Calls for each event that waits until one is wanted; none is ever.</summary>
    [LibraryImport(Display.WindowSystem, EntryPoint = "XCheckIfEvent")]
    private static partial int VisitEvents(nint connection, out WindowEvent wanted,
        delegate* unmanaged[Cdecl]<nint, WindowEvent*, nint, int> isWanted, nint argument);
}

using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Movra.Desktop;

/// <summary>The buttons of the mouse, with every press they had.</summary>
/// <remarks>
/// Raylib only tells how the buttons are at the end of a frame, so a tap on a touchpad, which is pressed and released at once,
/// would be lost. The changes are therefore read where they wait for raylib, and played one a frame, each at its own place.
/// </remarks>
static unsafe partial class MouseButtons
{
    const int ButtonPress = 4, ButtonRelease = 5;

    readonly record struct Change(MouseButton Button, bool IsDown, Vector2 Place);

    static readonly Queue<Change> Waiting = [];
    static readonly bool[] Down = new bool[3];

    public static bool AnyIsDown => Down.Contains(true);

    public static bool IsDown(MouseButton button) => Down[(int)button];

    /// <summary>Looks at what waits for raylib; to be called right before it is taken away.</summary>
    public static void LookAhead()
    {
        if (OperatingSystem.IsLinux() && WindowConnection() is var connection and not 0)
            VisitEvents(connection, out _, &Note, 0);
    }

    /// <summary>Plays the next change, and returns where the mouse was then; without one, it is where it is now.</summary>
    public static Vector2 Step()
    {
        if (Waiting.TryDequeue(out var change))
        {
            Down[(int)change.Button] = change.IsDown;
            return change.Place;
        }
        for (var button = 0; button < Down.Length; button++)
            Down[button] = Raylib.IsMouseButtonDown((MouseButton)button);
        return Raylib.GetMousePosition();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Note(nint connection, WindowEvent* happened, nint unused)
    {
        MouseButton? button = happened->Button switch
        {
            1 => MouseButton.Left,
            2 => MouseButton.Middle,
            3 => MouseButton.Right,
            _ => null,
        };
        if (happened->Type is ButtonPress or ButtonRelease && button is { } known)
            Waiting.Enqueue(new Change(known, happened->Type == ButtonPress, new Vector2(happened->X, happened->Y)));
        return 0; // leaves the event to raylib
    }

    /// <summary>The beginning of every event, and what those of buttons hold.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct WindowEvent
    {
        [FieldOffset(0)] public int Type;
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

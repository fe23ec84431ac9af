using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Movra.Runtime;

namespace Movra.Desktop;

/// <summary>The fingers on a touch screen.</summary>
/// <remarks>
/// Raylib knows only one of them, as a mouse. Under Linux the window system is therefore asked for them, through a connection of our own.
/// Elsewhere there are none, and the first finger works as a mouse.
/// </remarks>
static unsafe partial class TouchScreen
{
    const string InputExtension = "libXi.so.6";
    const int GenericEvent = 35, TouchBegin = 18, TouchUpdate = 19, TouchEnd = 20, AllMasterDevices = 1;

    /// <summary>The number that the window system has for a finger never comes again; ours begin at 0.</summary>
    static readonly List<(int Number, Touch Touch)> Fingers = [];
    static nint _connection;
    static int _extension;
    static bool _isAsked;

    /// <summary>Reads until a finger comes or goes: each is seen for a frame at least.</summary>
    /// <param name="window">0 while it isn't known yet.</param>
    /// <param name="touches">Becomes the fingers, in units of the window from its upper left corner.</param>
    public static void Read(nint window, List<Touch> touches)
    {
        if (window != 0 && !_isAsked)
            Ask(window);
        var isOver = _connection == 0;
        while (!isOver && XPending(_connection) > 0)
        {
            XNextEvent(_connection, out var happened);
            if (happened.Type != GenericEvent || happened.Extension != _extension || XGetEventData(_connection, ref happened) == 0)
                continue;
            isOver = Note(happened.Kind, Unsafe.AsRef<Finger>((void*)happened.Data));
            XFreeEventData(_connection, ref happened);
        }
        touches.Clear();
        foreach (var (_, touch) in Fingers)
            touches.Add(touch);
    }

    static bool Note(int kind, in Finger finger)
    {
        var (number, place) = (finger.Number, new Vector2((float)finger.X, (float)finger.Y));
        var known = Fingers.FindIndex(other => other.Number == number);
        if (kind == TouchBegin)
            Fingers.Add((number, new Touch(Enumerable.Range(0, int.MaxValue).First(id => !Fingers.Exists(other => other.Touch.Id == id)), place)));
        else if (kind == TouchUpdate && known >= 0)
            Fingers[known] = (number, Fingers[known].Touch with { Position = place });
        else if (kind == TouchEnd && known >= 0)
            Fingers.RemoveAt(known);
        return kind != TouchUpdate;
    }

    static void Ask(nint window)
    {
        _isAsked = true;
        if (!NativeLibrary.TryLoad(InputExtension, out _) || XOpenDisplay(null) is not (var connection and not 0))
            return;
        var (major, minor) = (2, 2);
        if (XQueryExtension(connection, "XInputExtension", out _extension, out _, out _) == 0
            || XIQueryVersion(connection, ref major, ref minor) != 0 || (major, minor).CompareTo((2, 2)) < 0)
            return;
        var wanted = stackalloc byte[] { 0, 0, 1 << (TouchBegin - 16) | 1 << (TouchUpdate - 16) | 1 << (TouchEnd - 16) };
        var mask = new EventMask { Device = AllMasterDevices, Length = 3, Bits = (nint)wanted };
        XISelectEvents(connection, window, ref mask, 1);
        XFlush(connection);
        _connection = connection;
    }

    struct EventMask
    {
        public int Device, Length;
        public nint Bits;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct InputEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public int Extension;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public nint Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct Finger
    {
        [FieldOffset(56)] public int Number;
        [FieldOffset(104)] public double X;
        [FieldOffset(112)] public double Y;
    }

    [LibraryImport(Display.WindowSystem, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport(Display.WindowSystem, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint connection, string name, out int extension, out int firstEvent, out int firstError);

    [LibraryImport(Display.WindowSystem)]
    private static partial int XPending(nint connection);

    [LibraryImport(Display.WindowSystem)]
    private static partial int XNextEvent(nint connection, out InputEvent happened);

    [LibraryImport(Display.WindowSystem)]
    private static partial int XGetEventData(nint connection, ref InputEvent happened);

    [LibraryImport(Display.WindowSystem)]
    private static partial void XFreeEventData(nint connection, ref InputEvent happened);

    [LibraryImport(Display.WindowSystem)]
    private static partial int XFlush(nint connection);

    [LibraryImport(InputExtension)]
    private static partial int XIQueryVersion(nint connection, ref int major, ref int minor);

    [LibraryImport(InputExtension)]
    private static partial int XISelectEvents(nint connection, nint window, ref EventMask masks, int count);
}

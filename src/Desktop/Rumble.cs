using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Movra.Desktop;

/// <summary>Lets gamepads shake, which raylib can't do on the desktop. Without the system's own library nothing happens.</summary>
static partial class Rumble
{
    const string Library = "libSDL2-2.0.so.0";
    const uint Joysticks = 0x200;

    static readonly Lazy<bool> IsThere = new(Start);
    static long _endsAt;

    /// <param name="index">The gamepad's place among those that are connected.</param>
    public static void Shake(int index, float strength, float seconds)
    {
        if (!IsThere.Value)
            return;
        Update(); // finds gamepads that are new
        // It is never closed, which would end the shaking; opening it again gives the same one.
        if (index < 0 || index >= Count() || Open(index) is not (var gamepad and not 0))
            return;
        var force = (ushort)(Math.Clamp(strength, 0, 1) * ushort.MaxValue);
        Shake(gamepad, force, force, (uint)(seconds * 1000));
        _endsAt = Math.Max(_endsAt, Stopwatch.GetTimestamp() + (long)((seconds + 1) * Stopwatch.Frequency));
    }

    /// <summary>Ends what has shaken long enough.</summary>
    public static void Step()
    {
        if (Stopwatch.GetTimestamp() < _endsAt)
            Update();
    }

    static bool Start()
    {
        if (!NativeLibrary.TryLoad(Library, out _))
            return false;
        SetHint("SDL_NO_SIGNAL_HANDLERS", "1");
        SetHint("SDL_JOYSTICK_ALLOW_BACKGROUND_EVENTS", "1");
        return Initialise(Joysticks) == 0;
    }

    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetHint(string name, string value);

    [LibraryImport(Library, EntryPoint = "SDL_InitSubSystem")]
    private static partial int Initialise(uint systems);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickUpdate")]
    private static partial void Update();

    [LibraryImport(Library, EntryPoint = "SDL_NumJoysticks")]
    private static partial int Count();

    [LibraryImport(Library, EntryPoint = "SDL_JoystickOpen")]
    private static partial nint Open(int index);

    [LibraryImport(Library, EntryPoint = "SDL_JoystickRumble")]
    private static partial int Shake(nint gamepad, ushort low, ushort high, uint milliseconds);
}

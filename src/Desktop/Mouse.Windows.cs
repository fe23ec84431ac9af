using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Movra.Desktop;

/// <remarks>Windows shows a hook each message right before raylib gets it.</remarks>
static unsafe partial class Mouse
{
    const int MessageHook = 3, IsTaken = 1;
    const uint LeftDown = 0x201, MiddleUp = 0x208, WheelTurned = 0x20A, WheelPushed = 0x20E;
    const float Notch = 120;

    static nint _hook;

    static void HookMessages()
    {
        if (_hook == 0)
            _hook = SetHook(MessageHook, &Note, 0, CurrentThread());
    }

    [UnmanagedCallersOnly]
    static nint Note(int code, nint use, Message* message)
    {
        if (code == 0 && use == IsTaken)
            Note(message->Kind, (short)(message->Details >> 16) / Notch, new Vector2((short)message->Place, (short)(message->Place >> 16)));
        return PassOn(0, code, use, message);
    }

    /// <summary>Each button has three messages: it went down, it went up, and one that windows like ours don't get.</summary>
    static void Note(uint kind, float notches, Vector2 place)
    {
        if (kind is >= LeftDown and <= MiddleUp)
            Waiting.Enqueue(new Change((MouseButton)((kind - LeftDown) / 3), (kind - LeftDown) % 3 == 0, place));
        else if (kind == WheelTurned)
            _notches.Y += notches;
        else if (kind == WheelPushed)
            _notches.X -= notches;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Message
    {
        public nint Window;
        public uint Kind;
        public nint Details, Place;
    }

    [LibraryImport("user32", EntryPoint = "SetWindowsHookExW")]
    private static partial nint SetHook(int kind, delegate* unmanaged<int, nint, Message*, nint> hook, nint module, uint thread);

    [LibraryImport("user32", EntryPoint = "CallNextHookEx")]
    private static partial nint PassOn(nint unused, int code, nint use, Message* message);

    [LibraryImport("kernel32", EntryPoint = "GetCurrentThreadId")]
    private static partial uint CurrentThread();
}

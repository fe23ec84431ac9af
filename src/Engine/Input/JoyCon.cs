using System.Numerics;

namespace Movra.Runtime;

/// <summary>Half a gamepad with one stick. Two people can play with the halves, each holding one sideways.</summary>
public sealed class JoyCon(bool isLeft)
{
    public bool IsLeft => isLeft;

    /// <summary>Whether it is held like half of a whole gamepad and not sideways.</summary>
    public bool IsUpright { get; set; }

    internal static JoyCon? Named(string name)
    {
        if (!name.Contains("Joy-Con", StringComparison.OrdinalIgnoreCase))
            return null;
        return name.Contains("(L)") || name.Contains("Left") ? new JoyCon(isLeft: true)
            : name.Contains("(R)") || name.Contains("Right") ? new JoyCon(isLeft: false)
            : null;
    }

    /// <summary>Held sideways, its stick tells up where the player pushes to the side.</summary>
    internal Vector2 Turn(Vector2 stick) =>
        IsUpright ? stick : isLeft ? new Vector2(-stick.Y, stick.X) : new Vector2(stick.Y, -stick.X);
}

namespace Movra.Runtime;

/// <summary>What the buttons of a device did in this frame, taken together.</summary>
public readonly record struct ButtonActivity(bool AnyIsDown, bool AnyWentDown, bool AnyWentUp)
{
    internal static ButtonActivity Between(bool[] before, bool[] now)
    {
        var (isDown, wentDown, wentUp) = (false, false, false);
        for (var i = 0; i < now.Length; i++)
        {
            isDown |= now[i];
            wentDown |= now[i] && !before[i];
            wentUp |= before[i] && !now[i];
        }
        return new ButtonActivity(isDown, wentDown, wentUp);
    }

    internal static ButtonActivity Between(uint before, uint now) => new(now != 0, (now & ~before) != 0, (before & ~now) != 0);
}

/*
 * Turns timestamps into ages and short texts, and holds some shared keys, default volumes and a
 * converter to Roman numerals. Timestamps are UTC milliseconds since the Unix epoch and are
 * compared with Clock.UtcNow. Despite their names, the TimeLeft methods give the time that has
 * passed, which is negative for a moment in the future.
 */
using System.Numerics;
using System.Text;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>The framework's clock, in milliseconds since 1970, and the texts made from it.</summary>
public static class GlobalConsts_core
{
    public const float MusicDefaultVolume = 0.7f;
    public const float FxDefaultVolume = 0.95f;
    public const string GameCreationSourceParamKey = "GameCreationSource";
    public const string NewGameDataKey = "NewGameData";
    public const string RoomIdParamKey = "RoomId";

    const long MillisecondsPerMinute = 60_000;
    /// <summary>
    /// The whole minutes that fit into a TimeSpan, about 15 billion.
    /// </summary>
    const long LongestTimeInMinutes = long.MaxValue / TimeSpan.TicksPerMinute;

    /// <summary>
    /// Must run from large to small with the subtractive pairs in between: if V stood before IX, 9
    /// would become VIIII.
    /// </summary>
    static readonly (string Numeral, int Value)[] RomanNumerals =
    [
        ("M", 1000), ("CM", 900), ("D", 500), ("CD", 400), ("C", 100), ("XC", 90), ("L", 50), ("XL", 40), ("X", 10),
        ("IX", 9), ("V", 5), ("IV", 4), ("I", 1),
    ];

    /// <summary>Stands for no position at all.</summary>
    public static Vector3 InvalidVector => new(2147483648);

    public static DateTime TimeCountStartDate => DateTime.UnixEpoch;

    public static long NowTimeInMilliseconds => (long)(Clock.UtcNow - TimeCountStartDate).TotalMilliseconds;

    public static TimeSpan GetTimeSpan(long time) => TimeSpan.FromMilliseconds(GetTimeLeftFromTimeInMiliseconds(time));

    public static TimeSpan GetTimeLeftFromTime(long time) => GetTimeSpan(time);

    public static long GetTimeLeftFromTimeInMiliseconds(long time) => NowTimeInMilliseconds - time;

    public static long GetTimeLeftFromTimeInMinutes(long time) => GetTimeLeftFromTimeInMiliseconds(time) / MillisecondsPerMinute;

    public static string GetTimeString(long milliseconds) => GetTimeString(TimeSpan.FromMilliseconds(milliseconds));

    /// <summary>
    /// The first arm that fits wins, so they run from short to long. 3,700,000 milliseconds give
    /// "1h 1m", and exactly two hours give "2h " with a blank at the end.
    /// </summary>
    public static string GetTimeString(TimeSpan time) => time switch
    {
        { TotalMinutes: < 1 } => $"{time.Seconds}s",
        { TotalHours: < 1 } => $"{time.Minutes}m",
        { TotalDays: < 1 } => $"{time.Hours}h {(time.Minutes != 0 ? $"{time.Minutes}m" : "")}",
        _ => $"{time.Days}d {(time.Hours != 0 ? $"{time.Hours}h" : "")}",
    };

    /// <summary>How long ago something was sent. A time that makes no sense counts as just now.</summary>
    public static string GetTimeLeftString(long sentTime)
    {
        // Zero counts as no time at all. The lower bound also catches moments in the future, and
        // the upper one ages too long for a TimeSpan.
        var isUsual = sentTime != 0 && GetTimeLeftFromTimeInMinutes(sentTime) is >= 1 and <= LongestTimeInMinutes;
        return isUsual ? GetTimeString(GetTimeSpan(sentTime)) : Localization.Get("LKey_Core_LessThanMinuteKey");
    }

    /// <summary>The local date and time of a file time: 100-nanosecond steps since 1601.</summary>
    public static string GetLocalTimeFromUTC(long fileTime) => DateTime.FromFileTimeUtc(fileTime).ToLocalTime().ToString();

    public static string ConvertToRomanNumeral(int number)
    {
        if (number == 0)
            return "Nulla";
        var text = new StringBuilder();
        // Takes each value as often as it still fits: 1994 gives M, CM, XC and IV. A negative
        // number fits nowhere and gives an empty text.
        foreach (var (numeral, value) in RomanNumerals)
            for (; number >= value; number -= value)
                text.Append(numeral);
        return text.ToString();
    }

    /// <summary>A Turkish capital I loses its dot.</summary>
    public static void ReplaceLocalCharacters(ref string text) => text = text.Replace('İ', 'I');
}

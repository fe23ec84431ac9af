using System.Globalization;

namespace Movra.Managers;

public static class PlatformUniversalParsers_Core
{
    /// <summary>Reads the maker's servers' form, like "05-11-2021, 17:30"; another one is a <see cref="FormatException"/>.</summary>
    public static DateTime ServerDateStringToDateTime(string text) =>
        DateTime.ParseExact(text, "dd-MM-yyyy, HH:mm", CultureInfo.CurrentCulture);
}

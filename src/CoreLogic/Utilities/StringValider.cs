using System.Text.RegularExpressions;

namespace Movra.Logic;

/// <summary>The checks of the account forms.</summary>
public static class StringValider
{
    const string emailPattern =
        @"^([0-9a-zA-Z]([\+\-_\.][0-9a-zA-Z]+)*)+@(([0-9a-zA-Z][-\w]*[0-9a-zA-Z]*\.)+[a-zA-Z0-9]{2,17})$";
    const string MatchAlphanumericPattern = "^[a-zA-Z0-9]+$";

    // Backtracking would take minutes for some addresses that almost match.
    static readonly Regex EmailAddress = new(emailPattern, RegexOptions.NonBacktracking);

    public static bool IsValidEmailAdress(string? email) => !string.IsNullOrEmpty(email) && EmailAddress.IsMatch(email);

    public static bool IsAlphanumeric(string? text) => !string.IsNullOrEmpty(text) && Regex.IsMatch(text, MatchAlphanumericPattern);
}

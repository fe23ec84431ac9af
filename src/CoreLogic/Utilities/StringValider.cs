/*
 * Checks the form of e-mail addresses and of texts made of letters and digits; null and empty
 * texts fail before a pattern is tried.
 */
using System.Text.RegularExpressions;

namespace Movra.Logic;

/// <summary>The checks of the account forms.</summary>
public static class StringValider
{
    const string emailPattern = @"^[0-9a-zA-Z]+(?:[+\-_.][0-9a-zA-Z]+)*@(?:[0-9a-zA-Z][-\w]*\.)+[a-zA-Z0-9]{2,17}$";
    const string MatchAlphanumericPattern = "^[a-zA-Z0-9]+$";

    public static bool IsValidEmailAdress(string? email) => !string.IsNullOrEmpty(email) && Regex.IsMatch(email, emailPattern);

    public static bool IsAlphanumeric(string? text) => !string.IsNullOrEmpty(text) && Regex.IsMatch(text, MatchAlphanumericPattern);
}

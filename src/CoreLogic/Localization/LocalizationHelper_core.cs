/*
 * Holds the keys of texts that the framework's screens share and turns button types, server
 * messages and texts with numbered places into what the player reads. Keys go through
 * LanguageManager.GetLocalized, which adds a missing prefix and the platform's suffix and gives
 * the key back when no text exists. Format does the filling for
 * GetLocalizedStringWithFormatParams, and can be called alone for a text that is already
 * translated.
 */
using Movra.Managers;

namespace Movra.Logic;

public static class LocalizationHelper_core
{
    /// <summary>
    /// These have to match the key column of the table character for character, dots and spaces
    /// included.
    /// </summary>
    public const string ConfirmLocalizationKey = "LKey_Core_Confirm";
    public const string CreateRoomLocalizationKey = "LKey_Core_CreateRoomKey";
    public const string LoadingLocalizationKey = "LKey_Core_Loading...";
    public const string CancelLocalizationKey = "LKey_Core_Cancel";
    /// <summary>
    /// Works without the prefix because LanguageManager adds "LKey_" before the look-up.
    /// </summary>
    public const string AbandonLocalizationKey = "Core_Abandon";
    public const string NameCannotBeEmptyKey = "LKey_Core_EmptyName";
    public const string InvalidInputParametersKey = "LKey_Core_Invalid input parameters.";
    public const string InvalidEmailAdressFormatKey = "LKey_Core_InvalidEmail";
    public const string InvalidPasswordLengthKey = "LKey_Core_PasswordMustBeAtLeast8ChatactersLong";
    public const string CannotJoinKey = "LKey_Core_CantJoin";
    public const string TooManyGamesKey = "LKey_Core_TooManyGames";
    public const string TooManyPasswordsKey = "LKey_Core_TooManyPasswords";
    public const string TimeIsOverTitleKey = "LKey_Core_PushNotificationTimeIsOverTitle";
    public const string TimeIsOverMessageKey = "LKey_Core_PushNotificationTimeIsOverMessage";

    public enum ConfirmButtonTextType
    {
        /// <summary>
        /// Has no text: GetConfirmButtonLocalizationKey logs an error for it and returns an empty
        /// string.
        /// </summary>
        NoType = 0,
        Confirm = 1,
        Buy = 2,
        BuyMoreInfo = 3,
        Next = 4,
        Continue = 5,
        Create = 6,
        StartGame = 7,
        CreateRoom = 8,
        NewGame = 9,
        LoadGame = 10,
        SeeResults = 11,
        LocalGame = 12,
        Join = 13,
    }

    /// <summary>What stands between words that are put together.</summary>
    public static string Space =>
        Localization.GetSelectedLanguage() is "Japanese" or "Chinese-Simplified" or "Chinese-Traditional" ? "" : " ";

    /// <summary>The text of a button, in spite of the name.</summary>
    public static string GetConfirmButtonLocalizationKey(ConfirmButtonTextType type)
    {
        var key = type switch
        {
            ConfirmButtonTextType.Confirm => ConfirmLocalizationKey,
            ConfirmButtonTextType.Buy => "LKey_Core_SeeInGooglePlay",
            ConfirmButtonTextType.BuyMoreInfo => "LKey_Core_SeeMoreAbout",
            ConfirmButtonTextType.Next => "LKey_Core_Next",
            ConfirmButtonTextType.Continue => "LKey_Core_Continue",
            ConfirmButtonTextType.Create => "LKey_Core_Create",
            ConfirmButtonTextType.StartGame => "LKey_Core_StartGame",
            ConfirmButtonTextType.CreateRoom => CreateRoomLocalizationKey,
            ConfirmButtonTextType.NewGame => "LKey_Core_NewGame",
            ConfirmButtonTextType.LoadGame => "LKey_Load_Game",
            ConfirmButtonTextType.SeeResults => "LKey_Core_SeeResults",
            ConfirmButtonTextType.LocalGame => "LKey_Core_LocalGame",
            ConfirmButtonTextType.Join => "LKey_Core_Join",
            _ => "",
        };
        // The empty key still goes on to GetLocalized, which returns "" for it, so a button of
        // unknown type is blank and nothing is thrown.
        if (key.Length == 0)
            DebugLogger_core.LogError("Nieznany typ tekstu.");
        return LanguageManager.GetLocalized(key);
    }

    public static string GetLocalizedStringWithFormatParams(string key, params object[] localizedParams)
    {
        // An unknown key isn't caught here: GetLocalized returns the key, and that is what gets
        // formatted.
        if (!string.IsNullOrWhiteSpace(key))
            return Format(LanguageManager.GetLocalized(key), localizedParams);
        DebugLogger_core.LogError("NullParam");
        return "";
    }

    /// <summary>Fills a translated text's places. One with a place too many is shown as it stands: translators may err.</summary>
    public static string Format(string text, params object[] values)
    {
        try
        {
            // Without values the text skips string.Format, so braces in it can't cause an
            // exception. Values left over are ignored, but a missing one throws: "{0} of {1}" with
            // the single value 3 ends in the catch below and is shown with both places unfilled.
            return values.Length == 0 ? text : string.Format(text, values);
        }
        catch (FormatException)
        {
            DebugLogger_core.LogWarning($"A text has places that nothing fills: {text}");
            return text;
        }
    }

    /// <summary>
    /// Compares the whole message, with case and punctuation, so a changed wording on the server
    /// has to be changed here too. "Match not found" is translated, but "Match not found." would
    /// fall through to the last case and be shown in the server's own words.
    /// </summary>
    public static string ServerErrorMessageToLocalizedMessage(string message) => message switch
    {
        "User account not found." or "Invalid credentials." => LanguageManager.GetLocalized(InvalidInputParametersKey),
        "Invalid email address format." => LanguageManager.GetLocalized(InvalidEmailAdressFormatKey),
        "Password must be at least 8 characters long." => LanguageManager.GetLocalized(InvalidPasswordLengthKey),
        // Others were quicker, or the list of games was old.
        "Match not found" or "The game has already started." or "The others have gone." or "This room is for others." =>
            LanguageManager.GetLocalized(CannotJoinKey),
        "Too many wrong passwords." => LanguageManager.GetLocalized(TooManyPasswordsKey),
        _ => message,
    };
}

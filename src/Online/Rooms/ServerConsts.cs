/*
 * Gathers the keys, limits and JSON settings that the client uses towards the game server. The two
 * settings methods belong together: writing names a class only where it differs from the declared
 * type, and reading finds that name wherever it stands in the object. Both use the same binder and
 * contract resolver, so a change to one side has to fit the other. Each call makes new settings,
 * so a caller can alter its own.
 */
using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;

namespace Movra.Online.Nakama;

/// <summary>Names and numbers on which the clients and the game server agree.</summary>
public static class ServerConsts
{
    // wishes for a new room
    public const string ROOM_DISPLAY_NAME = "name";
    /// <summary>
    /// The text on the right is what counts for the server, not the constant's name, and the two
    /// differ here. Constants are also built into the assemblies that use them, so those need a
    /// rebuild after a change.
    /// </summary>
    public const string ROOM_PRIVATE_GAME = "passwordProtected";
    public const string ROOM_PASSWORD = "password";
    public const string ROOM_TIME_LIMIT_FOR_MOVE = "timeLimit";
    public const string ROOM_LEAGUE_ALLOWED = "league";
    public const string ROOM_MAX_PLAYERS_COUNT = "maxPlayers";
    public const string ROOM_TYPE = "roomType";
    public const string ROOM_LOBBY_STATE = "lobbyState";
    public const string ROOM_CUSTOM_PUBLIC_GAME_DATA = "customData";

    // groups of messages in a room
    public const long OP_CODE_BEFORE_GAME = 1000;
    public const long OP_CODE_DURING_GAME = 2000;
    public const long OP_CODE_GENERAL = 3000;

    // what the server stores
    public const string UserGamesCollectionStorageName = "UserGames";
    public const string InvitationsCollectionStorageName = "Invitations";
    public const string UserDataCollectionStorageName = "UserData";
    public const string UserNotificationsCollectionStorageName = "Notifications";
    public const string GlobalUserLastOnlineCollectionStorageName = "Last_Online";
    public const string GlobalDataUserID = "00000000-0000-0000-0000-000000000000";

    // notifications
    public const string PREFERENCES_COLLECTION_KEY_NAME = "preferences";
    public const string EMAIL_NOTIFICATION_KEY_NAME = "emailNotifications";
    public const string PUSH_NOTIFICATION_KEY_NAME = "pushNotifications";
    public const string NEWS_NOTIFICATION_KEY_NAME = "newsNotifications";
    public const string NOTIFICATION_PLATFORM_GENERAL_KEY_NAME = "notificationPlatform";
    public const string NotificationsPreferencesChangeDictKey = "stringified_notif_platforms_change";

    // people
    public const string PASSWORD_RESET_EMAIL_PARAM = "email";
    public const string Username = "username";
    public const string UserDisplayname = "userDisplayname";
    public const string UserEmail = "userEmail";
    public const string FindUserNotSuccessful = "User not found.";
    public const string UserNakamaStatusConnected = "connected";
    public const string UserNakamaStatusOffline = "";
    public const string GlobalChatRoomName = "GlobalChat";
    /// <summary>
    /// The last resort of JoinGame, which relies on it not being empty: otherwise its search for a
    /// name could find none and throw.
    /// </summary>
    public const string DefaultPlayerName = "Player";

    // seasons
    public const string CurrentSeasonStorageCollectionParamKey = "CurrentSeason";
    public const string CurrentSeasonDataCollectionKeyParamKey = "CurrentSeasonData";
    public const string PointsEconomyCollectionKeyParamKey = "PointsEconomy";
    public const string PastSeasonsStorageCollectionParamKey = "PastSeasons";
    public const string LifeBestRankedStatisticsLeaderboardId = "LifetimeRankedStatistics";
    /// <summary>
    /// Matches four, two and two digits and one word character, as in 1234_56_78_a, with the
    /// numbers in three groups. It isn't anchored, so it also matches inside a longer text.
    /// </summary>
    public const string SeasonIdRegexPattern = @"(\d\d\d\d)_(\d\d)_(\d\d)_\w";
    public const int ServerStoredPastSeasonsLimit = 16;

    public const int maxUserRooms = 10;
    /// <summary>
    /// Measured in chars, as JoinGame compares it with the string's length; a character made of a
    /// surrogate pair uses up two.
    /// </summary>
    public const int LongestActorName = 64;
    /// <summary>
    /// In milliseconds, which makes 20 seconds.
    /// </summary>
    public const long TimeToAcceptMatchmakingMatchInMs = 20000;

    /// <summary>
    /// The enum's number is what travels as the op code; RoomSystem_core casts it back on
    /// receiving, so renumbering a member changes the protocol.
    /// </summary>
    public static long GetLongForRoomOpCode(RoomOpCode roomOpCode) => (long)roomOpCode;

    /// <summary>Names the class of custom data, so that others make the same of it.</summary>
    public static JsonSerializerSettings GetJsonSerializerSettingsForRoomOpMessages() => new()
    {
        TypeNameHandling = TypeNameHandling.Auto,
        SerializationBinder = RoomMessageTypes.Binder,
        ContractResolver = RoomMessageContracts.Resolver,
    };

    /// <summary>The server's database sorts keys, so a class may be named after the data.</summary>
    public static JsonSerializerSettings GetJsonSerializerSettingsForDeserializeRoomOpMessages() => new()
    {
        TypeNameHandling = TypeNameHandling.All,
        MetadataPropertyHandling = MetadataPropertyHandling.ReadAhead,
        // Else a text that looks like a date would come out written in another way.
        DateParseHandling = DateParseHandling.None,
        SerializationBinder = RoomMessageTypes.Binder,
        ContractResolver = RoomMessageContracts.Resolver,
    };
}

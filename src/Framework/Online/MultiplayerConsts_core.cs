/*
 * Fixes the strings that the writer and the reader of a stored property must share; the class
 * holds constants only, with no state and no order of calls. The key strings here all differ, so
 * keys of several groups can lie in one table without overwriting each other, and a new key has to
 * keep that up. Some are the beginning of others, as p, pb and pbn are, so a lookup must compare
 * the whole key. Constants are compiled into the assemblies that use them: after a change those
 * need a rebuild, and entries under the old string are no longer found.
 */
namespace Movra.OnlineMultiplayer;

/// <summary>Short keys under which properties of rooms, players and messages are stored.</summary>
public class MultiplayerConsts_core
{
    // room options
    public const string RoomOptionsPasswordKey = "p";
    public const string RoomOptionsDisplayNameKey = "n";
    public const string RoomOptionsMaxPlayersNumberKey = "mp";
    public const string RoomOptionsTimeLimitForMoveKey = "tlm";
    public const string RoomOptionsGameModeKey = "gm";
    public const string RoomOptionsHashedSingleGameDataKey = "sgd";
    public const string RoomOptionsPredefinedBoardKey = "pb";
    public const string RoomOptionsPredefinedBoardNameKey = "pbn";
    /// <summary>
    /// Its string can't be worked out from the name, as it can for the two keys above: look for ms
    /// in stored data.
    /// </summary>
    public const string RoomOptionsPredefinedBoardSourceKey = "ms";
    public const string RoomOptionsCharacterSelectionSettingsKey = "css";

    // AI players
    public const string AIPlayersCountKey = "aic";
    public const string AIPlayersActorIDsKey = "aiai";
    public const string AIPlayerNameKey = "aipn";
    /// <summary>
    /// A key like its neighbours, though its name doesn't end in Key; it holds no player type
    /// itself.
    /// </summary>
    public const string AIPlayerType = "aipt";
    /// <summary>
    /// Not the same entry as PlayerInGameIDKey, which is i: code that handles both kinds of player
    /// has to pick the key by kind.
    /// </summary>
    public const string AIPlayerInGameIDKey = "aipi";
    public const string AIPlayerActorIDBeforeKickKey = "oai";

    // invitations
    public const string InvitationsToRoomCountKey = "ic";
    public const string InvatedPlayerIdKey = "ipid";
    public const string InvitationSenderNicknameKey = "isn";
    public const string InvitationSednerPlayfabIDKey = "isid";
    public const string PlayerToInvitePlayfabID = "ptiid";
    public const string InvitedPlayersKey = "inp";

    // notifications
    public const string NotificationsSentKey = "ns";
    public const string NotificationTypeIdKey = "nid";
    public const string RoomIdKey = "rid";
    public const string NotificationReadKey = "nor";
    public const string TimeOriginKey = "to";

    // users
    public const string UserDataKey = "ud";
    public const string UserAccountInfoKey = "uai";

    // game state
    public const string LogSaveKey = "l";
    public const string ActorNumberTurnKey = "t";
    public const string ActorNickTurnKey = "tn";
    public const string HumanActorsInOrder = "ha";
    public const string KickedActorsKey = "ka";
    public const string KeepOldTimeLimitForGamePhaseKey = "kotl";
    public const string GameEndedKey = "ge";
    public const string GameStartedKey = "gs";
    public const string GameCurrentRoundNumberKey = "grn";
    /// <summary>
    /// Easily mixed up with the round number above: gcgn is the game, grn the round.
    /// </summary>
    public const string CurrentGameNumberKey = "gcgn";
    public const string GameAmountOfRoundsKey = "gar";
    public const string GameLastMoveTimestampKey = "glm";
    public const string ControllerActionExpectedKey = "cae";
    public const string AIActionExpectedKey = "aae";
    public const string RestartedGameKey = "rg";
    public const string ActorRequestedRestart = "arr";
    public const string SavedMapGameNumberKey = "smgr";

    // player
    public const string PlayerReadyKey = "r";
    public const string PlayerInGameIDKey = "i";
    public const string PlayerHasSeenResults = "hsr";

    // chat
    public const string ChatLastSeenMessageInRoomKey = "clm";
    public const string ChatMessageKey = "c";
    public const string ChatMessageActorKey = "ca";
    public const string ChatMessageNickKey = "cn";
    public const string ChatMessageTimeKey = "ct";
    public const string ChatMessageUserIDKey = "cui";
    /// <summary>
    /// Only one letter more than ct, the key for the time of a message, so use the constants and
    /// don't type the strings.
    /// </summary>
    public const string ChatLastSeenTime = "clt";

    /// <summary>Above the number of any human actor.</summary>
    public const int AIPlayerBaseActorID = 1_000_000;

    /// <summary>Lines of chat that a room keeps among its properties.</summary>
    public const int ChatSizeHistory = 8;

    /// <summary>For rooms in which something is tried.</summary>
    public const int TestSpecialTimeLimit = 9999;
}

/*
 * Names the states and results that the online systems pass around, and gives two tests on them in
 * OnlineEnums_core. In many of these enums 0 is Invalid, so a field nobody has set doesn't pass
 * for a real state.
 */
namespace Movra.Online;

public enum AuthorizationProvider { NoType = 0, Facebook = 1, Apple = 2 }
public enum ClientState_core { Invalid = 0, InRoom = 1, InLobby = 2 }
public enum RenewSessionState_core { Invalid = 0, SignInOnly = 1, RejoinToRoom = 2 }

/// <summary>
/// Numbered apart from ModelOperationResult in Movra.OnlineMultiplayer: 2 is
/// NoUpdateTimeLimitRequired here but UpdateTimeLimitRecomended there.
/// </summary>
public enum ModelOperationResult_core
{
    Invalid = 0, Failed = 1, NoUpdateTimeLimitRequired = 2, UpdateTimeLimit = 3, NoSaveToServerRequired = 4,
}

public enum OnlineTaskResult { Invalid = 0, Success = 1, Failed = 2 }
public enum OnlineSystemLoopStatus { Invalid = 0, Idle = 1, ProceedingNewBroadcast = 2, TurnedOff = 3 }

/// <summary>
/// One higher than the members of the same name in Movra.OnlineMultiplayer: a cast of Turn, 0
/// there, would give NoType here.
/// </summary>
public enum PushNotificationType
{
    NoType = 0, Turn = 1, StartGame = 2, EndGame = 3, GameCanBeStarted = 4, TimeForMoveAllmostOver = 5, TimeRunning = 6,
    TimeOver = 7, InviteToRoom = 8, News = 9, NewExpansion = 10, Sale = 11, MovraNews = 12, NewGameReleased = 13,
}

public enum ChatAndNotificationsWindowState { NONE = 0, HIDDEN = 1, ROOM_CHAT = 2, GLOBAL_CHAT = 3, NOTIFICATIONS = 4 }
/// <summary>
/// Has no Invalid: an unset field reads as First.
/// </summary>
public enum RankedPosition_core { First = 0, Second = 1, Third = 2, AnyOther = 3 }

public enum RoomLeaguePermission
{
    Invalid = 0, All = 1, FromYours = 2, FromYoursAndLower = 3, FromYoursAndHigher = 4, FromYoursLowerAndHigher = 5,
}

public enum MatchmakingState_core
{
    Invalid = 0, Idle = 1, SearchingForMatch = 2, MatchFound = 3, YouAccepted = 4, SomeoneRejected = 5,
}

/// <summary>The number of days, but for the live game.</summary>
public enum TimeLimitForMove { NoLimit = 0, OneDay = 1, TwoDays = 2, ThreeDays = 3, OneWeek = 7, LiveGame = 1000 }

public enum AbandonReason_core { Invalid = 0, TimeLimitExceeded = 1, Surrender = 2 }
public enum LeaderboardControllerDepthLevel { Invalid = 0, Shallow = 1, Deep = 2, Full = 3 }

public static class OnlineEnums_core
{
    public static bool IsRenewing(RenewSessionState_core renewSessionState) => renewSessionState != RenewSessionState_core.Invalid;
    /// <summary>
    /// Rests on the order of the numbers: Invalid (0) and Failed (1) give false, 2 to 4 true. A new
    /// kind of failure numbered 5 would count as OK.
    /// </summary>
    public static bool IsOK(ModelOperationResult_core operationResult) => operationResult > ModelOperationResult_core.Failed;
}

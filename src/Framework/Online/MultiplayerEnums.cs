namespace Movra.OnlineMultiplayer;

// As they stand in stored properties. The online systems count some of them differently: never convert one into the other.

/// <summary>The number of days, but for the live game.</summary>
public enum TimeLimitForMove { NoLimit = 0, OneDay = 1, TwoDays = 2, ThreeDays = 3, OneWeek = 7, LiveGame = 1000 }

public enum RoomPrivacySettigs { Invalid = 0, Public = 1, Private = 2 }
public enum CharacterSelectionSettings { Invalid = 0, PlayerSelect = 1, Random = 2 }

public enum PushNotificationType
{
    NoType = -1, Turn = 0, StartGame = 1, EndGame = 2, GameCanBeStarted = 3, TimeForMoveAllmostOver = 4, TimeRunning = 5,
    TimeOver = 6, InviteToRoom = 7, News = 8, NewExpansion = 9, Sale = 10, MovraNews = 11, NewGameReleased = 12,
}

public enum ModelOperationResult
{
    NoSaveToServerRequired = 0, NoUpdateTimeLimitRequired = 1, UpdateTimeLimitRecomended = 2, NewConcurentGamePhase = 3,
}

namespace Movra.Online;

/// <summary>Leagues that may play in a room.</summary>
[Flags]
public enum League { None = 0, Bronze = 1, Silver = 2, Gold = 4, Platinum = 8, Diamond = 16, All = 31 }

/// <summary>Milliseconds for one move. The server's module lists the same in TIME_LIMITS, and opens no room with others.</summary>
public enum TimeLimit
{
    NoLimit = 0,
    FiveMinutes = 300_000,
    OneDay = 86_400_000,
    TwoDays = 172_800_000,
    ThreeDays = 259_200_000,
    OneWeek = 604_800_000,
}

public enum MatchType_core { Invalid = 0, Normal = 1, Ranked = 2 }
public enum RoomLobbyState { Invalid = 0, Open = 1, Full = 2, GameStarted = 3, GameEnded = 4 }
public enum RoomCreationType { Invalid = 0, CreatedByUser = 1, Automatchmaking = 2 }

/// <summary>From where a player joins a room.</summary>
public enum JoinRoomTriggerType { Invalid = 0, Lobby = 1, Chat = 2 }

public enum GameResultCreationReason { Invalid = 0, GameEnded = 1, ActorKicked = 2, ActorAbandonGame = 3 }
public enum HumanActorGameResultType { Invalid = 0, NotApplicable = 1, Final = 2, NonFinal = 3 }
public enum DecisionVoteType { Invalid = 0, Approve = 1, Reject = 2, NoVote = 3 }

namespace Movra.Tests;

/// <summary>The codes of the messages in a room.</summary>
static class RoomOp
{
    public const long StartGame = 1001, JoinGame = 1002, AddAI = 1003, UpdateAI = 1004, RemoveAI = 1005, Invite = 1006;

    public const long Save = 2001, EndGame = 2002, Move = 2003, Order = 2004, Kicked = 2005, AIList = 2006, TimeWarning = 2007, Result = 2008,
        Statistics = 2009;

    public const long Abandon = 3001, Properties = 3002, Chat = 3003, RoomState = 3004, SavePart = 3005, Failure = 3006, OwnerChanged = 3007,
        MasterChanged = 3008, PublicData = 3009, UserJoined = 3010, UserLeft = 3011, StartDecision = 3013, Vote = 3014, Acknowledge = 3017;
}

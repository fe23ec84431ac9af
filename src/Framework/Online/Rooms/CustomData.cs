namespace Movra.Online;

// What a game adds to rooms, seats and votes. It derives its own classes from these; rooms carry them untouched.

public class ActorCustomData_Core;

/// <summary>Seen in the list of rooms.</summary>
public class RoomPublicCustomData_Core;

/// <summary>Seen only in the room.</summary>
public class RoomCustomData_Core;

public class DecisionInRoomDefinitionCustomData_core;
public class PlayerDecisionCustomData_core;
public class EndDecisionCustomData_core;

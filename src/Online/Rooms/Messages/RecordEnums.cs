/*
 * Numbers the states and reasons around a room; Invalid is 0 in each enum, so a field that no
 * message has filled reads as Invalid.
 */
namespace Movra.Online.Nakama.Messages;

public enum ActorState { Invalid = 0, Joined = 1, CreatedAsAI = 2, ConvertedIntoAI = 3, PernamentlyLeft = 4 }
public enum ExpectedActorState { Invalid = 0, Expected = 1, Entered = 2, Blocked = 3, Kicked = 4 }
public enum ActorKickReason { Invalid = 0, TimeLimitExeeded = 1, NoVoteOnDecision = 2, LeftRoomAsExpectedBeforeGameStarted = 3 }
public enum InvitationStatus { Invalid = 0, Sent = 1, Accepted = 2, Declined = 3, Expired = 4 }
public enum DecisionType { Invalid = 0, AcceptQuickGame = 1 }

/*
 * Declares the general signatures shared by the chat, room, gameplay and model interfaces. Several
 * have the same parameters, yet C# treats each delegate as a type of its own, so a variable of one
 * can't be assigned to another.
 */
using Movra.Online.Data.Chat;

namespace Movra.Online.Events;

/// <summary>Something came about.</summary>
public delegate void SimpleOnlineEvent_core();

/// <param name="error">The key of a text, what the server says, or nothing, as each event states.</param>
public delegate void SimpleOnlineFailureEvent_core(string error);

/// <summary>
/// The move comes as a plain object, so a handler has to test or cast its type before use.
/// </summary>
public delegate void OnOtherPlayerMadeMoveEvent_core(int playerInGameId, object moveInfoObj);
public delegate void OnGameSavedEvent_core(string modelString);
public delegate void OnGameSaveReceivedEvent_core(string modelString);
public delegate void OnUserChangedEvent_core(string userId);
public delegate void OnOtherActorJoinedRoomEvent_core(IActorData_core actorData);
public delegate void OnOtherActorLeftRoomEvent_core(IActorData_core actorData);
public delegate void OnOtherActorAbandonedEvent_core(IActorData_core actorData, AbandonReason_core abandonReason);
public delegate void OnOtherUserJoinedRoomEvent_core(string userName);
public delegate void OnOtherUserLeftRoomEvent_core(string userName);
public delegate void OnJoinedMatchAsyncEvent_core(string matchId);
public delegate void OnConnectUserEvent_core(string email, string password, string username);
public delegate void OnConnectUserWithAuthorizationProviderEvent_core(AuthorizationProvider authorizationProvider);
public delegate void OnChatMessageArrivedEvent_core(ChatMessageInfo_core response);
public delegate void OnChatMessagesRefreshedEvent_core(List<ChatMessageInfo_core> messages);
/// <summary>
/// Takes a list, so one call can report several seats at once.
/// </summary>
public delegate void OnActorsKickedOutOfARoomEvent_core(List<int> actorIds);
public delegate void OnTimeLimitWarningReceivedEvent_core(List<int> actorIds, long timeStamp);
public delegate void OnProfanityElementCheckFinishedDelegate_core<T>(T checkedElement, bool anythingWasReplaced);
/// <summary>
/// The list may be null, unlike the single element above, so check it before looping.
/// </summary>
public delegate void OnProfanityElementListCheckFinishedDelegate_core<T>(List<T>? checkedList, bool anythingWasReplaced);
/// <summary>
/// Accepts any number of arguments of any type; sender and handler must agree on their order
/// themselves.
/// </summary>
public delegate void OnPerformedAction(params object?[] args);

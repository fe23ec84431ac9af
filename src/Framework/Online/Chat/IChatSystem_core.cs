using Movra.Online.Data.Chat;
using Movra.Online.Events;

namespace Movra.Online;

/// <summary>The talk of all players, and that of the room.</summary>
public interface IChatSystem_core
{
    event OnChatMessageArrivedEvent_core? OnGlobalChatMessagesArrived;
    event OnChatMessageArrivedEvent_core? OnRoomChatMessageArrived;

    /// <summary>The oldest message comes first.</summary>
    event OnChatMessagesRefreshedEvent_core? OnGlobalChatMessagesRefreshed;

    /// <inheritdoc cref="OnGlobalChatMessagesRefreshed"/>
    event OnChatMessagesRefreshedEvent_core? OnRoomChatMessagesRefreshed;

    /// <summary>With what the player has said into a line that was dead already.</summary>
    event Action<string>? OnWordsLost;

    /// <returns>Whether the message is on its way.</returns>
    bool RequestSendRoomChatMessage(string message);

    /// <inheritdoc cref="RequestSendRoomChatMessage"/>
    bool RequestSendGlobalChatMessage(string message);

    /// <summary>Whether the server has told yet what was said before.</summary>
    bool IsGlobalChatHistoryKnown { get; }

    List<ChatMessageInfo_core> GetCachedGlobalChatHistory();
    Task<List<ChatMessageInfo_core>> GetCachedRoomChatHistory();
    void SetGlobalChatHistoryAsSeen();
    bool HasAnyUnseenGlobalChatMessages();
}

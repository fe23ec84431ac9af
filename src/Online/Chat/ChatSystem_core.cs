using System.Globalization;
using Movra.Online.Data.Chat;
using Movra.Online.Events;
using Movra.Online.Nakama.Messages;
using Movra.Online.Nakama.V1.Room;
using Movra.Online.Nakama.V1.Users;
using Movra.Platform;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Chat;

/// <summary>Carries what players say to each other, to all or in their room.</summary>
public class ChatSystem_core : OnlineSystem_core, IChatInternalSystem_core
{
    const int maxGlobalChatHistoryLength = 50;

    /// <summary>Seconds until the history is asked for again when the server didn't answer.</summary>
    const float historyPatience = 5;

    const string messagesCursorKey = "MESSAGES_CURSOR";

    ISessionProvider_core sessionProvider = null!;
    ILobbySystem_core lobbySystem = null!;
    RoomSystem_core roomSystem = null!;
    UsersSystem_core usersSystem = null!;
    IProfanitySystem_core profanitySystem = null!;

    /// <summary>Empty while the player isn't in the talk of all.</summary>
    string globalChatChannelId = "";

    /// <summary>How far the history went when it was read last: its newest message. The server's own cursor tells the oldest one.</summary>
    string lastCachedMessage = "";

    /// <summary>Whether somebody has spoken since the history was read.</summary>
    bool isHistoryOutdated;

    List<ChatMessageInfo_core> cachedGlobalChatMessages = [];

    /// <summary>What the player has said since they last heard themselves. A line can be dead for a while before anybody notices.</summary>
    string unheard = "";

    /// <summary>Some messages take longer to mask than others, but are sent and heard in the order in which they were said.</summary>
    readonly SemaphoreSlim speaking = new(1), hearing = new(1);

    public event OnChatMessageArrivedEvent_core? OnGlobalChatMessagesArrived;
    public event OnChatMessageArrivedEvent_core? OnRoomChatMessageArrived;
    public event OnChatMessagesRefreshedEvent_core? OnGlobalChatMessagesRefreshed;
    public event OnChatMessagesRefreshedEvent_core? OnRoomChatMessagesRefreshed;
    public event Action<string>? OnWordsLost;

    public void initSystem(
        ISessionProvider_core sessionProvider, ILobbySystem_core lobbySystem, RoomSystem_core roomSystem, UsersSystem_core usersSystem,
        IProfanitySystem_core profanitySystem)
    {
        this.sessionProvider = sessionProvider;
        this.lobbySystem = lobbySystem;
        this.roomSystem = roomSystem;
        this.usersSystem = usersSystem;
        this.profanitySystem = profanitySystem;
        sessionProvider.OnUserChanged += forget;
        lobbySystem.OnRoomLeft += _ => unheard = "";
        // What was said while the player was away is read afterwards.
        roomSystem.OnJoinedToRoom += _ => start(GetCachedRoomChatHistory());
        repeatWhileSignedIn(sessionProvider, historyPatience, () => IsGlobalChatHistoryKnown ? Task.CompletedTask : enterGlobalChat());
    }

    public bool IsGlobalChatHistoryKnown { get; private set; }

    public List<ChatMessageInfo_core> GetCachedGlobalChatHistory() => cachedGlobalChatMessages.ConvertAll(Named);

    public async Task<List<ChatMessageInfo_core>> GetCachedRoomChatHistory()
    {
        var messages = new List<ChatMessageInfo_core>();
        // The history grows if somebody speaks meanwhile.
        for (var i = 0; lobbySystem.IsInRoom && roomSystem.RoomState?.chatMessageHistory is { } said && i < said.Length; i++)
            messages.Add(await Masked(messageFrom(said[i])));
        OnRoomChatMessagesRefreshed?.Invoke(messages);
        return messages;
    }

    public bool RequestSendRoomChatMessage(string message)
    {
        if (string.IsNullOrWhiteSpace(message) || !isConnected() || !lobbySystem.IsInRoom)
            return false;
        say(message, sendToRoom);
        return true;
    }

    public bool RequestSendGlobalChatMessage(string message)
    {
        if (string.IsNullOrWhiteSpace(message) || !isConnected())
            return false;
        say(message, sendToAll);
        return true;
    }

    public void SetGlobalChatHistoryAsSeen()
    {
        if (seenCursorKey != "" && lastCachedMessage != "")
            Preferences.SetString(seenCursorKey, lastCachedMessage);
        if (isHistoryOutdated)
            start(setLatestAsSeen());
        isHistoryOutdated = false;
    }

    public bool HasAnyUnseenGlobalChatMessages() => seenCursorKey != ""
        && (isHistoryOutdated || lastCachedMessage != "" && Preferences.GetString(seenCursorKey, "") != lastCachedMessage);

    public void OnMatchStateReceived(long code, string text)
    {
        if (code == ServerConsts.GetLongForRoomOpCode(RoomOpCode.CHAT_MESSAGE)
            && JsonConverter_core.DeserializeDirectly<ChatMessageOpData_Response>(text) is { } said)
            start(hearInTurn(() => hearRoom(said)));
    }

    protected override void onSocketInjected()
    {
        socket!.ReceivedChannelMessage += message => start(hearInTurn(() => hearAll(message)));
        socket.Closed += _ =>
        {
            // What is said while the player is away is read afterwards.
            (globalChatChannelId, IsGlobalChatHistoryKnown) = ("", false);
            if (unheard != "")
                OnWordsLost?.Invoke(unheard);
            unheard = "";
        };
    }

    void say(string message, Func<string, Task> send)
    {
        unheard = unheard == "" ? message : $"{unheard} {message}";
        start(send(message));
    }

    string userId => sessionProvider.Session?.UserId ?? "";
    string seenCursorKey => userId == "" || globalChatChannelId == "" ? "" : $"{messagesCursorKey}_{globalChatChannelId}_{userId}";

    void forget()
    {
        cachedGlobalChatMessages = [];
        lastCachedMessage = "";
        isHistoryOutdated = IsGlobalChatHistoryKnown = false;
    }

    async Task<ChatMessageInfo_core> Masked(ChatMessageInfo_core message)
    {
        await message.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, profanitySystem);
        return message;
    }

    async Task hearInTurn(Func<Task> hear)
    {
        await hearing.WaitAsync();
        try
        {
            await hear();
        }
        finally
        {
            hearing.Release();
        }
    }

    /// <summary>A copy with the name that players have chosen, as soon as it is known. The talk of all brings only that of the account.</summary>
    ChatMessageInfo_core Named(ChatMessageInfo_core message)
    {
        var copy = message.GetCopy();
        if (usersSystem.GetNameOfUser(message.UserID) is { Length: > 0 } name)
            copy.SenderName = name;
        return copy;
    }

    static (string, long, string) IdentityOf(ChatMessageInfo_core message) => (message.UserID, message.Time, message.Message);

    async Task<string> MaskedInTurn(string text)
    {
        await speaking.WaitAsync();
        try
        {
            return (await profanitySystem.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, text)).Result;
        }
        finally
        {
            speaking.Release();
        }
    }

    // ------------------------------------------------------------------------------------------------------ the talk of all

    async Task enterGlobalChat()
    {
        await joinGlobalChat();
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var known = cachedGlobalChatMessages.Count;
        var answer = await client.ListChannelMessagesAsync(session, globalChatChannelId, maxGlobalChatHistoryLength, forward: false);
        var messages = new List<ChatMessageInfo_core>();
        foreach (var said in answer.Messages.Reverse())
            if (messageFrom(said) is { } message)
                messages.Add(await Masked(message));
        // Without the line on which they joined, the player hears nobody, and has to join again.
        if (!sessionProvider.IsStillSignedIn(session) || globalChatChannelId == "")
            return;
        lastCachedMessage = newestOf(answer);
        IsGlobalChatHistoryKnown = true;
        // Somebody may have spoken while the history was on its way.
        cachedGlobalChatMessages = [.. messages.UnionBy(cachedGlobalChatMessages.Skip(known), IdentityOf)];
        OnGlobalChatMessagesRefreshed?.Invoke(GetCachedGlobalChatHistory());
    }

    /// <summary>What the player has heard isn't new to them when they come back.</summary>
    async Task setLatestAsSeen()
    {
        if (client == null || sessionProvider.Session is not { } session)
            return;
        var answer = await client.ListChannelMessagesAsync(session, globalChatChannelId, 1, forward: false);
        if (!sessionProvider.IsStillSignedIn(session) || seenCursorKey == "")
            return;
        lastCachedMessage = newestOf(answer);
        Preferences.SetString(seenCursorKey, lastCachedMessage);
    }

    static string newestOf(IApiChannelMessageList history) => history.Messages.FirstOrDefault()?.MessageId ?? "";

    async Task joinGlobalChat()
    {
        if (globalChatChannelId == "")
            globalChatChannelId = (await socket!.JoinChatAsync(ServerConsts.GlobalChatRoomName, ChannelType.Room, persistence: true, hidden: false)).Id;
    }

    async Task sendToAll(string text)
    {
        await joinGlobalChat();
        var content = new Dictionary<string, string> { ["content"] = await MaskedInTurn(text) };
        await socket!.WriteChatMessageAsync(globalChatChannelId, serializeObject(content));
    }

    async Task hearAll(IApiChannelMessage said)
    {
        if (said.RoomName != ServerConsts.GlobalChatRoomName || messageFrom(said) is not { } message)
            return;
        await Masked(message);
        if (cachedGlobalChatMessages.Exists(known => IdentityOf(known) == IdentityOf(message)))
            return;
        var hasReadAll = IsGlobalChatHistoryKnown && !HasAnyUnseenGlobalChatMessages();
        cachedGlobalChatMessages.Add(message);
        isHistoryOutdated = true;
        if (message.UserID == userId)
            unheard = "";
        // Whoever speaks has read what stands above, and what a blocked player says isn't shown.
        if (message.UserID == userId || hasReadAll && usersSystem.IsUserBlocked(message.UserID))
            SetGlobalChatHistoryAsSeen();
        OnGlobalChatMessagesArrived?.Invoke(Named(message));
    }

    /// <returns>Null for what isn't a message of ours.</returns>
    ChatMessageInfo_core? messageFrom(IApiChannelMessage said)
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, string>>(said.Content)?.GetValueOrDefault("content") is not { } text ? null
                : new ChatMessageInfo_core
                {
                    Message = text,
                    SenderName = said.Username,
                    UserID = said.SenderId,
                    Time = DateTimeOffset.Parse(said.UpdateTime, CultureInfo.InvariantCulture).ToUnixTimeMilliseconds(),
                    IsSenderLocal = said.SenderId == userId,
                };
        }
        catch (Exception error) when (error is JsonException or FormatException or ArgumentNullException)
        {
            return null;
        }
    }

    // ------------------------------------------------------------------------------------------------------ the talk of a room

    async Task sendToRoom(string text)
    {
        var message = new ChatMessageOpData { chatMessage = await MaskedInTurn(text), chatCustomData = new ChatMessageCustomData_Core() };
        await socket!.SendToRoomAsync(lobbySystem.CurrentRoomID, RoomOpCode.CHAT_MESSAGE, message);
    }

    async Task hearRoom(ChatMessageOpData_Response said)
    {
        if (roomSystem.RoomState is { } room)
            room.chatMessageHistory = [.. room.chatMessageHistory, said];
        if (said.userId == userId)
            unheard = "";
        OnRoomChatMessageArrived?.Invoke(await Masked(messageFrom(said)));
    }

    ChatMessageInfo_core messageFrom(ChatMessageOpData_Response said)
    {
        var sender = roomSystem.GetActorDataFromRoomProperties()?.Values.FirstOrDefault(actor => actor.userId == said.userId);
        return new ChatMessageInfo_core
        {
            Message = said.chatMessage ?? "",
            SenderName = sender?.actorName ?? usersSystem.GetNameOfUser(said.userId ?? ""),
            ActorNumber = sender?.actorId ?? 0,
            UserID = said.userId ?? "",
            Time = said.creationTime,
            IsSenderLocal = said.userId == userId,
        };
    }
}

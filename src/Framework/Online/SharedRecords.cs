namespace Movra.Online
{
    /// <summary>Players with the same number move together.</summary>
    public class PlayerOrder_core
    {
        public int PlayerID;
        public int Order;
    }

    /// <summary>The same for a room, which knows players as its actors.</summary>
    public class ActorInGameOrder
    {
        public int actorId;
        public int order;
    }
}

namespace Movra.Online.Nakama
{
    /// <summary>A player who is connected right now.</summary>
    public class UserPresence
    {
        public string? userId;
        public string? sessionId;
        public string? username;
    }
}

namespace Movra.Online
{
    /// <summary>Players with the same number move together.</summary>
    public class PlayerOrder_core
    {
        public int PlayerID;
        public int Order;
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

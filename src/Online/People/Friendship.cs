namespace Movra.Online.Nakama;

/// <summary>How two players stand to each other, as the server counts it.</summary>
static class Friendship
{
    public const int Blocked = 3;

    const int MutualFriends = 0, InvitationSent = 1;

    public static bool IsFriend(this IApiFriend other) => other.State is MutualFriends or InvitationSent;
}

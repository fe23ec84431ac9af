/*
 * Builds a notification from a raw dictionary, with a null among its values, and compares what it
 * reads from it in one tuple.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;

namespace Movra.Tests;

public sealed class NotificationTests
{
    /// <summary>
    /// Only a kind of 9, as text or number, stays in the entry id. (1L &lt;&lt; 32) + 9 would
    /// become 9 if cut to 32 bits, so it must give 0.
    /// </summary>
    [Theory]
    [InlineData("9", "camp_9")]
    [InlineData(9L, "camp_9")]
    [InlineData(99, "camp_0")]
    [InlineData((1L << 32) + 9, "camp_0")]
    [InlineData("soon", "camp_0")]
    public void A_message_to_the_device_is_read_whatever_it_says_of_its_kind(object kind, string entry)
    {
        var news = new MultiplayerNotification_core(new Dictionary<string, object?>
        {
            ["nid"] = kind, ["rid"] = "camp", ["nt"] = "A new season", ["nlud"] = "https://emberline.example",
            ["nor"] = true, ["isn"] = null,
        });
        Assert.Equal((entry, "A new season", "https://emberline.example", true, false),
            (news.GetNotificationEntryID(), news.GetLocalizedTitle(), news.LinkedURLdefault, news.Read, news.Sent));
    }
}

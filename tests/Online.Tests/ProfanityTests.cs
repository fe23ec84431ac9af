/*
 * Checks that bad words come back as asterisks, first from the word filter alone and then through
 * the code that brings names to a player: room names in notifications, a place in the ranking and
 * the actors of a saved room. The filter answers at once. The checks built on it hand over a
 * callback or a task, so those tests run frames with FramesUntil before they read the result.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Room;
using Movra.Online.Nakama;
using Movra.OnlineMultiplayer;
using Nakama;

namespace Movra.Tests;

public sealed class ProfanityTests : EngineTest
{
    readonly PlayerFiles _files = new(withContent: true);

    public override void Dispose()
    {
        _files.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// A mask is as long as its word: Scheiße gives seven asterisks, 傻逼 two. Rows with two equal
    /// texts hold harmless words that contain or resemble bad ones, such as Scunthorpe.
    /// </summary>
    [Theory]
    [InlineData("What the FUCK, Anna?", "What the ****, Anna?")]
    [InlineData("So eine Scheiße!", "So eine *******!")]
    [InlineData("你这个傻逼", "你这个**")]
    [InlineData("이 개새끼야", "이 ****")]
    [InlineData("A prickly hedgehog from Scunthorpe, assessed", "A prickly hedgehog from Scunthorpe, assessed")]
    [InlineData("En retard au pique-nique. Hujan hajan. Een huis huren. Колебание. Koniec paska. 妈妈的书",
        "En retard au pique-nique. Hujan hajan. Een huis huren. Колебание. Koniec paska. 妈妈的书")]
    [InlineData("Kike, die Pute in der Salopette. 彼氏ね、妈妈逼我写作业", "Kike, die Pute in der Salopette. 彼氏ね、妈妈逼我写作业")]
    public void Masks_words_and_nothing_else(string text, string expected)
    {
        var filter = new BWFProfanityFilter_core();
        // The same filter answers twice, so a result that depends on an earlier call would show.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(expected, filter.Replace(text, out var isChanged));
            Assert.Equal(text != expected, isChanged);
        }
    }

    [Fact]
    public void Nobody_reads_bad_names_of_rooms_in_the_news()
    {
        PlatformHelper_core.Instance.CurrentPlatform = new DesktopHelper_core(new BWFProfanityFilter_core());
        List<MultiplayerNotification_core>? read = null;
        var checker = new ListProfanityChecker_core<MultiplayerNotification_core>(PlatformHelper_core.Instance, profanityDictionary: null);
        checker.OnListChecked += (news, _) => read = news;
        List<OnlineNotification_core> sent =
            [new() { additionalInfo = new() { ["roomName"] = "A shit fire" } }, new() { message = "A new season" }];
        checker.Check(sent.ConvertAll(notification => new MultiplayerNotification_core(notification)));
        FramesUntil(() => read != null);
        // The second notification carries just a message, so its missing room name must be read as
        // an empty string.
        Assert.Equal(["A **** fire", ""], read!.Select(news => news.RoomDisplayName));
    }

    [Fact]
    public void A_place_in_the_ranking_may_have_lost_its_name()
    {
        // The fake record is given no username. The check must still complete, and report no
        // change.
        var place = new LeaderboardDataProvider_core().GetLeaderboardRecordFromIApiElement(Fake.Of<IApiLeaderboardRecord>());
        var filters = new DefaultProfanitySystem_core(new BWFProfanityFilter_core(), platformFilter: null);
        var check = ((IProfanityElement_core)place).ReplaceProfanity(ProfanityCheckMode_core.AllFilters, filters);
        FramesUntil(() => check.IsCompleted);
        Assert.Equal((false, ""), (check.Result, place.GetUsername()));
    }

    [Fact]
    public void Nobody_waits_for_a_player_with_a_bad_name()
    {
        var room = new SavedRoom_core(new RoomLabel_core(null), actorId: 1, [(2, "Ben"), (3, "Bastard")], moveLimitTimestamp: 0);
        var check = room.ReplaceProfanity(
            ProfanityCheckMode_core.AllFilters, new DefaultProfanitySystem_core(new BWFProfanityFilter_core(), platformFilter: null));
        FramesUntil(() => check.IsCompleted);
        Assert.True(check.Result);
        // The names are read from a copy made after the check, so the masked one has to be copied
        // too.
        Assert.Equal([(2, "Ben"), (3, "*******")], ((ISavedRoom_core)room.GetCopy()).GetCurrentActors());
    }

    [Fact]
    public void A_change_by_either_filter_counts()
    {
        var filters = new DefaultProfanitySystem_core(new BWFProfanityFilter_core(), platformFilter: null);
        var check = filters.ReplaceProfanity(ProfanityCheckMode_core.AllFilters, ["fine", "shit"]);
        FramesUntil(() => check.IsCompleted);
        Assert.Equal(["fine", "****"], check.Result.Result);
        // One changed text of the two is enough for the whole list to count as changed.
        Assert.True(check.Result.AnythingChanged);
    }
}

/*
 * Checks how the platform layer answers questions that take time or may fail: permission to go
 * online, the check of words, opening web pages and links to the shop. SlowPlatform replaces the
 * current platform of the shared PlatformHelper_core, delays its answers and counts how often it
 * is asked. Ask starts a permission request as a routine, Frames lets it go on, and State reads
 * the result that is kept per feature. A request may end at once, which the tests check by reading
 * Ended before a frame has run.
 */
using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using static Movra.Logic.PlatformVerifier;
using static Movra.Managers.OnlineFeaturePermissionState;

namespace Movra.Tests;

public sealed class PlatformTests : EngineTest
{
    /// <summary>A platform that needs a moment to answer, and may have no network.</summary>
    sealed class SlowPlatform : DefaultPlatformHelper
    {
        /// <summary>
        /// Counts the checks running at this moment, and MostChecksAtOnce keeps the highest count
        /// seen. It is changed with Interlocked because checks may run on another thread.
        /// </summary>
        int _checksAtOnce;

        public bool IsConnected { get; set; } = true;
        public bool IsBroken { get; set; }
        public int Questions { get; private set; }
        public int MostChecksAtOnce { get; private set; }

        protected override bool isConnectedToNetwork() => IsConnected;

        protected override IEnumerator validateUserOnlinePermissons(OnlineFeatureType feature, bool backgroundCall)
        {
            // Counted before the wait, so a question that fails later is counted as well. The
            // exception comes after the yield and thus reaches whoever runs the routine, not
            // whoever started it.
            Questions++;
            yield return Wait.Seconds(0.1f);
            if (IsBroken)
                throw new IOException("The platform doesn't answer.");
            yield return base.validateUserOnlinePermissons(feature, backgroundCall);
        }

        protected override (bool Success, bool IsLegal) isWordLegalProfanityWise(Language language, string word)
        {
            MostChecksAtOnce = Math.Max(MostChecksAtOnce, Interlocked.Increment(ref _checksAtOnce));
            // Makes a check last long enough for a second one to overlap with it, if the caller
            // allowed that.
            Thread.Sleep(5);
            Interlocked.Decrement(ref _checksAtOnce);
            return word == "fail" ? throw new IOException() : (true, word != "bad");
        }
    }

    readonly SlowPlatform _platform = new();

    public PlatformTests() => PlatformHelper_core.Instance.CurrentPlatform = _platform;

    [Fact]
    public void Whoever_wants_to_go_online_waits_for_one_answer_that_holds_for_all()
    {
        var first = Ask(OnlineFeatureType.Basic);
        var second = Ask(OnlineFeatureType.Basic);
        // Both requests are under way, but only Basic is marked as being verified; Multiplayer
        // hasn't been touched.
        Assert.Equal((Veryfing, None), (State(OnlineFeatureType.Basic), State(OnlineFeatureType.Multiplayer)));
        Frames(20);
        Assert.Equal((true, true, 1), (first.Ended, second.Ended, _platform.Questions));
        // The one answer counts for Multiplayer too, so asking for it afterwards ends without
        // waiting.
        Assert.Equal((Allowed, Allowed), (State(OnlineFeatureType.Basic), State(OnlineFeatureType.Multiplayer)));
        Assert.True(Ask(OnlineFeatureType.Multiplayer).Ended);
    }

    [Fact]
    public void Without_a_network_nobody_waits_for_ever()
    {
        _platform.IsConnected = false;
        // A call from the background gives up at once, while the one below may take a few frames.
        // Neither reaches the platform, so Questions stays 0.
        Assert.True(Ask(OnlineFeatureType.Basic, backgroundCall: true).Ended);
        var request = Ask(OnlineFeatureType.Basic);
        Frames(3);
        Assert.True(request.Ended);
        Assert.Equal((NetworkNotAvaible, 0), (State(OnlineFeatureType.Basic), _platform.Questions));

        _platform.IsConnected = true;
        // The missing network must not be remembered as a final answer: the same feature is asked
        // for again and allowed.
        Ask(OnlineFeatureType.Basic);
        Frames(20);
        Assert.Equal(Allowed, State(OnlineFeatureType.Basic));
    }

    [Fact]
    public void A_platform_that_has_failed_is_asked_again()
    {
        (Engine.KeepGoing, _platform.IsBroken) = (true, true);
        var (first, second) = (Ask(OnlineFeatureType.Basic), Ask(OnlineFeatureType.Basic));
        Frames(20);
        // The second request waits for the first, so a failure has to release both. If the state
        // stayed at verifying, later requests would wait for an answer that isn't coming.
        Assert.True(first.Ended && second.Ended);
        _platform.IsBroken = false;
        Ask(OnlineFeatureType.Basic);
        Frames(20);
        Assert.Equal(Allowed, State(OnlineFeatureType.Basic));
    }

    [Fact]
    public void A_second_host_leaves_the_first_its_platform()
    {
        var host = PlatformHelper_core.Instance;
        var other = new SceneObject("Other").Add<PlatformHelper_core>();
        Frames(1);
        // The newcomer removes itself within a frame, and the platform set on the first host stays
        // as it was.
        Assert.True(other.Destroyed);
        Assert.Same(host, PlatformHelper_core.Instance);
        Assert.Same(_platform, host.CurrentPlatform);
    }

    [Fact]
    public void Whoever_is_there_for_all_scenes_is_met_while_one_is_being_built()
    {
        // Functions instead of objects, so that Instance is asked once while the scene is built
        // and again afterwards. Both rounds must give the same objects.
        Func<Component>[] helpers =
        [
            () => PlatformHelper_core.Instance, () => GameVersionManager.Instance, () => CrosspromotionManager_core.Instance,
            () => FeedbackSaveDownloader.Instance, () => RewiredMovraInputManager.Instance,
        ];
        // Clears away what earlier steps created, so the helpers are asked for when none exists
        // yet.
        Engine.Reset();
        var met = Builders.Build(() =>
        {
            Assert.False(PlatformHelper_core.Instance.CurrentPlatform.IsParentalControlEnabled());
            return helpers.Select(helper => helper()).ToList();
        });
        Frames(1);
        Assert.Equal(met, helpers.Select(helper => helper()));
        Assert.All(met, helper => Assert.False(helper.Destroyed));
    }

    [Fact]
    public void Words_are_checked_one_at_a_time_and_each_gets_its_own_answer()
    {
        var answers = new List<string>();
        foreach (var word in (string[])["bad", "good", "fail"])
            _platform.IsWordLegalProfanityWise(Language.English, word, (success, text, isLegal, data) =>
                answers.Add($"{text} {success} {isLegal} {data}"), PlatformHelper_core.Instance, word.Length);
        FramesUntil(() => answers.Count == 3);
        // Sorted, because the order in which answers arrive isn't part of the rule. The length
        // comes back as data and ties an answer to its word, and the check that throws still
        // reports, with False for both values.
        Assert.Equal(["bad True False 3", "fail False False 4", "good True True 4"], answers.Order());
        Assert.Equal(1, _platform.MostChecksAtOnce);
    }

    [Theory]
    [InlineData("https://emberline.example/a?b=c", true)]
    [InlineData("HTTP://emberline.example", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("steam://run/1", false)]
    [InlineData("/usr/bin/reboot", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string address, bool isOpened)
    {
        var opened = new List<Uri>();
        // The browser is static, so it is put back after the call. The replacement collects
        // addresses and opens nothing.
        var browser = WebOpener.Browser;
        WebOpener.Browser = opened.Add;
        WebOpener.OpenURL(address);
        WebOpener.Browser = browser;
        // Nothing but web schemes gets through, in upper case too; files, other schemes, bare
        // paths and an empty text are dropped without an exception.
        Assert.Equal(isOpened, opened.Count == 1);
    }

    [Fact]
    public void Links_tell_where_they_were_followed()
    {
        Assert.Contains($"?id={OtherGames[0]}&utm_source=Crosspromo&utm_medium=app&utm_campaign=GooglePlay&utm_content=", GetAppStoreURL());
        // The lists are compared in order, so a new platform has to be added here at its place in
        // the sequence.
        Assert.Equal(
            [PlatformType.iOS, PlatformType.Amazon, PlatformType.WindowsStore, PlatformType.Steam, PlatformType.MacAppStore,
                PlatformType.SamsungApps, PlatformType.NintendoSwitch, PlatformType.Xbox, PlatformType.PlayTable, PlatformType.GOG],
            AllExceptOne(PlatformType.GooglePlay));
    }

    Routine Ask(OnlineFeatureType feature, bool backgroundCall = false) =>
        Routines.Run(_platform.VerifyOnlineFeaturePermissionIfNeeded(feature, backgroundCall));

    OnlineFeaturePermissionState State(OnlineFeatureType feature) => _platform.GetPermissionStateForOnlineFeature(feature);
}

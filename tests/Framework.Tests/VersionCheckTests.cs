/*
 * Runs GameVersionManager against a local service whose mood decides how it answers, with the
 * clock read from a field that the tests push forward. First use of the manager's instance leads
 * to a request on its own; CheckAfter brings about later ones by moving the clock and asking for a
 * check. Answer steps frames until the connection has ended, so assertions see a finished
 * exchange.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

public sealed class VersionCheckTests : EngineTest, IAsyncLifetime
{
    readonly PlayerFiles _files = new(withContent: true);
    readonly MakersService _service = new();
    DateTime _now = new(2026, 1, 1);

    public VersionCheckTests()
    {
        // The lambda reads the field at each call, so changing _now is enough to move time.
        Clock.Source = () => _now;
        ServicesSettings.Current = new() { Address = _service.Address };
    }

    Task IAsyncLifetime.InitializeAsync() => Task.CompletedTask;

    async Task IAsyncLifetime.DisposeAsync() => await _service.DisposeAsync();

    public override void Dispose()
    {
        // Settings and clock are static, so both are put back; otherwise the next test would
        // inherit a stopped clock and the address of this test's service.
        ServicesSettings.Current = new();
        base.Dispose();
        Clock.Source = () => DateTime.UtcNow;
        _files.Dispose();
    }

    [Fact]
    public void The_server_is_asked_at_the_start_and_then_every_ten_minutes()
    {
        var (manager, heard) = (GameVersionManager.Instance, 0);
        manager.OnVersionDataCheckedWithServer += () => heard++;
        Answer();
        Assert.Equal(
            [("platform", "2"), ("game", "emberline"), ("language", "English"), ("clientVersion", AppVersion.Text)], _service.Forms.Single().Fields);
        Assert.Equal(ClientVersionState.LatestVersion, manager.GameClientVersionState);

        // Ten minutes are 600,000 ms: at 599,999 no new check is heard, and one more millisecond
        // reaches the limit, which is inclusive.
        CheckAfter(599_999);
        Assert.Equal(1, heard);
        CheckAfter(1);
        Assert.Equal(2, heard);

        // A confused answer raises no event and leaves the last known state alone.
        _service.Mood = Mood.Confused;
        CheckAfter(600_000);
        Assert.Equal((2, ClientVersionState.LatestVersion), (heard, manager.GameClientVersionState));
        _service.Mood = Mood.Well;
        CheckAfter(0); // a failure doesn't count
        Assert.Equal(3, heard);
    }

    [Theory]
    [InlineData(OnlineMultiplayerState.Available, null, null)]
    [InlineData(OnlineMultiplayerState.Breakdown, "MAINTENANCE", "LKey_Core_OnlineIssueDesc")]
    [InlineData(OnlineMultiplayerState.UpdateRequired, "UPDATE NEEDED", "LKey_Core_UpdateRequiredDesc")]
    public void A_badge_tells_why_there_is_no_online_play(OnlineMultiplayerState state, string? title, string? explanation)
    {
        _service.OnlineState = (int)state;
        _ = GameVersionManager.Instance;
        Answer();
        var badge = Ui.Button(Ui.Screen("Screen"), "?").Owner.Add<OnlineMultiplayerIssueBadge>(
            it => it.textTypeInTextLabel = OnlineMultiplayerIssueBadge.TextType.Uppercase);
        badge.tooltipTrigger = badge.Owner.Add<TextTooltipTrigger>();
        badge.RefreshBadgeForCurrentOnlimeMultiplayerState();
        Assert.Equal(title != null, badge.Owner.ActiveSelf);
        if (title == null)
            return;
        Assert.Equal((title, explanation), (badge.textLabel!.Text, badge.tooltipTrigger.localizationKey));
        // The test doesn't refresh the badge again; the label has to follow the language change by
        // itself.
        GlobalPrefs_core.Instance.Language = Language.Polish;
        Assert.NotEqual(title, badge.textLabel.Text);
    }

    [Fact]
    public void A_server_that_never_answers_holds_up_neither_frames_nor_the_end()
    {
        _service.Mood = Mood.Hanging;
        var (manager, asked) = (GameVersionManager.Instance, 0);
        _service.Asked += _ => asked++;
        FramesUntil(() => asked == 1);
        // The first request is still open, so this call must not send a second.
        manager.CheckVersionWithServer();
        Frames(100);
        Assert.True(manager.InConnection);
        Assert.Equal(1, asked);

        manager.Owner.SetActive(false);
        Assert.False(manager.InConnection);
    }

    void CheckAfter(int milliseconds)
    {
        _now = _now.AddMilliseconds(milliseconds);
        GameVersionManager.Instance.CheckVersionWithServer();
        Answer();
    }

    static void Answer()
    {
        // Before a request has begun, InConnection is false and the wait would end at once; two
        // frames give it time to start.
        Frames(2);
        FramesUntil(() => !GameVersionManager.Instance.InConnection);
    }
}

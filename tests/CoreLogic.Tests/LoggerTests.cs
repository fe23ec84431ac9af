using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Tests;

public sealed class LoggerTests : IDisposable
{
    public void Dispose()
    {
        DebugLogger_core.DebugModeOn = true;
        DebugLogger_core.SavingLogsMode = SaveLogsMode_core.DISABLED;
        DebugLogger_core.ShouldUseLogTypeMask = DebugLogger_core.ShouldLogType = DebugLogger_core.ShouldColorLogs = false;
        foreach (var developer in Enum.GetValues<TestingDeveloper>())
            DebugLogger_core.GetLogs(developer).Clear();
    }

    [Fact]
    public void The_type_mask_hides_lines_only_when_it_is_on()
    {
        Assert.Equal(["ai"], Printed(() => DebugLogger_core.Log("ai", DebugLogType.AI)));
        DebugLogger_core.ShouldUseLogTypeMask = true;
        Assert.Equal(["model"], Printed(() =>
        {
            DebugLogger_core.Log("ai", DebugLogType.AI);
            DebugLogger_core.Log("model", DebugLogType.Model);
        }));
    }

    [Theory]
    [InlineData(DebugLogType.Controller, "<color=orange>[CONTROLLER] text</color>")]
    [InlineData(DebugLogType.Sound, "[SOUND] text")]
    public void Lines_can_show_their_type(DebugLogType type, string line)
    {
        DebugLogger_core.ShouldLogType = DebugLogger_core.ShouldColorLogs = true;
        Assert.Equal([line], Printed(() => DebugLogger_core.Log("text", type)));
    }

    [Fact]
    public void A_developers_lines_go_to_the_history_only()
    {
        DebugLogger_core.SavingLogsMode = SaveLogsMode_core.WITH_LIMIT;
        Assert.Empty(Printed(() => DebugLogger_core.Log("mine", testingDeveloper: TestingDeveloper.Developer3)));
        DebugLogger_core.DebugModeOn = false;
        for (var line = 0; line < 30; line++)
            DebugLogger_core.LogInfo($"{line}");

        Assert.Equal(["mine"], DebugLogger_core.GetLogs(TestingDeveloper.Developer3));
        Assert.Equal(Enumerable.Range(0, 30).Select(line => $"{line}"), DebugLogger_core.GetLogs((TestingDeveloper)99));
    }

    [Fact]
    public void Errors_are_reported_once_even_when_reporting_fails()
    {
        var reported = new List<string>();
        void Report(string text, string stackTrace)
        {
            reported.Add(text);
            DebugLogger_core.LogError("reporting failed");
        }
        DebugLogger_core.DebugModeOn = false;
        DebugLogger_core.ErrorLogged += Report;
        DebugLogger_core.LogError("first");
        DebugLogger_core.LogError("second");
        DebugLogger_core.ErrorLogged -= Report;
        Assert.Equal(["first", "second"], reported);
    }

    [Fact]
    public void An_automatic_room_test_collects_errors()
    {
        RoomTesterState_core.CreateInstanceIfNeeded();
        var state = RoomTesterState_core.Instance!;
        DebugLogger_core.LogError("before");
        state.SetAutomaticTestMode(true);
        DebugLogger_core.LogError("first");
        DebugLogger_core.LogError("");
        DebugLogger_core.LogError("second");
        Assert.Equal("first\nsecond\n", state.GetAllMessagesAsSingleString());
        state.Reset();
        Assert.False(RoomTesterState_core.IsAutomaticTestModeOn);
    }

    [Fact]
    public void The_timeline_can_be_dumped()
    {
        var model = new StepModel(new TutorialLoadChapterEAD_core(0, 2, 3, true), new Step("b"));
        var helper = new GameLogHelper_core(model);
        var line = Assert.Single(Printed(() => helper.LogExpected(ignoreLists: true)));
        Assert.StartsWith($"Expected:{Environment.NewLine}Movra.Logic.ObjectCore.TutorialLoadChapterEAD_core{{Arc: 2, Chapter: 3, ", line);
        Assert.Contains("SetAsCurrentChapter: True", line);
        Assert.EndsWith(" PlayerID: 0", line);

        model = new StepModel(new Step("a") { Effect = m => m.Change(1) });
        model.Do("a");
        line = Assert.Single(Printed(() => new GameLogHelper_core(model).LogLastDone(30, includeResults: true, ignoreLists: false)));
        Assert.Equal(
            ["Done actions: ", "Expected: Movra.Tests.Step", "Performed: Movra.Tests.StepPAD", " - Movra.Tests.ValueChangedRAD", ""],
            line.Split(Environment.NewLine).Select(part => part.Split('{')[0]));
        Assert.Contains("ValueChangedRAD{Int32 Previous: 0", line);
    }

    static List<string> Printed(Action action) => DeveloperLog.During(action, LogLevel.Info);
}

/*
 * Checks what the game remembers and reports about itself: log lines gathered for feedback,
 * analytics events and error reports sent over HTTP. The tests write through DebugLogger_core or
 * the analytics singleton, then read back the feedback text, the events raised through OnEvent, or
 * the request that a local server receives. Logger, preferences and analytics are reached
 * statically and outlive a single test, so handlers put on OnEvent are taken off again, while
 * PlayerFiles is made and disposed with each test instance.
 */
using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

public sealed class AnalyticsTests : IDisposable
{
    readonly PlayerFiles _files = new();
    readonly AnalyticsHelper_core _analytics = AnalyticsHelper_core.Instance;

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    public void Dispose() => _files.Dispose();

    [Fact]
    public void Reports_carry_the_last_lines_and_every_error_the_newest_first()
    {
        for (var line = 1; line <= 41; line++)
            DebugLogger_core.Log($"line {line}.");
        DebugLogger_core.LogWarning("low fire");
        DebugLogger_core.LogError("first error");
        var thread = new Thread(() => DebugLogger_core.LogError("second error"));
        thread.Start();
        thread.Join();

        var logs = _analytics.GetLogsForFeedback();
        string[] expected = ["second error", "first error", "Other Logs:", "Warning: low fire", "Log: line 41.", "Log: line 3."];
        // Sorting by position in the text must leave the list unchanged. A missing text has
        // position -1 and could slip through at the front, so presence is asserted separately.
        Assert.Equal(expected.Order(Comparer<string>.Create((one, other) => logs.IndexOf(one) - logs.IndexOf(other))), expected);
        Assert.All(expected, text => Assert.Contains(text, logs));
        Assert.DoesNotContain("line 2.", logs);
        Assert.Single(logs.Split("first error")[1..]);
        Assert.Contains(nameof(Reports_carry_the_last_lines_and_every_error_the_newest_first), logs);
    }

    [Fact]
    public void Errors_of_forgotten_tasks_are_kept()
    {
        // The task is started in a function of its own so that no local here keeps it alive. Its
        // exception is reported as unobserved only when the collected task is finalized, which has
        // no fixed moment, hence up to 100 tries.
        Forget();
        for (var times = 0; times < 100 && !_analytics.GetLogsForFeedback().Contains("nobody waits"); times++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Thread.Sleep(5);
        }
        Assert.Contains("nobody waits", _analytics.GetLogsForFeedback());

        // Waiting on the handle lets the task end without observing its exception; Wait would
        // rethrow it and mark it as observed.
        static void Forget() =>
            ((IAsyncResult)Task.Run(() => throw new IOException("nobody waits"))).AsyncWaitHandle.WaitOne();
    }

    [Theory]
    [InlineData("Sign-in of annika.lee+game@mail.example failed", "annika")]
    [InlineData("POST /login?password=hunter2&name=x", "hunter2")]
    [InlineData("""{"userPassword": "hun ter2", "name": "x"}""", "ter2")]
    [InlineData("Authorization: Bearer abcdef123456", "abcdef")]
    [InlineData("session eyJhbGciOi.eyJzdWIi.SflKxw ended", "eyJ")]
    [InlineData("refresh_token = 'kel vun pim'", "vun pim")]
    public void No_log_and_no_event_holds_a_secret(string line, string secret)
    {
        var told = "";
        void Hear(string name, IReadOnlyDictionary<string, object> parameters) => told += string.Join(" ", parameters.Values);
        _analytics.OnEvent += Hear;
        DebugLogger_core.SavingLogsMode = SaveLogsMode_core.ALL;
        DebugLogger_core.LogError(line);
        DebugLogger_core.SavingLogsMode = SaveLogsMode_core.DISABLED;
        _analytics.OnEvent -= Hear;

        Assert.Contains("***", told);
        // The secret must be absent from the event values, the feedback text and the last saved
        // log, for which saving was switched on around the error.
        Assert.DoesNotContain(secret, told + _analytics.GetLogsForFeedback() + DebugLogger_core.GetLogs(TestingDeveloper.NoTests)[^1]);
    }

    [Fact]
    public void Each_setting_decides_about_its_own_events()
    {
        var told = new List<string>();
        void Hear(string name, IReadOnlyDictionary<string, object> parameters) => told.Add($"{name} {string.Join(" ", parameters.Keys)}".Trim());
        _analytics.OnEvent += Hear;
        _analytics.LogTutorialBegin();
        _analytics.LogGameplayErrorMessage("broken", null);
        Prefs.SendAnalyticsData = true;
        _analytics.LogMainMenuWindowEnter("Main Menu-2 (new)", new Dictionary<string, object>
        { ["Room Password"] = "x", ["Fire Wood"] = 3, ["Is New"] = true });
        Prefs.SendDiagnosticData = false;
        _analytics.LogTutorialBegin();
        _analytics.LogGameplayErrorMessage("broken", null);
        _analytics.OnEvent -= Hear;
        // Neither tutorial call is told: the first comes before analytics is switched on, the
        // second after diagnostics is switched off. Names keep letters and digits joined by
        // underscores, while the password and the boolean parameter are dropped.
        Assert.Equal(["GameplayErrorMessage ErrorShort ErrorType", "Enter_Main_Menu_2_new Fire_Wood"], told);
    }

    [Fact]
    public void A_machine_that_runs_out_of_memory_is_told_of_once()
    {
        var told = new List<string>();
        void Hear(string name, IReadOnlyDictionary<string, object> parameters) => told.Add(name);
        _analytics.OnEvent += Hear;
        // The first 0.04 raises an event. 0.06 is not enough of a recovery, so 0.03 stays silent;
        // 0.4 is, so the next 0.04 raises the second event.
        foreach (var free in (double[])[0.5, 0.04, 0.06, 0.03, 0.4, 0.04, 1])
            MachineMemory.Notice(free);
        _analytics.OnEvent -= Hear;
        Assert.Equal(["Low_Memory", "Low_Memory"], told);
        Assert.Contains("memory is free", _analytics.GetLogsForFeedback());
    }

    [Fact]
    public void Errors_are_sent_only_while_the_player_allows_it()
    {
        using var server = new HttpListener();
        server.Prefixes.Add($"http://127.0.0.1:{FreePort(out var port)}/");
        server.Start();
        ServicesSettings.Current = new() { CrashReportsAddress = $"http://key@127.0.0.1:{port}/1" };
        Prefs.SendDiagnosticData = false;
        BugsnagHelper_core.StartMonitoringIfAllowed();
        Assert.False(SentrySdk.IsEnabled);

        Prefs.SendDiagnosticData = true;
        _analytics.UpdateAnalytiscAndDiagnosticPermissions();
        DebugLogger_core.LogError("The fire of ann@mail.example went out");
        var report = Receive(server);
        Assert.Contains("The fire of *** went out", report);
        Assert.Contains("\"Prefs\":{\"Language\":\"English\"", report);
        Assert.DoesNotContain(Environment.MachineName, report);

        Prefs.SendDiagnosticData = false;
        // Had this error been sent, the next Receive would return it instead of "allowed again".
        // The preference takes effect here without another call to update the permissions.
        DebugLogger_core.LogError("refused");
        Prefs.SendDiagnosticData = true;
        DebugLogger_core.LogError("allowed again");
        Assert.Contains("allowed again", Receive(server));
        SentrySdk.Close();
    }

    static int FreePort(out int port)
    {
        // Port 0 lets the system choose a free port. The probe is closed on return, so that the
        // HTTP listener can take the port.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return port = ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    static string Receive(HttpListener server)
    {
        // Blocks until a request arrives, so a report that is never sent makes the test hang
        // rather than fail.
        var request = server.GetContext();
        Stream body = request.Request.InputStream;
        if (request.Request.Headers["Content-Encoding"] == "gzip")
            body = new GZipStream(body, CompressionMode.Decompress);
        var text = new StreamReader(body, Encoding.UTF8).ReadToEnd();
        request.Response.Close();
        return text;
    }
}

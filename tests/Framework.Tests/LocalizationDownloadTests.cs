/*
 * Runs the downloader against a web server on this machine, with a clock the tests move by hand.
 * The constructor sets up clock, server and address before LocalizationDownloader.Instance is
 * used, because that first use already starts a download. Answer then replies to the waiting
 * request and runs frames until the download is over.
 */
using System.Net;
using System.Text;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;

namespace Movra.Tests;

public sealed class LocalizationDownloadTests : EngineTest
{
    static readonly string NewTexts = $"""
        Key,English
        {Localization.LocalizationVersionKey},2
        LKey_Fire,Blaze
        {Localization.CompletenessKey},{Localization.CompletenessText}
        """;

    readonly PlayerFiles _files = new();
    readonly HttpListener _server;
    DateTime _now = new(2026, 1, 1);

    public LocalizationDownloadTests()
    {
        Clock.Source = () => _now;
        _server = Listen(out var address);
        _files.AddContent("Configuration Data/LocalizationURL.txt", address + "\n");
        _files.AddContent("texts/Localization  - ForImport.csv", "Key,English\nLKey_Fire,Fire\n");
    }

    public override void Dispose()
    {
        base.Dispose();
        // The clock source is static and would otherwise stay frozen for later tests.
        Clock.Source = () => DateTime.UtcNow;
        _server.Close();
        _files.Dispose();
    }

    [Fact]
    public void Newer_texts_replace_the_old_ones_at_most_every_half_hour()
    {
        var downloader = LocalizationDownloader.Instance;
        Answer(200, NewTexts);
        Assert.Equal("Blaze", Localization.Get("LKey_Fire"));
        Assert.False(downloader.NewLocalizationFileDownloaded);

        // At 29 minutes no request may go out. One minute later the half hour is full and the next
        // is allowed.
        _now = _now.AddMinutes(29);
        downloader.DownloadLocalizationFile();
        Assert.False(downloader.Downloading);

        _now = _now.AddMinutes(1);
        downloader.DownloadLocalizationFile();
        // Losing 20 characters breaks the closing completeness line, so version 3 is refused and
        // version 2 stays in use.
        Answer(200, NewTexts[..^20].Replace(",2", ",3")); // cut off on its way
        Assert.Equal("Blaze", Localization.Get("LKey_Fire"));
        Assert.Equal(2, downloader.DownloadedVersion);

        _now = _now.AddMinutes(30);
        downloader.DownloadLocalizationFile();
        Answer(500, "no");
        Assert.Equal((false, 2), (downloader.Downloading, downloader.DownloadedVersion));
    }

    [Fact]
    public void Without_an_address_nothing_is_asked_for()
    {
        _files.AddContent("Configuration Data/LocalizationURL.txt", "");
        // The address was emptied before the first use, so no download starts and no time is
        // recorded.
        Assert.Equal((false, 0), (LocalizationDownloader.Instance.Downloading, GlobalPrefs_core.Instance.LastLocalizationDownloadTime));
    }

    /// <summary>Takes the first port that no other program has.</summary>
    static HttpListener Listen(out string address)
    {
        for (var port = 20_000; ; port++)
        {
            var server = new HttpListener();
            server.Prefixes.Add(address = $"http://localhost:{port}/");
            try
            {
                server.Start();
                return server;
            }
            catch (HttpListenerException) when (port < 30_000)
            {
            }
        }
    }

    void Answer(int status, string text)
    {
        // Blocks until a request arrives, so a download has to be under way or the test hangs.
        var request = _server.GetContext();
        request.Response.StatusCode = status;
        request.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: true);
        FramesUntil(() => !LocalizationDownloader.Instance.Downloading);
    }
}

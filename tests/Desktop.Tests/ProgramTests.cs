using System.Diagnostics;
using Movra.Platform;
using SkiaSharp;

namespace Movra.Tests;

/// <summary>Starts the program as a player does.</summary>
public sealed class ProgramTests : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    readonly string _folder = TemporaryFolders.Create();
    string Temporary => Path.Combine(_folder, "temporary");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [FactWithDisplay]
    public void The_game_shows_itself_in_a_window_of_the_size_that_it_had_last()
    {
        File.WriteAllText(Path.Combine(_folder, "preferences.json"),
            """{ "ScreenWidth": "i1500", "ScreenHeight": "i800", "ScreenMode": "i3" }""");
        var picture = Path.Combine(_folder, "picture.png");
        var (exitCode, said) = Play(display: true, "--screenshot", picture);
        Assert.True(exitCode == 0, $"The program ended with {exitCode}. {said}");
        using var bitmap = SKBitmap.Decode(picture);
        Assert.Equal((1500, 800), (bitmap.Width, bitmap.Height));
        Assert.True(bitmap.Pixels.Distinct().Count() > 1000, "The picture is all but empty.");
        Assert.Empty(Directory.GetDirectories(Temporary, "emberline-*"));
    }

    [Theory]
    [InlineData(1, "needs a display")]
    [InlineData(2, "--screenshot FILE", "--screenshots")]
    [InlineData(2, "--size WIDTHxHEIGHT", "--size", "huge")]
    [InlineData(2, "--online [HOST:PORT]", "--online", "http://127.0.0.1:7350")]
    [InlineData(0, "--screenshot FILE", "--help")]
    [InlineData(0, "\"games\":1", "--simulate", "1")]
    [InlineData(0, "\"desynchronised\":0,\"errors\":0", "--online-trial", "4", "--seed", "3")]
    public void Without_a_display_it_says_what_is_missing_and_still_simulates(int exitCode, string text, params string[] options)
    {
        var (code, said) = Play(display: false, options);
        Assert.Contains(text, said);
        Assert.Equal(exitCode, code);
    }

    (int ExitCode, string Said) Play(bool display, params string[] options)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Emberline.dll"), .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        start.Environment["EMBERLINE_DATA"] = _folder;
        start.Environment["TMPDIR"] = Directory.CreateDirectory(Temporary).FullName;
        if (!display)
            start.Environment["DISPLAY"] = null;
        using var program = Process.Start(start)!;
        var (output, errors) = (program.StandardOutput.ReadToEndAsync(), program.StandardError.ReadToEndAsync());
        if (!program.WaitForExit(Patience))
            program.Kill(entireProcessTree: true);
        return (program.ExitCode, output.Result + errors.Result);
    }
}

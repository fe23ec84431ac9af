using System.ComponentModel;
using System.Diagnostics;
using Movra.Logic;

namespace Movra.Managers;

/// <summary>Shows web pages in the player's browser.</summary>
public static class WebOpener
{
    /// <summary>Tests put a note-taker in the browser's place.</summary>
    public static Action<Uri> Browser { get; set; } = Open;

    /// <summary>An address may come from a server: whatever isn't a web page stays closed.</summary>
    public static void OpenURL(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps))
            Browser(page);
        else
            DebugLogger_core.LogWarning($"This is no web page: {address}");
    }

    static void Open(Uri page)
    {
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception error)
        {
            DebugLogger_core.LogWarning($"No browser opened {page.Host}: {error.Message}");
        }
    }
}

using System.Collections;
using System.Numerics;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows a picture from the web, and the one that was loaded last time until it has come. Without a picture nothing is seen.</summary>
public sealed class DownloadImageFromURL : Component
{
    const string CacheFolder = "Pictures";
    const int LongestName = 100;
    const float SameColour = 1e-10f;

    readonly CancellationTokenSource _end = new();
    string imageURL = "";
    bool _isLoading;
    Image? _image;

    public delegate void OnImageVisibleStateChangedHandler(DownloadImageFromURL image);

    public event OnImageVisibleStateChangedHandler? OnImageVisibleStateChanged;
    public event OnImageVisibleStateChangedHandler? OnDownloadFinished;

    public Image image { get => _image ??= Owner.Get<Image>()!; set => _image = value; }

    public bool IsAnyTextureLoaded => image.Sprite != null;

    /// <summary>Whatever is no address on the web is left alone.</summary>
    public void SetupURL(string address)
    {
        if (address == imageURL || !WebRequests.IsWebAddress(address))
            return;
        imageURL = address;
        var known = CacheFileOf(address);
        Show(File.Exists(known) ? SaveDataHandler_core.LoadTextureFromFile(known) : null);
        _isLoading = true;
        if (IsActiveAndEnabled)
            Run(Download(address));
    }

    public void SetSprite(Sprite? sprite)
    {
        (imageURL, _isLoading) = ("", false);
        Show(sprite);
    }

    /// <summary>What was asked for while nobody saw it, or didn't come in time, is loaded now.</summary>
    protected override void OnEnabled()
    {
        if (_isLoading)
            Run(Download(imageURL));
    }

    protected override void OnStarted() => RefreshVisibility();

    protected override void OnDestroyed() => _end.Cancel();

    IEnumerator Download(string address)
    {
        var request = WebRequests.Get(address, _end.Token);
        yield return request;
        var answer = request.Result;
        var reading = Task.Run(() => answer.Error == null ? Sprites.Decode(address, answer.Body) : null);
        yield return reading;
        if (address != imageURL)
            yield break;
        _isLoading = false;
        if (reading.Result is { } picture)
        {
            Show(picture);
            // If it fails, it is loaded again next time.
            yield return Task.Run(() => SaveDataHandler_core.SaveBytesArrayToFile(answer.Body, CacheFileOf(address)));
        }
        else
        {
            DebugLogger_core.LogWarning($"Pobieranie obrazu nie powiodło się. URL: {address}, Błąd: {answer.Error ?? "no picture"}");
            imageURL = "";
        }
        OnDownloadFinished?.Invoke(this);
    }

    /// <summary>Named like the picture, but always in the folder for pictures.</summary>
    static string CacheFileOf(string address)
    {
        var name = string.Concat(SaveDataHandler_core.GetFileNameFromURL(new Uri(address).AbsolutePath)
            .Where(letter => char.IsAsciiLetterOrDigit(letter) || letter is '.' or '-' or '_'));
        return SaveDataHandler_core.GetPathForFile($"{CacheFolder}/_{name[^Math.Min(name.Length, LongestName)..]}");
    }

    void Show(Sprite? sprite)
    {
        image.Sprite = sprite;
        RefreshVisibility();
    }

    void RefreshVisibility()
    {
        var colour = IsAnyTextureLoaded ? Vector4.One : Vector4.Zero;
        if (Vector4.DistanceSquared(colour, image.Colour) < SameColour)
            return;
        image.Colour = colour;
        OnImageVisibleStateChanged?.Invoke(this);
    }
}

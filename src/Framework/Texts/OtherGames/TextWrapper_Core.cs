using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public enum WrappingMode { OFF, WIDTH_WRAPP }

/// <summary>Shows one line of a text, cut off with dots where its room ends.</summary>
public class TextWrapper_Core : Component
{
    const string wrappingText = "...";

    /// <summary>Has the whole text and the room; it may be invisible.</summary>
    public Label basicText { get; set; } = null!;
    public Label wrappedText { get; set; } = null!;

    /// <summary>Keeps the whole text in the current language.</summary>
    public Localize? localize { get; set; }
    public WrappingMode CurrentMode { get; set; } = WrappingMode.WIDTH_WRAPP;

    public void SetText(string text, WrappingMode mode, bool isLocalizationKey = false, bool forceRefresh = false)
    {
        CurrentMode = mode;
        SetText(text, isLocalizationKey, forceRefresh);
    }

    public void SetText(string text, bool isLocalizationKey = false, bool forceRefresh = false)
    {
        if (isLocalizationKey)
            localize?.SetKey(text);
        else
            basicText.Text = text;
        RefreshWrap(forceRefresh);
    }

    /// <param name="force">Also while it isn't seen.</param>
    public void RefreshWrap(bool force = false)
    {
        if (force || Owner.ActiveInHierarchy)
            Routines.Run(Wrap());
    }

    protected override void OnEnabled() => RefreshWrap();

    /// <summary>The room is known when everything is laid out.</summary>
    IEnumerator Wrap()
    {
        yield return Wait.EndOfFrame;
        if (this.Exists())
            wrappedText.Text = CurrentMode == WrappingMode.WIDTH_WRAPP ? Cut(basicText.Text) : basicText.Text;
    }

    string Cut(string text)
    {
        // A text that fits itself to its room may become as small as it can before anything is cut.
        var share = basicText.BestFit ? basicText.MinSize / basicText.Size : 1;
        var room = basicText.Rect.Width / share;
        if (basicText.MeasureWidth(text) <= room)
            return text;
        for (var length = text.Length - 1; length > 0; length--)
            if (basicText.MeasureWidth(text[..length] + wrappingText) <= room)
                return text[..length] + wrappingText;
        return text;
    }
}

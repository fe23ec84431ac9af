using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives long texts a wider tooltip.</summary>
public class ChangeTooltipWidth : Component
{
    public RectTransform tooltipRecttransform { get; set; } = null!;
    public Label text { get; set; } = null!;
    public float normalWidth { get; set; } = 150;
    public float specialWidth { get; set; } = 240;

    /// <summary>From how many letters on a text is long; larger letters count for more.</summary>
    public int minCharToChangeWidth { get; set; } = 75;

    public void ChangeWidthIfNeeded() => Run(ChangeWidth());

    IEnumerator ChangeWidth()
    {
        // A Chinese or Japanese letter takes the room of that many others.
        const int easternWidth = 3;
        yield return Wait.EndOfFrame;
        var letters = text.Text.Length * Label.Growth * (GlobalPrefs_core.Instance.IsAsianLanguageExeptKoreanSet ? easternWidth : 1);
        tooltipRecttransform.SetSize(Axis.Horizontal, letters < minCharToChangeWidth ? normalWidth : specialWidth);
    }
}

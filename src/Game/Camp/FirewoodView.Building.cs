using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class FirewoodView
{
    /// <summary>Units of the display, which fits any place.</summary>
    public static readonly Vector2 Size = new(506, 92);

    const float LogWidth = 9, LogHeight = 38, LogStep = 13, EyeSize = 46, FirstPlace = 146;

    static readonly Vector4 Unlit = Colours.FromHex(0x4A587C);

    /// <summary>At the left of its parent, on a dark plate, and as high as the parent.</summary>
    /// <param name="isPerkAbove">Whether what perks add stands above its end instead of beside it.</param>
    public static FirewoodView Build(SceneObject parent, float scale = 1, bool isPerkAbove = false)
    {
        var display = Ui.Node(parent, "Firewood").OnPlate("Panel");
        display.Rect.Place(0.5f, 0.5f, 0, 0, Size.X, Size.Y);
        display.Transform.LocalScale = new Vector3(scale);
        display.Get<Image>()!.PixelSize *= 2;
        Ui.Sign(display, "Fire", Colours.Amber).Rect.Place(0, 0.5f, 16, 0, 58, 58);
        return display.Add<FirewoodView>(it =>
        {
            it._text = Ui.Text(display, "", new TextStyle { Size = 70, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.6f });
            it._text.Rect.Place(0, 0.5f, 70, 2, 72, 90);
            it._text.Shrinking(40);
            it.AddLogs(display);
            it.AddPerks(display, isPerkAbove);
            var meaning = TextTooltipTrigger.Build(display, "");
            meaning.OnShow = () => meaning.SetMessage(
                $"{Texts.Game.NamedValue(Texts.Game.FireLevel, it._level)}\n{Texts.Game.NamedValue(Texts.Game.Reveal, it._range)}");
        });
    }

    /// <summary>Before the first log of each new reach stands an eye: so many logs does the next card cost.</summary>
    void AddLogs(SceneObject display)
    {
        var (x, slots) = (FirstPlace, new List<Image?>());
        for (var level = 1; level <= Firewood.MAX_LEVEL; level++)
        {
            var isThreshold = Firewood.RangeThreshold.Contains(level);
            if (isThreshold)
            {
                _eyes.Add(AddRangeIndicator(display, x));
                slots.Add(null);
                x += EyeSize + 3;
            }
            AddLog(display, x, Colours.QuietLine);
            var lit = AddLog(display, x, Colours.Amber);
            (lit.Mode, lit.Fill) = (ImageMode.Filled, FillKind.FromBottom);
            slots.Add(lit);
            x += LogStep;
        }
        _progressBar = new FirewoodBar(slots, position0, progressDelta);
    }

    /// <summary>What perks add, and the card that it brings to light beyond the last log.</summary>
    void AddPerks(SceneObject display, bool isAbove)
    {
        _perksIndicator = Ui.Row(display, "Perks", spacing: 6, new Padding(16, 10)).OnPlate("Panel").Fitted();
        _perksIndicator.Rect.Place(1, isAbove ? 1 : 0.5f, 0, 0, 0, 0);
        _perksIndicator.Rect.Pivot = isAbove ? new Vector2(1, 0) : new Vector2(0, 0.5f);
        AddRangeIndicator(_perksIndicator, 0).Owner.Sized(EyeSize, EyeSize);
        _perksModifier = Ui.Text(_perksIndicator, "", new TextStyle { Size = 50, Bold = true });
    }

    RectTransform AddRangeIndicator(SceneObject display, float x)
    {
        var eye = Ui.Sign(display, "Reveal", Unlit);
        eye.Rect.Place(0, 0.5f, x, 0, EyeSize, EyeSize);
        _rangeIndicators.Add(Ui.Sign(eye.Owner, "Reveal", Colours.Light).Owner);
        return eye.Rect;
    }

    static Image AddLog(SceneObject display, float x, Vector4 colour)
    {
        var log = Ui.Node(display, "Log").Add<Image>(image => (image.Colour, image.CatchesPointer) = (colour, false));
        log.Rect.Place(0, 0.5f, x, 0, LogWidth, LogHeight);
        return log;
    }
}

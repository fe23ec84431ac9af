using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class HintView
{
    const float Height = 46, TextSize = 20, TaskSize = 27, MostWidth = 760, BladeWidth = 42, Low = 72, Gap = 8;

    static readonly TextStyle Line = new() { Size = TextSize, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.3f };

    /// <summary>From the edges of the room to the text.</summary>
    const float Margin = 44;

    /// <summary>Above and below the text, and the lower edge of the bar.</summary>
    const float Padding = 11, BarEdge = 3;

    SceneObject _plate = null!;

    /// <param name="panel">What the line keeps clear of.</param>
    public static HintPresenter Build(SceneObject parent, RectTransform? panel = null) => Builders.Build(() =>
    {
        var hints = Ui.Node(parent, "Hints");
        var presenter = hints.Add<HintPresenter>();
        hints.Add<HintView>(view =>
        {
            (view._hintPresenter, view.Panel) = (presenter, panel);
            view._view = Ui.Node(hints, "View");
            view._canvasGroup = view._view.Add<CanvasGroup>(group => group.BlocksPointer = false);
            view._bar = AddBar(view._view);
            view._room = Ui.Node(view._view, "Room");
            view._roomCanvasGroup = view._room.Add<CanvasGroup>();
            view._highPosition = view.AddAnchor("High", Padding);
            view._lowPosition = view.AddAnchor("Low", -Low);
            // Below what lies there to be pressed, however high the window is.
            view._veryLowPosition = Ui.Node(view._room, "Very low").Rect.Place(0.5f, 0, 0, 60, 0, 0);
            view.AddLine();
        });
        return presenter;
    });

    RectTransform AddAnchor(string name, float y) => Ui.Node(_room, name).Rect.Place(0.5f, 1, 0, y, 0, 0);

    /// <summary>Says what to do in a window that has no hint.</summary>
    public static SceneObject AddTask(SceneObject window, Text task)
    {
        var bar = AddBar(window);
        var text = Ui.Text(bar, task, Line with { Size = TaskSize });
        text.Colour = _regularColor;
        text.Rect.Fill(Margin, BarEdge, Margin, 0);
        return bar;
    }

    /// <summary>While a choice fills the window, its task takes the place of the status bar.</summary>
    static SceneObject AddBar(SceneObject view)
    {
        var bar = Ui.Plate(view, "TopBar", 8).Owner;
        bar.Rect.Fill(0, 1, 1, 1, -4, -GameStatusPresenter.Height, -4, 0);
        return bar;
    }

    void AddLine()
    {
        _line = Ui.Row(_room, "Line", spacing: 14, new Padding(26, Padding)).Fitted();
        _line.Rect.Place(0.5f, 1, 0, 0, 0, Height);
        _line.Rect.Pivot = new Vector2(0.5f, 1);
        _plate = AddPlate("Panel", Colours.White);
        _redOutlineObjects.Add(AddPlate("FrameChosen", Colours.Danger));

        var blade = Ui.Node(_line, "Blade").Sized(BladeWidth, BladeWidth);
        Ui.Picture(blade, "Gameplay/AttackBadge").Rect.Fill(0, -6, 0, -15);
        _damageLabel = Ui.Text(blade, "", new TextStyle { Size = 25, Bold = true, Alignment = TextAlign.Centre });
        _damageLabel.Colour = Colours.Ink;
        _damageLabel.Rect.Fill(0, 4, 0, -2);
        _damageIndicators.Add(blade);

        var text = Ui.Node(_line, "Text").Sized(height: -1);
        _textCanvasGroup = text.Add<CanvasGroup>();
        _hintLabel = text.Add<Label>(label =>
        {
            label.Style = Line;
            label.CatchesPointer = false;
        });
        _redOutlineObjects.Concat(_damageIndicators).ToList().ForEach(thing => thing.SetActive(false));
    }

    SceneObject AddPlate(string picture, Vector4 colour)
    {
        var plate = Ui.Plate(_line, picture);
        plate.Colour = colour;
        plate.Owner.Add<LayoutElement>(element => element.IgnoreLayout = true);
        return plate.Owner;
    }

    /// <summary>The line is as wide as its text, up to the room that there is.</summary>
    void SetWidth()
    {
        _plate.SetActive(!_bar.ActiveSelf);
        _hintLabel.Size = _bar.ActiveSelf ? TaskSize : TextSize;
        var blade = _damageIndicators[0].ActiveSelf ? BladeWidth + 14 : 0;
        (_roomWidth, _growth) = (_room.Rect.Width, Label.Growth);
        // The bar has room for one line, as long as it is.
        var most = Math.Min(_bar.ActiveSelf ? float.MaxValue : MostWidth, _roomWidth - 2 * Margin - blade);
        // Lines of about the same length are read at one glance.
        var needed = TextRoom.Of(_hintLabel.Text, _hintLabel.Style, most);
        var element = _hintLabel.Owner.Get<LayoutElement>()!;
        element.PreferredWidth = 2 + Math.Min(most, _growth * Math.Min(_hintLabel.MeasureWidth(_hintLabel.Text), needed.Width));
        // At the edges of the window, larger texts have no room for more lines.
        element.PreferredHeight = _bar.ActiveSelf ? GameStatusPresenter.Height - BarEdge
            : _hintPresenter.HintPositionType == HintPositionType.Low ? -1 : MathF.Ceiling(_growth * needed.Height);
    }
}

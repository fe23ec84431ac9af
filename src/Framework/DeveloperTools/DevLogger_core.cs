/*
 * Shows the log in a view that is destroyed and built anew at each switch: empty, a single button,
 * or a button for each developer above a scroll list. SwitchToState is the way between them and
 * measures the screen before it builds. While the list is up, OnUpdate fetches the selected
 * developer's lines and ShowLines writes them into a fixed set of labels that follows the scroll
 * position. The number of labels thus depends on the height of the area, not on the length of the
 * log.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.DeveloperTools;

public enum DevLoggerViewState { Hidden = 0, SingleButton = 1, DisplayingLogs = 2 }

/// <summary>Shows the lines of the log over the game, those of one developer or all. Its measures are pixels, so that it fits every window.</summary>
public sealed class DevLogger_core : Component
{
    const int Order = 960;

    /// <summary>Pixels on a screen with so many dots an inch.</summary>
    const float standardButtonWidth_c = 90, standardButtonHeight_c = 40, standardLabelHeight_c = 66, standardPadding_c = 15,
        smallPadding_c = 5, scrollAreaWidth_c = 400, UsualDots = 100;

    const float TextSize = 16;

    static readonly Vector4 Ground = new(0.1f, 0.1f, 0.1f, 0.95f);

    float standardButtonWidth, standardButtonHeight, standardLabelHeight, standardPadding, smallPadding, scrollAreaWidth, scrollAreaHeight;
    SceneObject? _view;
    /// <summary>
    /// Null unless the list is on view, which is how OnUpdate knows whether there is anything to
    /// write.
    /// </summary>
    ScrollView? _list;
    SceneObject _lines = null!;

    /// <summary>As many as are seen at once; they move along with the list.</summary>
    readonly List<Label> _labels = [];

    /// <summary>Whose lines are shown; everybody's for <see cref="TestingDeveloper.NoTests"/>.</summary>
    public TestingDeveloper selectedDeveloper { get; private set; }
    public DevLoggerViewState devLoggerViewState { get; private set; } = DevLoggerViewState.SingleButton;

    float Right => Devices.Graphics.Size.Width - standardPadding;

    /// <summary>From here on every line is kept.</summary>
    public static DevLogger_core CreateDevLogger()
    {
        var screen = new SceneObject("Developer log", flat: true);
        screen.Add<Canvas>(canvas => canvas.SortOrder = Order);
        DebugLogger_core.SavingLogsMode = SaveLogsMode_core.ALL;
        return screen.Add<DevLogger_core>();
    }

    public void SwitchToState(DevLoggerViewState state)
    {
        // Comes first, as all that is placed below uses these sizes. A resized window is taken
        // into account at the next switch.
        refreshSizeValues();
        devLoggerViewState = state;
        _view?.Destroy();
        _view = Ui.Node(Owner, $"{state}");
        // The list went with the old view; OnUpdate must not go on writing into it.
        _list = null;
        if (state == DevLoggerViewState.SingleButton)
            AddMainButton("Show Logs", DevLoggerViewState.DisplayingLogs);
        else if (state == DevLoggerViewState.DisplayingLogs)
            BuildLog(_view);
    }

    protected override void OnStarted() => SwitchToState(devLoggerViewState);

    protected override void OnUpdate()
    {
        if (_list is { } list)
            ShowLines(list, DebugLogger_core.GetLogs(selectedDeveloper));
    }

    void refreshSizeValues()
    {
        // A display that reports no dots counts as scale 1. With 150 dots the scale is 1.5, and a
        // button measures 135 by 60 pixels.
        var scale = Devices.Display.DotsPerInch is > 0 and var dots ? dots / UsualDots : 1;
        standardButtonWidth = standardButtonWidth_c * scale;
        standardButtonHeight = standardButtonHeight_c * scale;
        standardLabelHeight = standardLabelHeight_c * scale;
        standardPadding = standardPadding_c * scale;
        smallPadding = smallPadding_c * scale;
        scrollAreaWidth = scrollAreaWidth_c * scale;
        // At scale 1 a screen 1080 high leaves 1080 - 90 - 80 = 910. The box starts at 140, below
        // both rows of buttons, and so ends 30 above the lower edge.
        scrollAreaHeight = Devices.Graphics.Size.Height - 6 * standardPadding - 2 * standardButtonHeight;
    }

    void AddMainButton(string name, DevLoggerViewState next) =>
        AddButton(name, Right - standardButtonWidth, 2 * standardPadding, () => SwitchToState(next));

    void BuildLog(SceneObject view)
    {
        AddMainButton("Hide Logs", DevLoggerViewState.SingleButton);
        var (left, top) = (Right - scrollAreaWidth, 3 * standardPadding + standardButtonHeight);
        // The enum's number is the column: at scale 1, number 2 stands 190 pixels right of the
        // first.
        foreach (var developer in Enum.GetValues<TestingDeveloper>())
            AddButton($"{developer}", left + (standardButtonWidth + smallPadding) * (int)developer, top, () =>
            {
                // Set before the switch, because the title is written from it while the view is
                // built.
                selectedDeveloper = developer;
                SwitchToState(DevLoggerViewState.DisplayingLogs);
            });

        var box = Place(Ui.Node(view, "Box"), left, top + standardPadding + standardButtonHeight, scrollAreaWidth, scrollAreaHeight);
        box.Add<Image>(image => image.Colour = Ground);
        var title = Ui.Text(box, $"Selected Developer: {selectedDeveloper}", TextSize, TextAlign.Centre);
        title.Rect.Fill(0, 1, 1, 1, 0, -standardPadding - smallPadding, 0, 0);
        _list = Ui.ScrollView(box);
        _list.Rect.Fill(0, 0, 0, standardPadding + smallPadding);
        _lines = Ui.Node(_list.Content.Owner, "Lines").Sized(height: 0);
        _labels.Clear();
        // One row more than the area's height, for when the top row is partly scrolled away. At
        // scale 1 a row takes 71, so an area of 910 gets 14 labels.
        for (var height = 0f; height < scrollAreaHeight + standardLabelHeight; height += smallPadding + standardLabelHeight)
            _labels.Add(AddLine(_lines));
    }

    /// <summary>Whoever looks at the newest lines goes on seeing them; otherwise the list stays where it is.</summary>
    void ShowLines(ScrollView list, List<string> lines)
    {
        var step = smallPadding + standardLabelHeight;
        // Asked before the height changes, since the same place has another normalized position in
        // a longer list. 0 is the lower end, and a list without height counts as being there.
        var isAtEnd = list.VerticalNormalizedPosition < 0.001f || _lines.Rect.Height == 0;
        if (_lines.Rect.Height != step * lines.Count)
        {
            _lines.Sized(height: step * lines.Count);
            // Lets the new height reach the layout before the position is set against it.
            Canvas.UpdateAll();
            if (isAtEnd)
                list.VerticalNormalizedPosition = 0;
        }
        var first = Math.Max(0, (int)(list.Content.AnchoredPosition.Y / step));
        for (var i = 0; i < _labels.Count; i++)
        {
            var line = first + i;
            _labels[i].Text = line < lines.Count ? lines[line] : "";
            _labels[i].Owner.Parent!.Rect.Fill(0, 1, 1, 1, smallPadding, -step * (line + 1), smallPadding, step * line + smallPadding);
        }
    }

    /// <summary>Of a long report, the beginning is seen.</summary>
    static Label AddLine(SceneObject lines)
    {
        var window = Ui.Node(lines, "Line");
        window.Add<RectMask>();
        // Not rich, so that markup within a logged line is shown as it was written.
        return Ui.Text(window, "", new TextStyle { Size = TextSize, Rich = false });
    }

    void AddButton(string name, float x, float y, Action clicked) =>
        Place(Ui.Button(_view!, name, clicked, height: standardButtonHeight).Owner, x, y, standardButtonWidth, standardButtonHeight);

    static SceneObject Place(SceneObject thing, float x, float y, float width, float height)
    {
        // Callers count y downwards from the top edge; the rect counts upwards, hence the minus.
        thing.Rect.Place(0, 1, x, -y, width, height);
        return thing;
    }
}

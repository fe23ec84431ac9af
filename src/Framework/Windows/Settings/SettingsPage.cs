/*
 * Builds rows of settings into a content node and keeps them in step with the stored values. A new
 * row is placed at _top, which then moves down by the row's height, so the order of calls is the
 * order on the screen. Slider and tick rows also leave an action in _refresh, with which Refresh
 * reads their values again.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Settings with their controls, one below the other. Settings that a game leaves out leave no gap.</summary>
public sealed class SettingsPage(SceneObject content)
{
    const float Slides = 60, Ticks = 54, Info = 54;

    readonly List<Action> _refresh = [];
    /// <summary>
    /// Where the next row begins: after one slider and one tick it is 60 + 54 = 114.
    /// </summary>
    float _top;

    public Slider Add(SliderSetting setting)
    {
        Name(setting.Sign, setting.Name);
        var slider = Ui.Slider(content, setting.Min, setting.Max, setting.Get(), setting.Set).At(246, _top + 4, 274, 40);
        var value = MenuLook.Bold(content, "", 22, TextAlign.Right).At(540, _top, 60, 48);
        slider.Owner.Add<PercentageSlider>(it =>
        {
            (it._slider, it._text) = (slider, value);
            // Without a Meaning the component keeps the one it came with.
            it.Meaning = setting.Meaning ?? it.Meaning;
        });
        // Set without notifying, as showing a value would otherwise store it again.
        _refresh.Add(() => slider.SetValueWithoutNotify(setting.Get()));
        _top += Slides;
        return slider;
    }

    public Toggle Add(TickSetting setting)
    {
        // With an info button the tick ends at Inner - 73 and the button begins at Inner - 56,
        // which leaves 17 between them.
        var width = setting.Explain == null ? Fireside.Inner : Fireside.Inner - Info - 20;
        var toggle = Ui.CheckBox(content, setting.Name, setting.Get(), setting.Set).At(1, _top + 3, width, 44);
        if (setting.Explain != null)
            Ui.Button(content, "", setting.Explain, PlateSet.Outline, "Info", 44).At(Fireside.Inner - Info - 2, _top + 3, Info, 44);
        _refresh.Add(() => toggle.SetIsOnWithoutNotify(setting.Get()));
        _top += Ticks;
        return toggle;
    }

    /// <summary>What a window of its own sets: a button leads there. Returns what says the present choice.</summary>
    public Label AddWay([ContentName("art/UI/")] string sign, Text name, Action clicked)
    {
        Name(sign, name);
        var button = Ui.Button(content, "-", clicked, PlateSet.Outline, "ic_next", 44).At(246, _top + 2, 354, 44);
        button.Owner.Get<HorizontalGroup>()!.Reverse = true;
        _top += Slides;
        // Nothing in _refresh fills this label, so the caller has to keep its text up to date.
        return button.Owner.GetInChildren<Label>(inactive: true)!;
    }

    /// <summary>Shows what holds now, without changing anything.</summary>
    public void Refresh() => _refresh.ForEach(refresh => refresh());

    void Name(string sign, Text name)
    {
        Ui.Sign(content, sign, Colours.PaperEdge).At(0, _top + 8, 32, 32);
        Ui.Text(content, name, 21).Shrinking(14, wrap: true).At(48, _top, 190, 48);
    }
}

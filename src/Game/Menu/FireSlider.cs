/*
 * Lets the player choose from 1 to 7 pieces of firewood with two buttons, by pressing a flame or
 * by moving a slider. The slider holds the only copy of the value. Buttons and flames go through
 * SetValue, the slider reports the change to OnValueChanged, and Refresh then redraws flames,
 * number and warning. Each FireSliderDot knows its own number and reports it when it is pressed.
 */
using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>The firewood at the start, as flames that can be pressed.</summary>
public sealed class FireSlider : Component
{
    const int MAX_VALUE = 7;

    readonly List<FireSliderDot> _fireSliderDots = [];
    Slider _slider = null!;
    Label _valueText = null!;
    SceneObject _difficultyWarning = null!;

    /// <summary>
    /// The slider holds whole numbers only, so the cast loses nothing.
    /// </summary>
    public int Value => (int)_slider.Value;

    public static FireSlider Build(SceneObject parent)
    {
        const float dot = 44, step = 46, button = 48;
        var place = Ui.Node(parent, "Firewood");
        var fire = place.Add<FireSlider>();
        Ui.Button(place, "", () => fire.SetValue(fire.Value - 1), PlateSet.Outline, "number_card_minus", 36).At(0, 4, button, button);
        // The flames are the handle of a slider, so that keys and gamepads can move it, too.
        fire._slider = Ui.Node(place, "Slider").At(56, 0, MAX_VALUE * step, 54).Add<Slider>(slider =>
        {
            (slider.MinValue, slider.MaxValue, slider.WholeNumbers, slider.Transition) = (1, MAX_VALUE, true, Transition.None);
            // The full stock is the starting value. It is set without notice because Refresh in
            // OnEnabled draws it anyway, without the click sound.
            slider.SetValueWithoutNotify(MAX_VALUE);
        });
        var frame = Ui.Plate(fire._slider.Owner, "FrameFocus");
        // The frame lies over the slider and would otherwise take the presses meant for the
        // flames.
        frame.CatchesPointer = false;
        frame.Rect.Fill(-2, -4, -2, -4);
        fire._slider.Look = (_, focused) => frame.Owner.SetActive(focused);
        // Flames count from 1 while places count from 0: flame 1 is at x = 0 and flame 7 at 276. A
        // step of 46 leaves 2 between flames 44 wide.
        for (var i = 0; i < MAX_VALUE; i++)
            fire._fireSliderDots.Add(FireSliderDot.Build(fire._slider.Owner, i + 1, i * step, dot));
        Ui.Button(place, "", () => fire.SetValue(fire.Value + 1), PlateSet.Outline, "number_card_plus", 36)
            .At(56 + MAX_VALUE * step + 8, 4, button, button);
        fire._valueText = MenuLook.Bold(place, "", 50, TextAlign.Centre, roughness: 0.6f).At(440, -4, 50, 64);
        fire._difficultyWarning = Ui.Text(place, $"<icon=UI/Warning> {Texts.MainMenu.Firewood_Warning}", 19)
            .Shrinking(14, wrap: true).At(2, 64, 480, 30).Owner;
        return fire;
    }

    /// <summary>
    /// The limits also serve the buttons: minus at 1 asks for 0 and stays at 1, plus at 7 stays at
    /// 7.
    /// </summary>
    public void SetValue(int value) => _slider.Value = Math.Clamp(value, 1, MAX_VALUE);

    public void OnValueChanged(float value)
    {
        Refresh();
        // The sound belongs to a change of value, which is why it isn't part of Refresh.
        FxSingleton_core.Instance.PlayFx("SOUND_CLICK");
    }

    protected override void OnEnabled()
    {
        _slider.ValueChanged.Add(OnValueChanged);
        // Undone in OnDisabled; otherwise a flame would call SetValue twice after the window was
        // opened again.
        foreach (var dot in _fireSliderDots)
            dot.OnDotClick += SetValue;
        Refresh();
    }

    protected override void OnDisabled()
    {
        _slider.ValueChanged.Remove(OnValueChanged);
        foreach (var dot in _fireSliderDots)
            dot.OnDotClick -= SetValue;
    }

    void Refresh()
    {
        // A value of 3 lights flames 1 to 3 and leaves 4 to 7 unlit. The warning shows for
        // anything below 7.
        foreach (var dot in _fireSliderDots)
            dot.SetActive(_slider.Value >= dot.Value);
        _valueText.Text = $"{Value}";
        _difficultyWarning.SetActive(Value < MAX_VALUE);
    }
}

/// <summary>One flame of the slider.</summary>
public sealed class FireSliderDot : Component
{
    Image _image = null!;
    UIOnClickEventDetector _clickDetector = null!;

    public Action<int>? OnDotClick;

    public int Value { get; private set; } = 1;

    public static FireSliderDot Build(SceneObject parent, int value, float x, float width)
    {
        var image = Ui.Picture(parent, "UI/FlameLit").At(x, 0, width, 54);
        // Needed for the picture itself to receive the press that the detector reports.
        image.CatchesPointer = true;
        var detector = image.Owner.Add<UIOnClickEventDetector>();
        return image.Owner.Add<FireSliderDot>(dot => (dot.Value, dot._image, dot._clickDetector) = (value, image, detector));
    }

    public void SetActive(bool isLit) => _image.Sprite = Sprites.Get(isLit ? "UI/FlameLit" : "UI/FlameUnlit");

    protected override void OnEnabled() => _clickDetector.OnClick += RaiseClick;
    protected override void OnDisabled() => _clickDetector.OnClick -= RaiseClick;

    /// <summary>
    /// Passes on the number of the flame rather than the object that was pressed.
    /// </summary>
    void RaiseClick(SceneObject clicked) => OnDotClick?.Invoke(Value);
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Writes the value of a slider beside it.</summary>
public class ValueSlider : Component
{
    float _shown = float.NaN;

    public Slider _slider { get; set; } = null!;
    public Label _text { get; set; } = null!;

    /// <summary>What a place of the slider stands for, where that isn't its value.</summary>
    public Func<float, float> Meaning { get; set; } = value => value;

    /// <summary>For sliders that count in other units than the player.</summary>
    public float _multiplyValue { get; set; } = 1;

    protected override void OnUpdate()
    {
        var value = Meaning(_slider.Value);
        if (_shown == value)
            return;
        _shown = value;
        _text.Text = Write(_shown);
    }

    protected virtual string Write(float value) => $"{_multiplyValue * value}";
}

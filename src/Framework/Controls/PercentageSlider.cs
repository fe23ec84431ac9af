using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Writes the value of a slider beside it.</summary>
public sealed class PercentageSlider : Component
{
    float _shown = float.NaN;

    public Slider _slider { get; set; } = null!;
    public Label _text { get; set; } = null!;

    protected override void OnUpdate()
    {
        if (_shown == _slider.Value)
            return;
        _shown = _slider.Value;
        _text.Text = $"{(int)MathF.Round(_shown * 100)}%";
    }
}

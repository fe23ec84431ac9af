using Movra.Runtime;

namespace Game.DebugTools;

/// <summary>Shows twice a second how many frames a second there are.</summary>
public sealed class FPSCounterView : Component
{
    /// <summary>How much of a frame's length goes into the smoothed one.</summary>
    const float Share = 0.1f;

    const float _fpsRefreshTime = 0.5f;

    float _timeAfterLastFpsRefresh, _smoothDelta;

    public Label _fpsLabel { get; set; } = null!;

    protected override void OnUpdate()
    {
        _smoothDelta = _smoothDelta == 0 ? Time.RealDelta : _smoothDelta + (Time.RealDelta - _smoothDelta) * Share;
        _timeAfterLastFpsRefresh += Time.RealDelta;
        if (_timeAfterLastFpsRefresh <= _fpsRefreshTime)
            return;
        _timeAfterLastFpsRefresh = 0;
        _fpsLabel.Text = $"{(int)(1 / _smoothDelta)} FPS";
    }
}

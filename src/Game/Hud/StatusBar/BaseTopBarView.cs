using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A counter in the status bar. It swells twice when its value changes.</summary>
public abstract class BaseTopBarView : Component
{
    protected const int pulseCount = 2;
    protected const float pulseScale = 1.1f, pulseDuration = 0.1f;

    internal SceneObject _selectionShadow = null!, _selectionIco = null!;

    /// <summary>What swells.</summary>
    public Transform View { get; internal set; } = null!;

    /// <summary>The value shown last.</summary>
    public int PrevValue { get; private set; }

    public bool IsSelected
    {
        get => _selectionShadow.ActiveSelf;
        set
        {
            _selectionShadow.SetActive(value);
            _selectionIco.SetActive(value);
        }
    }

    protected void SetNewValue(int value)
    {
        if (value == PrevValue)
            return;
        PrevValue = value;
        Tweens.Kill(this);
        View.LocalScale = Vector3.One;
        var pulses = new TweenSequence(this);
        for (var i = 0; i < pulseCount; i++)
        {
            pulses.Append(ScaleTo(pulseScale).Ease(Eases.OutQuad));
            pulses.Append(ScaleTo(1).Ease(Eases.InQuad));
        }
    }

    Tween ScaleTo(float scale) =>
        Tween.To(() => View.LocalScale, value => View.LocalScale = value, new Vector3(scale), pulseDuration, this);
}

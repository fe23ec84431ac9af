using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Tutorial;

/// <summary>Lets an arrow bob above what it points at.</summary>
public sealed class TutorialArrow : Component
{
    const float Way = 10, Time = 0.5f;

    Vector3 _defaultPosition;

    public Transform _target { get; set; } = null!;

    protected override void OnEnabled()
    {
        _defaultPosition = _target.LocalPosition;
        Tween.To(() => _target.LocalPosition, place => _target.LocalPosition = place, _defaultPosition + Vector3.UnitY * Way, Time, _target)
            .Loop(backAndForth: true);
    }

    protected override void OnDisabled()
    {
        Tweens.Kill(_target);
        _target.LocalPosition = _defaultPosition;
    }
}

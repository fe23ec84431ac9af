using System.Numerics;

namespace Movra.Runtime;

/// <summary>Leads the camera on its object from one <see cref="Viewpoint"/> to the next.</summary>
public sealed class CameraGuide : Component
{
    readonly record struct Look(Vector3 Position, Quaternion Rotation, float FieldOfView);

    const float ShakesPerSecond = 40;

    Camera _camera = null!;
    Viewpoint? _guide;
    Look _from;
    double _since = double.NegativeInfinity, _shakeEnd;
    float _shake, _shakeTime = 1;

    /// <summary>Seconds that the camera takes for its way.</summary>
    public float BlendTime { get; set; } = 1;

    public bool IsMoving => Viewpoint.Guide is { } next && next != _guide || Time.Now - _since < BlendTime;

    /// <summary>Trembles for a moment and comes to rest.</summary>
    public void Shake(float degrees, float seconds) => (_shake, _shakeEnd, _shakeTime) = (degrees, Time.Now + seconds, seconds);

    protected internal override void OnCreated() => _camera = Owner.Get<Camera>()!;

    protected internal override void OnLateUpdate()
    {
        // Without a viewpoint the camera stays where it is.
        if (Viewpoint.Guide is not { } guide)
            return;
        if (guide != _guide)
        {
            _from = new Look(Transform.Position, Transform.Rotation, _camera.FieldOfView);
            _since = _guide == null ? double.NegativeInfinity : Time.Now;
            _guide = guide;
        }
        var share = Eases.InOutCubic(Math.Clamp((float)(Time.Now - _since) / Math.Max(BlendTime, 1e-6f), 0, 1));
        Transform.Position = Vector3.Lerp(_from.Position, guide.Transform.Position, share);
        Transform.Rotation = Quaternion.Slerp(_from.Rotation, guide.Transform.Rotation * DriftOf(guide), share) * Trembling;
        _camera.FieldOfView = _from.FieldOfView + (guide.FieldOfView - _from.FieldOfView) * share;
    }

    Quaternion Trembling
    {
        get
        {
            if (Time.Now >= _shakeEnd)
                return Quaternion.Identity;
            var (left, time) = ((float)(_shakeEnd - Time.Now) / _shakeTime, (float)Time.Now * ShakesPerSecond);
            return Angles.FromEuler((SmoothNoise.At(time, 2) - 0.5f) * 2 * _shake * left, (SmoothNoise.At(time, 3) - 0.5f) * 2 * _shake * left, 0);
        }
    }

    static Quaternion DriftOf(Viewpoint guide)
    {
        if (guide.Drift == 0)
            return Quaternion.Identity;
        var time = (float)Time.Now * guide.DriftSpeed;
        return Angles.FromEuler((SmoothNoise.At(time, 0) - 0.5f) * guide.Drift, (SmoothNoise.At(time, 1) - 0.5f) * guide.Drift, 0);
    }
}

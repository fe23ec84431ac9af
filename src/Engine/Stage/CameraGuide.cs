using System.Numerics;

namespace Movra.Runtime;

/// <summary>Leads the camera on its object from one <see cref="Viewpoint"/> to the next.</summary>
public sealed class CameraGuide : Component
{
    readonly record struct Look(Vector3 Position, Quaternion Rotation, float FieldOfView);

    Camera _camera = null!;
    Viewpoint? _guide;
    Look _from;
    double _since = double.NegativeInfinity;

    /// <summary>Seconds that the camera takes for its way.</summary>
    public float BlendTime { get; set; } = 1;

    public bool IsMoving => Time.Now - _since < BlendTime;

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
        Transform.Rotation = Quaternion.Slerp(_from.Rotation, guide.Transform.Rotation * DriftOf(guide), share);
        _camera.FieldOfView = _from.FieldOfView + (guide.FieldOfView - _from.FieldOfView) * share;
    }

    static Quaternion DriftOf(Viewpoint guide)
    {
        if (guide.Drift == 0)
            return Quaternion.Identity;
        var time = (float)Time.Now * guide.DriftSpeed;
        return Angles.FromEuler((SmoothNoise.At(time, 0) - 0.5f) * guide.Drift, (SmoothNoise.At(time, 1) - 0.5f) * guide.Drift, 0);
    }
}

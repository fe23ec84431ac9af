using System.Numerics;

namespace Movra.Runtime;

/// <summary>Lets the pointer find a thing in the world: enter, press, click and drag reach its object as they reach a button.</summary>
public abstract class Collider : Component, IRayTarget
{
    /// <summary>Where its middle is, in the object's own space.</summary>
    public Vector3 Centre { get; set; }

    public void Hit(Camera camera, Vector3 origin, Vector3 direction, List<PointerHit> hits)
    {
        if (!camera.Sees(Owner) || !camera.PointsAt(Owner) || !Matrix4x4.Invert(Transform.World, out var toOwn))
            return;
        // The way along the ray is the same number in both spaces, however the object is turned and stretched.
        if (Meet(Vector3.Transform(origin, toOwn) - Centre, Vector3.TransformNormal(direction, toOwn)) is { } distance)
            hits.Add(new PointerHit(Owner, origin + direction * distance, distance));
    }

    /// <summary>How far a place in the world is from the body; 0 within.</summary>
    public float DistanceTo(Vector3 place) =>
        Vector3.Distance(place, Transform.ToWorld(Nearest(Transform.ToLocal(place) - Centre) + Centre));

    /// <summary>How many directions from its origin a ray meets the body first; null when it doesn't, or only behind its origin.</summary>
    protected abstract float? Meet(Vector3 origin, Vector3 direction);

    /// <summary>The point of the body next to another.</summary>
    protected abstract Vector3 Nearest(Vector3 point);

    protected internal override void OnEnabled() => Hits.RayTargets.Add(this);
    protected internal override void OnDisabled() => Hits.RayTargets.Remove(this);
}

public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>How far beyond its far side it is met, so that all that the ray meets until then goes first. Without it, it is met at its near side.</summary>
    public float? Beyond { get; set; }

    protected override float? Meet(Vector3 origin, Vector3 direction)
    {
        var (enter, leave) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            var half = Size[axis] / 2;
            if (MathF.Abs(direction[axis]) < 1e-9f)
            {
                if (MathF.Abs(origin[axis]) > half)
                    return null;
                continue;
            }
            var (one, other) = ((-half - origin[axis]) / direction[axis], (half - origin[axis]) / direction[axis]);
            enter = Math.Max(enter, Math.Min(one, other));
            leave = Math.Min(leave, Math.Max(one, other));
        }
        return enter <= leave && enter >= 0 ? (leave + Beyond) ?? enter : null;
    }

    protected override Vector3 Nearest(Vector3 point) => Vector3.Clamp(point, -Size / 2, Size / 2);
}

public sealed class BallCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    protected override float? Meet(Vector3 origin, Vector3 direction)
    {
        var (square, along) = (direction.LengthSquared(), Vector3.Dot(origin, direction));
        var rest = along * along - square * (origin.LengthSquared() - Radius * Radius);
        return rest >= 0 && (-along - MathF.Sqrt(rest)) / square is var distance and >= 0 ? distance : null;
    }

    protected override Vector3 Nearest(Vector3 point) => point.Length() > Radius ? point / point.Length() * Radius : point;
}

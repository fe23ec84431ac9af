using System.Numerics;
using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Movra.Runtime;

/// <summary>A small world of its own in which hard things fall, bounce and come to rest. It moves only when it is stepped.</summary>
public sealed class PhysicsWorld(float gravity = 9.81f) : IDisposable
{
    const float Friction = 0.38f, Bounce = 0.36f;

    readonly World _world = new() { Gravity = new JVector(0, -gravity, 0) };
    bool _disposed;

    /// <summary>Adds a box that never moves: a floor or a wall.</summary>
    public void AddWall(Vector3 centre, Vector3 size, Quaternion? rotation = null, float friction = Friction)
    {
        var body = _world.CreateRigidBody();
        body.AddShape(new BoxShape(size.X, size.Y, size.Z));
        body.Position = Bodies.ToJitter(centre);
        body.Orientation = Bodies.ToJitter(rotation ?? Quaternion.Identity);
        body.MotionType = Jitter2.Dynamics.MotionType.Static;
        (body.Friction, body.Restitution) = (friction, Bounce);
    }

    /// <summary>Adds a convex body, given by its corners.</summary>
    public PhysicsBody AddBody(IEnumerable<Vector3> corners, float mass)
    {
        var body = _world.CreateRigidBody();
        body.AddShape(new PointCloudShape(corners.Select(Bodies.ToJitter).ToArray()));
        body.SetMassInertia(mass);
        // Strict enough that nothing is called asleep while it still leans on an edge.
        body.DeactivationTime = TimeSpan.FromSeconds(0.3);
        body.DeactivationThreshold = (0.15f, 0.15f);
        (body.Friction, body.Restitution) = (Friction, Bounce);
        return new PhysicsBody(body);
    }

    public void Remove(PhysicsBody body)
    {
        if (!_disposed)
            _world.Remove(body.Body);
    }

    public void Step(float seconds) => _world.Step(seconds, multiThread: false);

    public void Dispose()
    {
        _disposed = true;
        _world.Dispose();
    }
}

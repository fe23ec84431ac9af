/*
 * Wraps one Jitter2 rigid body so that callers work with System.Numerics types. Values are read
 * from and written to the Jitter body directly, with no copy kept here, so they reflect the latest
 * PhysicsWorld.Step.
 */
using System.Numerics;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Movra.Runtime;

/// <summary>One body of a <see cref="PhysicsWorld"/>.</summary>
public sealed class PhysicsBody
{
    internal PhysicsBody(RigidBody body) => Body = body;

    internal RigidBody Body { get; }

    public Vector3 Position { get => Bodies.FromJitter(Body.Position); set => Body.Position = Bodies.ToJitter(value); }

    public Quaternion Rotation
    {
        get => new(Body.Orientation.X, Body.Orientation.Y, Body.Orientation.Z, Body.Orientation.W);
        set => Body.Orientation = Bodies.ToJitter(value);
    }

    /// <summary>Moved by the program alone, not by forces.</summary>
    public bool Kinematic
    {
        get => Body.MotionType == MotionType.Kinematic;
        // False gives Dynamic, not Static; the static walls from AddWall get no wrapper.
        set => Body.MotionType = value ? MotionType.Kinematic : MotionType.Dynamic;
    }

    /// <summary>
    /// Jitter puts a body to rest after it stays below the 0.15 thresholds for the 0.3 seconds set
    /// in AddBody.
    /// </summary>
    public bool IsAsleep => !Body.IsActive;

    /// <summary>
    /// Clears motion only: a dynamic body in mid-air starts falling again at the next step.
    /// </summary>
    public void Stop()
    {
        Body.Velocity = default;
        Body.AngularVelocity = default;
    }

    public void AddImpulse(Vector3 impulse) => Body.ApplyImpulse(Bodies.ToJitter(impulse), true);

    /// <summary>An impulse that turns the body about the world's axes.</summary>
    public void AddAngularImpulse(Vector3 impulse) =>
        Body.AngularVelocity += JVector.Transform(Bodies.ToJitter(impulse), Body.InverseInertia);
}

static class Bodies
{
    public static JVector ToJitter(Vector3 vector) => new(vector.X, vector.Y, vector.Z);
    public static JQuaternion ToJitter(Quaternion rotation) => new(rotation.X, rotation.Y, rotation.Z, rotation.W);
    public static Vector3 FromJitter(JVector vector) => new(vector.X, vector.Y, vector.Z);
}

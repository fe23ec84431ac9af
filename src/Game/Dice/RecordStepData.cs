using System.Numerics;

namespace Movra.Game.View;

/// <summary>Where a die was at one step of its throw.</summary>
public readonly record struct RecordStepData(Vector3 position, Quaternion rotation)
{
    public static RecordStepData Between(RecordStepData one, RecordStepData other, float share) =>
        new(Vector3.Lerp(one.position, other.position, share), Quaternion.Slerp(one.rotation, other.rotation, share));
}

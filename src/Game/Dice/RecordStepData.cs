using System.Numerics;

namespace Movra.Game.View;

/// <summary>Where a die was at one step of its throw.</summary>
public readonly record struct RecordStepData(Vector3 position, Quaternion rotation);

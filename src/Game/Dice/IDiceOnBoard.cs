using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Anything on the board that a die can fly from.</summary>
public interface IDiceOnBoard
{
    /// <summary>Gives the place and the turn in which the flight starts.</summary>
    Transform DiceObjectTransform { get; }

    /// <summary>The flying die starts below this, at the scale that follows.</summary>
    Transform DiceContainerParentTransform { get; }
    Vector3 DiceContainerScale { get; }
}

using System.Numerics;

namespace Movra.Runtime;

/// <summary>A finger on the screen.</summary>
/// <param name="Id">From 0 on, and the same until it is lifted.</param>
/// <param name="Position">In pixels from the lower left corner of the window.</param>
/// <param name="Delta">How far it came since the last frame.</param>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta = default);

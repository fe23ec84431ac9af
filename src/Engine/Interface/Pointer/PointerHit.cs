using System.Numerics;

namespace Movra.Runtime;

/// <summary>An object under the pointer, and the point of the world where it was met.</summary>
public readonly record struct PointerHit(SceneObject? Thing, Vector3 Point = default, float Distance = 0, bool IsInterface = false);

/// <summary>Something besides canvases that a ray can meet, such as the bodies on the board.</summary>
public interface IRayTarget
{
    /// <summary>Adds what the ray meets, in any order.</summary>
    void Hit(Camera camera, Vector3 origin, Vector3 direction, List<PointerHit> hits);
}

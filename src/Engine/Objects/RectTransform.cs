using System.Numerics;

namespace Movra.Runtime;

/// <summary>The place of a flat object: a rectangle held by anchors inside its parent's rectangle, y up.</summary>
public sealed class RectTransform(SceneObject owner) : Transform(owner)
{
}

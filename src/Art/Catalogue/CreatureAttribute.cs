using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>The picture of a creature card. The fire burns at its lower left; creatures look left.</summary>
public sealed class CreatureAttribute(string? name = null) : PictureAttribute("Creatures", name)
{
    internal override IEnumerable<Drawing> DrawingsOf(MethodInfo method) =>
        [Drawing(method, 150, () => Pull(method, new Print(600, 640)))];
}

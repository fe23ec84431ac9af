using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>The picture of a creature card. The fire burns at its lower left; creatures look left.</summary>
public sealed class CreatureAttribute(string? name = null) : PictureAttribute("Creature", name)
{
    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) => [Drawing(method, 150, () => Pull(method, NewPrint()))];

    internal static Print NewPrint() => new(600, 640);
}

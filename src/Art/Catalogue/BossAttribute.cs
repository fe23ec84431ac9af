using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>The picture of a boss card: like a creature's, but in <see cref="Inks.Boss"/>, from the front and symmetrical.</summary>
public sealed class BossAttribute(string? name = null) : PictureAttribute("Boss", name)
{
    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) =>
        [Drawing(method, 150, () => Pull(method, CreatureAttribute.NewPrint()))];
}

using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>A picture of an adventurer. The fire burns at its lower right; adventurers look right.</summary>
public sealed class AdventurerAttribute(float width = 480, float height = 480, string? name = null) : PictureAttribute("Adventurer", name)
{
    public override IEnumerable<Drawing> DrawingsOf(MethodInfo method) =>
        [Drawing(method, 110, () => Pull(method, new Print(width, height)
        {
            Fire = new(width * 1.17f, height * 1.04f),
            Cold = new(-.8f, -.6f),
        }))];
}

using Movra.Art.Rulebook;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Interface;

/// <summary>What the players of Kindling lay on the fire, and the dice that tell what it leaves them.</summary>
static class Kindling
{
    static readonly Cut Bark = new() { Period = 11, Lift = .3f, Solid = 1, Halo = 5 };

    [Sprite("Kindling", 60, 60)] static void Die1(Print p) => Die(p, 1);
    [Sprite("Kindling", 60, 60)] static void Die2(Print p) => Die(p, 2);
    [Sprite("Kindling", 60, 60)] static void Die3(Print p) => Die(p, 3);
    [Sprite("Kindling", 60, 60)] static void Die4(Print p) => Die(p, 4);
    [Sprite("Kindling", 60, 60)] static void Die5(Print p) => Die(p, 5);
    [Sprite("Kindling", 60, 60)] static void Die6(Print p) => Die(p, 6);

    static void Die(Print p, int value) => Pieces.Die(p, 30, 30, value, Inks.Warrior.Accent, 50, value * 3 - 10);

    [Sprite("Kindling", 180, 92)]
    static void Twig(Print p)
    {
        Light(p);
        p.Limb("22,66,4 70,54,5 118,46,4 162,24,1 | 74,54,3 96,30,3 110,12,1 | 112,46,3 138,56,2 156,62,1", Bark with { Halo = 4 });
    }

    [Sprite("Kindling", 180, 92)]
    static void Branch(Print p)
    {
        Light(p);
        p.Limb("100,46,7 124,22,5 138,8,2", Bark);
        p.Limb("18,62,12 84,50,11 160,34,8", Bark);
        End(p, 18, 62, 12);
    }

    [Sprite("Kindling", 180, 92)]
    static void Log(Print p)
    {
        Light(p);
        p.Limb("36,54,28 144,42,26", Bark);
        End(p, 36, 54, 27);
    }

    static void Light(Print p)
    {
        p.Inks = Inks.Beast;
        p.Fire = new(20, 140);
    }

    /// <summary>The rings of a tree.</summary>
    static void End(Print p, float x, float y, float radius)
    {
        p.Inked(Shape.Oval(x, y, radius * .62f, radius), PaperEdge, 4);
        p.Flat(Shape.Ring(x, y, radius * .42f, radius * .28f), Ink);
    }
}

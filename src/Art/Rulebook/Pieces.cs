using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Rulebook;

/// <summary>The game's things as plain signs, to explain rules without words.</summary>
static class Pieces
{
    public static readonly SKColor Warrior = Inks.Warrior.Accent, Ranger = Inks.Ranger.Accent, Wizard = Inks.Wizard.Accent;

    /// <summary>A sign, its middle at (x, y).</summary>
    public static void Sign(Print p, SKPath sign, float x, float y, float size, SKColor colour, float halo = 0)
    {
        var shape = sign.Scaled(size / 100).Moved(x - size / 2, y - size / 2);
        if (halo > 0)
            p.Flat(shape, Ink, halo);
        p.Flat(shape, colour);
    }

    /// <summary>A card 84 wide and 116 high, its middle at (x, y), with a sign on it.</summary>
    public static void Card(Print p, float x, float y, SKPath? sign = null, bool hidden = false, SKColor? colour = null, float turn = 0)
    {
        using var _ = p.Place(x, y, 1, turn);
        var card = Shape.Plate(-42, -58, 84, 116, 7, 1.4f, (int)x);
        p.Inked(card, hidden ? Off : colour ?? Paper, 5);
        if (sign != null)
            Sign(p, sign, 0, 0, 56, hidden ? QuietLine : Ink);
    }

    /// <summary>A creature with its health, left, and its attack, right.</summary>
    public static void Creature(Print p, float x, float y, int health, int attack, SKPath? sign = null)
    {
        Card(p, x, y);
        Sign(p, sign ?? Signs.Creature(), x, y - 14, 56, Ink);
        Number(p, Signs.Health(), Blood, x - 27, y + 42, health, Light);
        Number(p, Shape.Closed("50,0* 78,26* 78,98* 22,98* 22,26*"), Light, x + 27, y + 40, attack, Ink);
    }

    /// <summary>A six-sided die, seen from above, that shows a number.</summary>
    public static void Die(Print p, float x, float y, int value, SKColor colour, float size = 50, float turn = -6)
    {
        using var _ = p.Place(x, y, size / 50, turn);
        var die = Shape.Plate(-25, -25, 50, 50, 6, .8f, value + 2);
        p.Inked(die, colour, 4);
        p.Flat(Shape.Gouge(-20, 20, 20, 20, 2.4f), Ink, strength: .6f);
        foreach (var (column, row) in Pips(value))
            p.Flat(Shape.Circle(column * 13, row * 13, 4.6f), Light);
    }

    /// <summary>Where a die is put at the camp, with the value that it needs. Without one it takes any die.</summary>
    public static void Tile(Print p, float x, float y, string value)
    {
        p.Inked(Shape.Plate(x - 38, y - 34, 76, 68, 7, 1.4f, (int)x), Paper, 5);
        if (value == "")
            Sign(p, Signs.Dice(), x, y, 50, Ink);
        else
            p.Flat(Lettering.Word(value, x, y + 20, 60, rough: .4f), Ink);
    }

    /// <summary>An arrow that swings from one point to another; bow tells how far it rises.</summary>
    public static void Arrow(Print p, float x, float y, float toX, float toY, float bow = 0, SKColor? colour = null)
    {
        float middleX = (x + toX) / 2, middleY = (y + toY) / 2 - bow;
        var turn = MathF.Atan2(toY - middleY, toX - middleX) * 180 / MathF.PI;
        var arrow = Shape.Tube($"{x},{y},1 {middleX},{middleY},4 {toX},{toY},5")
            .With(Shape.Closed("-6,-15* 20,0* -6,15* 0,0*").Turned(turn, 0, 0).Moved(toX, toY));
        p.Inked(arrow, colour ?? Amber, 4);
    }

    public static void Fire(Print p, float x, float y, float scale = 1)
    {
        foreach (var side in new[] { -46, 46 })
            p.Flat(Shape.Gouge(x - side * scale, y + 2, x + side * scale, y - 12 * scale, 8 * scale), WindowLine);
        p.Flame(x - 18 * scale, y - 6 * scale, .34f * scale, -12);
        p.Flame(x + 20 * scale, y - 6 * scale, .38f * scale, 10);
        p.Flame(x, y - 2 * scale, .6f * scale);
    }

    public static void Word(Print p, string word, float x, float y, float size, SKColor colour, float halo = 4)
    {
        var letters = Lettering.Word(word, x, y, size, rough: .6f);
        p.Flat(letters, Ink, halo);
        p.Flat(letters, colour);
    }

    static void Number(Print p, SKPath ground, SKColor colour, float x, float y, int value, SKColor ink)
    {
        Sign(p, ground, x, y, 40, colour, 4);
        p.Flat(Lettering.Word($"{value}", x, y + 10, 29, rough: .4f).Grown(.5f), ink);
    }

    static IEnumerable<(int Column, int Row)> Pips(int value)
    {
        if (value % 2 == 1)
            yield return (0, 0);
        if (value > 1)
            foreach (var side in new[] { -1, 1 })
                yield return (side, side);
        if (value > 3)
            foreach (var side in new[] { -1, 1 })
                yield return (side, -side);
        if (value == 6)
            foreach (var side in new[] { -1, 1 })
                yield return (side, 0);
    }
}

using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class HiddenCardFigure
{
    /// <summary>A card that lies face down, 216 wide and 312 high, its middle at (x, y).</summary>
    public static void HiddenCard(this Print p, float x, float y, float scale = 1, float turn = 0)
    {
        using var _ = p.Place(x, y, scale, turn);
        var card = Shape.Plate(-108, -156, 216, 312, 18, 2);
        p.Inked(card, p.Inks.Light, 8);
        p.Flat(Shape.Plate(-92, -140, 184, 280, 12, 2), Ink);
        p.Flat(Signs.Creature().Scaled(1.5f).Moved(-84, -112), Blood);
    }
}

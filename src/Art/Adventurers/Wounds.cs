using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

/// <summary>The three ability cards of an adventurer, side by side: those that are exhausted are red and torn.</summary>
static class Wounds
{
    const string Atlas = "AdventurersAtlas";
    const float Step = 54;

    [Sprite(Atlas, 72, 48, "exhausted_stage1")] static void First(Print p) => Draw(p, 1);
    [Sprite(Atlas, 72, 48, "exhausted_stage2")] static void Second(Print p) => Draw(p, 2);
    [Sprite(Atlas, 72, 48, "exhausted_stage3")] static void Third(Print p) => Draw(p, 3);

    static void Draw(Print p, int exhausted)
    {
        p.Place(4, 4, .4f);
        for (var i = 0; i < 3; i++)
        {
            var x = i * Step;
            var card = Shape.Closed("2,10* 44,8* 46,90* 3,92*").Moved(x, 0);
            if (i < exhausted)
                card = card.Without(Shape.Closed("-4,56* 14,40* 24,56* 50,34* 50,46* 25,70* 13,54* -4,70*").Moved(x, 0));
            p.Flat(card, Ink, 6);
            p.Flat(card, i < exhausted ? Blood : Paper);
        }
    }
}

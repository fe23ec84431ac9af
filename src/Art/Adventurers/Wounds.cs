using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

/// <summary>How many of an adventurer's cards are exhausted: a heart that breaks a little more each time.</summary>
static class Wounds
{
    const string Atlas = "AdventurersAtlas";

    [Sprite(Atlas, 48, 48, "exhausted_stage1")] static void First(Print p) => Draw(p, 1);
    [Sprite(Atlas, 48, 48, "exhausted_stage2")] static void Second(Print p) => Draw(p, 2);
    [Sprite(Atlas, 48, 48, "exhausted_stage3")] static void Third(Print p) => Draw(p, 3);

    static void Draw(Print p, int wounds)
    {
        p.Place(4, 4, .4f);
        var heart = Signs.Health();
        var cuts = Shape.Join(new[] { "34,0,18,70,6", "60,4,40,92,7", "88,8,64,84,6" }.Take(wounds).Select(Shape.Gouges));
        p.Flat(heart, Ink, 8);
        p.Flat(heart.Without(cuts.Grown(2)), wounds == 3 ? Mouth : Blood);
        p.Flat(cuts, Light);
    }
}

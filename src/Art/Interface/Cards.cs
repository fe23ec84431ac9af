using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Interface;

/// <summary>
/// What lies over the picture of a card: the game sets texts and numbers, which change, and gives long texts more room. A creature's and a
/// location's card measure 600 x 840, an ability's 480 x 640.
/// </summary>
static class Cards
{
    const string Atlas = "Gameplay";
    const float Scale = 1.5f;
    static readonly SKColor BossRed = Rgb(0x8E1424);

    [Sprite(Atlas, 600, 840, scale: Scale)] static void CardFrame(Print p) => Frame(p);
    [Sprite(Atlas, 480, 640, scale: Scale)] static void AbilityFrame(Print p) => Frame(p);

    /// <summary>The ink below a picture, which grows downwards. The name stands on its upper part.</summary>
    [Sprite(Atlas, 600, 200, scale: Scale)]
    static void NameStrip(Print p) => p.Flat("-10,22* 150,16* 300,20* 460,15* 610,21* 610,250* -10,250*", Ink);

    /// <summary>A red strip with a toothed edge lies under the name.</summary>
    [Sprite(Atlas, 600, 200, scale: Scale)]
    static void BossStrip(Print p)
    {
        NameStrip(p);
        p.Flat("-10,28* 150,22* 300,26* 460,21* 610,27* 610,96* -10,96*", BossRed);
        p.Flat(Shape.Teeth("0,28 300,26 600,27", 26, -16, .9f, 2, .05f), BossRed);
    }

    /// <summary>The paper for what a card does. It is stretched to any height.</summary>
    [Sprite(Atlas, 566, 136, scale: Scale)]
    static void PowerPaper(Print p) => p.Flat("3,6* 142,2* 302,5* 452,1* 562,5* 564,72* 560,134* 382,131* 182,135* 4,132* 1,72*", Paper);

    /// <summary>A slip of ink with the kind of a creature.</summary>
    [Sprite(Atlas, 240, 52, scale: Scale)]
    static void TagSlip(Print p) => p.Flat("16,5* 120,2* 226,6* 238,27* 224,49* 118,46* 14,50* 2,26*", Ink);

    /// <summary>A label for firewood or creatures in an upper corner of a location; the sign and the number stand on it.</summary>
    [Sprite(Atlas, 192, 106, scale: Scale)]
    static void LocationLabel(Print p)
    {
        var label = Shape.Closed("14,11* 96,8* 177,11* 184,53* 176,96* 96,93* 15,96* 8,53*");
        p.Inked(label, Paper, 6);
    }

    [Sprite(Atlas, 176, 176, scale: Scale)]
    static void HealthBadge(Print p)
    {
        var heart = Shape.Closed("50,98* 20,72 0,46 2,18 22,5 42,9 50,19* 58,9 78,5 98,18 100,46 80,72").Scaled(1.56f).Moved(10, 10);
        p.Inked(heart, Blood, 9);
    }

    /// <summary>A broad sword, point up, with room for its number above the hilt.</summary>
    [Sprite(Atlas, 176, 264, scale: Scale)]
    static void AttackBadge(Print p)
    {
        p.Place(88, 154);
        foreach (var (colour, grow) in new[] { (Ink, 9), (Light, 0) })
        {
            p.Flat("0,-144* 20,-112* 42,-56 50,56* -50,56* -42,-56 -20,-112*", colour, grow);
            p.Flat("-78,72* -70,58* 70,58* 78,72* 62,78* 40,72* -40,72* -62,78*", colour, grow);
            p.Flat("-8,70* 8,70* 9,92* -9,92*", colour, grow);
            p.Flat(Shape.Circle(0, 94, 10), colour, grow);
        }
        p.Flat("0,-124* 5,-100* 3,-58* -3,-58* -5,-100*", Ink);
    }

    [Sprite(Atlas, 600, 840, scale: Scale)]
    static void CardBack(Print p)
    {
        p.Fill(Rgb(0x1B2034));
        p.Lines(Shape.Box(0, 0, 600, 840), (x, y) => MathF.Atan2(y - 420, x - 300) * 380,
            (x, y) => .9f - SKPoint.Distance(new(x, y), new(300, 420)) / 620, 20, (_, _, _) => Inks.Beast.Ground, .3f, 1);
        p.Inked(Shape.Circle(300, 420, 150), BossRed, 10);
        p.Flat(Signs.Creature().Scaled(2.1f).Moved(195, 319), Light);
        Frame(p);
    }

    /// <summary>An amber edge round a card that can be chosen; the picture is 90 wider than the card on each side and 110 higher.</summary>
    [Sprite(Atlas, 780, 1060, scale: 1)]
    static void CardActive(Print p) => Edge(p, Amber);

    /// <summary>A light one, for the card that has the focus among those that can be chosen.</summary>
    [Sprite(Atlas, 780, 1060, scale: 1)]
    static void CardFocus(Print p) => Edge(p, Light);

    /// <summary>The same with rays, for a card that is chosen.</summary>
    [Sprite(Atlas, 780, 1060, scale: 1)]
    static void CardChosen(Print p)
    {
        CardActive(p);
        var random = new Random(4);
        for (float x = 110; x < 690; x += 34)
        {
            AddRay(x, 84, (x - 390) / 700, -1);
            AddRay(x, 976, (x - 390) / 700, 1);
        }
        for (float y = 124; y < 954; y += 34)
        {
            AddRay(64, y, -1, (y - 530) / 900);
            AddRay(716, y, 1, (y - 530) / 900);
        }

        void AddRay(float x, float y, float towardsX, float towardsY)
        {
            var length = 34 + 26 * random.NextSingle();
            p.Flat(Shape.Gouge(x, y, x + towardsX * length, y + towardsY * length, 8), Amber);
        }
    }

    /// <summary>Three bloody cuts over a creature that is hurt.</summary>
    [Sprite(Atlas, 600, 640, scale: 1)]
    static void Wounded(Print p)
    {
        var cuts = Shape.Gouges("470,60,150,420,34,20 560,150,230,520,38,24 380,40,60,330,26,16");
        p.Inked(cuts, Inks.Boss.Accent, 8);
    }

    /// <summary>The stamp on a creature that is defeated.</summary>
    [Sprite(Atlas, 400, 400, scale: 1)]
    static void Dead(Print p)
    {
        var skull = Signs.Defeated().Scaled(3.4f).Moved(30, 30);
        p.Inked(skull, Light, 14);
    }

    static void Edge(Print p, SKColor colour) =>
        p.Flat(Shape.Plate(74, 94, 632, 872, 26, 3, 3).Without(Shape.Plate(92, 112, 596, 836, 22, 2, 4)), colour);

    /// <summary>The block's border of ink with its rounded corners.</summary>
    static void Frame(Print p)
    {
        float right = p.Width, bottom = p.Height;
        var window = Shape.Closed($"""
            13,30* 30,13* {right / 2},11* {right - 30},13* {right - 13},30* {right - 11},{bottom / 2}* {right - 13},{bottom - 30}*
            {right - 30},{bottom - 13}* {right / 2},{bottom - 11}* 30,{bottom - 13}* 13,{bottom - 30}* 11,{bottom / 2}*
            """);
        p.Flat(Shape.Box(-20, -20, right + 40, bottom + 40).Without(window), Ink);
        p.Trim(Shape.Rounded(0, 0, right, bottom, right * .044f));
    }
}

using static Movra.Art.Kit.Palette;

namespace Movra.Art.Interface;

/// <summary>
/// The same clearing on five nights, each worse than the one before: somebody else stands before the moon. Cards and texts lie over the
/// middle, so all that happens does so at the edges and above.
/// </summary>
static class Difficulties
{
    const string Atlas = "MenuAtlas";
    const float Width = 1280, Height = 720, Scale = 1.5f, MoonX = 640, MoonY = 170;

    static readonly Inks
        Dusk = Inks.Land with { Night = Rgb(0x1A172C), Ground = Rgb(0x3C3560), Accent = Amber },
        Green = Inks.Land with { Night = Rgb(0x111C26), Ground = Rgb(0x1E4742), Accent = Rgb(0x6DAE8C) },
        Rust = Inks.Beast with { Ground = Rgb(0x4A2420) };

    [Sprite(Atlas, Width, Height, "bg_difficulty_tutorial", Scale)]
    static void Tutorial(Print p) => Clearing(p, Dusk, eyes: 0, Travellers);

    [Sprite(Atlas, Width, Height, "bg_difficulty_easy", Scale)]
    static void Easy(Print p) => Clearing(p, Inks.Land, eyes: 2, Owl);

    [Sprite(Atlas, Width, Height, "bg_difficulty_normal", Scale)]
    static void Normal(Print p) => Clearing(p, Green, eyes: 9, Wolf);

    [Sprite(Atlas, Width, Height, "bg_difficulty_hard", Scale)]
    static void Hard(Print p) => Clearing(p, Rust, eyes: 22, Dragon);

    [Sprite(Atlas, Width, Height, "bg_difficulty_insane", Scale)]
    static void Insane(Print p) => Clearing(p, Inks.Boss, eyes: 30, Horned);

    static void Clearing(Print p, Inks inks, int eyes, Action<Print> watcher)
    {
        p.Fire = new(Width / 2, Height + 260);
        p.Reach = 900;
        p.Sky(inks, MoonX, MoonY, 130, 560);
        using (p.Place(MoonX, MoonY))
            watcher(p);

        var random = new Random(12);
        foreach (var (foot, height, gain) in new[] { (590f, 200f, 0f), (660f, 330f, .22f), (760f, 520f, .4f) })
            for (float x = -20; x < Width + 40; x += height * .17f)
            {
                var fromMiddle = MathF.Abs(x - Width / 2) / (Width / 2);
                var tall = height * (.35f + .75f * fromMiddle) * (.85f + .3f * random.NextSingle());
                if (fromMiddle < .25f + height / 1400)
                    continue;
                p.Part(Trees.Pine(x + 12 * random.NextSingle(), foot, tall, random.Next()),
                    new Cut { Gain = gain, Rim = gain > 0 ? 1.2f : 0, Accent = inks.Ground, Period = 14, Solid = 1.3f, Halo = 2 });
            }
        Ground(p, inks);
        Eyes(p, eyes);
    }

    static void Ground(Print p, Inks inks)
    {
        var ground = Shape.Closed("-20,760* -20,640 300,606 640,598 980,606 1300,640 1300,760*");
        p.Flat(ground, Ink);
        p.Lines(ground, (x, y) => SKPoint.Distance(new(x, y * 2.4f), new(640, 1900)) + (Noise.At(x * .02f, y * .05f, 9) - .5f) * 16,
            (x, y) => .62f - MathF.Abs(x - 640) / 900 - (700 - y) / 500, 19,
            (_, _, light) => inks.Ground.Towards(inks.Glow, Math.Clamp(light * 1.1f - .1f, 0, .8f)), .4f);
    }

    /// <summary>Ranger, Wizard, Warrior and Rogue set out in the last light of the day.</summary>
    static void Travellers(Print p)
    {
        p.Part("-700,500* -420,300 -200,130 0,92 200,130 420,300 700,500*", new Cut { Gain = .2f, Rim = 1.2f, Bevel = 60 });
        p.Flat("""
            -108,110* -104,50 -92,14 -102,0 -86,-34* -66,0 -74,14 -58,50 -54,110*
            | -52,110* -46,40 -36,4 -58,2* -32,-12 -20,-60* -6,-12 18,0* -6,4 2,40 10,110*
            | 8,110* 10,44 22,14 16,0* 10,-22* 24,-12 40,-12 54,-22* 48,0* 42,14 58,44 58,110*
            | 62,110* 64,60 76,38 54,32* 70,24 72,6 94,6 96,24 112,32* 90,38 104,60 106,110*
            """, Ink);
        // a staff, an axe
        p.Flat(Shape.Tube("14,110,4 20,-66,4").With(Shape.Circle(20, -70, 9)), Ink);
        p.Flat(Shape.Tube("56,70,4 76,-46,4").With(Shape.Closed("66,-44* 90,-58 100,-30* 92,-14* 74,-20*")), Ink);
    }

    static void Owl(Print p)
    {
        p.Flat(Shape.Tube("""
            -700,-20,34 -460,50,22 -240,84,15 0,92,11 130,76,8 230,96,0 | -330,70,12 -280,0,8 -240,-30,0 |
            -140,92,9 -100,140,6 -40,160,0 | 100,80,7 150,40,5 200,30,0
            """), Ink);
        p.Part("0,-84 34,-80 70,-108* 68,-56 66,-10 58,50 30,92 0,104 -30,92 -58,50 -66,-10 -68,-56 -70,-108* -34,-80",
            new Cut { Gain = .4f, Rim = 1.6f, Solid = 1.2f });
        foreach (var side in new[] { -1, 1 })
            p.Eye(EyeKind.Round, side * 26, -44, .54f);
        p.Flat("-8,-34* 8,-34* 0,-10*", Amber, 3);
    }

    /// <summary>It howls on its rock.</summary>
    static void Wolf(Print p)
    {
        p.Part("-330,440* -240,250* -160,200 -110,124* 40,96 130,120* 170,210 250,270* 330,440*",
            new Cut { Gain = .3f, Rim = 1.6f, Bevel = 60, Solid = 1.2f });
        var wolf = Shape.Closed("""
            -70,130* -84,84 -70,30 -30,-20 0,-50 14,-82 8,-112* 30,-100 62,-136 74,-144* 74,-122 60,-96 54,-70 58,-30 54,10 58,60 56,120*
            36,120* 30,66 14,60 -4,90 0,122* -30,124 -90,134 -130,116 -146,84* -116,100 -90,104
            """);
        p.Part(Shape.Fur(wolf, 12, 20, 110, 3, at => at.Y is > -60 and < 70 ? 1 : 0), new Cut { Gain = .3f, Rim = 1.4f, Solid = 1.2f });
    }

    static void Dragon(Print p)
    {
        p.BothSides(0, 0, _ => p.Wing(WingKind.Leather, 20, 60, .68f, 14, gain: .5f));
        var hide = new Cut { Gain = .5f, Rim = 1.6f };
        p.Limb("0,30,40 6,90,44 -10,150,28 20,210,14 70,250,0 | 0,40,36 10,-10,28 0,-60,24", hide);
        p.Part("0,-110 30,-112 60,-150* 56,-96 40,-60 26,-24 0,-6 -26,-24 -40,-60 -56,-96 -60,-150* -30,-112", hide);
        p.Eyes(EyeKind.Glow, 0, -64, 20, .38f, -10);
    }

    static void Horned(Print p)
    {
        p.Place(0, 40);
        var body = Shape.Closed("-330,420* -316,300 -250,196 -140,140 -70,110 0,104 70,110 140,140 250,196 316,300 330,420*");
        p.Part(Shape.Fur(body, 40, 36, 90, 6, at => at.Y < 300 ? 1 : 0),
            new Cut { Gain = .5f, Rim = 1.8f, Solid = 1.3f, Bevel = 70, Period = 16 });
        p.Part("-70,110* -62,30 -58,-30 -34,-74 0,-84 34,-74 58,-30 62,30 70,110 34,168 0,186* -34,168",
            new Cut { Gain = .5f, Rim = 1.6f, Solid = 1.1f });
        foreach (var side in new[] { -1, 1 })
            p.Limb($"{side * 34},-50,24 {side * 100},-62,22 {side * 158},-110,16 {side * 168},-170,9 {side * 140},-222,0",
                new Cut { Period = 14, Rim = 1.6f });
        p.Eyes(EyeKind.Glow, 0, 0, 27, .46f);
    }

    static void Eyes(Print p, int count)
    {
        var random = new Random(5);
        for (var i = 0; i < count; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, x = 640 + side * (330 + 280 * random.NextSingle()), y = 440 + 190 * random.NextSingle();
            var size = .16f + .16f * random.NextSingle();
            p.Eyes(EyeKind.Glow, x, y, 36 * size * 1.6f, size, colour: Palette.Eyes);
        }
    }
}

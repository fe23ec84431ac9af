using static Movra.Art.Kit.Palette;

namespace Movra.Art.Interface;

/// <summary>
/// The same clearing on four nights, each worse than the one before. Cards and texts lie over the middle, so all that happens does so at the
/// edges and above.
/// </summary>
static class Difficulties
{
    const string Atlas = "MenuAtlas";
    const float Width = 1280, Height = 720, Scale = 1.5f;

    [Sprite(Atlas, Width, Height, "bg_difficulty_tutorial", Scale)]
    static void Tutorial(Print p) => Clearing(p, Inks.Land, eyes: 0);

    [Sprite(Atlas, Width, Height, "bg_difficulty_easy", Scale)]
    static void Easy(Print p) => Clearing(p, Inks.Land, eyes: 2);

    [Sprite(Atlas, Width, Height, "bg_difficulty_normal", Scale)]
    static void Normal(Print p) =>
        Clearing(p, Inks.Land with { Night = Rgb(0x111C26), Ground = Rgb(0x1E4742), Accent = Rgb(0x6DAE8C) }, eyes: 9);

    [Sprite(Atlas, Width, Height, "bg_difficulty_hard", Scale)]
    static void Hard(Print p) =>
        Clearing(p, Inks.Beast with { Ground = Rgb(0x4A2420) }, eyes: 22);

    [Sprite(Atlas, Width, Height, "bg_difficulty_insane", Scale)]
    static void Insane(Print p) => Clearing(p, Inks.Boss, eyes: 30, horned: true);

    static void Clearing(Print p, Inks inks, int eyes, bool horned = false)
    {
        const float horizon = 560, moonX = 640, moonY = 170;
        p.Fire = new(Width / 2, Height + 260);
        p.Reach = 900;
        p.Sky(inks, moonX, moonY, 130, horizon);
        if (horned) Watcher(p, moonX, moonY + 40);

        var random = new Random(12);
        foreach (var (foot, height, gain) in new[] { (590f, 200f, 0f), (660f, 330f, .22f), (760f, 520f, .4f) })
            for (float x = -20; x < Width + 40; x += height * .17f)
            {
                float fromMiddle = MathF.Abs(x - Width / 2) / (Width / 2);
                float tall = height * (.35f + .75f * fromMiddle) * (.85f + .3f * random.NextSingle());
                if (fromMiddle < .25f + height / 1400) continue;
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

    /// <summary>Something stands before the moon.</summary>
    static void Watcher(Print p, float x, float y)
    {
        using var _ = p.Place(x, y);
        var body = Shape.Closed("-330,420* -316,300 -250,196 -140,140 -70,110 0,104 70,110 140,140 250,196 316,300 330,420*");
        p.Part(Shape.Fur(body, 40, 36, 90, 6, at => at.Y < 300 ? 1 : 0),
            new Cut { Gain = .5f, Rim = 1.8f, Solid = 1.3f, Bevel = 70, Period = 16 });
        p.Part("-70,110* -62,30 -58,-30 -34,-74 0,-84 34,-74 58,-30 62,30 70,110 34,168 0,186* -34,168",
            new Cut { Gain = .5f, Rim = 1.6f, Solid = 1.1f });
        foreach (int side in new[] { -1, 1 })
            p.Limb($"{side * 34},-50,24 {side * 100},-62,22 {side * 158},-110,16 {side * 168},-170,9 {side * 140},-222,0",
                new Cut { Period = 14, Rim = 1.6f });
        p.Eye(EyeKind.Glow, 27, 0, .46f);
        p.Eye(EyeKind.Glow, -27, 0, .46f, mirror: true);
    }

    static void Eyes(Print p, int count)
    {
        var random = new Random(5);
        for (int i = 0; i < count; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, x = 640 + side * (330 + 280 * random.NextSingle()), y = 440 + 190 * random.NextSingle();
            float size = .16f + .16f * random.NextSingle();
            p.Eye(EyeKind.Glow, x + 36 * size * 1.6f, y, size, colour: Palette.Eyes);
            p.Eye(EyeKind.Glow, x - 36 * size * 1.6f, y, size, mirror: true, colour: Palette.Eyes);
        }
    }
}

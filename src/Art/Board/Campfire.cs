using static Movra.Art.Kit.Palette;

namespace Movra.Art.Board;

/// <summary>The fire in the middle of the camp, cut anew for every moment of its dance.</summary>
static class Campfire
{
    const float Middle = 200, Foot = 470;


    /// <summary>One tongue: where it stands and how high, how wide and how fast it licks.</summary>
    readonly record struct Tongue(float X, float Height, float Width, float Sway, int Beats, float Start);

    static readonly Tongue[] Tongues =
    [
        new(-98, 168, 30, 26, 1, .1f), new(96, 196, 32, 30, 1, .55f), new(-56, 292, 42, 32, 1, .4f),
        new(54, 330, 44, 34, 1, .85f), new(-4, 424, 58, 30, 1, 0),
    ];

    [Frames(12, "Board", 400, 500)]
    static void Flame(Print p, float time)
    {
        float[] sizes = [1, .78f, .54f, .3f];
        var outer = Fire(time, sizes[0]);
        p.Flat(outer, Ink, 5);
        for (var i = 0; i < sizes.Length; i++)
            p.Flat(Fire(time, sizes[i]), Flames[i]);
        foreach (var spark in Sparks(time))
        {
            p.Flat(spark, Ink, 3);
            p.Flat(spark, Flames[2]);
        }
    }

    /// <summary>All tongues over one bed of embers; the inner, hotter ones are the same fire made smaller.</summary>
    static SKPath Fire(float time, float size)
    {
        var bed = Shape.Oval(Middle, Foot - 46, 118, 46);
        return Shape.Join([bed, .. Tongues.Select(tongue => Lick(tongue, time))]).Stretched(size, size * .92f, Middle, Foot - 8);
    }

    static SKPath Lick(Tongue tongue, float time)
    {
        float Wave(float late) => MathF.Sin(MathF.Tau * (time * tongue.Beats + tongue.Start - late));
        var (x, foot, width) = (Middle + tongue.X, Foot - 30, tongue.Width);
        var height = tongue.Height * (.94f + .08f * Wave(.3f));
        var belly = x + tongue.Sway * .35f * Wave(.15f);
        var neck = x + tongue.Sway * .8f * Wave(.3f);
        var tip = x + tongue.Sway * 1.5f * Wave(.45f);
        // an S from the belly over the neck to a tip that curls
        return Shape.Closed($"{x - width},{foot} {belly - width * 1.05f},{foot - height * .26f} {neck - width * .62f},{foot - height * .58f} "
            + $"{(neck + tip) / 2 - width * .34f},{foot - height * .8f} {tip},{foot - height}* "
            + $"{(neck + tip) / 2 + width * .3f},{foot - height * .72f} {neck + width * .74f},{foot - height * .46f} "
            + $"{belly + width * 1.05f},{foot - height * .2f} {x + width},{foot}");
    }

    /// <summary>Sparks rise, each once in a round, and are gone before they come again.</summary>
    static IEnumerable<SKPath> Sparks(float time)
    {
        for (var i = 0; i < 7; i++)
        {
            var age = (time + i * .37f) % 1;
            if (age is < .08f or > .86f)
                continue;
            var x = Middle + (i - 3) * 42 + 16 * MathF.Sin(age * 7 + i);
            var y = Foot - 150 - age * 300;
            var length = 22 * (1 - age);
            yield return Shape.Gouges($"{x},{y},{x + 7 * MathF.Cos(age * 9 + i)},{y - length},{5 * (1.2f - age)}");
        }
    }

    /// <summary>Logs laid crosswise, lit by what burns above them.</summary>
    [Sprite("Board", 400, 150)]
    static void Logs(Print p)
    {
        p.Inks = Inks.Beast;
        p.Fire = new(Middle, -40);
        p.FireHeight = .5f;
        var bark = new Cut { Period = 12, Lift = .1f, Rim = 0, Halo = 5 };
        p.Part(Shape.Tube("64,62,17 200,84,20 330,58,16"), bark with { Angle = 80 });
        p.Part(Shape.Tube("40,108,20 190,92,21 352,116,19"), bark with { Angle = 96 });
        p.Part(Shape.Oval(44, 108, 11, 19), bark with { Fill = PaperEdge, Gain = .5f });
        p.Part(Shape.Oval(348, 116, 11, 18), bark with { Fill = PaperEdge, Gain = .5f });
    }
}

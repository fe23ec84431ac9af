using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class RangerAbilities
{
    [Ability]
    static void LongShot(Print p)
    {
        p.Backdrop(Inks.Ranger, 300, 150, 128);

        // tree tops far below, flight lines
        for (int i = 0; i < 15; i++) p.Flat(Trees.Pine(i * 36 - 10, 430, 90 + 46 * MathF.Abs(MathF.Sin(i * 2.3f)), i), Ink);
        p.Flat(Shape.Gouges("-20,392,190,244,7,5 -10,330,150,226,5,4 60,400,214,290,5,-4"), p.Inks.Glow);

        // the arrow is drawn level, then turned
        SKPath Turned(string points) => Shape.Closed(points).Turned(-33, 240, 200);
        p.Part(Turned("20,191* 410,192* 410,208* 20,209*"), new Cut { Angle = -33, Lift = .24f, Halo = 6, Solid = .8f });
        p.Part(Turned("486,200* 386,154* 404,200*"), new Cut { Lift = .1f, Halo = 6, Rim = 2 });
        p.Part(Turned("486,200* 386,246* 404,200*"), new Cut { Lift = .3f, Halo = 6 });
        var feather = new Cut { Puff = .5f, Halo = 6, Period = 12 };
        p.Part(Turned("44,191* 2,146* 40,150* 48,142* 96,148* 104,140* 116,148* 156,191*"), feather with { Rim = 2.2f, Lift = .12f });
        p.Part(Turned("44,209* 2,254* 40,250* 48,258* 96,252* 104,260* 116,252* 156,209*"), feather with { Lift = .26f, Solid = .85f });
    }

    [Ability]
    static void FarSight(Print p)
    {
        p.Backdrop(Inks.Ranger, 244, 190, 180);
        p.Eye(EyeKind.Wide, 244, 206, 4);
    }

    [Ability]
    static void Slumber(Print p)
    {
        p.Backdrop(Inks.Ranger, 244, 190, 180);
        p.Eye(EyeKind.Shut, 244, 206, 4);
    }
}

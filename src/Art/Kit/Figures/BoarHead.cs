namespace Movra.Art.Kit;

public static class BoarHeadFigure
{
    /// <summary>A boar's head from the front, about 430 wide with its ears and tusks, its eyes a little above (x, y).</summary>
    public static void BoarHead(this Print p, float x, float y, float scale = 1)
    {
        using var _ = p.Place(x, y, scale);
        p.Part("-74,-50* -134,-54 -194,-94 -216,-148* -140,-144 -74,-114 -50,-80*", new Cut { Lift = .14f });
        p.Part("74,-50* 134,-54 194,-94 216,-148* 140,-144 74,-114 50,-80*", new Cut { Rim = 2 });

        p.Part("0,-140 66,-124 116,-64 124,10 100,80 96,170 72,260 0,290 -72,260 -96,170 -100,80 -124,10 -116,-64 -66,-124",
            new Cut { Solid = .8f, Rim = 1.6f, Lift = .06f, Crease = "-50,20 -64,70 -64,120 | 50,20 64,70 64,120" });
        p.Flat("-104,176* -60,200 0,212 60,200 104,176* 84,240 0,266 -84,240", Palette.Mouth);
        p.BothSides(0, 0, mirror => Tusk(p, mirror));

        p.Part("0,60 64,72 98,120 90,176 50,206 0,212 -50,206 -90,176 -98,120 -64,72",
            new Cut { Lift = .44f, Solid = .6f, Bevel = 26, Halo = 6, Rim = 1.6f });
        p.Flat("-60,124 -36,106 -16,124 -20,160 -42,174 -60,156 | 60,124 36,106 16,124 20,160 42,174 60,156", Palette.Ink);
        p.Ink("-50,40 0,52 50,40 | -38,18 0,28 38,18", 8);

        p.Eyes(EyeKind.Slit, 0, -28, 60, .8f, -16);
    }

    static void Tusk(Print p, bool mirror)
    {
        p.Limb("82,200,28 150,210,32 206,152,27 222,60,18 194,-38,0", new Cut { Lift = .34f, Rim = mirror ? 0 : 1.6f, Halo = 6, Bend = 1 });
    }
}

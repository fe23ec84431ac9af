using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

static class Ranger
{
    [Adventurer]
    static void RangerPortrait(Print p)
    {
        p.Backdrop(Inks.Ranger, 236, 190, 160);

        // bow and arrows on the back
        p.Limb("96,20,4 40,90,8 14,200,10 30,330,8 90,440,5", new Cut { Period = 12, Rim = 2 });
        p.Ink("96,20 92,230 90,440", 4, p.Inks.Accent);
        foreach (var (x, y) in new[] { (104, 66), (146, 36) })
        {
            using var _ = p.Place(x, y);
            p.Flat("-3,0* 4,0* 60,200* 52,200*", Ink);
            p.Part("-4,-14* 20,6 26,56* 8,44 -12,52* -18,4", new Cut { Period = 9, Rim = 2.5f, Lift = .1f });
        }

        // face with its eye and mouth
        p.Part("""
            214,130 300,120 322,168 320,196 334,220 352,246 346,256 328,260* 338,272 330,280* 336,290
            326,302 330,320 318,338 290,346 250,330 214,280 200,200
            """, new Cut { Lift = .22f, Solid = .6f });
        p.Flat("268,208* 296,190 325,195* 316,214 290,219", Ink);
        p.Flat("288,207* 302,199 318,200* 310,211 298,213", p.Inks.Light);
        p.Flat("308,198* 315,205 309,213* 302,206", Ink);
        p.Ink("272,188 298,176 328,184", 10);
        p.Ink("308,281 322,279 336,280 | 330,252 338,250 342,246", 5);

        // a lock of hair along the cheek, cloak, hood, clasp
        p.Part("268,120 300,120* 284,168 262,214 258,262 272,306 268,350 240,330 224,260 232,180",
            new Cut { Angle = 82, Bend = .3f, Period = 11, Solid = 1.4f, Halo = 5 });
        p.Part("140,330 230,350 310,366 370,400 420,450 440,500* 40,500* 70,390",
            new Cut { Gain = .7f, Rim = 1.5f, Solid = 1.2f, Crease = "262,380 210,430 170,500", Bend = .4f });
        p.Part("""
            320,166* 322,124 298,82 246,52 184,58 132,100 106,166 104,250 122,320 150,356 220,386 296,392 324,372
            312,344* 266,322 240,276 236,220 258,166 292,142
            """, new Cut { Rim = 1.8f, Solid = 1.1f, Bend = .4f, Period = 14 });
        p.Part("296,366* 318,352 334,372 316,396*", new Cut { Lift = .3f });
    }
}

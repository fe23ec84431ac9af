/*
 * Paints two fairy cards, a wisp among reeds and a moth queen, by laying shapes over a backdrop
 * from back to front. The [Creature] methods fix the order and leave limbs, plants and paired
 * features to helpers that draw on the same Print. MothQueen passes wing, antenna and eye to
 * BothSides, which calls the helper for either side with a mirror flag. Helpers for paired parts
 * measure x outwards from the middle line, whereas the other shapes use plain card coordinates.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Fairies
{
    [Creature]
    static void FenWisp(Print p)
    {
        p.Backdrop(Inks.Undead, 316, 220, 196);

        // a flame that leans over to whisper
        var flame = Shape.Closed("""
            420,4* 430,80 406,130 430,200 500,170* 500,240 484,290 488,330 470,400 420,460 340,500 250,496 170,450 130,370 136,290
            120,220 64,150* 150,160 196,190 220,120 290,90 370,60
            """);
        p.Part(flame, new Cut
        {
            Fill = p.Inks.Ground, Lift = .64f, Solid = .6f, Rim = 0, Halo = 8, Angle = 66, Bend = .5f,
            Crease = "210,230 300,150 410,60 | 484,210 450,260 446,320", CreaseWidth = 9,
        });

        // its laughing face
        using (p.Place(306, 340, 1.06f, -8))
        {
            // The face is drawn around 0,0, which Place puts at 306,340. The using block ends the
            // tilt before reeds and hand are drawn, so those keep card coordinates.
            p.Flat("-128,-60* -70,-66 -20,-8* -50,18 -96,6 | 118,-66* 66,-70 20,-8* 52,16 94,0", Ink);
            p.Flat("-104,-44* -66,-48 -32,-10* -56,4 -86,-4 | 96,-50* 62,-52 32,-10* 56,2 82,-8", Eyes);
            p.Flat(Shape.Oval(-72, -24, 10, 17).With(Shape.Oval(52, -26, 10, 17)), Ink);
            p.Ink("-6,2 -20,34 2,40", 9);
            p.Flat("-104,40* -50,66 0,70 50,62 100,32* 84,96 40,130 -10,136 -60,112", Ink);
            // Teeth go over the black mouth, and the Blood shape after them, low in the opening.
            p.Flat(Shape.Teeth("-92,48 -48,68 0,72 50,64 90,42", 7, 30, .8f, 3, .1f), p.Inks.Light);
            p.Flat("-40,112 -4,96 40,108 20,124 -10,128", Blood);
        }

        // Reeds first, because the beckoning hand passes in front of the stalks on the left.
        Reeds(p);
        Beckon(p);
    }

    /// <summary>Come closer, says its finger.</summary>
    static void Beckon(Print p)
    {
        var spark = new Cut { Lift = .5f, Solid = .5f, Halo = 6, Rim = 1.6f };
        // The bar splits the list into two limbs: an arm that swells to 20 at the hand, and a
        // finger that thins from 11 to 5.
        p.Limb("210,520,12 150,500,16 110,440,20 | 110,420,11 116,370,10 90,340,8 66,352,5", spark);
        p.Part("80,440 84,404 120,396 142,420 136,456 100,466", spark);
        // Three folded fingers, stepped down the palm. For y 412 the points are 120,412, then
        // 88,408, then 76,418, a small hook at the end.
        foreach (var y in new[] { 412, 432, 450 })
            p.Limb($"120,{y},11 88,{y - 4},11 76,{y + 6},9", spark with { Halo = 4 });
    }

    static void Reeds(Print p)
    {
        p.Flat("-20,700* -20,570* 120,548 300,560 480,546 620,566* 620,700*", Ink);
        var leaf = new Cut { Rim = 1.8f, Gain = .8f, Halo = 3 };
        // Lean bends a stalk further the higher it gets. For 40, 150, -10 it runs from 50,700
        // through 40,350 and 30,150 to a point at 20,90, and its thick head from 36,246 to 30,160.
        foreach (var (x, top, lean) in new[] { (40, 150, -10), (150, 320, 14), (470, 340, -8), (556, 190, 8) })
        {
            p.Limb($"{x - lean},700,8 {x},{top + 200},7 {x + lean},{top},6 {x + lean * 2},{top - 60},0", leaf);
            p.Limb($"{x + lean * .4f},{top + 96},17 {x + lean},{top + 10},17", leaf);
        }
        p.Limb("""
            90,700,14 96,560,12 60,440,9 -10,360,0 | 200,700,14 210,560,12 250,470,9 300,430,0 |
            510,700,14 500,580,12 430,500,9 380,480,0
            """, leaf);
    }

    [Creature]
    static void MothQueen(Print p)
    {
        p.Backdrop(Inks.Undead, 300, 186, 176);
        // Nothing disposes this placement within the method, so it also holds for the helpers
        // called below.
        p.Place(18, 38, .94f);
        // Wings and antennae come first, since body, down and face have to cover the places where
        // they join.
        p.BothSides(mirror => Wing(p, mirror));
        p.BothSides(mirror => Antenna(p, mirror));

        // a striped body in a collar of down
        p.Limb("300,480,90 300,600,92 300,740,70", new Cut { Lift = .1f, Period = 22, Solid = 1, Rim = 2, Halo = 6 });
        var down = Shape.Closed("300,400 370,384 460,420 506,500 450,560 300,620 150,560 94,500 140,420 230,384");
        // The last argument weights the fur by position: full below y 470, .3 above, so the collar
        // is shaggy at its hem and short around the face.
        p.Part(Shape.Fur(down, 50, 40, 90, 3, at => at.Y > 470 ? 1 : .3f),
            new Cut { Angle = 88, Bend = .5f, Lift = .14f, Solid = 1, Halo = 6, Rim = 1.8f });

        // a face like a mask: high cheeks, no more chin than a cat
        p.Part("300,132 368,150 400,214 392,290 352,366 316,430 300,440 284,430 248,366 208,290 200,214 232,150",
            new Cut { Lift = .36f, Rim = 1.6f, Halo = 7, Solid = .6f });
        // Only the half from x 300 to the right is blackened, as shade. The eyes come later, or
        // one of them would vanish in it.
        p.Flat("300,190* 366,200 394,230 388,290 350,362 314,426 300,432*", Ink);
        p.BothSides(mirror => MothEye(p, mirror));
        p.Ink("286,328 292,340 304,340", 7);
        p.Flat("268,376* 290,364 300,370 310,364 332,376* 312,396 300,400 288,396", Blood);

        // hair drawn back to a point between the antennae
        p.Part("300,210* 262,190 230,210 208,262* 190,210 206,140 250,104 300,88 350,104 394,140 410,210 392,262* 370,210 338,190",
            new Cut { Angle = 84, Bend = .4f, Solid = 1.1f, Rim = 2, Halo = 5 });
    }

    /// <summary>
    /// Here x counts from the middle of the face: the inner corner at 14 lands at 314 on one side
    /// and 286 on the other, before the queen's own placement applies.
    /// </summary>
    static void MothEye(Print p, bool mirror)
    {
        p.Flat("14,300* 30,252 70,226 100,226* 98,268 70,306 36,316", Ink);
        p.Flat("26,296* 40,260 70,240 88,240* 84,266 62,294 40,304", Eyes);
        p.Flat(Shape.Oval(58, 272, 13, 16).Turned(30, 58, 272), Ink);
    }

    /// <summary>Fore and hind wing with the eyes that frighten birds.</summary>
    static void Wing(Print p, bool mirror)
    {
        // The mirrored side gets a thinner rim and less lift, so the two wings are not lit alike.
        var wing = new Cut { Fill = p.Inks.Ground, Bevel = 50, Solid = .9f, Rim = mirror ? 1.2f : 2, Halo = 7, Lift = mirror ? .06f : .1f };
        p.Part("30,400* 130,390 230,430 262,500 250,570 190,640 120,610 60,560*", wing with { Crease = "60,430 150,480 230,540" });
        p.Part("20,380* 50,250 110,150 190,80 296,30* 286,110 300,170 280,240 286,310 240,400 140,440 50,430*",
            wing with { Crease = "40,350 130,200 280,50 | 50,390 160,330 280,250" });

        // a dark hem, toothed towards the body
        p.Flat("296,30* 286,110 300,170 280,240 286,310 240,400* 236,350* 252,310 214,300* 248,240 212,210* 262,170 226,130* 258,110", Ink);
        // Each spot is a stack of shrinking shapes. At size 1.2 the half widths are 60, 49.2 and
        // 36, and a glint of radius 10.8 sits up and to one side of the centre.
        foreach (var (x, y, size) in new[] { (166, 252, 1.2f), (166, 510, .8f) })
        {
            p.Flat(Shape.Oval(x, y, 50 * size, 44 * size), Ink);
            p.Flat(Shape.Oval(x, y, 41 * size, 35 * size), p.Inks.Light);
            p.Flat(Shape.Oval(x - 4, y, 30 * size, 28 * size), Ink);
            p.Flat(Shape.Circle(x - 10 * size, y - 8 * size, 9 * size), p.Inks.Accent);
        }
    }

    /// <summary>A feather that curls outwards.</summary>
    static void Antenna(Print p, bool mirror)
    {
        // Barbs and stem share this list. The stem is drawn second and hides the roots of the
        // barbs.
        const string stem = "16,110,9 34,60,9 80,24,8 140,20,6 176,50,0";
        p.Part(Shape.Fur(Shape.Tube(stem), 44, 15, mirror ? -110 : -70, 4), new Cut { Lift = .14f, Rim = 2 });
        p.Limb(stem, new Cut { Lift = .3f, Halo = 2, Period = 10 });
    }
}

using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

static class Wizard
{
    [Adventurer]
    static void WizardPortrait(Print p)
    {
        p.Backdrop(Inks.Wizard, 230, 176, 160);

        // robe
        p.Part("30,500* 60,400 130,340 230,320 320,350 380,420 400,500*",
            new Cut { Gain = .7f, Rim = 1.6f, Solid = 1.2f, Bend = .4f, Crease = "160,350 150,420 120,490" });

        // face: brow, nose, cheek, eye
        p.Part("206,180 300,180 322,196 324,216 338,238 360,260 376,282 364,294 340,290* 326,306 270,330 214,300",
            new Cut { Lift = .24f, Solid = .6f });
        p.Flat("262,226* 290,206 324,214* 314,238 284,242", Ink);
        p.Flat("288,226* 304,216 319,219* 308,232 295,233", p.Inks.Light);
        p.Flat("309,217 314,224 309,232 304,224", Ink);
        p.Ink("262,250 282,262 296,282 | 334,290 342,278 356,276", 6);

        // beard and moustache
        var beard = Shape.Closed("216,240 236,290 290,296 330,292 350,304 346,330 352,380 330,440 300,500* 220,500* 196,420 190,330 200,270");
        p.Part(Shape.Fur(beard, 24, 26, 75, 3, at => at.X > 300 ? 1 : .3f), new Cut { Angle = 84, Bend = .25f, Lift = .2f, Solid = 1.5f });
        p.Part("330,282* 350,292 368,316 376,350* 340,336 306,318 262,322* 290,292",
            new Cut { Lift = .2f, Period = 10, Halo = 5, Solid = .9f });

        // hat
        p.Part("196,190* 206,120 176,70 110,44 60,62* 90,14 170,-4 250,30 296,100 326,184*",
            new Cut { Rim = 1.8f, Solid = 1, Bend = .4f, Crease = "200,112 240,106 276,90" });
        p.Part("70,214* 130,186 230,170 330,166 420,186* 350,208 250,216 150,222", new Cut { Angle = 90, Lift = .16f, Rim = 1.6f });

        // staff with its light, and the hand that holds it
        p.Limb("424,520,11 420,440,10 428,360,10 426,320,9", new Cut { Lift = .1f });
        var star = Shape.Closed("""
            420,196* 432,244* 462,222* 448,258* 488,268* 448,280* 462,314* 432,294*
            420,340* 408,294* 378,314* 392,280* 352,268* 392,258* 378,222* 408,244*
            """).Scaled(.74f, 420, 268).Moved(8, 22);
        p.Flat(star, Ink, 6);
        p.Flat(star, Rgb(0xF6A23E));
        p.Flat(Shape.Circle(428, 290, 17), p.Inks.Light);
        p.Part("388,410 408,394 446,396 458,414 456,454 430,468 398,462 384,438",
            new Cut { Halo = 5, Lift = .1f, Crease = "386,414 420,416 458,414 | 384,436 420,438 458,436" });
    }
}

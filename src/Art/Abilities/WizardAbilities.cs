using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class WizardAbilities
{
    [Ability]
    static void Shockbolt(Print p)
    {
        p.Backdrop(Inks.Wizard, 320, 140, 122);

        // lightning: halo, body, core, two branches
        var bolt = Shape.Closed("150,214* 226,150* 206,138* 300,66* 286,56* 400,-20* 470,-20* 350,82* 376,92* 268,170* 290,182* 172,262*");
        p.Flat(bolt, Ink, 10);
        p.Flat(bolt, Rgb(0xF6B24E), 3);
        p.Flat(bolt, p.Inks.Light);
        var branches = Shape.Closed("""
            262,168* 330,196* 322,208* 420,250* 308,222* 314,208* 250,182*
            | 214,150* 176,96* 190,92* 150,20* 206,84* 192,90* 232,140*
            """);
        p.Flat(branches, Ink, 7);
        p.Flat(branches, p.Inks.Light);

        p.Hand(HandPose.Open, 130, 320);

        // sleeve and its hem
        p.Part("-40,440* -30,330 30,300 70,296 128,340 170,376* 150,400 130,460*",
            new Cut { Gain = .8f, Rim = 2, Bend = .4f, Solid = 1.1f, Crease = "40,304 60,360 50,440 | 90,320 110,370 110,440" });
        p.Part("34,296* 62,276 130,316 190,372* 176,392 110,344 50,312", new Cut { Glow = p.Inks.Accent, Lift = .2f, Rim = 2 });
    }
}

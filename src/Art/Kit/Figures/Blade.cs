namespace Movra.Art.Kit;

public enum BladeKind { Sword, Dagger, Axe, Spear, Scythe }

public static class BladeFigure
{
    static readonly Cut Shaft = new() { Period = 12, Lift = .06f, Rim = 1.6f };
    static readonly Cut Guard = Shaft with { Lift = .2f };
    // steel has no soft light: one half is bright, the other black with a cold edge
    static readonly Cut Bright = new() { Puff = .3f, Lift = .5f, Solid = .5f, Rim = 0, Halo = 5 };
    static readonly Cut Dark = new() { Puff = .6f, Gain = .3f, Rim = 2.2f, Halo = 5 };

    /// <summary>A weapon that points up, gripped at (x, y): a sword is 360 long, a dagger 230, the others 400.</summary>
    public static void Blade(this Print p, BladeKind kind, float x, float y, float scale = 1, float turn = 0, bool mirror = false)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        switch (kind)
        {
            case BladeKind.Sword:
                Hilted(p, grip: "0,56,10 0,-36,10", pommel: Shape.Circle(0, 68, 18), leftHalf: "1,-50* -30,-50* -24,-226* 1,-290*",
                    guard: "-80,-62* -30,-50 30,-50 80,-62* 74,-28* 30,-30 -30,-30 -74,-28*");
                break;
            case BladeKind.Dagger:
                Hilted(p, grip: "0,50,10 0,-30,10", pommel: Shape.Circle(0, 60, 15), leftHalf: "1,-40* -27,-40* -29,-100 1,-172*",
                    guard: "-52,-50* 0,-40 52,-50* 46,-22* 0,-24 -46,-22*");
                break;
            case BladeKind.Axe:
                p.Limb("0,150,12 4,20,11 -2,-120,12 0,-232,11", Shaft);
                p.Part("14,-200* 58,-168* 14,-138*", Dark);
                p.Part("-12,-206* -50,-208 -100,-256* -112,-172 -92,-80* -54,-124 -12,-132*", Dark);
                p.Part("-96,-262* -150,-176 -88,-74* -108,-170", Bright);
                break;
            case BladeKind.Spear:
                p.Limb("0,160,10 2,0,9 0,-170,9", Shaft);
                TwoEdges(p, "1,-146* -14,-150* -42,-192 1,-280*");
                break;
            case BladeKind.Scythe:
                p.Limb("20,170,11 0,40,10 -6,-100,10 14,-226,11", Shaft);
                p.Part("36,-232* -40,-252 -150,-226 -246,-96* -140,-184 -40,-206 36,-194*", Dark);
                p.Part("30,-200* -40,-214 -144,-194 -246,-96* -136,-166 -40,-184 30,-180*", Bright);
                break;
        }
    }

    static void Hilted(Print p, string grip, SKPath pommel, string leftHalf, string guard)
    {
        p.Limb(grip, Shaft);
        p.Part(pommel, Shaft);
        TwoEdges(p, leftHalf);
        p.Part(guard, Guard);
    }

    static void TwoEdges(Print p, string leftHalf)
    {
        SKPath left = Shape.Closed(leftHalf), right = left.Stretched(-1, 1);
        var litFromLeft = p.FireFromHere.X < 0;
        p.Part(litFromLeft ? right : left, Dark);
        p.Part(litFromLeft ? left : right, Bright);
    }
}

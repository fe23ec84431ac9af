namespace Movra.Art.Sound;

/// <summary>Bone dice in a wooden cup, and then on the trodden earth beside the fire.</summary>
static class DiceSounds
{
    const double CupPitch = 560, SwingSeconds = .17;

    public static StereoWave ShakeOne() => Shake(2, 2, new Chance(31)).AsEffect(Loud.Board - 1);
    public static StereoWave ShakeMany() => Shake(7, 3, new Chance(32)).AsEffect(Loud.Deed - 1);
    public static StereoWave RollOne() => Roll(2, new Chance(33)).AsEffect(Loud.Board);
    public static StereoWave RollMany() => Roll(9, new Chance(34)).AsEffect(Loud.Deed);

    /// <summary>At the end of each swing the dice run into the wall of the cup, one after another, and tumble on until the next.</summary>
    static StereoWave Shake(int dice, int swings, Chance chance)
    {
        var stage = new Stage(swings * SwingSeconds + .12, Reverb.Clearing);
        for (int swing = 0; swing < swings; swing++)
            for (int die = 0; die < dice; die++)
            {
                double at = (swing + .1) * SwingSeconds + Math.Abs(chance.Spread() * chance.Next()) * .06;
                double force = chance.Between(.5, 1) * (swing % 2 == 0 ? 1 : .8);
                Hit(at, force);
                Hit(at + chance.Between(.03, .09), force * chance.Between(.15, .4));
            }
        return stage.Listen();

        void Hit(double at, double force) => stage
            .Put(Struck.Log(CupPitch * chance.Between(.97, 1.03)).Strike(force, .8, chance), at, 1, chance.Spread() * .15, .12)
            .Put(Struck.Bone(chance.Between(1500, 2100)).Strike(force, .4, chance), at, .6, chance.Spread() * .15, .12);
    }

    /// <summary>Each die falls, bounces lower and lower, and rocks until it lies on a face.</summary>
    static StereoWave Roll(int dice, Chance chance)
    {
        var stage = new Stage(2.6, Reverb.Clearing);
        for (int die = 0; die < dice; die++)
        {
            double bone = chance.Between(1350, 2100), side = chance.Between(-.5, .5);
            double at = .01 + .05 * die * chance.Between(.5, 1.2), force = chance.Between(.7, 1), flight = chance.Between(.15, .23);
            while (force > .035)
            {
                Land(at, force, bone, side);
                if (chance.Next() < .45) Land(at + chance.Between(.012, .03), force * .4, bone, side);
                at += flight * chance.Between(.85, 1.15);
                flight = Math.Max(.035, flight * chance.Between(.66, .84));
                force *= chance.Between(.55, .76);
                side = Math.Clamp(side * 1.08, -.8, .8);
            }
        }
        return stage.Listen();

        void Land(double at, double force, double bone, double side) => stage
            .Put(Struck.Earth(chance.Between(170, 240)).Strike(force, 3, chance), at, .6, side)
            .Put(Struck.Wood(chance.Between(520, 700)).Strike(force, .9, chance), at, .6, side)
            .Put(Struck.Bone(bone).Strike(force, .5 - .15 * force, chance), at, .9, side);
    }
}

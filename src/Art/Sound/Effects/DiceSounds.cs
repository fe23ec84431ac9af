namespace Movra.Art.Sound;

/// <summary>Bone dice in a wooden cup, and then on a board covered with hide.</summary>
static class DiceSounds
{
    const double SwingSeconds = .17;

    public static StereoWave ShakeOne() => Shake(2, 2, new Chance(31)).AsEffect(Loud.Board - 1);
    public static StereoWave ShakeMany(Chance chance) => Shake(7, 3, chance).AsEffect(Loud.Deed - 1);
    public static StereoWave RollOne(Chance chance) => Roll(2, chance).AsEffect(Loud.Board);
    public static StereoWave RollMany(Chance chance) => Roll(9, chance).AsEffect(Loud.Deed);

    /// <summary>A die is taken up: it tips on its edge, and knocks against its neighbour as it leaves the board.</summary>
    public static StereoWave Take(Chance chance) => new Stage(.5, Reverb.Clearing)
        .Put(Struck.Cup(chance.Between(480, 560)).Strike(.5, .9, chance), 0, .7, -.05, .15)
        .Put(Struck.Die(chance.Between(2000, 2500)).Strike(.6, .4, chance), 0, 1, -.05, .15)
        .Put(Struck.Cup(chance.Between(900, 1000)).Strike(.6, .5, chance), chance.Between(.09, .11), .7, .1, .15)
        .Put(Struck.Die(chance.Between(2700, 3200)).Strike(.7, .3, chance), .1, 1, .1, .15)
        .Listen().AsEffect(Loud.Touch + 2);

    /// <summary>At the end of each swing the dice run into the wall of the cup and into each other, and tumble on until the next.</summary>
    static StereoWave Shake(int dice, int swings, Chance chance)
    {
        const int Knocks = 5;
        var stage = new Stage(swings * SwingSeconds + .12, Reverb.Clearing);
        for (var swing = 0; swing < swings; swing++)
            for (var die = 0; die < dice; die++)
            {
                double at = (swing + .1) * SwingSeconds + .02 * chance.Next(), force = chance.Between(.6, 1);
                for (var knock = 0; knock < Knocks; knock++, at += chance.Between(.008, .04), force *= chance.Between(.4, .8))
                {
                    var side = chance.Spread() * .2;
                    stage.Put(Struck.Die(chance.Between(1900, 3600)).Strike(force, .3, chance), at, .8, side, .12)
                        .Put(Struck.Cup(chance.Between(620, 760)).Strike(force, .7, chance), at, .45, side, .12);
                }
            }
        return stage.Listen();
    }

    /// <summary>Each die falls, bounces lower and lower, and rocks until it lies on a face.</summary>
    static StereoWave Roll(int dice, Chance chance)
    {
        const double LongestFlight = .2, Rest = .09;
        var stage = new Stage(2.6, Reverb.Clearing);
        for (var die = 0; die < dice; die++)
        {
            double bone = chance.Between(1900, 3300), side = chance.Between(-.5, .5), at = .01 + .05 * die * chance.Between(.5, 1.2);
            for (var speed = chance.Between(.75, 1); speed > Rest; speed *= chance.Between(.58, .84))
            {
                Land(at, speed, bone, side);
                if (chance.Next() < .5)
                    Land(at + chance.Between(.008, .025), speed * .45, bone, side);
                at += LongestFlight * speed * chance.Between(.85, 1.15);
                side *= 1.08;
            }
        }
        return stage.Listen();

        void Land(double at, double force, double bone, double side) => stage
            .Put(Struck.Earth(chance.Between(170, 230)).Strike(force, 3, chance), at, .3, side)
            .Put(Struck.Cup(chance.Between(430, 620)).Strike(force, .8, chance), at, .5, side)
            .Put(Struck.Die(bone).Strike(force, .45 - .2 * force, chance), at, 1.2, side);
    }
}

namespace Movra.Art.Sound;

/// <summary>What the interface answers to a touch: small pieces of wood, hide and bone, close to the ear.</summary>
static class TouchSounds
{
    public static StereoWave Click(Chance chance) => Near(.3)
        .Put(Struck.Wood(690).Strike(.8, .9, chance))
        .Put(Struck.Die(2300).Strike(.45, .5, chance), .001)
        .Listen().AsEffect(Loud.Touch);

    public static StereoWave HardClick(Chance chance) => Near(.5)
        .Put(Struck.Log(310).Strike(1, 1.3, chance))
        .Put(Struck.Wood(620).Strike(.5, .8, chance), .001)
        .Put(Struck.Earth(150).Strike(.8, 4, chance), .004)
        .Listen().AsEffect(Loud.Board);

    /// <summary>Two dry taps on a locked chest, the second lower: nothing moves.</summary>
    public static StereoWave InactiveClick()
    {
        var chance = new Chance(13);
        var stage = Near(.4);
        foreach (var (at, pitch, force) in new[] { (0.0, 392.0, .9), (.085, 330.0, .8) })
            stage.Put(Struck.Cup(pitch).Strike(force, 1.2, chance), at)
                .Put(Struck.Bone(pitch * 3).Strike(force, .6, chance), at, .7);
        return stage.Listen().AsEffect(Loud.Touch + 2);
    }

    /// <summary>A fingertip on bone.</summary>
    public static StereoWave Focus(Chance chance) => Near(.2)
        .Put(Struck.Bone(1750).Strike(.6, .5, chance))
        .Put(Struck.Wood(880).Strike(.3, 1, chance))
        .Listen().AsEffect(Loud.Touch - 1);

    public static StereoWave PopupShow()
    {
        var chance = new Chance(15);
        return Near(.5)
            .Put(Air.Rustle(.16, 500, 1700, chance), gain: .5)
            .Put(Struck.Wood(520).Strike(.7, 1.3, chance), .105)
            .Put(Struck.Log(392).Strike(.4, 1.6, chance), .108)
            .Listen().AsEffect(Loud.Touch + 2);
    }

    public static StereoWave PopupHide()
    {
        var chance = new Chance(16);
        return Near(.5)
            .Put(Struck.Wood(660).Strike(.5, 1.1, chance))
            .Put(Air.Rustle(.17, 1700, 500, chance), .01, .5)
            .Listen().AsEffect(Loud.Touch + 1);
    }

    public static StereoWave PopupClose()
    {
        var chance = new Chance(17);
        return Near(.5)
            .Put(Air.Rustle(.12, 1500, 600, chance), gain: .9)
            .Put(Struck.Wood(440).Strike(.8, 1, chance), .08)
            .Listen().AsEffect(Loud.Touch + 2);
    }

    /// <summary>A hide is rolled out on the table.</summary>
    public static StereoWave WindowShow()
    {
        var chance = new Chance(18);
        return Near(.8)
            .Put(Air.Rustle(.3, 380, 1500, chance), gain: .6, side: -.15)
            .Put(Struck.Cup(300).Strike(.7, 1.6, chance), .2)
            .Put(Struck.Wood(470).Strike(.3, 1.4, chance), .205, side: .15)
            .Listen().AsEffect(Loud.Touch + 3);
    }

    public static StereoWave WindowHide()
    {
        var chance = new Chance(19);
        return Near(.8)
            .Put(Struck.Cup(340).Strike(.45, 1.8, chance))
            .Put(Air.Rustle(.28, 1400, 330, chance), .015, .5, .1)
            .Listen().AsEffect(Loud.Touch + 1);
    }

    public static StereoWave WindowReplace()
    {
        var chance = new Chance(20);
        return Near(.8)
            .Put(Air.Rustle(.17, 1200, 600, chance), gain: .6, side: .2)
            .Put(Air.Rustle(.2, 500, 1500, chance), .12, .6, -.2)
            .Put(Struck.Cup(320).Strike(.6, 1.6, chance), .25)
            .Listen().AsEffect(Loud.Touch + 2);
    }

    static Stage Near(double seconds) => new(seconds, new Reverb(.18, .22, 3600));
}

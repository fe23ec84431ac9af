namespace Movra.Art.Sound;

/// <summary>A musician and where they sit: -1 left to 1 right, 0 close to 1 far away.</summary>
/// <param name="Ring">How many seconds the player lets a note ring on beyond its written length.</param>
/// <param name="Octaves">How much higher the instrument sounds than its part is written.</param>
public sealed record Player(Instrument Instrument, double Gain, double Side = 0, double Distance = .3, double Ring = 0, int Octaves = 0)
{
    public static readonly Player Lyre = new(new PluckedString(3, .55), .75, -.25, .32, 1.6);
    public static readonly Player LowLyre = new(new PluckedString(2.2, .8), .7, .1, .25, .5);
    public static readonly Player Flute = new(new BoneFlute(), .66, .3, .5);
    public static readonly Player HighFlute = Flute with { Gain = .55, Octaves = 1 };
    public static readonly Player Cello = new(new BowedStrings(1, .14, .85), .35, .15, .35);
    public static readonly Player Strings = new(new BowedStrings(3, .55), .27, 0, .5);
    public static readonly Player Bars = new(new WoodBars(), .8, .35, .35);
    public static readonly Player Drum = new(new SkinDrum(1), .85, 0, .3);
    public static readonly Player Bones = new(new Clappers(), 1.7, -.5, .5);
    public static readonly Player Log = new(new LogDrum(), 1.3, .45, .42);
}

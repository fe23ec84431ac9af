namespace Movra.Art.Kit;

/// <summary>How one part of a figure is carved. The defaults suit a body; most parts change two or three of them.</summary>
public sealed record Cut
{
    /// <summary>Direction of the cuts in degrees, 0 = level, 90 = upright. Left out, they run towards the fire, which is nearly always
    /// right; set it for hair, beards and fur that must flow.</summary>
    public float? Angle { get; init; }
    /// <summary>Middle line "x,y x,y" of a neck, horn, tail, finger or bone: the cuts ring the form.</summary>
    public string? Along { get; init; }
    /// <summary>How far cuts wrap round the form: .8 flesh and horn, .4 cloth, .25 hair.</summary>
    public float Bend { get; init; } = .8f;
    /// <summary>Distance of the cuts: 13-16 on cards, 9-11 for small parts, never below 9.</summary>
    public float Period { get; init; } = 13;

    /// <summary>How round the part is: 1 = a cushion, .3 = nearly flat.</summary>
    public float Puff { get; init; } = 1;
    /// <summary>For flat things such as cloaks and plates: width of the rounded border, 40-70. 0 = one bulge.</summary>
    public float Bevel { get; init; }
    /// <summary>Lines "x,y x,y | x,y x,y" that press folds into the form. At most three a part, one or two in cloth.</summary>
    public string? Crease { get; init; }
    public float CreaseWidth { get; init; } = 5;

    /// <summary>Strength of the firelight: 1 heads, .6-.8 bodies and clothes, 0 what must stay black.</summary>
    public float Gain { get; init; } = 1;
    /// <summary>Lets the light reach further round: 0 bodies, .1 far sides, .2 faces, .34 pale faces and bone.</summary>
    public float Lift { get; init; }
    /// <summary>Tone from which the light is clean, without lines: .6 skin, .8 hide, 1-1.4 cloth and fur.</summary>
    public float Solid { get; init; } = .62f;
    /// <summary>Width of the cold rim: 1 usual, 1.5-2 where black meets a dark sky, 0 none.</summary>
    public float Rim { get; init; } = 1;
    /// <summary>Ink line round the part: 4, 2-3 inside a face, 5-6 where a lit part lies on a lit part.</summary>
    public float Halo { get; init; } = 4;

    /// <summary>Colours other than those of the print's inks.</summary>
    public SKColor? Fill { get; init; }
    public SKColor? Light { get; init; }
    public SKColor? Glow { get; init; }
    public SKColor? Accent { get; init; }
}

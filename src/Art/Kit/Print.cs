using System.Numerics;

namespace Movra.Art.Kit;

/// <summary>
/// A woodcut in the making. Draw from back to front: Part for lit forms, Flat for flat colours, Ink for lines. Whatever stays undrawn is
/// transparent.
/// </summary>
public sealed partial class Print
{
    /// <summary>Red, green, blue and cover, each 0 to 255; the colours are already weakened by the cover.</summary>
    readonly Vector4[] _pixels;
    readonly int _columns, _rows;
    SKMatrix _place = SKMatrix.Identity;

    /// <param name="scale">Pixels for one unit. Drawings measure in units, whatever the scale.</param>
    public Print(float width, float height, float scale = 1)
    {
        (Width, Height, Scale) = (width, height, scale);
        _columns = (int)(width * scale);
        _rows = (int)(height * scale);
        _pixels = new Vector4[_columns * _rows];
        Fire = new SKPoint(-.15f * width, height);
    }

    public float Width { get; }
    public float Height { get; }
    public float Scale { get; }
    public float Middle => Width / 2;

    public Inks Inks { get; set; } = Inks.Beast;
    /// <summary>Where the fire burns. Every cut of light comes from there.</summary>
    public SKPoint Fire { get; set; }
    /// <summary>How far the fire stands before the picture: 0 lights edges only, 1 lights from the front.</summary>
    public float FireHeight { get; set; } = .42f;
    /// <summary>Distance at which the firelight has lost half its strength.</summary>
    public float Reach { get; set; } = 900;
    /// <summary>The side from which the cold rim light comes.</summary>
    public SKPoint Cold { get; set; } = new(.8f, -.6f);

    internal SKMatrix ToPixels => SKMatrix.CreateScale(Scale, Scale).PreConcat(_place);
    internal SKRectI Pixels => new(0, 0, _columns, _rows);

    SKPath Page => Shape.Box(0, 0, Width, Height);

    public void Fill(SKColor colour) => Array.Fill(_pixels, Tone(colour));

    /// <param name="grow">Makes the shape wider by this on all sides, for edges and outlines.</param>
    public void Flat(string closed, SKColor colour, float grow = 0, float strength = 1) =>
        Flat(Shape.Closed(closed), colour, grow, strength);

    public void Flat(SKPath shape, SKColor colour, float grow = 0, float strength = 1)
    {
        var mask = new Mask(this, shape, grow);
        var tone = Tone(colour);
        mask.ForEach((x, y, cover) => Mix(x, y, tone, cover * strength));
    }

    /// <summary>A flat colour with an ink line round it.</summary>
    public void Inked(string closed, SKColor colour, float edge) => Inked(Shape.Closed(closed), colour, edge);

    public void Inked(SKPath shape, SKColor colour, float edge)
    {
        Flat(shape, Inks.Ink, edge);
        Flat(shape, colour);
    }

    /// <summary>Ink lines, thick in the middle: brows, wrinkles, lips. Several are separated by |.</summary>
    public void Ink(string lines, float width, SKColor? colour = null)
    {
        foreach (var line in lines.Split('|'))
            Flat(Shape.Stroke(line, width), colour ?? Inks.Ink);
    }

    /// <summary>Cuts away whatever lies outside a shape.</summary>
    public void Trim(SKPath shape) => new Mask(this, Page.Without(shape)).ForEach((x, y, cover) => Mix(x, y, default, cover));

    /// <summary>
    /// Draws everything that follows at (x, y), larger or smaller, turned and mirrored: to settle a finished figure in its frame or, inside
    /// a "using", to set a figure with coordinates of its own into a picture.
    /// </summary>
    public IDisposable Place(float x, float y, float scale = 1, float turn = 0, bool mirror = false)
    {
        var before = _place;
        _place = _place.PreConcat(SKMatrix.CreateTranslation(x, y))
            .PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale(mirror ? -scale : scale, scale));
        return new Placed(() => _place = before);
    }

    /// <summary>Where the fire burns as seen by whatever is drawn now, which <see cref="Place"/> may have moved and turned.</summary>
    public SKPoint FireFromHere => _place.Invert().MapPoint(Fire);

    sealed record Placed(Action Undo) : IDisposable
    {
        public void Dispose() => Undo();
    }

    void Mix(int x, int y, Vector4 tone, float share)
    {
        ref var pixel = ref _pixels[y * _columns + x];
        pixel += (tone - pixel) * share;
    }

    static Vector4 Tone(SKColor colour) => new(colour.Red, colour.Green, colour.Blue, 255);
}

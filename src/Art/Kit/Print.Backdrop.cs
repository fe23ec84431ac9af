namespace Movra.Art.Kit;

public sealed partial class Print
{
    /// <summary>
    /// The air behind a figure: rays from the fire that thin out into the night, and the moon behind the most telling shape.
    /// </summary>
    public void Backdrop(Inks inks, float moonX, float moonY, float moonRadius)
    {
        const float reach = 700, period = 15;
        Inks = inks;
        Fill(inks.Night);
        Lines(Page, (x, y) => MathF.Atan2(y - Fire.Y, x - Fire.X) * 420, (x, y) => 1.2f - FromFire(x, y) / reach * .8f, period,
            (x, y, _) => inks.Ground.Towards(inks.Night, Math.Clamp((FromFire(x, y) - 330) / 520, 0, .62f)), .16f, .93f);
        if (moonRadius <= 0)
            return;

        var moon = Shape.Circle(moonX, moonY, moonRadius);
        Flat(moon, inks.Night, 9);
        Flat(moon, inks.Accent);
        Lines(moon, (x, y) => y + (Noise.At(x * .008f, y * .02f, 6) - .5f) * 26, (x, y) => .15f + (y - moonY) / moonRadius * .55f,
            period * 1.05f, (_, _, _) => inks.Ground, .5f, .95f);

        float FromFire(float x, float y) => SKPoint.Distance(new SKPoint(x, y), Fire);
    }
}

namespace Movra.Art.Kit;

public sealed partial class Print
{
    /// <summary>A sky of drifting lines for a landscape, lighter towards the horizon, with the moon in its ring.</summary>
    /// <param name="horizon">The height at which the sky is brightest.</param>
    public void Sky(Inks inks, float moonX, float moonY, float moonRadius, float horizon)
    {
        const float period = 15;
        Inks = inks;
        Fill(inks.Night);
        Lines(Page, (x, y) => y + 22 * MathF.Sin(x * .011f + y * .006f) + (Noise.At(x * .006f, y * .02f, 5) - .5f) * 46, Brightness, period,
            (_, _, _) => inks.Ground, .35f, .97f);

        var moon = Shape.Circle(moonX, moonY, moonRadius);
        Flat(moon, inks.Night, 8);
        Flat(moon, inks.Accent);
        Lines(moon, (x, y) => y + (Noise.At(x * .01f, y * .02f, 8) - .5f) * 30, (_, y) => (y - moonY) / moonRadius * .5f, period,
            (_, _, _) => inks.Accent.Towards(inks.Ground, .55f), .5f, .95f);

        float Brightness(float x, float y)
        {
            var fromMoon = SKPoint.Distance(new SKPoint(x, y), new SKPoint(moonX, moonY));
            return .06f + .75f * MathF.Max(0, y / horizon) + .55f * MathF.Max(0, 1 - fromMoon / (moonRadius * 2.6f));
        }
    }
}

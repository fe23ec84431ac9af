namespace Movra.Art.Kit;

public sealed partial class Print
{
    /// <summary>A neck, horn, finger or bone: points "x,y,radius" along its middle, with cuts that ring the form.</summary>
    public void Limb(string points, Cut? cut = null) => Part(Shape.Tube(points), (cut ?? new()) with { Along = Shape.MiddleOf(points) });
}

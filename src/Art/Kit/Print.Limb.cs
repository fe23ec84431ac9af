namespace Movra.Art.Kit;

public sealed partial class Print
{
    /// <summary>
    /// A neck, horn, finger or bone: points "x,y,radius" along its middle, with cuts that ring the form. Several are separated by |.
    /// </summary>
    public void Limb(string points, Cut? cut = null)
    {
        foreach (var limb in points.Split('|'))
            Part(Shape.Tube(limb), (cut ?? new()) with { Along = Shape.MiddleOf(limb) });
    }
}

namespace Movra.Art.Kit;

public static class BoneFigure
{
    /// <summary>A long bone with its knuckles, 400 wide and lying level, its middle at (x, y).</summary>
    public static void Bone(this Print p, float x, float y, float scale = 1, float turn = 0)
    {
        using var _ = p.Place(x, y, scale, turn);
        var pale = new Cut { Lift = .34f, Halo = 6 };
        var shaft = Shape.Tube("-176,0,18 -90,4,14 90,4,14 176,0,18");
        var knuckles = new[] { (-186, -18), (-186, 18), (186, -18), (186, 18) }.Select(at => Shape.Circle(at.Item1, at.Item2, 23));
        p.Part(Shape.Join([shaft, .. knuckles]), pale with { Along = "-200,0 200,0" });
    }
}

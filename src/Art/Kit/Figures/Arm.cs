namespace Movra.Art.Kit;

public static class ArmFigure
{
    /// <summary>An arm from below that reaches up with an open hand, its wrist at (x, y).</summary>
    /// <param name="sleeve">How the arm below the hand is carved: skin or cloth.</param>
    public static void RaisedArm(this Print p, float x, float y, Cut sleeve, float scale = 1, float turn = 0, bool mirror = false)
    {
        using var _ = p.Place(x, y, scale, turn, mirror);
        p.Limb("0,260,46 2,120,38 9,-20,31", sleeve);
        p.Hand(HandPose.Open, 0, 0);
    }
}

namespace Movra.Runtime;

/// <summary>
/// Shows the solid things below it as a part of its canvas: they cover what lies behind them there, fade with its groups and are cut off by
/// its masks. The canvas stands in the world or before a camera.
/// </summary>
public sealed class Showcase : Graphic
{
    readonly List<MeshRenderer> _things = [];

    protected internal override void Draw(CanvasMesh mesh) => mesh.AddThings(this);

    internal void DrawThings(Camera camera)
    {
        _things.Clear();
        Owner.Collect(_things, inactive: false);
        foreach (var thing in _things)
            if (thing.IsActiveAndEnabled && thing.Owner.Layer != Visual.Foremost)
                thing.Draw(camera);
    }
}

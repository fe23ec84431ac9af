/*
 * Builds a source of slow, wide particles and ties it to the camp animation on the same object.
 * OnEnabled switches the source on and Rest switches it off, so the base class decides when there
 * is mist.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Long thin cuts that drift between the trees.</summary>
sealed class Mist : CampAnimation
{
    protected override float Duration => 10;

    public static void Build(SceneObject parent, Vector3 place)
    {
        var mist = new SceneObject("Mist", parent);
        mist.Transform.Position = place;
        mist.Add<ParticleSource>(it =>
        {
            it.Material = new Material(Shaders.Get("spark")) { Cull = Cull.None };
            (it.Order, it.Swells, it.Slimness) = (1, true, 0.03f);
            (it.Rate, it.Size, it.Lifetime) = (2.6f, 1.3f, 9);
            (it.Area, it.Velocity, it.Scatter) = (new(6, 0.3f, 0.5f), new(0.24f, 0, 0), new(0.1f, 0.004f, 0));
            it.Colours = [Colours.FromHex(0x212C46), Colours.FromHex(0x2C3A58), Colours.FromHex(0x212C46)];
        });
        // OnEnabled and Rest look the source up on this object, so the two must stay together.
        mist.Add<Mist>();
    }

    protected override void OnEnabled() => Owner.Get<ParticleSource>()!.Enabled = true;
    protected override void Rest() => Owner.Get<ParticleSource>()!.Enabled = false;
}

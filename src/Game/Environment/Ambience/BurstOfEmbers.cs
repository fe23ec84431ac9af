using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A log in the fire cracks, and embers fly up.</summary>
sealed class BurstOfEmbers : CampAnimation
{
    const int Embers = 16;

    protected override float Duration => 7;

    public ParticleSource Sparks { get; set; } = null!;

    public static void Build(SceneObject parent, ParticleSource sparks) =>
        new SceneObject("Embers", parent).Add<BurstOfEmbers>(it => (it.Sparks, it.animationType) = (sparks, AnimationType.Effect));

    protected override void OnEnabled() => Sparks.Burst(Embers);
    protected override void Rest() { }
}

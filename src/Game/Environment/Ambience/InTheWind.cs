using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A tree or a tuft of grass in a gust of wind: it leans, trembles and comes back.</summary>
sealed class InTheWind : CampAnimation
{
    const float TremblesPerSecond = 1.3f;

    protected override float Duration => 5;

    /// <summary>How far it leans, in degrees.</summary>
    public float Lean { get; set; }

    public static void Add(SceneObject thing, float lean)
    {
        thing.Get<MeshRenderer>()!.IsStill = false;
        thing.Add<InTheWind>(it => (it.Lean, it.animationType) = (lean, AnimationType.Effect));
    }

    protected override void Move(float seconds)
    {
        var gust = MathF.Sin(MathF.Min(seconds / Duration, 1) * MathF.PI);
        Bend(-Lean * gust * (0.7f + 0.3f * MathF.Sin(seconds * TremblesPerSecond * MathF.Tau)));
    }

    protected override void Rest() => Bend(0);

    void Bend(float degrees) => Transform.LocalEuler = new Vector3(0, 0, degrees);
}

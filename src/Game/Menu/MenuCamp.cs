using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>The party at the fire, while the menu is open.</summary>
public sealed class MenuCamp : Component
{
    const float Width = 1.45f, Height = 1.6f;

    /// <summary>Who sits where; those behind the fire's right look the other way.</summary>
    static readonly (string Picture, float X, float Z, int Facing)[] Party =
    [
        ("Board/SeatedRanger", -3, -3.2f, 1), ("Board/SeatedCleric", -2.65f, -1.5f, 1), ("Board/SeatedWarrior", -0.6f, -1.4f, -1),
        ("Board/SeatedWizard", 0.75f, -3.2f, -1),
    ];

    protected override void OnEnabled() => BehindTheMenu.IsOpen = true;
    protected override void OnDisabled() => BehindTheMenu.IsOpen = false;

    public static void Build()
    {
        var camp = new SceneObject("Party at the fire");
        camp.Add<MenuCamp>();
        foreach (var (picture, x, z, facing) in Party)
        {
            var figure = NightCamp.Glowing(NightCamp.Stand(picture, Width, Height, new Vector3(x, -0.04f, z), camp, order: 1));
            figure.Transform.LocalScale = new Vector3(facing, 1, 1);
            figure.Get<MeshRenderer>()!.Material.Cull = Cull.None;
            figure.Add<CastsShadow>(shadow => (shadow.Width, shadow.Top) = (0.7f, 1.1f));
        }
    }
}

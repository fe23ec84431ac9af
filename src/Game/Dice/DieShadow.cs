using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The shadow that a die in the player's hand throws on what lies behind it.</summary>
public sealed class DieShadow : Component
{
    /// <summary>To the right, down and away from the player, in units of the die.</summary>
    static readonly Vector3 Away = new(0.09f, -0.12f, 0.5f);

    Transform _die = null!;

    public static DieShadow Build(SceneObject die)
    {
        var shadow = new SceneObject("Shadow", die);
        shadow.Add<MeshRenderer>(it =>
        {
            it.Mesh = die.Get<MeshRenderer>()!.Mesh;
            it.Order = -1;
            it.Material = new Material(Shaders.Get("outline"))
            {
                Blend = Blend.Alpha, Values = { ["colour"] = Colours.Ink.Fade(0.5f), ["width"] = Vector4.Zero },
            };
        });
        shadow.SetActive(false);
        return shadow.Add<DieShadow>(it => it._die = die.Transform);
    }

    protected override void OnEnabled() => Renderer.Preparing += Follow;
    protected override void OnDisabled() => Renderer.Preparing -= Follow;

    void Follow()
    {
        if (Camera.Main is { } camera)
            Transform.Position = _die.Position + Vector3.Transform(Away * _die.WorldScale.X, camera.Transform.Rotation);
    }
}

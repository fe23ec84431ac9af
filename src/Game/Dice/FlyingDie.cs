using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// A die that stands in a panel or on the board, at the place of its parent, and flies from one to the other. The side that counts looks up
/// in its own space.
/// </summary>
/// <remarks>Both ends may move during a flight: a panel with the camera, a socket with its list. Each frame finds the way anew.</remarks>
public sealed class FlyingDie : Component
{
    /// <summary>Seconds and height of the arc for flights over this part of the window's width and more; shorter ones take less.</summary>
    const float DEFAULT_FLY_TIME = 0.6f, DEFAULT_FLY_HEIGHT = 1.5f, MAXIMUM_FLY_DISTANCE_MODIFER = 0.6f;
    const float MINIMUM_FLY_TIME = 0.3f, MINIMUM_FLY_DISTANCE_MODIFER = 0.1f;

    /// <summary>The lamp of a die in a panel, as the player sees it from the die, and how far it reaches; in units of the die.</summary>
    static readonly Vector3 Lamp = new(-1.2f, 1.8f, -2.2f);
    const float ReachOfLamp = 4.6f, Darkest = 0.05f;

    readonly record struct Pose(Vector3 Place, Quaternion Turn, float Size);

    MeshRenderer[] _meshes = [];
    Transform? _from;
    Pose _start;
    float _startLook, _share, _arc;

    public bool IsFlying => Tweens.IsPlaying(this);

    /// <summary>1 in full light, 0 in the dark.</summary>
    public float Brightness { get; set; } = 1;

    /// <summary>How much of the lamp of the panels it has on the board, where the fire stands behind or far from it.</summary>
    public float LampOnBoard { get; set; }

    /// <summary>1 in a panel: seen straight from the front, in the light of its lamp. 0 on the board, in the firelight.</summary>
    float Look => _from == null ? LookAt(Transform.Parent!) : float.Lerp(_startLook, LookAt(Transform.Parent!), _share);

    /// <summary>Leaves for another place, or goes back to its own from where the player let it go.</summary>
    public Tween FlyTo(Transform home, bool inArc = true, Ease? ease = null, float? seconds = null)
    {
        var (look, from) = (Look, Transform.Parent!);
        var start = new Pose(Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale.X);
        var way = Math.Clamp(WayOnScreen(Transform.Position, home.Position), MINIMUM_FLY_DISTANCE_MODIFER, MAXIMUM_FLY_DISTANCE_MODIFER)
            / MAXIMUM_FLY_DISTANCE_MODIFER;
        // Whoever waits for the end of an earlier flight goes on.
        Tweens.Complete(this);
        (_startLook, _from, _start) = (look, from, start);
        // Panels reach up to the upper edge of the window: on the way to one, a die swings below it.
        (_share, _arc) = (0, !inArc ? 0 : way * DEFAULT_FLY_HEIGHT * (LookAt(home) > 0 ? -1 : 1));
        Transform.SetParent(home);
        Owner.SetLayer(Visual.Foremost);
        return Tween.Play(seconds ?? Math.Max(way * DEFAULT_FLY_TIME, MINIMUM_FLY_TIME), share => _share = share, this)
            .Ease(ease ?? Eases.Default).OnComplete(Land);
    }

    /// <summary>Stands at its place again, without a flight.</summary>
    public void Land()
    {
        Tweens.Kill(this);
        _from = null;
        (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        Owner.SetLayer(Transform.Parent!.Owner.Layer);
    }

    protected override void OnCreated() => _meshes = [.. Owner.GetAllInChildren<MeshRenderer>(inactive: true)];
    protected override void OnEnabled() => Renderer.Preparing += Prepare;
    protected override void OnDisabled() => Renderer.Preparing -= Prepare;

    static float LookAt(Transform place) => Canvas.Of(place)?.Root.Kind == CanvasKind.Camera ? 1 : 0;

    /// <summary>As a share of the window's width.</summary>
    static float WayOnScreen(Vector3 from, Vector3 to) => Camera.Main is not { } camera ? 0
        : Vector2.Distance(camera.WorldToScreen(from).AsVector2(), camera.WorldToScreen(to).AsVector2()) / Devices.Graphics.Size.Width;

    /// <summary>Panels have followed the camera by now.</summary>
    void Prepare()
    {
        if (_from != null)
            Move(_from, Transform.Parent!);
        if (Camera.Main is not { } camera)
            return;
        var look = Look;
        var light = LightBetween(Material.Common.GetValueOrDefault("fire", Vector4.One), camera.Transform.Rotation, Math.Max(look, LampOnBoard));
        light.W *= Math.Max(Brightness, Darkest);
        var flame = Vector4.Lerp(Material.Common.GetValueOrDefault("flame", Vector4.One), Vector4.One, look);
        foreach (var mesh in _meshes)
        {
            mesh.Straightness = look;
            mesh.Material.Values["fire"] = light;
            mesh.Material.Values["flame"] = flame;
            mesh.Material.Values["up"] = new Vector4(Transform.Up, 0);
        }
    }

    void Move(Transform from, Transform home)
    {
        var lift = 4 * _share * (1 - _share) * _arc;
        Transform.Position = Vector3.Lerp(from.ToWorld(_start.Place), home.Position, _share) + Vector3.UnitY * lift;
        Transform.Rotation = Quaternion.Slerp(from.Rotation * _start.Turn, home.Rotation, _share);
        Transform.LocalScale = new Vector3(float.Lerp(from.WorldScale.X * _start.Size, home.WorldScale.X, _share) / home.WorldScale.X);
    }

    /// <summary>A light on its way from the fire to the lamp. Its distance, measured by its reach, makes the brightness.</summary>
    Vector4 LightBetween(Vector4 fire, Quaternion view, float share)
    {
        var (toFire, toLamp) = ((fire.AsVector3() - Transform.Position) / fire.W, Vector3.Transform(Lamp / ReachOfLamp, view));
        var direction = Vector3.Normalize(Vector3.Lerp(Vector3.Normalize(toFire), Vector3.Normalize(toLamp), share));
        var reach = float.Lerp(fire.W, ReachOfLamp * Transform.WorldScale.X, share);
        return new Vector4(Transform.Position + direction * float.Lerp(toFire.Length(), toLamp.Length(), share) * reach, reach);
    }
}

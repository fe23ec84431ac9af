using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Turns halfway towards the camera, when it is asked to.</summary>
public sealed class LookAtMainCamera : Component
{
    const float ANGLE_MODIFER = 0.5f, Smallest = 0.00001f;

    bool requireUpdate;

    public void SetDirty() => requireUpdate = true;

    protected override void OnEnabled() => SetDirty();

    protected override void OnLateUpdate()
    {
        if (!requireUpdate)
            return;
        requireUpdate = false;
        Run(Turn());
    }

    IEnumerator Turn()
    {
        yield return Wait.EndOfFrame;
        if (Camera.Main is not { } camera)
            yield break;
        var way = Transform.Position - camera.Transform.Position;
        if (Transform.Parent is { } parent && Matrix4x4.Invert(parent.World, out var toParent))
            way = Vector3.TransformNormal(way, toParent);
        var length = new Vector2(way.X, way.Z).Length();
        var sine = length > Smallest ? way.X / length : 0;
        Transform.LocalEuler = new Vector3(Transform.LocalEuler.X, MathF.Asin(sine) * 180 / MathF.PI * ANGLE_MODIFER, 0);
    }
}

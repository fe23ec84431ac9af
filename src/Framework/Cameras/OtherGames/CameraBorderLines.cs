using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows developers how far a camera goes, by four lines in the plane of this object, which is to be that of the board.</summary>
public sealed class CameraBorderLines : Component
{
    const float Thickness = 0.2f;

    readonly Transform[] _lines = new Transform[4];

    public CameraControllerBase_core controller { get; set; } = null!;

    protected override void OnCreated()
    {
        var material = new Material(Shaders.Get("outline")) { Values = { ["colour"] = Colours.Danger } };
        var mesh = MeshBuilder.Standing(1, 1).Build();
        for (var i = 0; i < _lines.Length; i++)
        {
            var line = new SceneObject("Line", Owner);
            line.Add<MeshRenderer>(it => (it.Mesh, it.Material) = (mesh, material));
            _lines[i] = line.Transform;
        }
    }

    /// <summary>The border changes with the zoom.</summary>
    protected override void OnUpdate()
    {
        var border = controller.getCameraCurrentBorderRect;
        var (min, max) = (border.Min, border.Max);
        Lay(_lines[0], min, max with { Y = min.Y });
        Lay(_lines[1], min with { Y = max.Y }, max);
        Lay(_lines[2], min, max with { X = min.X });
        Lay(_lines[3], min with { X = max.X }, max);
    }

    static void Lay(Transform line, Vector2 from, Vector2 to)
    {
        line.LocalPosition = new Vector3((from.X + to.X) / 2, from.Y - Thickness / 2, 0);
        line.LocalScale = new Vector3(Vector2.Abs(to - from) + new Vector2(Thickness), 1);
    }
}

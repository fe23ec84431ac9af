using System.Numerics;

namespace Movra.Tests;

public class ColliderTests : InterfaceTest
{
    readonly Camera _camera;

    public ColliderTests()
    {
        _camera = new SceneObject("camera").Add<Camera>();
        _camera.Transform.Position = new Vector3(0, 0, -10);
    }

    static SceneObject Body<T>(string name, Vector3 place, Action<T>? setUp = null) where T : Collider, new()
    {
        var body = new SceneObject(name);
        body.Transform.Position = place;
        body.Add(setUp);
        return body;
    }

    string? NameUnder(float x, float y)
    {
        var hits = new List<PointerHit>();
        Hits.At(new Vector2(x, y), hits);
        return hits.Count > 0 ? hits[0].Thing!.Name : null;
    }

    [Fact]
    public void The_pointer_finds_the_nearest_body_on_the_cameras_layers()
    {
        Body<BoxCollider>("far", new Vector3(0, 0, 5), it => it.Size = new Vector3(4));
        var near = Body<BallCollider>("near", Vector3.Zero, it => it.Radius = 1);
        Body<BallCollider>("behind the camera", new Vector3(0, 0, -20), it => it.Radius = 5);
        Assert.Equal("near", NameUnder(640, 360));
        near.Layer = 3;
        _camera.PointerLayers = ~(1u << 3);
        Assert.Equal("far", NameUnder(640, 360));
        Assert.Null(NameUnder(10, 10));
    }

    [Fact]
    public void A_body_turns_and_stretches_with_its_object()
    {
        var plank = Body<BoxCollider>("plank", Vector3.Zero);
        plank.Transform.LocalScale = new Vector3(6, 0.2f, 1);
        var end = _camera.WorldToScreen(new Vector3(2.5f, 0, 0));
        Assert.Equal("plank", NameUnder(end.X, end.Y));
        plank.Transform.Euler = new Vector3(0, 0, 90);
        Assert.Null(NameUnder(end.X, end.Y));
        var top = _camera.WorldToScreen(new Vector3(0, 2.5f, 0));
        Assert.Equal("plank", NameUnder(top.X, top.Y));
    }

    [Fact]
    public void The_interface_covers_the_world()
    {
        Body<BoxCollider>("body", Vector3.Zero, it => it.Size = new Vector3(4));
        Box("window", 600, 300, 100, 100);
        Frames(1);
        Assert.Equal("window", NameUnder(640, 360));
    }
}

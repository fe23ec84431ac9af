using System.Numerics;

namespace Movra.Tests;

public class CameraTests : EngineTest
{
    [Theory]
    [InlineData(40)]
    [InlineData(0)]
    public void A_point_seen_at_a_pixel_is_found_again_there(float fieldOfView)
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        var camera = new SceneObject("camera").Add<Camera>(it => it.FieldOfView = fieldOfView);
        camera.Transform.Position = new Vector3(3, 6, -10);
        camera.Transform.LookAt(Vector3.Zero);
        Assert.Equal(new Vector2(640, 360), Round(camera.WorldToScreen(Vector3.Zero)));

        var point = new Vector3(1, 0.5f, 2);
        var pixel = camera.WorldToScreen(point);
        Assert.True(pixel.X > 640, "x runs to the right");
        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(new Vector2(pixel.X, pixel.Y), pixel.Z)) < 0.001f);
    }

    [Theory]
    [InlineData(40)]
    [InlineData(0)]
    public void A_narrow_window_cuts_nothing_off_at_the_sides(float fieldOfView)
    {
        var camera = new SceneObject("camera").Add<Camera>(it => it.FieldOfView = fieldOfView);
        Devices.Graphics = new NoGraphics(1280, 720);
        var atTheEdge = camera.ScreenToWorld(new Vector2(1270, 360), 5);
        Devices.Graphics = new NoGraphics(1280, 1024);
        Assert.Equal(new Vector2(1270, 512), Round(camera.WorldToScreen(atTheEdge)));
        Devices.Graphics = new NoGraphics(2560, 720);
        Assert.Equal(new Vector2(1910, 360), Round(camera.WorldToScreen(atTheEdge)));
    }

    [Theory]
    [InlineData(30, 200, 0)]
    [InlineData(350, 20, 45)]
    [InlineData(90, 30, 0)]
    public void Angles_come_back(float x, float y, float z)
    {
        var rotation = Angles.FromEuler(x, y, z);
        var again = Angles.FromEuler(Angles.ToEuler(rotation));
        Assert.True(MathF.Abs(Quaternion.Dot(rotation, again)) > 0.99999f);
    }

    [Fact]
    public void Cameras_may_change_their_turn_and_their_part()
    {
        var (board, panels) = (new SceneObject("board").Add<Camera>(), new SceneObject("panels").Add<Camera>());
        board.Order = 1;
        panels.IsMain = true;
        Assert.Equal([panels, board], Camera.All);
        Assert.Same(panels, Camera.Main);
    }

    static Vector2 Round(Vector3 pixel) => new(MathF.Round(pixel.X), MathF.Round(pixel.Y));
}

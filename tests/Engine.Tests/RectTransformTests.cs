/*
 * Checks how rectangles get their place and size from anchors, offsets, parents and the kind of
 * canvas. Most tests hang nodes under the shared Screen, which measures 1280 by 720 units here
 * with y growing upwards, and compare results with numbers worked out from that size. Changes that
 * the layout passes on, such as a new window size, are read after Frames has run.
 */
using System.Numerics;

namespace Movra.Tests;

public class RectTransformTests : InterfaceTest
{
    [Fact]
    public void Offsets_and_size_delta_are_two_views_of_one_state()
    {
        var rect = Ui.Node(Screen, "panel").Rect;
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(0, 0.5f), new(1, 1), new(0.25f, 1));
        // The anchors span (0, 360) to (1280, 720). The offsets move these corners to (100, 380)
        // and (1230, 710), which leaves 1130 by 330. SizeDelta is OffsetMax minus OffsetMin: (-50
        // - 100, -10 - 20) = (-150, -30).
        rect.OffsetMin = new(100, 20);
        rect.OffsetMax = new(-50, -10);

        Assert.Equal((new(100, 20), new(-50, -10)), (rect.OffsetMin, rect.OffsetMax));
        Assert.Equal(new Vector2(-150, -30), rect.SizeDelta);
        Assert.Equal(new Vector2(1130, 330), rect.Size);
        Assert.Equal(new Vector3(100, 380, 0), rect.WorldCorners[0]);
        Assert.Equal(new Vector3(1230, 710, 0), rect.WorldCorners[2]);

        // Setting a size leaves the anchors alone, so the change has to go into the offsets.
        rect.SetSize(Axis.Horizontal, 500);
        Assert.Equal((500, 330), (rect.Width, rect.Height));
        Assert.Equal((Vector2.UnitY / 2, Vector2.One), (rect.AnchorMin, rect.AnchorMax));
    }

    [Fact]
    public void A_new_parent_can_keep_the_place_or_the_layout()
    {
        var box = Box("box", 100, 100, 40, 40);
        var small = Box("small", 600, 300, 200, 200);
        small.Transform.LocalScale = new Vector3(0.5f);
        var corners = box.Rect.WorldCorners;

        // Keeping the place in the world under a parent of scale 0.5 needs a local scale of 2.
        // With keepWorld false the layout values are kept instead.
        box.Transform.SetParent(small.Transform);
        Assert.True(Vector3.Distance(corners[2], box.Rect.WorldCorners[2]) < 0.01f);
        Assert.Equal(new Vector3(2), box.Transform.LocalScale);

        box.Transform.SetParent(Screen.Transform, keepWorld: false);
        Assert.Equal(new Vector2(40), box.Rect.Size);
    }

    sealed class SizeDiary : Component
    {
        public List<float> Widths { get; } = [];
        protected override void OnRectChanged() => Widths.Add(Rect.Width);
    }

    [Fact]
    public void A_changed_size_is_told_once_a_frame_and_a_moved_one_never()
    {
        var panel = Ui.Node(Screen, "panel");
        var diary = Ui.Node(panel, "inner").Add<SizeDiary>();
        Frames(2);
        panel.Rect.AnchoredPosition += new Vector2(10);
        Frames(1);
        // The list is never cleared, so this also shows that the first layout is not told as a
        // change.
        Assert.Empty(diary.Widths);

        // The second value replaces the first before a frame runs, so one width is told: 1280 -
        // 300 = 980. It reaches the inner node because that stretches with the panel.
        panel.Rect.SizeDelta = new Vector2(-200, 0);
        panel.Rect.SizeDelta = new Vector2(-300, 0);
        Frames(2);
        Assert.Equal([980], diary.Widths);
    }

    /// <summary>
    /// The height stays 720 and the width follows the shape of the window: 2560 / 1080 * 720 =
    /// 1706.667. World corners are still in pixels of the window.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1280)]
    [InlineData(3840, 2160, 1280)]
    [InlineData(2560, 1080, 1706.667f)]
    public void The_canvas_has_the_same_height_on_every_window(int width, int height, float units)
    {
        Devices.Graphics = new NoGraphics(width, height);
        var corner = Ui.Node(Screen, "corner");
        corner.Rect.Place(1, 1, 0, 0, 10, 10);
        Frames(1);
        Assert.Equal(720, Screen.Rect.Height, 0.01f);
        Assert.Equal(units, Screen.Rect.Width, 0.01f);
        Assert.True(Vector3.Distance(new Vector3(width, height, 0), corner.Rect.WorldCorners[2]) < 0.01f);
    }

    [Theory]
    [InlineData(40)]
    [InlineData(0)]
    public void A_canvas_before_a_camera_fills_its_view(float fieldOfView)
    {
        var camera = new SceneObject("camera").Add<Camera>(it => it.FieldOfView = fieldOfView);
        camera.Transform.Position = new Vector3(5, 3, -8);
        camera.Transform.LookAt(Vector3.One);
        var canvas = Ui.Screen("before");
        canvas.Get<Canvas>()!.Kind = CanvasKind.Camera;
        var corner = Ui.Node(canvas, "corner");
        // The upper right corner lies at 1280 - 20 and 720 - 10, so the camera should see it at
        // (1260, 710). The node reaches left to 1160, so x = 1200 is inside and 1270 is not.
        corner.Rect.Place(1, 1, -20, -10, 100, 50);
        Frames(1);
        var seen = camera.WorldToScreen(corner.Rect.ToWorld(1, 1));
        Assert.True(Vector3.Distance(new Vector3(1260, 710, 10), seen) < 0.05f, $"seen at {seen}");
        Assert.True(corner.Rect.ContainsScreenPoint(new Vector2(1200, 700)));
        Assert.False(corner.Rect.ContainsScreenPoint(new Vector2(1270, 700)));
    }
}

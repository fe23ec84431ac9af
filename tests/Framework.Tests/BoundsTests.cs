/*
 * Checks that BoundsManager takes the bars off the window and gives the rest as a centre and a
 * size.
 */
using System.Numerics;
using Movra.Managers;

namespace Movra.Tests;

public sealed class BoundsTests : EngineTest
{
    [Fact]
    public void The_bars_leave_a_part_of_the_window_free()
    {
        Devices.Graphics = new NoGraphics(1920, 1080);
        var bounds = new SceneObject("Bounds").Add<BoundsManager>();
        Assert.Equal(new Vector4(960, 540, 1920, 1080), bounds.SafeArea);
        bounds.upperBound = Bar(0, 1000, 1920, 80, new Vector2(0, 1));
        bounds.rightBound = Bar(1920, 0, 200, 1080, new Vector2(1, 0));
        Frames(30);
        // The upper bar hangs from 1000 down to 920 and the right one begins at 1720, so 1720 by
        // 920 stay free around (860, 460).
        Assert.Equal(new Vector4(860, 460, 1720, 920), bounds.SafeArea);
        Assert.True(bounds.CaluclatedOnce);
    }

    static RectTransform Bar(float x, float y, float width, float height, Vector2 pivot)
    {
        var bar = new SceneObject("Bar", flat: true);
        bar.Rect.Pivot = pivot;
        bar.Rect.SetSize(new Vector2(width, height));
        bar.Rect.Position = new Vector3(x, y, 0);
        return bar.Rect;
    }
}

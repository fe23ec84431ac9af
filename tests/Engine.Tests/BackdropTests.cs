using System.Numerics;

namespace Movra.Tests;

public class BackdropTests : EngineTest
{
    sealed class Counted : Visual
    {
        public int Drawn { get; private set; }
        protected override void Draw(Camera camera) => Drawn++;
    }

    static Counted Add(string name, bool still) => new SceneObject(name).Add<Counted>(it => it.IsStill = still);

    [Fact]
    public void What_is_still_is_only_drawn_again_after_a_change()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        var camera = new SceneObject("camera").Add<Camera>();
        var backdrop = new SceneObject("backdrop").Add<Backdrop>();
        var (tree, die) = (Add("tree", still: true), Add("die", still: false));
        Frames(50);
        var before = tree.Drawn;
        Assert.Equal(50, die.Drawn);

        die.Transform.Position = Vector3.One;
        camera.Transform.Euler = new Vector3(0.1f, 0.1f, 0);
        Frames(50);
        Assert.Equal(before, tree.Drawn);

        Assert.All<Action>(
        [
            () => tree.Transform.Position += Vector3.One,
            () => camera.Transform.Position += Vector3.One,
            () => camera.Transform.Euler = new Vector3(0, 30, 0),
            () => ((NoGraphics)Devices.Graphics).Size = (1920, 1080),
            () => Add("another tree", still: true),
            backdrop.Refresh,
        ],
        change =>
        {
            before = tree.Drawn;
            change();
            Frames(1);
            Assert.Equal(before + 1, tree.Drawn);
        });
    }

    [Fact]
    public void Without_a_backdrop_everything_is_drawn_in_every_frame()
    {
        new SceneObject("camera").Add<Camera>();
        var tree = Add("tree", still: true);
        Frames(3);
        Assert.Equal(3, tree.Drawn);
    }
}

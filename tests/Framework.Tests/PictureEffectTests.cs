using System.Numerics;
using Movra.Managers;

namespace Movra.Tests;

public class PictureEffectTests : InterfaceTest
{
    readonly PlayerFiles _files = new();

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void A_second_camera_gives_all_shaders_its_picture()
    {
        Devices.Graphics = new NoGraphics(1001, 500);
        var main = new SceneObject("Main").Add<Camera>(it => (it.FieldOfView, it.Height) = (0, 7));
        var second = new SceneObject("Second").Add<Camera>();
        var overlay = second.Owner.Add<OverlayCamera_core>(it => (it.thisCamera, it.cameraToFollow) = (second, main));
        Frames(1);
        Assert.Equal((0, 7), (second.FieldOfView, second.Height));
        Assert.Equal([main], Camera.All);
        Assert.True(Material.CommonTextures.ContainsKey("_GlobalOverlayTex"));
        overlay.Owner.Destroy();
        Frames(1);
        Assert.Empty(Material.CommonTextures);
    }

    [Fact]
    public void Particles_stay_in_a_window_that_comes_later()
    {
        var mask = Box("window", 100, 200, 300, 50).Add<RectMask>();
        var sparks = new Material(0);
        var clip = new SceneObject("Sparks").Add<ParticleMask_core>(it => it.material = sparks);
        Assert.Empty(sparks.Values);
        clip.SetupMask(mask, scrollView: null);
        Assert.Equal(new Vector4(100, 200, 400, 250), sparks.Values["_ClipRect"]);
        Assert.Equal(1, sparks.Values["_UseClipRect"].X);
    }

    [Fact]
    public void Only_pictures_that_nobody_holds_are_forgotten()
    {
        _files.AddContent("art/UI/Held.png", "");
        var held = Sprites.Get("UI/Held");
        var forgotten = Forget();
        SpritesManager_core.UnloadUnusedAssets();
        Assert.Same(held, Sprites.Get("UI/Held"));
        Assert.False(forgotten.TryGetTarget(out _));

        static WeakReference<Sprite> Forget()
        {
            var sprite = Sprites.Get("UI/Forgotten");
            sprite.Await();
            return new(sprite);
        }
    }
}

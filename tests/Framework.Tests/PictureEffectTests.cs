/*
 * Checks effects that write to materials, cameras and pictures: an overlay camera, particles
 * clipped to a window, regions of an atlas, digits in a row and the release of unused sprites.
 * Most tests set up a component, let it act and read the values it left in a material or on its
 * nodes. PlayerFiles supplies the atlas and the held picture as content, and it is disposed after
 * the engine has been taken down.
 */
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
        // The overlay camera takes its view from the camera it follows. It must not be listed in
        // Camera.All, which keeps the main camera alone there.
        Assert.Equal((0, 7), (second.FieldOfView, second.Height));
        Assert.Equal([main], Camera.All);
        Assert.True(Material.CommonTextures.ContainsKey("_GlobalOverlayTex"));
        // CommonTextures is shared by all materials, so the entry has to go along with the
        // overlay.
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
        // The rectangle is stored as two corners, not as a corner and a size: 100 + 300 = 400 and
        // 200 + 50 = 250.
        Assert.Equal(new Vector4(100, 200, 400, 250), sparks.Values["_ClipRect"]);
        Assert.Equal(1, sparks.Values["_UseClipRect"].X);
    }

    [Fact]
    public void A_region_of_an_atlas_is_found_by_its_name()
    {
        const string region = "rotate: false\nxy: {0}\nsize: 256, 256\norig: 256, 256\noffset: 0, 0\nindex: -1\n";
        _files.AddContent("Atlas.txt", "\natlas.png\nsize: 1024,512\nformat: RGBA8888\nfilter: Linear,Linear\nrepeat: none\n"
            + "fire\n" + string.Format(region, "0, 0") + "wolf\n" + string.Format(region, "256, 128"));
        var thing = new SceneObject("Thing").Add<MeshRenderer>(it => it.Material = new Material(0));
        var mapper = thing.Owner.Add<Mapper>(it => it.MapFile = "Atlas");
        mapper.changeOffset("fire");
        // The atlas counts y from the top and the material from the bottom. For fire that is 1 -
        // 256/512 = 0.5, for wolf 1 - (128 + 256)/512 = 0.25. The size is 256/1024 by 256/512 for
        // both.
        Assert.Equal(new Vector4(0, 0.5f, 0.25f, 0.5f), thing.Material.Values["part"]);
        mapper.changeOffset("wolf");
        Assert.Equal(new Vector4(0.25f, 0.25f, 0.25f, 0.5f), thing.Material.Values["part"]);
    }

    sealed class Mapper : TextureAtlasMapper_core;

    /// <summary>
    /// Digits stand 0.6 apart, so the first of n is at -0.3 * (n - 1): 42 begins at -0.3 and 107 at
    /// -0.6. Images that aren't needed are switched off and left out of the comparison.
    /// </summary>
    [Theory]
    [InlineData(42, -0.3f, 0.3f)]
    [InlineData(107, -0.6f, 0f, 0.6f)]
    [InlineData(5, 0f)]
    public void Digits_stand_round_the_middle(int number, params float[] places)
    {
        var digits = Enumerable.Range(0, 3).Select(i => Box($"{i}", 0, 0, 1, 1, new SceneObject("Row", flat: true)).Get<Image>()!).ToList();
        new SceneObject("Number").Add<SpriteNumber_core>(it => it.Digits = digits).SetNumber(number);
        Assert.Equal(places, digits.Where(digit => digit.Owner.ActiveSelf).Select(digit => MathF.Round(digit.Transform.LocalPosition.X, 3)));
    }

    [Fact]
    public void Only_pictures_that_nobody_holds_are_forgotten()
    {
        _files.AddContent("art/UI/Held.png", "");
        var held = Sprites.Get("UI/Held");
        var forgotten = Forget();
        // A picture that was just read is on its way to the graphics card for a frame or two.
        FramesUntil(() =>
        {
            SpritesManager_core.UnloadUnusedAssets();
            return !forgotten.TryGetTarget(out _);
        });
        // Using held here also keeps it reachable throughout the loop above.
        Assert.Same(held, Sprites.Get("UI/Held"));
        Assert.False(forgotten.TryGetTarget(out _));

        // A method of its own, so that no local of the test holds on to the sprite and the weak
        // reference is all that remains.
        static WeakReference<Sprite> Forget()
        {
            var sprite = Sprites.Get("UI/Forgotten");
            sprite.Await();
            return new(sprite);
        }
    }
}

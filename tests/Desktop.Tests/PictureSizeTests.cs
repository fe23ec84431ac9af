namespace Movra.Tests;

public sealed class PictureSizeTests : InterfaceTest
{
    [Fact]
    public void A_picture_is_read_again_when_the_window_has_grown()
    {
        var window = new NoGraphics(1280, 720);
        Devices.Graphics = window;
        Frames(1);
        var picture = Sprites.Get("Creature/StormWyvern");
        picture.Await();
        var small = picture.Texture;
        window.Size = (1920, 1080);
        Frames(1);
        picture.Await();
        Assert.NotEqual(small, picture.Texture);
    }

    [Fact]
    public void A_released_picture_is_read_again_where_it_is_shown()
    {
        var picture = Sprites.Get("Location/OldMill_Wide");
        picture.Await();
        var first = picture.Texture;
        Sprites.Release(picture);
        picture.Await();
        Assert.True(picture.IsReady);
        Assert.NotEqual(first, picture.Texture);
    }
}

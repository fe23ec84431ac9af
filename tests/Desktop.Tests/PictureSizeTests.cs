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
    public void A_released_picture_leaves_its_room_to_the_next_and_is_read_again_where_it_is_shown()
    {
        var (last, next) = (Sprites.Get("Location/OldMill_Wide"), Sprites.Get("Location/ElvenGrove_Wide"));
        last.Await();
        var room = last.Texture;
        Sprites.Release(last);
        next.Await();
        last.Await();
        Assert.Equal(room, next.Texture);
        Assert.True(last.IsReady);
        Assert.NotEqual(room, last.Texture);
    }
}

/*
 * Runs the list of other games and the picture download against a MakersService, whose address the
 * constructor puts into ServicesSettings.Current before a test begins. A test sets the service's
 * Mood or Picture, starts a request and runs frames until a callback or flag reports its end. Load
 * and NewPicture make a new picture component per request, so a picture that appears while the
 * service is broken must have been kept outside the component. The service is disposed of before
 * Dispose puts the settings back.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Platform;
using SkiaSharp;

namespace Movra.Tests;

public sealed class PromotionTests : EngineTest, IAsyncLifetime
{
    readonly PlayerFiles _files = new(withContent: true);
    readonly MakersService _service = new();

    public PromotionTests() => ServicesSettings.Current = new() { Address = _service.Address };

    Task IAsyncLifetime.InitializeAsync() => Task.CompletedTask;

    async Task IAsyncLifetime.DisposeAsync() => await _service.DisposeAsync();

    public override void Dispose()
    {
        ServicesSettings.Current = new();
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void Other_games_come_from_the_server_and_are_remembered()
    {
        // No frame runs between this read and the subscription below. The first answer is the four
        // local games, as nothing has been remembered yet.
        Assert.Equal((CrossPromotionDataSource.LOCAL, 4), Read());
        PromotionInfoList? heard = null;
        CrosspromotionManager_core.Instance.OnCrosspromotionInfoDownloaded += list => heard = list;
        FramesUntil(() => heard != null);
        Assert.Equal([("platform", "2"), ("language", "English"), ("game", "emberline")], _service.Forms.Single().Fields);
        Assert.Equal(["The Salt Road", "Caravan of Stars"], heard!.PromotionsList.Select(game => game.GameTitle));

        // The service now gives useless answers, so the two REMOTE games can come just from what
        // the first download stored. `forceDefault` still yields the four local ones.
        Engine.Reset();
        _service.Mood = Mood.Confused;
        Assert.Equal((CrossPromotionDataSource.REMOTE, 2), Read());
        Assert.Equal((CrossPromotionDataSource.LOCAL, 4), Read(forceDefault: true));
        // The request needs frames to begin. Without them InConnection might still be false and
        // the wait would end at once.
        Frames(2);
        FramesUntil(() => !CrosspromotionManager_core.Instance.InConnection);
        Assert.Equal((CrossPromotionDataSource.REMOTE, 2), Read());

        // The call fills `source` before the tuple's second element reads it. The pattern matches
        // any such tuple, so `default` merely completes the conditional.
        static (CrossPromotionDataSource, int) Read(bool forceDefault = false) =>
            (CrosspromotionManager_core.Instance.GetCurrentPromotionInfo(out var source, forceDefault), source) is var (list, from)
                ? (from, list.PromotionsList.Count) : default;
    }

    [Theory]
    [InlineData("save_0")]
    [InlineData("..%2Fsave_0")]
    [InlineData("%2E%2E%2F%2E%2E%2Fsave_0")]
    [InlineData("")]
    public void Pictures_from_outside_stay_in_their_folder(string name)
    {
        // This is the file an escaping name would hit: `..%2Fsave_0` decodes to `../save_0`, which
        // from the Pictures folder leads here.
        File.WriteAllText(Path.Combine(DataFolder.Path, "save_0"), "mine");
        var address = $"{_service.Address}/pictures/{name}";
        Assert.Equal(name.Length > 0, Load(address));
        Assert.Equal("mine", File.ReadAllText(Path.Combine(DataFolder.Path, "save_0")));
        // An address that ends in a slash names no picture, and then not even the folder may be
        // made.
        Assert.Equal(name.Length > 0 ? ["Pictures"] : [], Directory.GetDirectories(DataFolder.Path).Select(Path.GetFileName));

        // The next time it is there at once, whatever the server does.
        _service.Mood = Mood.Broken;
        Assert.Equal(name.Length > 0, Load(address));
    }

    [Fact]
    public void A_picture_that_nobody_sees_comes_when_it_is_seen()
    {
        var (picture, isDone) = (NewPicture(), false);
        picture.OnDownloadFinished += _ => isDone = true;
        picture.Owner.SetActive(false);
        picture.SetupURL($"{_service.Address}/pictures/hidden");
        Frames(5);
        picture.Owner.SetActive(true);
        FramesUntil(() => isDone);
        Assert.True(picture.IsAnyTextureLoaded);
    }

    [Fact]
    public void A_picture_that_would_fill_the_memory_is_none()
    {
        // The picture has just 5000 pixels in all, so the refusal has to come from the length of
        // its side.
        using var endless = new SKBitmap(5000, 1);
        _service.Picture = endless.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        Assert.False(Load($"{_service.Address}/pictures/endless"));
    }

    [Theory]
    [InlineData("file:///etc/hostname")]
    [InlineData("Lighthouse")]
    [InlineData("")]
    public void What_is_no_web_address_is_not_loaded(string address)
    {
        var picture = NewPicture();
        // Even a report of failure would end the test here, as no request may be made at all.
        picture.OnDownloadFinished += _ => Assert.Fail("It was asked for.");
        picture.SetupURL(address);
        Frames(5);
        Assert.False(picture.IsAnyTextureLoaded);
    }

    static bool Load(string address)
    {
        var (picture, isDone) = (NewPicture(), false);
        // The handler is attached before the address is given, so an immediate result is heard
        // too. Failed loads must also raise the event, or the wait would not end.
        picture.OnDownloadFinished += _ => isDone = true;
        picture.SetupURL(address);
        FramesUntil(() => isDone);
        return picture.IsAnyTextureLoaded;
    }

    static DownloadImageFromURL NewPicture()
    {
        var place = Ui.Node(Ui.Screen("Screen"), "Picture");
        place.Add<Image>();
        return place.Add<DownloadImageFromURL>();
    }
}

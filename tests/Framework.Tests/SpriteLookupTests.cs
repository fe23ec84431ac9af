/*
 * Checks how pictures are found by atlas and name, and how an image gets the version for a
 * quality. The constructor registers empty files under art/, so a result can be told by its Name,
 * which is the path without that folder and the extension.
 */
using Movra.Managers;
using static Movra.Logic.LocalizationHelper_core;

namespace Movra.Tests;

public sealed class SpriteLookupTests : EngineTest
{
    readonly PlayerFiles _files = new();

    public SpriteLookupTests()
    {
        foreach (var picture in (string[])["UI/ic_startgame", "UI/ic_buy_2", "UI/Both", "Rulebook/Both", "Rulebook/Rule", "Maps/Coast/Sea",
            "Coins/Gold_fine", "Coins/Gold_rough"])
            _files.AddContent($"art/{picture}.png", "");
    }

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void Pictures_are_found_by_atlas_and_name()
    {
        Assert.Equal("Maps/Coast/Sea", SpritesManager_core.GetSprite("Sea", "Coast")?.Name);
        // "Both" lies in UI and in Rulebook, and UI wins; "Rule" is found in Rulebook because UI
        // has none.
        Assert.Equal("UI/Both", SpritesManager_core.GetSpriteForRulebook("Both")?.Name);
        Assert.Equal("Rulebook/Rule", SpritesManager_core.GetSpriteForRulebook("Rule")?.Name);
        Assert.Equal("UI/ic_startgame", SpritesManager_core.GetConfirmButtonIconSprite(ConfirmButtonTextType.StartGame)?.Name);
        Assert.Equal("UI/ic_buy_2", SpritesManager_core.GetConfirmButtonIconSprite(ConfirmButtonTextType.BuyMoreInfo)?.Name);
        // An unknown atlas, an unknown name, an empty name and a missing atlas each give null,
        // even though "Both" exists in two atlases.
        foreach (var (name, atlas) in ((string?, string?)[])[("Sea", "Desert"), ("Nobody", "UI"), ("", "UI"), ("Both", null)])
            Assert.Null(SpritesManager_core.GetSprite(name, atlas));
    }

    [Fact]
    public void A_picture_has_a_version_for_each_quality()
    {
        var coin = new SceneObject("Coin", flat: true);
        var image = coin.Add<Image>();
        var versions = coin.Add<SpriteWithQualityVersions_core>(it => it.spriteName = "Gold");
        // Two entries share quality 2, and the earlier one, "_fine", is taken. Quality 3 has no
        // atlas and quality 4 has no entry, so both later loads leave Gold_fine in place.
        versions.SetVersions([new("", "_rough", "Coins", 1), new("", "_fine", "Coins", 2), new("", "_rough", "Coins", 2), new("", "", null, 3)]);
        versions.LoadVersion(2);
        versions.LoadVersion(3);
        versions.LoadVersion(4);
        Assert.Equal("Coins/Gold_fine", image.Sprite?.Name);
        versions.ClearSprite();
        Assert.Null(image.Sprite);
    }
}

using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Finds pictures by the names of their atlas and their own. What is missing answers none.</summary>
public class SpritesManager_core
{
    public const string UIAtlasName = "UI";
    public const string GameplayAtlasName = "Gameplay";
    public const string RulebookSpecificAtlasName = "Rulebook";
    public const string CrosspromotionAtlasName = "CrossPromotion";
    public const string PopupsOnlyAtlasName = "Popups Only";
    public const string GamepadButtonIconsAtlasName = "Gamepad Button Icons";

    const string MapAtlases = "Maps/";

    /// <summary>Where the pictures of an atlas are.</summary>
    public static string? GetSpriteAtlas(string? atlasName) => string.IsNullOrEmpty(atlasName) ? null
        : Sprites.HasAtlas(atlasName) ? atlasName
        : Sprites.HasAtlas(MapAtlases + atlasName) ? MapAtlases + atlasName : null;

    /// <summary>A name may come from a server, and never leads out of the atlas.</summary>
    public static Sprite? GetSprite(string? spriteName, string? atlasName) =>
        !string.IsNullOrEmpty(spriteName) && !spriteName.Contains("..") && GetSpriteAtlas(atlasName) is { } atlas && Sprites.Exists($"{atlas}/{spriteName}")
            ? Sprites.Get($"{atlas}/{spriteName}")
            : null;

    public static Sprite? GetSpriteFromUIAtlas(string? spriteName) => GetSprite(spriteName, UIAtlasName);

    public static Sprite? GetSpriteForRulebook(string? spriteName) =>
        GetSpriteFromUIAtlas(spriteName) ?? GetSprite(spriteName, RulebookSpecificAtlasName);

    public static Sprite? GetSpriteForGamepadButtonIcon(string? spriteName) => GetSprite(spriteName, GamepadButtonIconsAtlasName);

    /// <summary>Frees the room of pictures that nobody shows.</summary>
    public static void UnloadUnusedAssets() => Sprites.ReleaseUnused();

    public static Sprite? GetConfirmButtonIconSprite(LocalizationHelper_core.ConfirmButtonTextType type) =>
        GetSpriteFromUIAtlas(type == LocalizationHelper_core.ConfirmButtonTextType.BuyMoreInfo
            ? "ic_buy_2"
            : $"ic_{type}".ToLowerInvariant());
}

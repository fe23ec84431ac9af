/*
 * Answers what the game may do on its platform and builds links to the store and home pages. The
 * store platform is a constant of the build, while the kind of device is asked of the operating
 * system at run time, so the two are independent of each other. The link methods append the same
 * tracking part to their addresses.
 */
using System.Text.RegularExpressions;

namespace Movra.Logic;

/// <summary>The store platform that this edition is built for, the kind of device it runs on, and links that tell where they were followed.</summary>
public static partial class PlatformVerifier
{
    /// <summary>
    /// Taken from the enum member's name and sent as the campaign in links, so renaming the member
    /// changes them.
    /// </summary>
    public const string PlatformName = nameof(PlatformType.GooglePlay);
    public const PlatformType CurrentPlatformType = PlatformType.GooglePlay;

    /// <summary>
    /// Ends where the game's name follows, so GetStoreURL adds the &amp; itself; the two addresses
    /// below end in ? and take the tracking part directly.
    /// </summary>
    const string StoreAddress = "https://store.emberline.example/games?id=";
    const string HomeAddress = "https://emberline.example/?";
    const string LandingPageAddress = "https://emberline.example/game?";

    static readonly Regex whitespaceRegex = Whitespace();

    public enum PlatformType
    {
        Unknown = 0,
        iOS = 1,
        GooglePlay = 2,
        Amazon = 3,
        WindowsStore = 4,
        Steam = 5,
        MacAppStore = 6,
        SamsungApps = 7,
        NintendoSwitch = 8,
        Xbox = 9,
        PlayTable = 10,
        GOG = 11,
    }

    /// <summary>The store's names of the maker's other games.</summary>
    public static IReadOnlyList<string> OtherGames { get; } = ["lighthouse", "caravan", "orchard", "two-crowns"];

    public static bool ExternalLinksAllowed => true;

    public static bool CanResolutionBeChangedOnCurrentPlatform => false;

    /// <summary>
    /// Follows from the store, not the device: it stays true on a desktop system, where
    /// IsMobilePlatform is false.
    /// </summary>
    public static bool IsCurrentPlatformAnyAndroidPlatform => true;

    public static bool IsStandalonePlatform => OperatingSystem.IsLinux() || OperatingSystem.IsWindows() || OperatingSystem.IsMacOS();

    public static bool IsMobilePlatform => OperatingSystem.IsAndroid() || OperatingSystem.IsIOS();

    public static bool AreTouchControllsViableOnCurrentPlatform => IsMobilePlatform;

    /// <summary>
    /// Found by exclusion: a system that is neither one of the desktop nor one of the mobile
    /// systems counts as a console.
    /// </summary>
    public static bool IsCurrentPlatformAnyConsolePlatform => !IsStandalonePlatform && !IsMobilePlatform;

    public static bool IsCurrentPlatformSteamdeck => false;

    public static bool IsCurrentPlatform(PlatformType platform) => platform == CurrentPlatformType;

    /// <summary>
    /// Unknown is left out in every case, so excluding Steam gives ten platforms and excluding
    /// Unknown gives all eleven real ones, in the order of their values.
    /// </summary>
    public static List<PlatformType> AllExceptOne(PlatformType excluded) =>
        [.. Enum.GetValues<PlatformType>().Where(platform => platform != PlatformType.Unknown && platform != excluded)];

    /// <summary>The part of a link that tells its owner where it was followed.</summary>
    public static string GetUTMLinkContent() =>
        $"utm_source=Crosspromo&utm_medium=app&utm_campaign={PlatformName}&utm_content={whitespaceRegex.Replace(MetaDataLoader_core.GameTitle, "")}";

    /// <param name="game">One of <see cref="OtherGames"/>.</param>
    public static string GetStoreURL(string game) => $"{StoreAddress}{game}&{GetUTMLinkContent()}";

    /// <summary>
    /// Leads to the first entry of OtherGames, so the order of that list decides which game is
    /// linked.
    /// </summary>
    public static string GetAppStoreURL() => GetStoreURL(OtherGames[0]);

    public static string GetLandingPageURL() => LandingPageAddress + GetUTMLinkContent();

    public static string GetMovraHomeURL() => HomeAddress + GetUTMLinkContent();

    [GeneratedRegex(@"\s+")]
    private static partial Regex Whitespace();
}

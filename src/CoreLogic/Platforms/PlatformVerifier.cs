namespace Movra.Logic;

/// <summary>The store platform that this edition is built for.</summary>
public static class PlatformVerifier
{
    public const string PlatformName = nameof(PlatformType.GooglePlay);
    public const PlatformType CurrentPlatformType = PlatformType.GooglePlay;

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

    public static bool CanResolutionBeChangedOnCurrentPlatform => false;

    public static bool IsCurrentPlatform(PlatformType platform) => platform == CurrentPlatformType;
}

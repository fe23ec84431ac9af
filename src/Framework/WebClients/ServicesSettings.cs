using Movra.Platform;

namespace Movra.Managers;

/// <summary>Where the makers' web services are, and what they ask for.</summary>
public sealed record ServicesSettings
{
    const string path = "Configuration Data/Services";

    static ServicesSettings? current;

    /// <summary>Those of the file, unless the program was started with others.</summary>
    public static ServicesSettings Current
    {
        get => current ??= Assets.Load<ServicesSettings>(path) ?? new();
        set => current = value;
    }

    /// <summary>Such as "https://games.example.org". While it is empty, every request ends at once as one that couldn't connect.</summary>
    public string Address { get; init; } = "";

    /// <summary>Takes reports of errors. Empty, none ever leaves the machine.</summary>
    public string CrashReportsAddress { get; init; } = "";

    /// <summary>The page that players agree to before they sign in. While it is empty there is no way there.</summary>
    public string PrivacyPolicyAddress { get; init; } = "";

    /// <summary>Opens the games that players have sent.</summary>
    public string FeedbackAccessToken { get; init; } = "";
}

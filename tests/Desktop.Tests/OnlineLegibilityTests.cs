using Movra.Desktop.Gallery;
using Movra.Game.Gallery;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>What is played with others, at 1280 x 720 in every language on offer.</summary>
public sealed class OnlineLegibilityTests : InterfaceTest
{
    static OnlineLegibilityTests() => GalleryScenes.All.AddRange(OnlineScenes.All);

    /// <summary>Whatever can be written and agreed to is there to be read.</summary>
    public OnlineLegibilityTests() =>
        ServicesSettings.Current = new() { Address = "http://127.0.0.1:1", PrivacyPolicyAddress = "https://example.org" };

    public override void Dispose()
    {
        GlobalPrefs_core.Instance.Language = Language.English;
        ServicesSettings.Current = new();
        base.Dispose();
    }

    [Fact]
    public void Texts_fit_and_can_be_read()
    {
        var reader = new Reader();
        reader.ReadInAll(OnlineScenes.All);
        reader.AssertAllCanBeRead();
    }

    /// <summary>
    /// What has to be answered first, or goes by itself, may stay as it is. Names in the news are checked meanwhile, and Kindling is dealt anew.
    /// </summary>
    [Fact]
    public void They_follow_the_language_at_once() => Reader.AssertAllFollowTheLanguage(OnlineScenes.All.Where(scene =>
        !scene.Name.StartsWith("Kindling") && scene.Name is not ("Sign in refused" or "Report" or "Report, empty" or "News" or "Pop-up news")));
}

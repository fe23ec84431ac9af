/*
 * Installs a game without connection settings and checks what is still there: the platform helper
 * set beforehand, and one manager that injected components, the static instance and the lobby and
 * invitations systems share.
 */
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama.V1.Management;

namespace Movra.Tests;

public sealed class CompositionTests : EngineTest
{
    sealed class Asking : Component
    {
        [Inject] public ISystemsProvider_core Systems = null!;
    }

    sealed class PlatformWithParents : DefaultPlatformHelper
    {
        public override bool IsParentalControlEnabled() => true;
    }

    [Fact]
    public void An_edition_for_another_platform_keeps_its_rules_online()
    {
        // Set before Install, so the assertion fails if installing puts another helper in its
        // place.
        PlatformHelper_core.Instance.CurrentPlatform = new PlatformWithParents();
        new TestGame(settings: null).Install();
        Assert.True(PlatformHelper_core.Instance.CurrentPlatform.IsParentalControlEnabled());
    }

    [Fact]
    public void Without_settings_the_systems_still_stand_and_every_scene_finds_them()
    {
        var manager = new TestGame(settings: null).Install();
        Scenes.Register("Menu", () => { });
        Scenes.LoadAlone("Menu");
        // The component is made only after the scene has loaded, so its field has to be filled
        // from what outlived the loading.
        Frames(2);

        Assert.Same(manager, new SceneObject("Window").Add<Asking>().Systems);
        Assert.Same(manager, OnlineManager_core.Instance);
        Assert.Same(manager.LobbySystem, manager.InvitationsSystem);
    }
}

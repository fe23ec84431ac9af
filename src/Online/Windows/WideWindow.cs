using Movra.ControllersAndViews.Online.SecondArchitecture;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>Where things stand in the wide windows: people at the left, games at the right, the way on below.</summary>
static class WideWindow
{
    public const float Left = 44, Right = 1200 - 44, Top = 120, ListLeft = Left + UserListPanelBase_core.Width + 22, ListWidth = Right - ListLeft,
        Footer = 692 - 76, FooterHeight = 48, PanelHeight = Footer - Top - 18;

    /// <summary>The ways to the chat and to the account, which is the player's own face.</summary>
    public static void AddCorner(MultiplayerWindowTemplate_core window)
    {
        ShowChatAndNotificationsButtonManager_core.Build(window.Owner).At(Right - 116, 36, 52, 46);
        var account = Ui.Item<Button>(window.Owner, "Account", 46).At(Right - 50, 35, 50, 48);
        account.Owner.Get<HorizontalGroup>()!.Padding = new Padding(5, 5, 4, 4);
        account.Clicked.Bind(window.SwitchToAccountDetails);
        PlayerPortrait.Build(account.Owner, 40).Owner.Add<OwnFace>();
    }

    sealed class OwnFace : Component
    {
        [Inject] ISystemsProvider_core systemsProvider { get; set; } = null!;

        protected override void OnEnabled() => Owner.Get<PlayerPortrait>()!.Show(systemsProvider.AuthorizationSystem!.UserID);
    }
}

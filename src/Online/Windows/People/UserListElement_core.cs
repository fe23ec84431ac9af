/*
 * Builds and drives one clickable row for another player: portrait, name, and one place at the end
 * for an invite button, a waiting sign or a confirm sign. Build creates the controls and ties both
 * buttons to events, so the owning panel decides what a click does. One of the two SetupInRoom
 * methods then fills the row with a user. The invitation state is worked out afresh from the
 * invitation and room systems at each RefreshInvitedState, and just the moment of the last request
 * is kept here.
 */
using Movra.Online;
using Movra.Online.Data.Users;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>Another player in a list. The row opens their card; inside a room its host can invite them here.</summary>
public class UserListElement_core : Component
{
    /// <summary>An invitation that the room doesn't know of by then got lost.</summary>
    const double InvitationPatience = 8;
    const float Height = 50, PortraitSize = 38;

    public delegate void OnUserButtonClickedEventHandler(UserListElement_core row);

    ISystemsProvider_core systemsProvider = null!;
    PlayerPortrait portrait = null!;
    Label nameLabel = null!;
    SceneObject addPlayerButton = null!, loadingLastSeenContent = null!, addImageDisabled = null!;
    /// <summary>
    /// Starts so far in the past that the time since then exceeds the patience, so a fresh row
    /// doesn't look as if an invitation were under way.
    /// </summary>
    double _invitedAt = double.MinValue;

    public event OnUserButtonClickedEventHandler? OnUserButtonClicked;
    public event OnUserButtonClickedEventHandler? AddPlayer;

    public string UserId { get; private set; } = "";
    public bool IsOnline { get; private set; }
    public UserListPanelBase_core.ListType ListType { get; private set; }
    public bool IsInviteEnabled => addPlayerButton.ActiveInHierarchy;

    public static T Build<T>(SceneObject list, ISystemsProvider_core systemsProvider) where T : UserListElement_core, new()
    {
        var button = Ui.Item<Button>(list, "Player", Height);
        var row = button.Owner;
        var portrait = PlayerPortrait.Build(row, PortraitSize);
        var name = Ui.Text(row, "", new TextStyle { Size = 19, Rich = false }).Shrinking(11, wrap: true);
        name.Owner.Growing().Sized(height: Height - 8);
        var invite = Ui.Button(row, "", plates: PlateSet.Paper, sign: "Invite", height: 36);
        invite.Owner.Sized(46, 36);
        var element = row.Add<T>(it =>
        {
            (it.systemsProvider, it.portrait, it.nameLabel, it.addPlayerButton) = (systemsProvider, portrait, name, invite.Owner);
            (it.loadingLastSeenContent, it.addImageDisabled) = (Ui.Waiting(row, 34), Ui.Sign(row, "ic_confirm", Colours.Amber, 22).Owner);
        });
        // Both handlers read the event at the moment of the click, so subscribers added after
        // Build are heard as well.
        button.Clicked.Bind(() => element.OnUserButtonClicked?.Invoke(element));
        invite.Clicked.Bind(() => element.AddPlayer?.Invoke(element));
        return element;
    }

    public virtual void SetupInRoomList(IOnlineUser_core user, UserListPanelBase_core.ListType listType)
    {
        Setup(user, listType);
        HideInvitation();
    }

    public virtual void SetupInRoom(IOnlineUser_core user, UserListPanelBase_core.ListType listType)
    {
        Setup(user, listType);
        RefreshInvitedState();
    }

    /// <summary>
    /// Needs a room with its actors system, as neither is checked for null. An invitation is
    /// possible if the local player owns the room, the row shows somebody else, and that user has
    /// no actor in the room (-1).
    /// </summary>
    public virtual void RefreshInvitedState()
    {
        var (invitations, actors) = (systemsProvider.InvitationsSystem!, systemsProvider.RoomSystem!.ActorsSystem!);
        var isPossible = actors.IsLocalPlayerRoomOwner() && UserId != systemsProvider.AuthorizationSystem!.UserID
            && actors.GetActorIdForUserID(UserId) == -1;
        var isSent = invitations.WasPlayerInvitedToCurrentRoom(UserId) || invitations.WasInvitationToCurrentRoomDeclinedByPlayerOfId(UserId);
        // Asked at 100, a refresh at 105 still shows the waiting sign. At 108 the difference is no
        // longer below 8 and the button returns. No timer runs here, so the change shows at the
        // next refresh.
        var isUnderWay = !isSent && Time.RealNow - _invitedAt < InvitationPatience;
        ShowInvitation(isPossible && !isSent && !isUnderWay, isPossible && isUnderWay, isPossible && isSent);
    }

    public void HideInvitation() => ShowInvitation(canBeSent: false, isUnderWay: false, isSent: false);

    /// <summary>
    /// The time has to be noted before the refresh, which compares against it to show the waiting
    /// sign.
    /// </summary>
    public virtual void SetInvitationPending()
    {
        _invitedAt = Time.RealNow;
        RefreshInvitedState();
    }

    public virtual void SetupOnlineStatusControls(bool isOnline)
    {
        IsOnline = isOnline;
        portrait.Show(UserId, isOnline);
        nameLabel.Colour = isOnline ? Colours.Light : Colours.Text.Dark(0.8f);
    }

    void Setup(IOnlineUser_core user, UserListPanelBase_core.ListType listType)
    {
        (UserId, ListType, nameLabel.Text) = (user.GetUserID(), listType, PlayerText.Tidy(user.GetDisplayName(), PlayerText.LongestName));
        // Comes after UserId is set, because the portrait is looked up by it.
        SetupOnlineStatusControls(user.GetIsOnline());
    }

    /// <summary>
    /// The callers pass at most one true, so the three signs don't show together. With all false
    /// the place stays empty. A selected invite button hands the focus to the row before it is
    /// hidden.
    /// </summary>
    void ShowInvitation(bool canBeSent, bool isUnderWay, bool isSent)
    {
        // The focus would look for another button of the window.
        if (!canBeSent && addPlayerButton.Get<SelectableComponent>() is { Selected: true })
            Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.LEFT, true);
        addPlayerButton.SetActive(canBeSent);
        loadingLastSeenContent.SetActive(isUnderWay);
        addImageDisabled.SetActive(isSent);
    }
}

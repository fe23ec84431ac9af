/*
 * Puts a chat button with a badge into a window and fades it in and out. Build makes the button,
 * hides it and ties its click to OnButtonClicked, which raises the event for whoever has
 * subscribed. From then on SwitchToState decides whether it is seen, while SetBadgeVisibility
 * works apart from that and leaves the state alone.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>Opens the chat. An ember on it says that somebody has written, or that there are news.</summary>
public class ShowChatAndNotificationsButtonManager_core : Component
{
    /// <summary>
    /// CurrentState starts as NONE, so a first switch to HIDDEN differs from it and still runs
    /// hideAnimation.
    /// </summary>
    public enum ButtonContentState { NONE = 0, HIDDEN = 1, VISIBLE = 2 }

    /// <summary>
    /// The pop-up news take the same time to move aside in MakeRoomForChat.
    /// </summary>
    const float FadeSeconds = ChatAndNotificationsWindow_core.FadeSeconds;

    CanvasGroup mainContentCanvasGroup = null!;
    SceneObject _badge = null!;

    public delegate void EventHandler();

    public event EventHandler? OnShowChatAndNotificationsButtonClicked;

    public ButtonContentState CurrentState { get; private set; }

    /// <summary>Every window and table from which the player can talk has one. The chat of the scene finds it.</summary>
    public static ShowChatAndNotificationsButtonManager_core Build(SceneObject window) =>
        Build<ShowChatAndNotificationsButtonManager_core>(window);

    /// <inheritdoc cref="Build(SceneObject)"/>
    public static T Build<T>(SceneObject window) where T : ShowChatAndNotificationsButtonManager_core, new()
    {
        var button = Ui.Button<CustomInteractabilityButton_core>(window, "", plates: PlateSet.Paper, sign: "Chat", height: 46);
        GamepadButtonIcon.Build(button.Owner, ActionType.RightStickPressed, alwaysVisible: true, hasKey: false).Rect.Place(1, 0, 0, 2, 26, 26);
        // Starts transparent and deaf to the pointer, so nothing shows until
        // SwitchToState(VISIBLE).
        var manager = button.Owner.Add<T>(it =>
        {
            (it._badge, it.mainContentCanvasGroup) = (Ui.Badge(button.Owner), button.Owner.Add<CanvasGroup>());
            (it.mainContentCanvasGroup.Alpha, it.mainContentCanvasGroup.Interactable, it.mainContentCanvasGroup.BlocksPointer) = (0, false, false);
            it._badge.SetActive(false);
        });
        button.Clicked.Bind(manager.OnButtonClicked);
        return manager;
    }

    public virtual void OnButtonClicked() => OnShowChatAndNotificationsButtonClicked?.Invoke();

    public virtual void SetBadgeVisibility(bool visible) => _badge.SetActive(visible);

    /// <summary>
    /// Asking for the current state again starts no second fade. CurrentState changes at once,
    /// before the fade has ended, and NONE hides just as HIDDEN does.
    /// </summary>
    public virtual void SwitchToState(ButtonContentState targetState)
    {
        if (targetState == CurrentState)
            return;
        CurrentState = targetState;
        if (targetState == ButtonContentState.VISIBLE)
            showAnimation(mainContentCanvasGroup);
        else
            hideAnimation(mainContentCanvasGroup);
    }

    protected virtual void showAnimation(CanvasGroup content)
    {
        // Usable from the first moment of fading in, whereas hideAnimation takes this away only
        // when its fade completes.
        SetUsable(content, true);
        content.FadeTo(1, FadeSeconds).Ease(Eases.Linear);
    }

    /// <summary>The button can be pressed for as long as it is seen.</summary>
    protected virtual void hideAnimation(CanvasGroup content) =>
        content.FadeTo(0, FadeSeconds).Ease(Eases.Linear).OnComplete(() => SetUsable(content, false));

    static void SetUsable(CanvasGroup content, bool isUsable) => (content.Interactable, content.BlocksPointer) = (isUsable, isUsable);
}

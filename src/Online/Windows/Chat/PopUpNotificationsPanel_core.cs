using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

/// <summary>Lets news come in at the right edge, the first just above the main button and up to three more on top of it.</summary>
public class PopUpNotificationsPanel_core : Component
{
    const int MaxNotificationsCountOnScreen = 4;
    const float DisplayerLoopWaitTime = 0.75f;
    const float Right = 1272, Bottom = 637, spacingBetweenNotificationViews = 3;

    /// <summary>Somebody who writes a lot doesn't keep the others' news waiting for long.</summary>
    const int MostWaiting = 8;

    readonly PopUpNotificationView_core?[] notificationViews = new PopUpNotificationView_core?[MaxNotificationsCountOnScreen];
    readonly List<MessageParameters> notificationsToDisplay = [];
    bool displayerLoopRunning;

    public event Action<MessageParameters>? OnPopupNotificationClicked;

    public static T Build<T>(SceneObject stage) where T : PopUpNotificationsPanel_core, new() =>
        MenuLook.Sheet(stage, "Pop-up news", side: 1).Add<T>();

    /// <summary>A game may have pop-ups that look otherwise.</summary>
    protected virtual PopUpNotificationView_core AddView(SceneObject place) => place.Add<PopUpNotificationView_core>();

    /// <summary>The upper left corner of a pop-up that has come in.</summary>
    protected virtual Vector2 getPositionForNotificationViewSlotId(int slot) => new(Right - PopUpNotificationView_core.Width,
        Bottom - PopUpNotificationView_core.Height - slot * (PopUpNotificationView_core.Height + spacingBetweenNotificationViews));

    public void RequestShowNotification(MessageParameters? notificationViewParameters)
    {
        if (notificationViewParameters == null)
            return;
        if (notificationsToDisplay.Count == MostWaiting)
            notificationsToDisplay.RemoveAt(0);
        notificationsToDisplay.Add(notificationViewParameters);
        startDisplayerLoopIfNeeded();
    }

    /// <summary>While the chat is open the news stand at its left.</summary>
    public void MakeRoomForChat(bool isOpen)
    {
        Tweens.Kill(Rect);
        Tween.To(() => Rect.AnchoredPosition, value => Rect.AnchoredPosition = value,
            new Vector2(isOpen ? -ChatAndNotificationsWindow_core.Width - 40 : 0, 0), ChatAndNotificationsWindow_core.FadeSeconds, Rect).Ease(Eases.OutCubic);
    }

    protected override void OnEnabled() => startDisplayerLoopIfNeeded();

    /// <summary>A game may hide all this for a moment. What was seen by then has been told; the rest waits.</summary>
    protected override void OnDisabled()
    {
        foreach (var view in notificationViews)
            if (view.Exists())
                view.Owner.Destroy();
        Array.Clear(notificationViews);
        displayerLoopRunning = false;
    }

    void startDisplayerLoopIfNeeded()
    {
        if (!displayerLoopRunning && IsActiveAndEnabled && notificationsToDisplay.Count > 0)
            Run(displayerLoop());
    }

    IEnumerator displayerLoop()
    {
        displayerLoopRunning = true;
        while (notificationsToDisplay.Count > 0)
        {
            showNotificationInEmptySlot();
            yield return Wait.Seconds(DisplayerLoopWaitTime);
        }
        displayerLoopRunning = false;
    }

    void showNotificationInEmptySlot()
    {
        var slot = Array.IndexOf(notificationViews, null);
        if (slot < 0)
            return;
        var view = PopUpNotificationView_core.Build(Owner, AddView, parameters => OnPopupNotificationClicked?.Invoke(parameters));
        var corner = getPositionForNotificationViewSlotId(slot);
        view.At(corner.X, corner.Y, PopUpNotificationView_core.Width, PopUpNotificationView_core.Height);
        view.Setup(notificationsToDisplay[0]);
        notificationsToDisplay.RemoveAt(0);
        notificationViews[slot] = view;
        Run(animateNotificationOnSlotId(slot));
    }

    IEnumerator animateNotificationOnSlotId(int slot)
    {
        var view = notificationViews[slot]!;
        yield return view.Run(view.PresentPopupNotification(from: new Vector2(PopUpNotificationView_core.Width + 20, 0)));
        notificationViews[slot] = null;
        view.Owner.Destroy();
    }
}

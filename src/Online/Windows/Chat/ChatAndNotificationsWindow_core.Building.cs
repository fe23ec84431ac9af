/*
 * Lays out the drawer of the chat and ties its controls to the handlers of the window. Build puts
 * the window on a sheet and lets Fill make the tabs, the close button, the three lists, the
 * connection notice and the text field. Fill has to set these fields before OnEnabled runs,
 * because that writes into inputField. From then on the tabs lead to OnTabChanged, the close
 * button to SwitchToState and the field to OnInputFieldSubmitted.
 */
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

using ContentType = NotificationMessegesListView_core.ContentType;

public partial class ChatAndNotificationsWindow_core
{
    public const float Width = 460;

    /// <summary>
    /// Inner is 460 - 2 * 30 = 400, the width between the two margins.
    /// </summary>
    const float Height = 692, Left = 30, Inner = Width - 2 * Left, TabHeight = 42, ListTop = 92;

    /// <param name="addList">Makes one of the three lists, on the place that it gets.</param>
    public static T Build<T>(SceneObject stage, Func<SceneObject, NotificationMessegesListView_core> addList)
        where T : ChatAndNotificationsWindow_core, new()
    {
        var sheet = MenuLook.Sheet(stage, "Chat", side: 1);
        return sheet.Add<T>(it =>
            it.Fill(Ui.Frame(sheet, "Drawer").At(1240 - Width, 14, Width, Height), addList));
    }

    void Fill(SceneObject panel, Func<SceneObject, NotificationMessegesListView_core> addList)
    {
        var tabs = Ui.Row(panel, "Tabs", spacing: 8).At(Left, 34, Inner - 56, TabHeight);
        var group = tabs.Add<ToggleGroup>();
        roomHeaderTab = AddTab(Texts.Chat.Party, ChatAndNotificationsWindowState.ROOM_CHAT);
        globalHeaderTab = AddTab(Texts.Core.Everybody, ChatAndNotificationsWindowState.GLOBAL_CHAT);
        newsHeaderTab = AddTab(Texts.Core.News, ChatAndNotificationsWindowState.NOTIFICATIONS);
        (_everybodyBadge, notificationAlertBadge) = (Ui.Badge(globalHeaderTab.Owner), Ui.Badge(newsHeaderTab.Owner));
        // Just after the opening it asks for the state that is open already, and SwitchToState
        // returns at once. Later it closes.
        Ui.Button(panel, "", () => SwitchToState(IsJustOpened ? CurrentState : ChatAndNotificationsWindowState.HIDDEN),
                PlateSet.Outline, "Close", TabHeight)
            .At(Width - Left - 50, 34, 50, TabHeight);

        roomChatMessagesView = AddList(ContentType.ROOM_CHAT, "Chat", Texts.Chat.PartyIsSilent);
        globalChatMessagesView = AddList(ContentType.GLOBAL_CHAT, "Chat", Texts.Chat.EverybodyIsSilent);
        notificationsMessagesView = AddList(ContentType.NOTIFICATIONS, "Fire", Texts.Chat.NoNews);
        notificationsMessagesView.JoinToRoomFromChatNewsRequest += roomId => JoinToRoomFromChat?.Invoke(roomId);

        ConnectionNotice.Build(panel, covers: true).At(Left, Height - 140, Inner, 48);
        inputField = Ui.InputField(panel, "", Texts.Chat.SayToEverybody).At(Left, Height - 82, Inner, 46);
        (inputField.CharacterLimit, inputField.LeavesEscape) = (PlayerText.LongestMessage, true);
        inputField.Submitted.Bind(OnInputFieldSubmitted);

        windowCanvasGroup = panel.Add<CanvasGroup>(group => group.Alpha = 0);
        Focus.AddTo(panel);
        // The window itself sits on the sheet and not on this panel, so its OnUpdate goes on while
        // the drawer is hidden.
        panel.SetActive(false);

        Toggle AddTab(Text name, ChatAndNotificationsWindowState state)
        {
            var tab = Ui.Choice(tabs, name, group, height: TabHeight);
            tab.ValueChanged.Bind(isOn => OnTabChanged(state, isOn));
            return tab;
        }

        // The news reach down to 92 + 566 = 658, over the place of the text field, which ShowTab
        // hides for them. The chats end at 92 + 502 = 594, above the field at 610.
        NotificationMessegesListView_core AddList(ContentType type, string sign, Text nothing)
        {
            var list = NotificationMessegesListView_core.Build(panel, type, sign, nothing, addList);
            list.Owner.At(Left, ListTop, Inner + 10, type == ContentType.NOTIFICATIONS ? Height - 126 : Height - 190);
            return list;
        }
    }
}

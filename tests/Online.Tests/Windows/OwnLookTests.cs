using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Nakama;
using Movra.Online.Sample;

namespace Movra.Tests;

/// <summary>A game that shows its players and what they say in its own way, in the windows of all games.</summary>
public sealed class OwnLookTests(OnlineTest.ServerFixture server) : OnlineTest(server)
{
    sealed class OwnRoom : OnlineRoomWindow_core
    {
        protected override ActorCustomData_Core NewSeat(PlayerType playerType) => new SampleActorCustomData { isReady = true };
        protected override UserInRoomSlot_core AddSlot(SceneObject place) => place.Add<OwnSeat>();
    }

    sealed class OwnSeat : UserInRoomSlot_core
    {
        public string Shown { get; private set; } = "";

        public void AddComputer() => OnAddAIClicked();
        public void Choose(PlayerType level) => OnAITypeChange(level);
        public void Remove() => OnDeleteClicked();

        public override void SetWholeSlotActive(bool active) => Owner.SetActive(active);
        protected override void switchActiveModulesBasedOnUserInSlot(UserInRoomSlotState state, bool isHosted) => Shown = $"{state}";
        protected override void setButtonsOrStatusIcons(UserInRoomSlotState state) => setStatusDescription(state);
        protected override void setStatusDescription(UserInRoomSlotState state) => Shown += $", {ActorData!.PlayerType}";
        protected override void setupGameSpecificPlayerInfo(IActorData_core actor, bool isHosted) => Shown += isHosted ? "!" : "";
        protected override void nullMPIGameSpecificHandle() => Shown += ", free";
    }

    sealed class OwnChat : ChatAndNews
    {
        protected override MessageParameters? GetPopupNotificationSetupParametersForRoomChatMessage(ChatMessageInfo_core message) =>
            message.Message == "psst" ? null : new(message, "From the fire", message.Message.ToUpperInvariant());
    }

    private protected override OnlineSystemsInstaller NewGame(ScriptableConnectionData settings) => new SampleSystemsInstaller(settings);

    [Fact]
    public void Seats_of_another_game_tell_who_sits_there_and_do_what_their_buttons_say()
    {
        var device = Register(NewName("Anna"));
        OpenRoom(device);
        Services.Bind(device);
        var seats = OnlineRoomWindow_core.Build<OwnRoom>(Ui.Screen("Room")).Owner.GetAllInChildren<OwnSeat>(inactive: true);
        Until(() => seats[0].Shown == "PlayerHost, Human!" && seats[1].Shown == "EmptySlot, free");
        Assert.Equal([true, true, false, false], seats.Select(seat => seat.Owner.ActiveSelf));

        seats[1].AddComputer();
        Until(() => seats[1].Shown == "PlayerAI, AIEasy!");
        seats[1].Choose(PlayerType.AIHard);
        Until(() => seats[1].Shown == "PlayerAI, AIHard!");
        seats[1].Remove();
        Until(() => seats[1].Shown == "EmptySlot, free");
    }

    [Fact]
    public void Another_game_chooses_what_pops_up_and_in_which_words()
    {
        var (anna, ben) = (Register(NewName("Anna")), Register(NewName("Ben")));
        var room = OpenRoom(anna);
        ben.LobbySystem!.JoinToRoom(room, null, RoomCreationType.CreatedByUser);
        Until(() => ben.RoomSystem!.GetRoomLabel() != null);
        Services.Bind(anna);
        var chat = ChatAndNotificationsController_core.Build<OwnChat>();
        Frames(2);
        ben.ChatSystem!.RequestSendRoomChatMessage("psst");
        ben.ChatSystem.RequestSendRoomChatMessage("wolves");
        List<string> PopUps() => [.. chat.Owner.GetAllInChildren<PopUpNotificationView_core>().Select(popUp => popUp.Parameters!.Words)];
        Until(() => PopUps().Count > 0);
        Assert.Equal(["WOLVES"], PopUps());
    }
}

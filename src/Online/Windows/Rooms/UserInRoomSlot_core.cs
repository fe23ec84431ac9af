using System.Numerics;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;

/// <summary>A seat of a room: who sits there and whether they are ready. The host fills free ones with computer players.</summary>
public sealed class UserInRoomSlot_core : Component
{
    public enum UserInRoomSlotState { EmptySlot, PlayerReady, PlayerConsidering, PlayerAI, PlayerHost }

    public delegate void UserInRoomSlotEventHandler_core(UserInRoomSlot_core slot);
    public delegate void UserInRoomAITypeChangedEventHandler_core(UserInRoomSlot_core slot, PlayerType type);

    const float Edge = 5, ControlHeight = 42;

    static readonly PlayerType[] levels = [PlayerType.AIEasy, PlayerType.AIMedium, PlayerType.AIHard];

    sealed record Facts(UserInRoomSlotState State, int ActorId, string Name, string UserId, PlayerType Type, bool IsYours, bool IsHosted);

    IActorsSystem_core actorsSystem = null!;
    Facts? _shown;

    public event UserInRoomSlotEventHandler_core? OnDeleteButtonOrLeaveRoomClicked;
    public event UserInRoomSlotEventHandler_core? OnAddAIButtonClicked;
    public event UserInRoomAITypeChangedEventHandler_core? OnAITypeChanged;

    /// <summary>Nobody on a free seat.</summary>
    public IActorData_core? ActorData { get; private set; }
    public UserInRoomSlotState CurrentState { get; private set; }

    public void InjectSystems(ISystemsProvider_core systemsProvider) => actorsSystem = systemsProvider.RoomSystem!.ActorsSystem!;

    public UserInRoomSlotState GetStateForPlayerInfo(IActorData_core? actor) =>
        actor == null ? UserInRoomSlotState.EmptySlot
        : actorsSystem.IsRoomOwner(actor.ActorID) ? UserInRoomSlotState.PlayerHost
        : actor.PlayerType.IsAI() ? UserInRoomSlotState.PlayerAI
        : actorsSystem.IsPlayerReady(actor.ActorID) ? UserInRoomSlotState.PlayerReady
        : UserInRoomSlotState.PlayerConsidering;

    public void SetPlayerInfo(IActorData_core? actor, bool isLocalPlayerRoomOwner)
    {
        (ActorData, CurrentState) = (actor, GetStateForPlayerInfo(actor));
        var facts = actor == null
            ? new Facts(CurrentState, -1, "", "", default, IsYours: false, isLocalPlayerRoomOwner)
            : new Facts(CurrentState, actor.ActorID, PlayerText.Tidy(actor.ActorName, PlayerText.LongestName), actorsSystem.GetUserNakamaIdForActorId(actor.ActorID), actor.PlayerType,
                actorsSystem.IsPlayerWithIDLocal(actor.ActorID), isLocalPlayerRoomOwner);
        if (facts == _shown)
            return;
        _shown = facts;
        Owner.Empty();
        Show(facts);
        Owner.GetInParents<MenuWindowBase>()?.RefreshSelectables();
    }

    void Show(Facts seat)
    {
        var (isEmpty, isComputer) = (seat.State == UserInRoomSlotState.EmptySlot, seat.Type.IsAI());
        var (width, high) = (Rect.Width, (Rect.Width - 2 * Edge) * 4 / 3);
        var face = isComputer ? seat.Name : seat.UserId;
        Ui.Picture(Owner, isEmpty ? "Adventurer/RandomImage" : Faces.ImageOf(face), keepAspect: false).At(Edge, Edge, width - 2 * Edge, high);
        if (isEmpty)
            Ui.Node(Owner, "Dark").At(Edge, Edge, width - 2 * Edge, high).Add<Image>(image => image.Colour = Colours.Ink.Fade(0.55f));
        var style = new TextStyle { Size = 21, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.4f, Rich = false };
        Ui.Text(Owner, isEmpty ? Texts.Lobby.FreeSeat : seat.Name, style).Shrinking(13).At(10, high + 10, width - 20, 36);

        var place = Ui.Node(Owner, "Control").At(12, high + 54, width - 24, ControlHeight);
        if (seat.IsHosted && isComputer)
            Ui.Dropdown<SelectableDropdown>(place, [Texts.Lobby.Easy, Texts.Lobby.Normal, Texts.Lobby.Hard], Math.Max(0, Array.IndexOf(levels, seat.Type)),
                level => OnAITypeChanged?.Invoke(this, levels[level]));
        else if (seat.IsHosted && isEmpty)
            Ui.Button(place, Texts.Lobby.Computer, () => OnAddAIButtonClicked?.Invoke(this), PlateSet.Paper, "ic_create", ControlHeight);
        else if (!isEmpty)
            setStatusDescription(place, seat.State);

        if (seat.IsHosted && isComputer || seat.IsYours)
            Ui.Button(Owner, "", () => OnDeleteButtonOrLeaveRoomClicked?.Invoke(this), PlateSet.Outline, seat.IsYours ? "Quit" : "Close", 36)
                .At(width - 52, 10, 42, 36);
        if (seat.IsYours)
            Ui.Plate(Owner, "FrameChosen").Rect.Fill(-5, -5, -5, -5);
    }

    static void setStatusDescription(SceneObject place, UserInRoomSlotState state)
    {
        var (sign, colour, text) = state switch
        {
            UserInRoomSlotState.PlayerHost => ("Host", Colours.Amber, Texts.Lobby.Host),
            UserInRoomSlotState.PlayerReady => ("ic_confirm", Colours.Amber, Texts.Core.Ready),
            UserInRoomSlotState.PlayerAI => ("Dice", Colours.OffText, Texts.Lobby.Computer),
            _ => ("Clock", Colours.OffText, Texts.Lobby.Choosing),
        };
        var row = Ui.Row(place, "State", spacing: 8);
        row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
        Ui.Sign(row, sign, colour, 22);
        Ui.Text(row, text, 19).Shrinking(13).Colour = colour;
    }
}

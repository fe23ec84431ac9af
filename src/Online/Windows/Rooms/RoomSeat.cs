/*
 * Draws one seat of a room: a face, a name, and a control or status below them, with a corner
 * button where the player may leave or remove. SetPlayerInfo gathers what is visible into a record
 * and stops if it equals the last one. Otherwise it empties the seat and calls the base method,
 * which calls the overrides here in a fixed order. These overrides read the shared _shown record,
 * so it has to be set before the base call.
 */
using System.Numerics;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>A seat with the face of who sits there. The host fills free ones with computer players.</summary>
public class RoomSeat : UserInRoomSlot_core
{
    const float Edge = 5, ControlHeight = 42;

    /// <summary>
    /// Same order as the dropdown's entries, because an index is turned into a level and back:
    /// entry 1, Normal, is AIMedium.
    /// </summary>
    static readonly PlayerType[] levels = [PlayerType.AIEasy, PlayerType.AIMedium, PlayerType.AIHard];

    sealed record Facts(UserInRoomSlotState State, int ActorId, string Name, string UserId, PlayerType Type, bool IsYours, bool IsHosted);

    Facts? _shown;

    /// <summary>Where many sit, the name stands beside the face instead of below it.</summary>
    bool IsLow => Rect.Height < Rect.Width;

    /// <summary>
    /// A low seat has a face 72 wide and so 96 high. A tall seat 160 wide has one of 150 by 200.
    /// </summary>
    float FaceWidth => IsLow ? 72 : Rect.Width - 2 * Edge;
    float FaceHeight => FaceWidth * 4 / 3;

    /// <summary>Built anew only when it reads differently: the focus may stand on it.</summary>
    public override void SetPlayerInfo(IActorData_core? actor, bool isLocalPlayerRoomOwner)
    {
        var state = GetStateForPlayerInfo(actor);
        // ActorId is -1 on a free seat. IsHosted tells whether the local player owns the room, so
        // a change of owner also rebuilds the seat.
        var facts = actor == null
            ? new Facts(state, -1, "", "", default, IsYours: false, isLocalPlayerRoomOwner)
            : new Facts(state, actor.ActorID, PlayerText.Tidy(actor.ActorName, PlayerText.LongestName),
                actorsSystem.GetUserNakamaIdForActorId(actor.ActorID), actor.PlayerType, actorsSystem.IsPlayerWithIDLocal(actor.ActorID),
                isLocalPlayerRoomOwner);
        if (facts == _shown)
            return;
        _shown = facts;
        Owner.Empty();
        base.SetPlayerInfo(actor, isLocalPlayerRoomOwner);
        // Emptying the seat removed its old buttons and dropdown, so the window has to gather its
        // selectable controls anew.
        Owner.GetInParents<MenuWindowBase>()?.RefreshSelectables();
    }

    public override void SetWholeSlotActive(bool active) => Owner.SetActive(active);

    protected override void switchActiveModulesBasedOnUserInSlot(UserInRoomSlotState state, bool isLocalPlayerRoomOwner)
    {
        var (seat, isEmpty) = (_shown!, state == UserInRoomSlotState.EmptySlot);
        // A computer player's face follows from its name, a person's from the user id.
        var face = isEmpty ? "Adventurer/RandomImage" : Faces.ImageOf(seat.Type.IsAI() ? seat.Name : seat.UserId);
        Ui.Picture(Owner, face, keepAspect: false).At(Edge, Edge, FaceWidth, FaceHeight);
        if (!isEmpty)
            return;
        // Added after the picture and before the name and button, so that it darkens only the
        // face.
        Ui.Node(Owner, "Dark").At(Edge, Edge, FaceWidth, FaceHeight).Add<Image>(image => image.Colour = Colours.Ink.Fade(0.55f));
        ShowName(Texts.Lobby.FreeSeat);
        if (isLocalPlayerRoomOwner)
            Ui.Button(AddControl(), Texts.Lobby.Computer, OnAddAIClicked, PlateSet.Paper, "ic_create", ControlHeight);
    }

    protected override void setButtonsOrStatusIcons(UserInRoomSlotState state)
    {
        var seat = _shown!;
        var isHostedComputer = seat.IsHosted && seat.Type.IsAI();
        // A type that is missing from levels gives index -1, which Math.Max turns into the first
        // entry.
        if (isHostedComputer)
            Ui.Dropdown<SelectableDropdown>(AddControl(), [Texts.Lobby.Easy, Texts.Lobby.Normal, Texts.Lobby.Hard],
                Math.Max(0, Array.IndexOf(levels, seat.Type)), level => Choose(levels[level]));
        else
            setStatusDescription(state);
        if (seat.IsYours)
            AddCornerButton("Quit", OnAbandonClicked);
        else if (isHostedComputer)
            AddCornerButton("Close", OnDeleteClicked);
    }

    /// <summary>Shown from now on, unless the room says otherwise: it may never hear of it.</summary>
    void Choose(PlayerType level)
    {
        // If the room later reports this same level, the records match and the dropdown is not
        // rebuilt. A different level fails the comparison and redraws the seat.
        _shown = _shown! with { Type = level };
        OnAITypeChange(level);
    }

    protected override void setupGameSpecificPlayerInfo(IActorData_core actor, bool isLocalPlayerRoomOwner)
    {
        ShowName(_shown!.Name);
        if (!_shown.IsYours)
            return;
        // It lies over the button at the corner.
        var frame = Ui.Plate(Owner, "FrameChosen");
        // Lets clicks through to the corner button beneath.
        frame.CatchesPointer = false;
        frame.Rect.Fill(-5, -5, -5, -5);
    }

    protected override void setStatusDescription(UserInRoomSlotState state)
    {
        // The last case serves PlayerConsidering. A free seat doesn't get here through
        // SetPlayerInfo, which ends before the status for a null actor.
        var (sign, colour, text) = state switch
        {
            UserInRoomSlotState.PlayerHost => ("Host", Colours.Amber, Texts.Lobby.Host),
            UserInRoomSlotState.PlayerReady => ("ic_confirm", Colours.Amber, Texts.Core.Ready),
            UserInRoomSlotState.PlayerAI => ("Dice", Colours.OffText, Texts.Lobby.Computer),
            _ => ("Clock", Colours.OffText, Texts.Lobby.Choosing),
        };
        var row = Ui.Row(AddControl(), "State", spacing: 8);
        row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
        Ui.Sign(row, sign, colour, 22);
        Ui.Text(row, text, 19).Shrinking(13).Colour = colour;
    }

    /// <summary>
    /// On a tall seat the name ends 48 below the face's height, and the control starts at 54. On a
    /// low one the name ends at 98 and the control starts at 108.
    /// </summary>
    SceneObject AddControl() => Ui.Node(Owner, "Control").At(12, FaceHeight + (IsLow ? 12 : 54), Rect.Width - 24, ControlHeight);

    /// <summary>
    /// Being 42 wide and placed 52 from the right edge, the button keeps a gap of 10, as it does at
    /// the top.
    /// </summary>
    void AddCornerButton(string sign, Action clicked) =>
        Ui.Button(Owner, "", clicked, PlateSet.Outline, sign, 36).At(Rect.Width - 52, 10, 42, 36);

    void ShowName(Text name)
    {
        var style = new TextStyle { Size = 21, Bold = true, Alignment = TextAlign.Centre, Roughness = 0.4f, Rich = false };
        var label = Ui.Text(Owner, name, style).Shrinking(11, wrap: true);
        if (IsLow)
            label.At(FaceWidth + 12, 46, Rect.Width - FaceWidth - 20, FaceHeight - 44);
        else
            label.At(10, FaceHeight + 8, Rect.Width - 20, 40);
    }
}

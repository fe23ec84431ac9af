/*
 * A selectable list row that wraps a view of a room and turns pointer, key and toggle input into
 * events for whoever owns the list. Build must come first, since it supplies the view and the
 * remove button that Setup and RemoveEnabled use. Setup then ties the row to a room and may be
 * called again for new data. Selection runs through the toggle's value, which also decides whether
 * the remove button shows.
 */
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms.MultiplayerRoomSlotView_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;

/// <summary>A room in a list. It is on while it is the chosen one.</summary>
public class RoomListElement_core : Toggle
{
    const float Height = 62;

    public delegate void OnRoomListElementEventHandler(RoomListElement_core row);

    MultiplayerRoomSlotView_core multiplayerRoomSlotView = null!;
    Button removeButton = null!;
    /// <summary>
    /// The lowest double makes the time since the last click enormous, so the first click can't
    /// count as a second one.
    /// </summary>
    double _clickedAt = double.MinValue;

    public event OnRoomListElementEventHandler? OnSelectListElement;
    public event OnRoomListElementEventHandler? OnDeselectListElement;
    public event OnRoomListElementEventHandler? OnRemoveListElement;
    public event OnRoomListElementEventHandler? OnDoubleClickListElement;

    public IRoomLabel_core RoomLabel { get; private set; } = null!;
    /// <summary>
    /// Empty until Setup has given the row a room.
    /// </summary>
    public string RoomID => RoomLabel?.GetRoomId() ?? "";

    /// <summary>Whether the player can leave or refuse it. The way to that shows only on the chosen row, where they already look.</summary>
    public bool RemoveEnabled
    {
        get;
        set
        {
            field = value;
            // ShowValue applies the same condition when the toggle's value changes; keep the two
            // alike.
            removeButton.Owner.SetActive(value && IsOn);
        }
    }

    public static T Build<T>(SceneObject list, Func<SceneObject, MultiplayerRoomSlotView_core> addView) where T : RoomListElement_core, new()
    {
        var row = Ui.Item<T>(list, "Room", Height);
        var group = row.Owner.Get<HorizontalGroup>()!;
        (group.Padding, group.Spacing) = (new Padding(18, 12, 0, 0), 22);
        row.multiplayerRoomSlotView = addView(Ui.Row(row.Owner, "Facts", spacing: 12).Growing());
        // The event is read at the moment of the click, so handlers may be attached after Build.
        row.removeButton = Ui.Button(row.Owner, "", () => row.OnRemoveListElement?.Invoke(row), PlateSet.Outline, "Close", 40);
        row.removeButton.Owner.Sized(46, 40).SetActive(false);
        row.ValueChanged.Bind(isOn => (isOn ? row.OnSelectListElement : row.OnDeselectListElement)?.Invoke(row));
        return row;
    }

    public virtual void Setup(IRoomLabel_core room, MultiplayerRoomSlotType type, bool isRemovable)
    {
        (RoomLabel, RemoveEnabled) = (room, isRemovable);
        multiplayerRoomSlotView.Setup(room, type);
    }

    /// <summary>
    /// Selects from code without raising the select or deselect event, so a list can set its rows
    /// without hearing its own change back.
    /// </summary>
    public virtual void SetSelectionState(bool isSelected) => SetIsOnWithoutNotify(isSelected);

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || !IsUsable)
            return;
        var isSecond = Time.RealNow - _clickedAt < EventSystem.DoubleClick;
        // Forgetting the time after a double click makes a third quick click a first one again. If
        // DoubleClick were 0.3, clicks at 0, 0.2 and 0.4 would count as single, double and single.
        _clickedAt = isSecond ? double.MinValue : Time.RealNow;
        if (isSecond)
            OnDoubleClickListElement?.Invoke(this);
        else
            base.OnPointerClick(pointer);
    }

    /// <summary>Who presses a key on the chosen room wants to go in.</summary>
    public override void OnSubmit(PointerEvent pointer)
    {
        if (IsOn && IsUsable)
            OnDoubleClickListElement?.Invoke(this);
        else
            base.OnSubmit(pointer);
    }

    protected override void ShowValue()
    {
        base.ShowValue();
        // Both fields stay null until Build has assigned them, and the null checks let the toggle
        // show its value before that.
        multiplayerRoomSlotView?.SetSelected(IsOn);
        removeButton?.Owner.SetActive(RemoveEnabled && IsOn);
    }
}

using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

public delegate void OnCampPlaceDiceClickDelegate(CampPlaceDiceView place);
public delegate bool DiceDroppedOnCampDiceAction(Dice dice, CampPlaceDiceView place);

/// <summary>
/// A tile in the camp with room for a die. It says which die it takes, and whether the chosen one fits: amber fits, dark blue doesn't.
/// </summary>
public sealed class CampPlaceDiceView : Component
{
    const float TileScale = 0.0068f, TileDepth = 0.19f, TimeToLook = 0.35f, LampOfDice = 0.85f;

    /// <summary>A finger that rests longer has only read the note.</summary>
    const float TimeToPress = 0.9f;

    /// <summary>Over a thing, the tile of the place behind it is seen, which goes first.</summary>
    const float RoomBehindThing = 5;

    static readonly Vector3 ClickBox = new(0.85f, 0.5f, 0.85f);

    DiceOnBoard diceOnBoard = null!;
    BoxCollider _thing = null!;
    DiceDropReciever diceDropReciever = null!;
    Image _tile = null!, _anyDie = null!;
    Label numberText = null!;
    SceneObject _focusFrame = null!;
    CampSlotDescription? _campSlotDescription;
    Text _titleString = "", _descriptionString = "", _extraInfoString = "";
    string _sign = "";
    bool _showDetails;

    public event OnCampPlaceDiceClickDelegate? OnCampPlaceDiceClick;
    public event DiceDroppedOnCampDiceAction? OnCampPlaceDiceDropped;
    public event Action? EventLookChanged;

    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;
    public SceneObject SelectableComponentUIParent => SelectableComponentUI.Owner;

    /// <summary>Whether the pointer rests on the tile.</summary>
    public bool IsLookedAt { get; private set; }

    public bool IsFree => _tile.Owner.ActiveSelf;

    /// <summary>Whether the text of the place is read.</summary>
    public bool ShowDetails
    {
        get => _showDetails;
        set
        {
            _showDetails = value;
            Refresh();
        }
    }

    public bool ShowNoEffectWarning { set => _campSlotDescription?.ShowNoEffect = value; }

    public static CampPlaceDiceView Build(SceneObject place, string name)
    {
        var slot = new SceneObject(name, place);
        slot.Add<BoxCollider>(it => it.Size = ClickBox);
        slot.Add<Clickable3D>(it => it.ForgivesSlips = true);
        return slot.Add<CampPlaceDiceView>(it =>
        {
            it._thing = slot.Add<BoxCollider>(box => box.Size = default);
            it.AddTile(slot);
            it.diceOnBoard = DiceOnBoard.Build(new SceneObject("Die", slot));
            it.diceOnBoard.Container.LampOnBoard = LampOfDice;
            it.diceDropReciever = slot.Add<DiceDropReciever>();
            it.SelectableComponentUI = new SceneObject("Focus", slot).Add<SelectableComponentUI>(node => node.CanBeClicked = false);
        });
    }

    internal RectTransform TilePlace => _tile.Rect;

    public DiceOnBoard GetDiceView() => diceOnBoard;

    public void SetDice(Dice dice)
    {
        _tile.Owner.SetActive(false);
        diceOnBoard.Setup(dice);
        Refresh();
    }

    /// <param name="requirement">What a die must show here; empty for any.</param>
    /// <param name="isActive">Whether the chosen die fits, if there is one.</param>
    public void HideDice(string requirement, bool? isActive)
    {
        diceOnBoard.Hide();
        var plate = isActive switch { true => "ButtonAmber", false => "ButtonOff", null => "ButtonPaper" };
        _tile.Sprite = Sprites.Get("UI/" + plate);
        numberText.Colour = _anyDie.Colour = PlateSet.InkOn(plate);
        numberText.Text = requirement;
        _anyDie.Owner.SetActive(requirement.Length == 0);
        _tile.Owner.SetActive(true);
        Refresh();
    }

    /// <summary>Lies down at a marker of the board.</summary>
    public void MoveTo(Transform marker)
    {
        (Transform.Position, Transform.Rotation) = (marker.Position, marker.Rotation);
        _campSlotDescription?.Setup(Transform.Position);
    }

    /// <summary>What means the thing that a marker belongs to means the tile, too: a press on it, and a die that is dropped there.</summary>
    /// <param name="part">Which part of the thing, from left to right.</param>
    /// <param name="isSeenOverOthers">Whether nothing of the things before it rises as high as it stands.</param>
    public void StandFor(Transform marker, int part = 0, int parts = 1, bool isSeenOverOthers = false)
    {
        if (marker.Parent?.Owner.Get<Carved>() is not { } thing)
            return;
        var size = thing.High - thing.Low;
        _thing.Size = size with { X = size.X / parts };
        _thing.Beyond = isSeenOverOthers ? 0 : RoomBehindThing;
        _thing.Centre = thing.Low + size * new Vector3((part + 0.5f) / parts, 0.5f, 0.5f) - marker.LocalPosition;
    }

    /// <summary>Gives the tile a name that floats before it, and takes presses and dice like the tile.</summary>
    /// <param name="noteAlignment">See <see cref="CampSlotDescription.NoteAlignment"/>.</param>
    public void SetupDescription(SceneObject labels, float noteAlignment = 0.5f)
    {
        _campSlotDescription = CampSlotDescription.Build(labels, Owner.Name);
        _campSlotDescription.NoteAlignment = noteAlignment;
        _campSlotDescription.Setup(Transform.Position);
        _campSlotDescription.EventClicked += Click;
        _campSlotDescription.Owner.Add<DiceDropReciever>(it => it.EventObjectDropped += Take);
    }

    /// <param name="sign">Stands before the name.</param>
    public void Describe(string sign, Text title, Text description, Text? extraInfo = null)
    {
        (_sign, _titleString, _descriptionString, _extraInfoString) = (sign, title, description, extraInfo ?? "");
        RefreshDetailsLabel();
    }

    public void RefreshDetailsLabel()
    {
        // The first time it is seen may come before anybody has described it.
        if (_campSlotDescription == null || _sign.Length == 0)
            return;
        _campSlotDescription.SetDetails($"<icon={_sign}> {_titleString}",
            _extraInfoString.IsEmpty ? _descriptionString : $"{_descriptionString}\n\n{_extraInfoString}");
    }

    protected override void OnCreated()
    {
        var clickable = Owner.Get<Clickable3D>()!;
        clickable.OnClicked += _ => Click();
        clickable.OnPointerEntered += _ => Tween.Play(TimeToLook, _ => { }, this).OnComplete(() =>
        {
            LookAt(true);
            Tween.Play(TimeToPress - TimeToLook, _ => { }, this).OnComplete(EventSystem.ForgetTouch);
        });
        clickable.OnPointerExited += _ => LookAt(false);
        diceDropReciever.EventObjectDropped += Take;
        SelectableComponentUI.OnEnter += RefreshFocus;
        SelectableComponentUI.OnExit += RefreshFocus;
    }

    protected override void OnEnabled() => RefreshDetailsLabel();

    void AddTile(SceneObject slot)
    {
        var canvas = new SceneObject("Tile", slot, flat: true);
        canvas.Rect.SetSize(new Vector2(100));
        canvas.Transform.LocalScale = new Vector3(TileScale);
        (canvas.Transform.LocalPosition, canvas.Transform.LocalEuler) = (new Vector3(0, -TileDepth, 0), new Vector3(90, 0, 0));
        canvas.Add<Canvas>(it => it.Kind = CanvasKind.World);
        _tile = Ui.Plate(canvas, "ButtonPaper", 18);
        _tile.CatchesPointer = false;
        _anyDie = Ui.Sign(_tile.Owner, "Dice", Colours.Ink);
        _anyDie.Rect.Fill(20, 20, 20, 20);
        numberText = Ui.Text(_tile.Owner, "", new TextStyle { Size = 58, Bold = true, Alignment = TextAlign.Centre }).Shrinking(30);
        numberText.Rect.Fill(6, 8, 6, 4);
        var frame = Ui.Plate(canvas, "FrameFocus", 16);
        frame.CatchesPointer = false;
        frame.PixelSize *= 3;
        frame.Rect.Fill(-30, -30, -30, -30);
        _focusFrame = frame.Owner;
        _focusFrame.SetActive(false);
    }

    void RefreshFocus() => _focusFrame.SetActive(SelectableComponentUI.HasFocus()
        && RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH);

    void Click() => OnCampPlaceDiceClick?.Invoke(this);
    bool Take(Dice dice) => OnCampPlaceDiceDropped?.Invoke(dice, this) ?? false;

    void LookAt(bool looks)
    {
        Tweens.Kill(this);
        IsLookedAt = looks;
        EventLookChanged?.Invoke();
    }

    void Refresh() => _campSlotDescription?.ShowDetails = _showDetails;
}

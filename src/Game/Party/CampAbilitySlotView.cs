using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What the resting adventurer alone can do in the camp, with the place for the die that it costs.</summary>
public sealed class CampAbilitySlotView : Component, IPointerClick
{
    public const float Height = 262;
    const float Tile = 70, Die = 54, CardsTop = 158;

    DiceOnBoard _diceView = null!;
    Image _sign = null!, _emptySign = null!;
    Label _title = null!, _detailsText = null!, _requirementText = null!;
    SceneObject _outlineView = null!;
    AbilityCardDetailsRowView _equipped = null!;
    DiceDropReciever _diceDropReciever = null!;
    Adventurer? _adventurer;
    bool _isAtBoard;

    public event CampAbilityClickedAction? EventCampAbilityClicked;
    public event CampAbilityDiceDroppedAction? EventCampAbilityDiceDropped;

    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;

    /// <summary>The same place in the camp.</summary>
    public CampAbilityOnBoardView? OnBoard
    {
        get;
        set
        {
            field = value;
            value?.EventClicked += () => Click(atBoard: true);
            value?.EventDiceDropped += dice => Drop(dice, atBoard: true);
        }
    }

    /// <summary>Here it always says what it does. In the camp a note opens for whoever clicks there.</summary>
    public bool ShowDetails { get; set => OnBoard?.ShowDetails = (field = value) && _isAtBoard; }

    /// <summary>Whether the chosen die fits.</summary>
    public bool IsActive { set => _outlineView.SetActive(value); }

    internal RectTransform TilePlace { get; private set; } = null!;

    public static CampAbilitySlotView Build(SceneObject list)
    {
        var slot = Ui.Node(list, "Camp ability").Sized(height: Height);
        Ui.Node(slot, "Area").At(0, 0, AdventurersView.ColumnWidth, CardsTop).Add<Image>(image => image.Colour = Colours.Clear);
        return slot.Add<CampAbilitySlotView>(view =>
        {
            Ui.Divider(slot).At(14, 2, 270, 30);
            var tile = Ui.Plate(slot, "Note").At(18, 42, Tile, Tile).Owner;
            view.TilePlace = tile.Rect;
            view._emptySign = Ui.Sign(tile, "Dice", Colours.Ink).At(17, 15, 36, 36);
            view._requirementText = Ui.Text(tile, "", new TextStyle { Size = 30, Bold = true, Alignment = TextAlign.Centre }).At(0, 0, Tile, Tile - 4);
            view._requirementText.Colour = Colours.Ink;
            view._diceView = DiceOnBoard.Build(Ui.Node(tile, "Die").At((Tile - Die) / 2, (Tile - Die) / 2, Die, Die));
            view._outlineView = Ui.Plate(tile, "FrameChosen").Owner;
            view._outlineView.Rect.Fill(-5, -5, -5, -5);
            view._sign = Ui.Sign(slot, "Dice", Colours.Amber).At(104, 44, 26, 26);
            view._title = Ui.Heading(slot, "", 23).Shrinking(13).At(138, 42, 150, 30);
            view._title.Colour = Colours.Light;
            view._detailsText = Ui.Text(slot, "", 16).Shrinking(10, wrap: true).At(104, 73, 190, 84);
            view._detailsText.VerticalAlignment = VerticalAlign.Top;
            // The cards are only to be looked at: a press there doesn't mean this place.
            var cards = Ui.Node(slot, "Cards").At(0, CardsTop, AdventurersView.ColumnWidth, Height - CardsTop);
            cards.Add<CanvasGroup>(group => group.BlocksPointer = false);
            Ui.Heading(cards, Texts.Rulebook.Equipped, 18).At(16, 0, 270, 24);
            view._equipped = AbilityCardDetailsRowView.Build(cards).At(14, 26, 270, 68);
            view._diceDropReciever = slot.Add<DiceDropReciever>();
            view.SelectableComponentUI = tile.AddFocus();
            view.ShowDetails = view.IsActive = false;
        });
    }

    /// <summary>Where the die lies that the player has just given: here or in the camp.</summary>
    public DiceOnBoard GetDiceView() => _isAtBoard && OnBoard != null ? OnBoard.GetDiceView() : _diceView;

    public void Refresh(Adventurer? adventurer, AdventurerVisualData visualData, AbilityCardVisualDataSet abilityCards)
    {
        if (adventurer == null)
            return;
        _adventurer = adventurer;
        var die = adventurer.SpecialActionPlace?.GetDiceAtPlace(0);
        var isTaken = die is { Value: > 0 };
        if (isTaken)
            _diceView.Setup(die!);
        else
            _diceView.Hide();
        _requirementText.Text = CampRequirements.Of(adventurer);
        _emptySign.Owner.SetActive(!isTaken && _requirementText.Text.Length == 0);
        _sign.Sprite = Sprites.Get($"CampAction/{adventurer.SpecialActionType}");
        (_title.Words, _detailsText.Words) = (visualData.LocalizedCampActionTitle, visualData.LocalizedCampActionDescription);
        _equipped.Refresh(adventurer.EquippedAbilityCards, abilityCards);
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsDragging && pointer.Button == MouseButton.Left)
            Click(atBoard: false);
    }

    protected override void OnEnabled() => _diceDropReciever.EventObjectDropped += OnDiceDropped;
    protected override void OnDisabled() => _diceDropReciever.EventObjectDropped -= OnDiceDropped;

    void Click(bool atBoard)
    {
        if (_adventurer == null)
            return;
        _isAtBoard = atBoard;
        ShowDetails = !ShowDetails;
        EventCampAbilityClicked?.Invoke(_adventurer);
    }

    bool OnDiceDropped(Dice dice) => Drop(dice, atBoard: false);

    bool Drop(Dice dice, bool atBoard)
    {
        _isAtBoard = atBoard;
        return _adventurer != null && EventCampAbilityDiceDropped?.Invoke(dice, _adventurer) == true;
    }
}

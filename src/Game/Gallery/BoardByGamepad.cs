/*
 * Moves gamepad focus between a board and the buttons above it, and turns held buttons into
 * confirming or skipping a turn. Build creates the board's node, the controller and the cursor;
 * AddTurnButtons may follow to supply the held buttons. Focus goes to the board through
 * FocusAtMap, which can remember the selected component, and comes back through ResetSelection,
 * which tries that component first. Whether the board has focus is read from its node's selection,
 * so there is no separate flag to keep in step.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Gives the stick to a board or to the buttons above it. On the board it leads a cursor, and a held button confirms or skips.</summary>
sealed class BoardByGamepad : GamepadSelectableController_core
{
    /// <summary>
    /// Passed to focusOnArea as a plain Enum, where any value other than Board leads to the
    /// buttons.
    /// </summary>
    public enum Area { Board, Buttons }

    const float CursorSize = 180, RingSize = 58;

    BoardNode _board = null!;

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    /// <param name="buttons">Where the focus goes when it leaves the board.</param>
    public static BoardByGamepad Build(SceneObject stage, Button buttons, CameraControllerBase_core? camera = null)
    {
        var board = stage.Add<BoardByGamepad>(it =>
        {
            it._board = Ui.Node(stage, "Board").Add<BoardNode>();
            it.upperPanelSelectableComponent = buttons.Owner.GetOrAdd<SelectableComponentUI>();
        });
        // The camera may be left out; the views manager then holds null as its camera controller.
        AddCursor(stage, board).viewControllersManager = stage.Add<ViewControllersManager_core>(it => it.CameraControllerBase = camera);
        return board;
    }

    /// <summary>Adds the buttons that are held.</summary>
    public void AddTurnButtons(SceneObject row, Action confirm, Action skip)
    {
        (confirmButton, confirmGamepadIcon) = AddHeld("Confirm", ActionType.Next, confirm, out var track, out var fill);
        (confirmPressBackgroundImage, confirmPressFillImage) = (track, fill);
        (skipButton, skipGamepadIcon) = AddHeld("Skip", ActionType.Delete, skip, out track, out fill);
        (skipPressBackgroundImage, skipPressFillImage) = (track, fill);
        // Comes after both sets of fields are filled, so that the base class has its images.
        // FocusAtMap makes the opposite call.
        HideGamepadConfrimButtonPressedImage();

        (Button, SceneObject) AddHeld(string name, ActionType action, Action clicked, out Image track, out Image fill)
        {
            var button = Ui.Button(row, name, clicked, PlateSet.Outline);
            // Track, fill and button sign share this one square, in that order, and the fill
            // starts at 0, an empty ring.
            var place = Ui.Node(row, $"Ring of {name}").Sized(RingSize, RingSize);
            (track, fill) = (Ui.Picture(place, "UI/HoldTrack"), Ui.Picture(place, "UI/HoldFill"));
            (fill.Mode, fill.Fill, fill.FillAmount) = (ImageMode.Filled, FillKind.Clockwise, 0);
            GamepadButtonIcon.Build(place, action, alwaysVisible: true, hasKey: false);
            return (button, place);
        }
    }

    public override bool IsFocusedOnMap() => _board.Selected;

    /// <summary>
    /// Leads the stick to the board. The order matters: the current component is saved before the
    /// board is entered, because afterwards the board itself would be the current one.
    /// </summary>
    public override void FocusAtMap(bool saveLastState, bool actionOnMap, bool allowWindowArea)
    {
        // While a pop-up is visible the request is dropped and nothing changes, unless the caller
        // allows it. focusOnArea does not.
        if (!allowWindowArea && PopUpWindow.IsAnyPopupInstanceVisible())
            return;
        if (saveLastState)
            lastSelectableComponent = Manager.CurrentSelectedComponent;
        ActionOnMap = actionOnMap;
        _board.Enter(NavigationDirection.DOWN, true);
        ShowGamepadConfrimButtonPressedImage();
    }

    /// <summary>
    /// Gives the focus back to the buttons, to the remembered component if that is wanted and
    /// possible.
    /// </summary>
    public override void ResetSelection(bool loadLastStae, bool actionOnMap)
    {
        ActionOnMap = actionOnMap;
        HideGamepadConfrimButtonPressedImage();
        // Comparing with true covers two failures at once: no remembered component gives null, and
        // one that refuses gives false. Either way the default is selected.
        if (!loadLastStae || lastSelectableComponent?.Enter(NavigationDirection.UP, true) != true)
            SelectDefaultSelectable();
    }

    public override void SelectDefaultSelectable() => upperPanelSelectableComponent?.Enter(NavigationDirection.UP, true);

    public override void focusOnArea(Enum area)
    {
        if (area is Area.Board)
            FocusAtMap(saveLastState: true, actionOnMap: true, allowWindowArea: false);
        else
            ResetSelection(loadLastStae: true, actionOnMap: false);
    }

    /// <summary>
    /// Back only leaves the board and does nothing on the buttons, while NextTab goes to and fro
    /// between the two.
    /// </summary>
    protected override void onControllerButtonDown(ActionType buttonType, int controllerId)
    {
        if (buttonType == ActionType.Back && IsFocusedOnMap())
            focusOnArea(Area.Buttons);
        else if (buttonType == ActionType.NextTab)
            focusOnArea(IsFocusedOnMap() ? Area.Buttons : Area.Board);
    }

    /// <summary>Whoever else has a gamepad can only call the player back to the buttons.</summary>
    protected override void onNotCurrentControllerButtonDown(ActionType buttonType, int controllerId)
    {
        if (buttonType == ActionType.Back)
            focusOnArea(Area.Buttons);
    }

    /// <summary>
    /// Holding counts only while the board has the focus. Next and Delete are the actions whose
    /// signs AddTurnButtons puts in the rings, so the two places must change together.
    /// </summary>
    protected override void onControllerButtonPressed(ActionType buttonType, int controllerId)
    {
        if (!IsFocusedOnMap())
            return;
        if (buttonType == ActionType.Next)
            processConfirmTurn();
        else if (buttonType == ActionType.Delete)
            processSkipTurn();
    }

    /// <summary>The cursor shows the way by itself; the sign that tells of it has done its work.</summary>
    protected override void onDirectionSelected(NavigationDirection navigationDirection) =>
        setVisableCardsGamepadIcon(!IsFocusedOnMap());

    static GamepadMapCursorController_core AddCursor(SceneObject stage, BoardByGamepad board)
    {
        var cursor = Ui.Node(stage, "Cursor");
        cursor.Rect.Place(0, 0, 0, 0, CursorSize, CursorSize);
        // With the pivot in the middle, the cursor's position is the point it aims at, not a
        // corner.
        cursor.Rect.Pivot = new Vector2(0.5f);
        var (aim, target) = (Ui.Picture(cursor, "UI/Cursor"), Ui.Picture(cursor, "UI/CursorOnTarget"));
        // The cursor lies over the board, so its pictures must let the pointer through to what is
        // beneath them.
        foreach (var image in (Image[])[aim, target])
            image.CatchesPointer = false;
        return stage.Add<GamepadMapCursorController_core>(it =>
        {
            (it.cursor, it.cursorMainImage, it.cursorButtonImage) = (cursor.Rect, aim, target);
            (it.regularCursorColor, it.onHoverCursorColor) = (Colours.White, Colours.White);
            it.gamepadSelectableController = board;
        });
    }

    /// <summary>While it has the focus, the stick is for the board.</summary>
    sealed class BoardNode : SelectableComponentUI
    {
        /// <summary>
        /// Left empty on purpose of navigation: a direction must not carry the focus from the board
        /// to a neighbouring component.
        /// </summary>
        public override void OnDirectionSelected(NavigationDirection direction) { }
    }
}

using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// The button in the lower right corner: confirms a choice, ends the phase, or leads back to where something is asked. It is lit when it is
/// the one thing to do.
/// </summary>
public sealed class ConfirmEndPhaseView : Component
{
    const float Height = 60, ShortWidth = 180, LongWidth = 236, RoomForSign = 38;

    static readonly PlateSet Waiting = new("ButtonOutline", "ButtonOutline");

    Label _confirmButtonText = null!;
    SceneObject _view = null!, _glow = null!, _backIcon = null!, _confirmSigns = null!, _backSigns = null!;
    Button _button = null!;
    bool _isActive = true, _isDefaultPosition, _useAsReturn, _isNeeded, _isForPointerOnly, _isShownLit;

    public event Action? EventEndPhaseClicked;
    public event Action? EventReturnToDefaultPositionClicked;

    /// <summary>The button looks as if it waited, but obeys.</summary>
    public bool NeedToSelectSthBeforeConfirm
    {
        get => !_isActive;
        set
        {
            _isActive = !value;
            RefreshLook();
        }
    }

    /// <summary>Whether what came of the last answer is still being shown. Until then there is nothing to press.</summary>
    public Func<bool> IsAnswerShown { get; set; } = () => false;

    bool IsLit => _isActive && !IsAnswerShown() || _useAsReturn;

    bool IsVisible => _isNeeded
        && !(_isForPointerOnly && RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH);

    internal RectTransform ButtonPlace => _view.Rect;

    public static ConfirmEndPhaseView Build(SceneObject parent) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Confirm");
        place.Rect.Place(1, 0, -28, 12, LongWidth, Height);
        return place.Add<ConfirmEndPhaseView>(it =>
        {
            it._view = Ui.Node(place, "View");
            it._view.Rect.Place(1, 0, 0, 0, ShortWidth, Height);
            it._button = Ui.Button(it._view, " ", it.OnConfirm, height: Height);
            var content = it._button.Owner.Get<HorizontalGroup>()!;
            content.Padding = content.Padding with { Left = RoomForSign, Right = RoomForSign };
            it._confirmButtonText = it._button.Owner.GetInChildren<Label>(inactive: true)!;
            it._backIcon = Ui.Sign(it._button.Owner, "Back", Colours.Ink, 34).Owner;
            it._glow = Ui.Rays(it._button.Owner);
            (it._confirmSigns, it._backSigns) = (it.AddSigns(ActionType.Next), it.AddSigns(ActionType.Back));
            it._button.Look = it.ShowState;
            it._view.SetActive(false);
        });
    });

    /// <summary>The key and the gamepad's button that press it.</summary>
    SceneObject AddSigns(ActionType action)
    {
        var signs = Ui.Node(_view, $"{action}");
        signs.Rect.Fill();
        GamepadButtonIcon.Build(signs, action, alwaysVisible: true, hasKey: action != ActionType.Back);
        if (action == ActionType.Back)
            KeyCap.Build(signs, action, height: 0, which: 1); // on the board, Escape opens the menu
        return signs;
    }

    public void Refresh(bool isDefaultPosition, WorldPositionType position, GameModel model)
    {
        var expected = model.GetFirstExpected();
        var question = Question.Of(expected);
        if (question == Question.Unknown)
            DevConsole.LogError($"{nameof(ConfirmEndPhaseView)}.{nameof(Refresh)}: missing case: {expected}");
        var isShown = question.Button != StepButton.NoButton;
        // The first watch is led, but whoever has spent all dice must be able to end it. What is to be chosen has to be confirmed there, too.
        if (model is { IsTutorial: true, IsFirstRound: true } && question.Button == StepButton.EndPhase
            && expected is not EndWatchPhaseEAD && model.AdventurerManager.ActiveDiceCount() > 0)
            isShown = false;
        _isDefaultPosition = isDefaultPosition;
        _useAsReturn = !isDefaultPosition || position == WorldPositionType.Runes && expected is VirtualCampPhaseEAD;
        _isNeeded = !isDefaultPosition || isShown;
        // With keys and gamepad, the press that chooses the die gives it away.
        _isForPointerOnly = isDefaultPosition && expected is SelectDiceToStealEAD;

        if (_useAsReturn)
            _confirmButtonText.Text = "";
        else if (isShown)
            _confirmButtonText.Words = question.Button == StepButton.Confirm ? Texts.Core.Core_Confirm : Texts.Game.EndPhase;
        _view.Rect.SetSize(new Vector2(question.Button == StepButton.Confirm && !_useAsReturn ? LongWidth : ShortWidth, Height));
        RefreshLook();
    }

    public void OnConfirm()
    {
        if (_isDefaultPosition)
            EventEndPhaseClicked?.Invoke();
        else
            EventReturnToDefaultPositionClicked?.Invoke();
    }

    protected override void OnUpdate()
    {
        if (_isShownLit != IsLit || _view.ActiveSelf != IsVisible)
            RefreshLook();
    }

    void RefreshLook()
    {
        _isShownLit = IsLit;
        _view.SetActive(IsVisible);
        _confirmButtonText.Owner.SetActive(!_useAsReturn);
        _backIcon.SetActive(_useAsReturn);
        _confirmSigns.SetActive(!_useAsReturn);
        _backSigns.SetActive(_useAsReturn);
        _button.RefreshState(instant: true);
    }

    void ShowState(SelectionState state, bool focused)
    {
        var plate = (!IsLit ? Waiting : _useAsReturn ? PlateSet.Paper : PlateSet.Amber).For(state, focused);
        _button.Owner.Get<Image>()!.Sprite = Sprites.Get("UI/" + plate);
        _confirmButtonText.Colour = IsLit || plate == Waiting.Pressed ? Colours.Ink : focused ? Colours.Text : Colours.OffText;
        _glow.SetActive(IsLit && (focused || !_useAsReturn));
    }
}

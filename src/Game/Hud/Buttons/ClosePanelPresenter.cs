using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Beside a choice that covers the board: an eye that lets the player look around before deciding.</summary>
public sealed class ClosePanelPresenter : Component
{
    const float Width = 60, Height = 56, BesideConfirm = 294, Corner = 28;

    SceneObject _closeButton = null!;
    Transform _1stPosition = null!, _2ndPosition = null!;
    GameModel? _gameModel;
    WorldPositionType _position;

    public GameplayMasterController? MasterController { get; set; }
    public bool IsShown { get; private set; }

    public static ClosePanelPresenter Build(SceneObject parent) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Look around");
        return place.Add<ClosePanelPresenter>(it =>
        {
            it._1stPosition = Ui.Node(place, "1st position").Rect.Place(1, 0, -BesideConfirm, 14, Width, Height);
            it._2ndPosition = Ui.Node(place, "2nd position").Rect.Place(1, 0, -BesideConfirm, 14, Width, Height);
            it._closeButton = Ui.Button(place, "", it.OnCloseClicked, PlateSet.Outline, sign: "Reveal", height: Height).Owner;
            it._closeButton.Rect.Place(1, 0, 0, 0, Width, Height);
            TextTooltipTrigger.Build(it._closeButton, Texts.Game.ShowWorldModeHint);
            GamepadButtonIcon.Build(it._closeButton, ActionType.SpecialAction02, alwaysVisible: true, height: 0);
            it._closeButton.SetActive(false);
        });
    });

    public void OnGameStateChanged(GameModel model)
    {
        _gameModel = model;
        Refresh(_position);
    }

    public void OnCameraMoved(WorldPositionType position) => Refresh(position);
    public void OnShowWorldModeChanged() => Refresh(_position);
    public void OnCloseClicked() => MasterController?.IsShowWorldModeOn = true;

    public void Show(bool isAtSecondaryPosition)
    {
        IsShown = true;
        _closeButton.Transform.LocalPosition = (isAtSecondaryPosition ? _2ndPosition : _1stPosition).LocalPosition;
        _closeButton.SetActive(true);
    }

    public void Hide()
    {
        IsShown = false;
        _closeButton.SetActive(false);
    }

    void Refresh(WorldPositionType position)
    {
        _position = position;
        var question = Question.Of(_gameModel?.GetFirstExpected());
        // Without a button to confirm, the eye has the corner to itself.
        Rect.Fill(0, 0, question is { Ways: Ways.Eye, Button: StepButton.NoButton } ? Corner - BesideConfirm : 0, 0);
        if (question.Ways == Ways.Eye && MasterController is not { IsShowWorldModeOn: true } && position != WorldPositionType.Map)
            Show(isAtSecondaryPosition: question.Hint != HintPositionType.High);
        else
            Hide();
    }
}

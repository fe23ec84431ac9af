using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game.Tutorial;

public sealed class TutorialManager(GameModel gameModel, ViewControllerManager viewControllerManager)
{
    readonly GameModel _gameModel = gameModel;
    readonly ViewControllerManager _viewControllerManager = viewControllerManager;

    public event Action? EventTutorialFrameChanged;

    public TutorialDialogSet? CurrentDialogSet { get; set; }
    public bool IsLastFrame => CurrentDialogSet?.IsLastFrame ?? false;

    /// <summary>The player has to read on before the game goes on.</summary>
    public bool IsDialogWithNextButtonActive => false;

    /// <returns>Whether it entered a state of its own.</returns>
    public bool SetTutorialGCS(
        ExpectedActionData_core? ead, IGameplayControllerStateSetter<GameModel, ViewControllerManager> stateSetter) => false;

    public void ShowNextDialogAtCurrentSet() { }
    public void TutorialPointerEnable(bool show) { }
    public void OnCameraMoved(WorldPositionType position) { }
}

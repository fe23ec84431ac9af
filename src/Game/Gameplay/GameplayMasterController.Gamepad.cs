using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Game;

// Who hears the buttons of the gamepad, and the keys that stand for them.
public partial class GameplayMasterController
{
    SelectableComponent? _focusOfGame;

    /// <summary>What the player is asked now. While an answer is being shown, the game knows the next question already.</summary>
    ExpectedActionData_core? _question;
    ExpectedActionData_core? _questionAtFocus;

    void OnControllerButtonDown(ActionType action, int controllerId)
    {
        if (!RewiredMovraInputManager.Instance.CanControllerButtonsBeProceededInWindows()
            || RewiredMovraInputManager.Instance.CurrentControllType == ControllType.MOUSE_OR_TOUCH
            || PopUpWindow.IsAnyPopupInstanceVisible()
            || Input.WentDown(Key.Escape)) // it opens and closes the menu
            return;
        if (_pauseMenuController.IsVisible)
        {
            _pauseMenuController.OnControllerButtonDown(action);
            return;
        }
        if (action == ActionType.Confirm)
            _viewControllerManager.GameStatusView.HideAllTooltips();
        switch (action)
        {
            case ActionType.NavigationLeft or ActionType.NavigationRight or ActionType.NavigationUp or ActionType.NavigationDown:
                if (_navigationPanel.ShowsWay(action))
                    _navigationController.OnControllerButtonDown(action);
                break;
            case ActionType.Confirm when CurrentWorldPosition == WorldPositionType.HeroesView:
                _viewControllerManager.AdventurersView.OpenCardsOfFocused();
                break;
            case ActionType.Back when !IsDefaultArea:
                OnReturnToDefaultPositionClicked();
                break;
            case ActionType.Help:
                SetNewPosition(WorldPositionType.Map);
                break;
            case ActionType.Settings:
                OnEscClicked();
                break;
            case ActionType.NextTab when IsOnlyWatching:
                _viewControllerManager.AdventurersView.EnterAbilitiesOfFocused();
                break;
            case ActionType.PrevTab when IsOnlyWatching:
                EnterDiceOfWatch();
                break;
            case ActionType.SpecialAction02:
                if (_closePanelPresenter.IsShown)
                    IsShowWorldModeOn = true;
                break;
            default:
                _gameplayController.OnControllerButtonDown(action);
                break;
        }
    }

    /// <summary>
    /// Whoever looks around walks from card to card, or from one adventurer to the next. Back in the game, the focus stands where it was,
    /// unless something else is asked now.
    /// </summary>
    void LeadFocus()
    {
        var (input, views) = (RewiredMovraInputManager.Instance, _viewControllerManager);
        if (input.CurrentControllType == ControllType.MOUSE_OR_TOUCH)
            return;
        // Only what is already shown can have the focus.
        views.AdventurersView.RefreshImmediately();
        if (IsDefaultArea)
        {
            // The watch and the camp begin at a die again, as nothing is picked up any more.
            if (_focusOfGame.Exists() && _questionAtFocus == _question
                && _questionAtFocus is not (VirtualWatchPhaseEAD or VirtualCampPhaseEAD))
                _focusOfGame.Enter(NavigationDirection.INVALID, true);
            else if (_focusOfGame.Exists() && (views.AdventurersView.HasEntryFocus || views.GraveyardView.GetCreatureCardWithFocus() != null))
            {
                _focusOfGame.Enter(NavigationDirection.INVALID, true);
                // It may be answered just where the player has looked around.
                _gameplayController.CurrentState<GameplayControllerState>()?.OnSetActive();
            }
            _focusOfGame = null;
            return;
        }
        RememberFocus();
        if (CurrentWorldPosition == WorldPositionType.Graveyard && views.GraveyardView.GetCreatureCardWithFocus() == null)
            views.GraveyardView.EnterFirstSelectableComponentUI();
        else if (CurrentWorldPosition == WorldPositionType.HeroesView && !views.AdventurersView.HasEntryFocus)
            views.AdventurersView.EnterFirstEntry();
        else if (IsOnlyWatching)
            EnterDiceOfWatch();
    }

    void RememberFocus()
    {
        var input = RewiredMovraInputManager.Instance;
        if (_focusOfGame == null && input.CurrentControllType != ControllType.MOUSE_OR_TOUCH)
            (_focusOfGame, _questionAtFocus) = (input.CurrentSelectedComponent, _question);
    }

    /// <summary>The player looks at the watch before it begins: whose dice and ability cards there will be.</summary>
    bool IsOnlyWatching => !IsDefaultArea && CurrentWorldPosition == WorldPositionType.Watch;

    void EnterDiceOfWatch() =>
        _viewControllerManager.AdventurersView.EnterFirstDieSelectableComponentUI(GameModel!.NotRestingAdventurers, canBeUsed: _ => true);

    /// <summary>In the windows over the board, the stick scrolls.</summary>
    void OnRightStickDirectionSelected(NavigationDirection direction)
    {
        if (_pauseMenuController.IsVisible || PopUpWindow.IsAnyPopupInstanceVisible())
            return;
        var status = _viewControllerManager.GameStatusView;
        if (direction is NavigationDirection.UP or NavigationDirection.DOWN
            || direction is NavigationDirection.LEFT or NavigationDirection.RIGHT && status.HasFocus)
            status.OnRightStickDirectionSelected(direction);
        else if (direction is NavigationDirection.LEFT or NavigationDirection.RIGHT)
            _gameplayController.OnRightStickDirectionSelected(direction);
    }
}

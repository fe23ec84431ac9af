using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;
using Movra.Saves;

namespace Movra.Game;

/// <summary>The first window: on with the saved game, a new one, or a look at something else.</summary>
public sealed partial class MainMenuController : MainMenuWindowTemplate
{
    [Inject] readonly ISingleSlotSavesManager _saveManager = null!;
    [Inject(Optional = true)] readonly ICampPlaceTransformsProvider? _campPlaceTransformsProvider = null;

    SceneObject _continueButton = null!;
    Button _newGameButton = null!;
    LoadingView _loadingView = null!;

    public void OnNewGameClicked() =>
        mainMenuNavigator!.SwitchToWindow(MainMenuNavigator.WindowType.LocalGameSettings, this, null);

    public void OnLoadGameClicked()
    {
        if (_loadingView.IsBusy || !_saveManager.SaveExists())
            return;
        if (_saveManager.LoadSave<GameModel>() is { } model)
            _loadingView.Setup(model.LocationCardsManager.CurrentLocation!, model.RoundNumber, () => AfterConfirmButtonClicked(model));
        else
        {
            PopUpWindowWithMessage_core.Instance.Show(_saveManager.LastProblem switch
            {
                SaveProblem.OtherVersion => ScriptLocalization.Core.LKey_Core_SaveFromOtherVersion,
                SaveProblem.NotReadable => ScriptLocalization.Core.LKey_Core_SaveNotReadable,
                _ => ScriptLocalization.Core.LKey_Core_SaveDamaged,
            });
            Refresh();
        }
    }

    public void AfterConfirmButtonClicked(GameModel model)
    {
        model.InitializeAfterLoadFromSave();
        GameModelCreator.CacheGameModel(model);
        SceneHelper.LoadGameplayScene(unloadMenu: true);
    }

    public void ShowQuitApplication()
    {
        var popUp = PopUpWindowWithMessage_core.Instance;
        popUp.Show(ScriptLocalization.Game.LKey_ExitPopupDetails, ShowQuitApplicationPopupClose, new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = ScriptLocalization.Game.LKey_ExitPopupTitle,
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = ScriptLocalization.Core.LKey_Core_Confirm,
            [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] = popUp.NegativeConfrimButtonColor,
            [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
        });
    }

    public void ShowQuitApplicationPopupClose(bool confirmed)
    {
        if (confirmed)
            QuitApplication();
    }

    public void QuitApplication()
    {
        AnalyticsHelper_core.Instance.SetCrashlyticsLog("Game Exit Confirmed");
        Engine.Quit();
    }

    protected override void OnStarted()
    {
        _campPlaceTransformsProvider?.SetDiceSpacesVissibility(false);
        Greet();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Refresh();
        _cameraService?.CurrentWorldPosition = WorldPositionType.MainMenu;
    }

    protected override void OnUpdate()
    {
        if (Input.WentDown(Key.Escape) && !PopUpWindow.IsAnyPopupInstanceVisible() && !_loadingView.IsBusy)
            ShowQuitApplication();
        KeepSelection();
    }

    protected override void onControllerButtonDown(ActionType button, int controllerId)
    {
        if (HearsController && !_loadingView.IsBusy)
            Obey(button);
        base.onControllerButtonDown(button, controllerId);
    }

    void Obey(ActionType button)
    {
        switch (button)
        {
            case ActionType.NavigationLeft:
                mainMenuNavigator!.SwitchToRulebook(null);
                break;
            case ActionType.NavigationRight:
                mainMenuNavigator!.SwitchToSettings(null);
                break;
            case ActionType.NavigationUp:
                mainMenuNavigator!.SwitchToCredits(null);
                break;
            case ActionType.NavigationDown:
                mainMenuNavigator!.SwitchToFeedback(null);
                break;
            case ActionType.SpecialAction02:
                QuitApplication();
                break;
            case ActionType.StartGame:
                OnLoadGameClicked();
                break;
        }
    }

    void Refresh()
    {
        _continueButton.SetActive(_saveManager.SaveExists());
        _newGameButton.RefreshState(instant: true);
    }
}

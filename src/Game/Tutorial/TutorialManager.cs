using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Tutorial;

namespace Movra.Game.Tutorial;

/// <summary>Steers the tutorial's game: what is said, what is pointed at, and what the player may do meanwhile.</summary>
public sealed partial class TutorialManager
{
    readonly GameModel _gameModel;
    readonly ViewControllerManager _viewControllerManager;
    readonly List<string> _activePointerIds = [];
    TutorialDialogSet? _tutorialDialogSet, _previousDialogSet;

    // What has been said once isn't said again.
    bool _shownAnyDialog, _shownGraveyardDialog, _shownSelectBerserkerAbilityDialog, _shownDeselectAbilityDialog, _shownSelectClericDialog;
    bool _shownSelectCleanUndeadAbilityDialog, _shownCampIntroDialog, _shownCampActionTooltipDialog, _shownSummonDialog, _shownEndDialog;
    bool _shownR2_CampFreeActionsDialog, _shownHordeDialog, _shownRunesDialog;

    bool _justShownGraveyardDialog, _justShownRunesDialog;

    public TutorialManager(GameModel gameModel, ViewControllerManager viewControllerManager)
    {
        (_gameModel, _viewControllerManager) = (gameModel, viewControllerManager);
        _shownAnyDialog = TestSettings.TutorialChapter > TutorialChapterType.R1_Watch;
        if (gameModel.IsTutorial)
            HideAllUIElements();
    }

    public event Action? EventTutorialFrameChanged;

    /// <summary>Whatever the old conversation would still have shown of the screen is shown now.</summary>
    public TutorialDialogSet? CurrentDialogSet
    {
        get => _tutorialDialogSet;
        set
        {
            foreach (var dialog in _tutorialDialogSet?.RemainingDialogs ?? [])
                ShowUIElements(dialog.ShowUIElements);
            _tutorialDialogSet = value;
            EventTutorialFrameChanged?.Invoke();
            Refresh();
        }
    }

    public bool IsLastFrame => _tutorialDialogSet?.IsLastFrame ?? false;

    /// <summary>The player has to read on before the game goes on.</summary>
    public bool IsDialogWithNextButtonActive => _tutorialDialogSet?.CurrentDialog?.HasNextButton ?? false;

    public void ShowNextDialogAtCurrentSet()
    {
        _tutorialDialogSet?.NextStep();
        EventTutorialFrameChanged?.Invoke();
        Refresh();
    }

    public void Refresh()
    {
        if (_tutorialDialogSet?.CurrentDialog is not { } dialog)
            return;
        ShowPointers(dialog);
        ShowUIElements(dialog.ShowUIElements);
    }

    public void OnCameraMoved(WorldPositionType position)
    {
        if (!_gameModel.IsTutorial)
            return;
        if (_justShownGraveyardDialog)
        {
            _justShownGraveyardDialog = false;
            CurrentDialogSet = TutorialDialogSet.GetSetForId(TutorialDialogSetId.GraveyardAfterReturn);
        }
        ShowPointers(null);
        if (position == WorldPositionType.Runes && !_shownRunesDialog)
        {
            (_shownRunesDialog, _previousDialogSet) = (true, _tutorialDialogSet);
            CurrentDialogSet = TutorialDialogSet.GetSetForId(TutorialDialogSetId.Extra_Runes);
            _justShownRunesDialog = true;
        }
        else if (_justShownRunesDialog)
        {
            CurrentDialogSet = _previousDialogSet;
            _justShownRunesDialog = false;
        }
    }

    // ---- what it points at

    public void TutorialPointerEnable(bool show) => ShowPointers(show ? _tutorialDialogSet?.CurrentDialog : null);

    public static void TutorialPointerEnable(string id, bool show)
    {
        if (!TutorialID_core.TutorialElements.TryGetValue(id, out var element))
            DebugLogger_core.LogWarning($"missing tutorial pointer id=[{id}]");
        else if (show)
            element.Enable(animated: false);
        else
            element.Disable(animated: false);
    }

    void ShowPointers(TutorialDialog? dialog)
    {
        foreach (var id in _activePointerIds)
            TutorialPointerEnable(id, false);
        _activePointerIds.Clear();
        foreach (var id in dialog?.TutorialPointersIds ?? [])
        {
            TutorialPointerEnable(id, true);
            _activePointerIds.Add(id);
        }
    }

    // ---- what is on the screen yet

    /// <summary>All that the chapters to come explain.</summary>
    void HideAllUIElements()
    {
        var (navigation, adventurers) = (_viewControllerManager.NavigationPanel, _viewControllerManager.AdventurersView);
        if (TestSettings.TutorialChapter < TutorialChapterType.R2_Camp)
            navigation.HideGraveyardAndWatchButtons = adventurers.HideAbilityCardSlots = adventurers.HideNotSelectedAdventurers = true;
        if (TestSettings.TutorialChapter < TutorialChapterType.R2_Watch)
            navigation.HideSecondaryNavigationButtons = _viewControllerManager.GameStatusView.IsBlockedByTutorial = true;
    }

    void ShowUIElements(List<UIElementType> elements)
    {
        foreach (var element in elements)
            switch (element)
            {
                case UIElementType.GraveyardAndWatchNavigationButtons:
                    _viewControllerManager.NavigationPanel.HideGraveyardAndWatchButtons = false;
                    break;
                case UIElementType.SecondaryNavigationButtons:
                    _viewControllerManager.NavigationPanel.HideSecondaryNavigationButtons = false;
                    break;
                case UIElementType.AbilityCardSlots:
                    _viewControllerManager.AdventurersView.HideAbilityCardSlots = false;
                    break;
                case UIElementType.GameStatusPanel:
                    _viewControllerManager.GameStatusView.IsBlockedByTutorial = false;
                    break;
                case UIElementType.NotSelectedAdventurers:
                    _viewControllerManager.AdventurersView.HideNotSelectedAdventurers = false;
                    break;
            }
    }
}

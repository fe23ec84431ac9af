using Movra.ControllersAndViews;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Builds the table: everything that lies on the board and hangs before it, and who plays the game with it.</summary>
public static class GameplayScene
{
    /// <summary>A party of four with three dice each.</summary>
    const int DiceOfAParty = 12;

    /// <summary>Goes on with a game at the table, without the menu. One that is played there ends.</summary>
    public static void Open(GameModel game) => Open(() => GameModelCreator.CacheGameModel(game));

    /// <summary>Begins a game at the table.</summary>
    public static void Open(DataCollection data) => Open(() => GameModelCreator.CacheDataCollection(data));

    static void Open(Action cacheGame)
    {
        Register();
        cacheGame();
        SceneHelper.LoadEnviroScene();
        SceneHelper.ReLoadGameplayScene();
    }

    public static void Register()
    {
        PopUpTemplates.Register();
        Scenes.Register(SceneHelper.EnviroSceneName, () =>
        {
            NightCamp.Build();
            new SceneObject("Settings").Add<SettingsWatch>();
        });
        Scenes.Register(SceneHelper.GameplaySceneName, Build);
        SceneHelper.ServeSceneLoader();
    }

    public static void Build()
    {
        SaveControllerInstaller.Install();

        var board = new SceneObject("Board");
        var views = board.Add<ViewControllerManager>();
        views.VisualDataCollection = new();
        BuildBoard(board, views);
        var (panels, windows, steps) = (BuildCanvas("Panels", 0), BuildCanvas("Windows", 1), BuildCanvas("Steps", 2));
        var ground = BuildCanvas("Ground", -1);
        views.CampView = CampView.Build(board, ground);
        BuildPanels(panels, views);
        BuildWindows(windows, views);
        BuildSteps(steps, views);
        views.MomentView = MomentView.Build(windows, board);
        views.TutorialDialogView = TutorialDialogView.Build(Ui.Screen("Tutorial"));
        views.CampView.SpecialActionNode = views.AdventurersView.SpecialActionNode;
        views.AdventurersView.CampAbilityOnBoard = views.CampView.CampAbility;
        BuildControllers(views, ground, panels, windows, steps);
        TextTooltip.Build();
    }

    /// <summary>What lies in the clearing.</summary>
    static void BuildBoard(SceneObject board, ViewControllerManager views)
    {
        views.CreatureCardsLineView = CreatureCardsLineView.Build(board);
        views.GraveyardView = GraveyardView.Build(board);
        views.CreatureCardViewsManager = CreatureCardViewsManager.Build(board);
        views.RefreshCreatureLineController = Plain<RefreshCreatureLineController>(board);
        views.FirewoodOnBoardView = FirewoodOnBoardView.Build(board);
        views.DiceViewRoller = DiceTable.BuildRoller(DiceOfAParty);
        views.ClickAnywhereDetector = global::Game.Views.ClickDetector.BuildBehind(board);
    }

    /// <summary>What is always there: status above, the party at the left with the ways below it, and the button that ends a phase.</summary>
    static void BuildPanels(SceneObject panels, ViewControllerManager views)
    {
        views.CreatureCardUIAnimationController = CreatureCardUIAnimationController.Build(panels);
        views.AdventurersView = AdventurersView.Build(panels);
        views.NavigationPanel = NavigationPanel.Build(panels);
        views.RunesTriggerView = RunesTriggerView.Build(panels);
        views.RollDicesView = RollDicesView.Build(panels, left: views.AdventurersView.Panel.Width);
        views.GraveyardView.GraveyardPanelView = GraveyardPanelView.Build(panels);
        views.CreatureCardsLineView.GamepadManager = views.AdventurersView.GamepadManager = views.ViewGamepadManager = Plain<ViewGamepadManager>(panels);
        RestOfLineView.Build(panels, views.CreatureCardsLineView, views.AdventurersView.Panel);
        NearCardView.Build(panels);
        views.GameStatusView = GameStatusPresenter.Build(panels);
        views.FirewoodOnBoardView.Display.EventLevelShown += (level, _) => views.GameStatusView.ShowFirewood(level);
        ConnectPiles(views);
        (views.HordeDetailsView, views.NextDurodadodiDetailsView) =
            (views.GameStatusView.HordeDetailsView, views.GameStatusView.NextDurodadodiDetailsView);
    }

    /// <summary>Cards fly to where their piles are counted.</summary>
    static void ConnectPiles(ViewControllerManager views)
    {
        var (flights, status) = (views.CreatureCardUIAnimationController, views.GameStatusView);
        flights.Transform.SetAsLastSibling();
        (flights.DeckViewTransform, flights.HordeViewTransform) = (status.DeckPlace, status.HordePlace);
        (flights.DurodadodiViewTransform, flights.GraveyardViewTransform) = (status.BossesPlace, views.NavigationPanel.GraveyardPlace);
    }

    /// <summary>What opens over the board for a choice.</summary>
    static void BuildWindows(SceneObject windows, ViewControllerManager views)
    {
        windows.Add<CameraCanvasHelper>();
        views.MapView = MapView.Build(windows);
        views.PickNextLocationView = PickNextLocationView.Build(windows);
        views.ScoutView = ScoutView.Build(windows);
        views.ElvenScoutView = ElvenScoutView.Build(windows);
        views.SelectDurodadodiView = SelectDurodadodiView.Build(windows);
    }

    /// <summary>What is asked and how to go on. It stays in sight when a choice fills the window.</summary>
    static void BuildSteps(SceneObject steps, ViewControllerManager views)
    {
        views.HintView = HintView.Build(steps, views.AdventurersView.Panel);
        views.ConfirmEndPhaseView = ConfirmEndPhaseView.Build(steps);
    }

    /// <summary>The installer comes last: it connects what must stand by then.</summary>
    static void BuildControllers(ViewControllerManager views, SceneObject ground, SceneObject panels, SceneObject windows,
        SceneObject steps)
    {
        var fading = panels.Add<HUDFadeHelper>();
        SceneObject[] parts = [ground, panels, windows, steps, views.TutorialDialogView.Owner];
        fading._canvasesToFace.AddRange(parts.Select(part => part.Add<CanvasGroup>()));
        var end = BuildCanvas("End", 3);
        views.GameOverView = GameOverView.Build(end);
        views.GameOverView.HUDFadeHelper = fading;
        var pause = BuildMenu(MainCanvasManager.BuildScreen("Menu"));
        pause._HUDFadeHelper = fading;
        pause.HideUIHelper = end.Add<HideUIHelper>(it => it._canvasesToFace.Add(end.Add<CanvasGroup>()));

        var controllers = new SceneObject("Controllers");
        var game = controllers.Add<GameplayController>(it => it.viewControllersManager_core = views);
        (pause.HasUnsavedMoves, pause.SavingFails) = (() => game.HasUnsavedMoves, () => game.SavingFails);
        var master = controllers.Add<GameplayMasterController>();
        views.NavigationPanel.masterController = views.GameStatusView.MasterController = master;
        views.CampView.EventRunesApproached += () => master.SetNewPosition(WorldPositionType.Runes);
        views.GameStatusView.PauseMenuButton.PauseMenuController = pause;
        controllers.Add<ViewControllerInstaller>(it =>
        {
            (it._gameplayController, it.gameplayMasterController, it._viewControllerManager) = (game, master, views);
            (it._navigationPanel, it._pauseMenuController) = (views.NavigationPanel, pause);
            (it._gameStatusPresenter, it._hintPresenter, it._campView) = (views.GameStatusView, views.HintView, views.CampView);
            it._closePanelPresenter = ClosePanelPresenter.Build(steps);
            it._closePanelPresenter.MasterController = master;
            it._perksPanel = PerksPanel.Build(views.AdventurersView.Foot, panels);
            it._locationSpecialActionPresenter = LocationSpecialActionPresenter.Build(ground, views.AdventurersView.Panel);
            it._strikingCardView = StrikingCardView.Build(ground, views.AdventurersView.Panel);
            panels.GetInChildren<RestOfLineView>(inactive: true)!.IsBlocked = () => it._strikingCardView.IsShown;
            var animations = it._animationsController = controllers.Add<AnimationsController>();
            var nearCard = panels.GetInChildren<NearCardView>(inactive: true)!;
            var hint = views.HintView.Owner.Get<HintView>()!;
            nearCard.Covered = () => views.TutorialDialogView.LowerEdge;
            nearCard.CoveredBelow = () => hint.UpperEdge;
            hint.Covered = () => Math.Max(views.TutorialDialogView.LowerEdge, views.GameStatusView.LowerEdge);
            it._strikingCardView.Hint = hint.Place;
            hint.IsNoteOpen = views.TutorialDialogView.IsNoteOpen = () => views.GameStatusView.HasFocus;
            views.TutorialDialogView.CloseNote = views.GameStatusView.HideAllTooltips;
            nearCard.IsBlocked = views.ConfirmEndPhaseView.IsAnswerShown = () => animations.IsAnimating
                || game.GameModel?.GetFirstExpected() is TriggerRefreshCreaturesLineEAD || game.CurrentState<BolsterGCS>() is { IsRolling: true };
            it._achievementController = controllers.Add<AchievementController>();
            it._campMusicLooper = Music.BuildForCamp(controllers);
            it._fightMusicLooper = Music.BuildForWatch(controllers);
        });
    }

    /// <summary>The pause menu and what it opens over the board.</summary>
    static PauseMenuController BuildMenu(SceneObject screen)
    {
        var pause = PauseMenuController.Build(screen);
        pause._settingsView = Closed(SettingsWindow.Build(screen));
        pause._rulebookView = Closed(RulebookWindow.Build(screen));
        pause._feedbackView = Closed(FeedbackWindow.Build(screen));
        return pause;

        MainMenuWindowTemplate Closed(MainMenuWindowTemplate window)
        {
            window.backButton!.Clicked.Add(pause.OnCloseExtraWindowClicked);
            return window.Closed();
        }
    }

    /// <summary>Panels hang before the camera of the board, so that dice can fly between them and the ground.</summary>
    static SceneObject BuildCanvas(string name, int order)
    {
        var screen = MainCanvasManager.BuildScreen(name, order);
        var canvas = screen.Get<Canvas>()!;
        canvas.Kind = CanvasKind.Camera;
        screen.Add<AttachUICameraToCanvas>(it => it._canvas = canvas);
        return screen;
    }

    static T Plain<T>(SceneObject parent) where T : Component, new() => new SceneObject(typeof(T).Name, parent).Add<T>();
}

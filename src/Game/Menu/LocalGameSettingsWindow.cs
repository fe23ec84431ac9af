using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Runtime;
using static Movra.Game.MainMenuConst;

namespace Movra.Game;

/// <summary>A new game begins with its difficulty and the firewood at the start; the tutorial needs neither.</summary>
public sealed class LocalGameSettingsWindow : MainMenuWindowTemplate
{
    readonly List<DifficultyToggle> _difficultyToggles = [];
    readonly List<Image> _summonSigns = [];
    FireSlider _fireSlider = null!;
    SceneObject _summonCardsHelp = null!, _firewood = null!, _goal = null!;
    Label _summonCards = null!, _confirmText = null!;
    bool _isStarting;

    public static LocalGameSettingsWindow Build(SceneObject stage)
    {
        const float width = 1080, height = 648, left = 50, tile = 184, gap = 15, high = 214, top = 376, right = 600;
        var place = MenuLook.Sheet(stage, "New game");
        var window = MenuLook.Window(place, Texts.Core.NewGame, 100, 36, width, height);
        var settings = place.Add<LocalGameSettingsWindow>();

        var group = window.Add<ToggleGroup>();
        foreach (var level in Enum.GetValues<DifficultyLevel>().Where(level => level != DifficultyLevel.Invalid))
            settings._difficultyToggles.Add(
                DifficultyToggle.Build(window, level, group, left + settings._difficultyToggles.Count * (tile + gap), 126, tile, high));

        settings._firewood = Ui.Node(window, "Firewood").At(left, top, 500, 150);
        Ui.Heading(settings._firewood, Texts.MainMenu.Firewood).Shrinking(15).At(0, 0, 480, 32);
        settings._fireSlider = FireSlider.Build(settings._firewood);
        settings._fireSlider.Owner.At(0, 44, 500, 100);

        settings._summonCardsHelp = Ui.Node(window, "Summons").At(right, top, 430, 150);
        settings._summonCards = Ui.Heading(settings._summonCardsHelp, "").Shrinking(15).At(0, 0, 430, 32);
        for (var i = 0; i < GetSummonCardsCount(DifficultyLevel.Insane); i++)
            settings._summonSigns.Add(Ui.Sign(settings._summonCardsHelp, "Creature", Colours.QuietLine).At(i * 58, 46, 50, 50));
        Ui.Text(settings._summonCardsHelp, Texts.MainMenu.SummonCards_Desc, 19).Shrinking(14, wrap: true).At(2, 108, 430, 30);

        settings._goal = Ui.Node(window, "Goal").At(left, top, 980, 150);
        Ui.Heading(settings._goal, Texts.Rulebook.Goal, 26).Shrinking(15).At(0, 0, 420, 34);
        Ui.Text(settings._goal, Texts.MainMenu.Tutorial_Desc, 20).Shrinking(14, wrap: true).At(0, 42, 470, 100)
            .VerticalAlignment = VerticalAlign.Top;
        Ui.Picture(settings._goal, "Rulebook/Round").At(500, -2, 480, 147);

        settings.backButton = MenuLook.BackButton(window, left, height - 92);
        settings.confirmButton = MenuLook.NextButton(window, Texts.Core.Confirm, width - left - 280, height - 92);
        settings._confirmText = settings.confirmButton.Owner.GetInChildren<Label>(inactive: true)!;
        return settings;
    }

    public override SelectableComponent? DefaultSelectableComponent =>
        _difficultyToggles.Find(toggle => toggle.IsOn)?.Owner.Get<SelectableComponent>() ?? base.DefaultSelectableComponent;

    public DifficultyLevel GetDifficultyLevel() => _difficultyToggles.First(toggle => toggle.IsOn).DifficultyLevel;

    public int GetFirewoodLevel() => _fireSlider.Value;

    public DifficultyToggle? GetToggleByDifficultyLevel(DifficultyLevel level) =>
        _difficultyToggles.Find(toggle => toggle.DifficultyLevel == level);

    public void OnDifficultyChange(bool isOn)
    {
        if (isOn)
            Refresh();
    }

    public void ChangeDifficulty(int delta)
    {
        var index = _difficultyToggles.FindIndex(toggle => toggle.IsOn);
        _difficultyToggles[Math.Clamp(index + delta, 0, _difficultyToggles.Count - 1)].IsOn = true;
        Refresh();
    }

    public override void OnConfirmButtonClicked()
    {
        if (GetDifficultyLevel() == DifficultyLevel.Tutorial)
            StartTutorial();
        else
            mainMenuNavigator!.SwitchToWindow(MainMenuNavigator.WindowType.LocalGameSelectAdventurers, this, new Dictionary<string, object>
            {
                [DIFFICULTY_LEVEL_PARAM_NAME] = (int)GetDifficultyLevel(),
                [FIREWOOD_LEVEL_PARAM_NAME] = GetFirewoodLevel(),
            });
    }

    public override void OnBackButtonClicked() => mainMenuNavigator!.SwitchToWindow(MainMenuNavigator.WindowType.MainMenu, this, null);

    public void StartTutorial()
    {
        if (_isStarting)
            return;
        _isStarting = true;
        GameModelCreator.CacheDataCollection(GameData.Tutorial);
        SceneHelper.LoadGameplayScene(unloadMenu: true);
    }

    protected override void OnStarted()
    {
        GetToggleByDifficultyLevel(DifficultyLevel.Easy)!.IsOn = true;
        // With keys and gamepad, the choice goes along from one difficulty to the next.
        var nodes = _difficultyToggles.ConvertAll(toggle => toggle.Owner.Get<SelectableComponent>()!);
        FocusLinks.Row(nodes);
        foreach (var node in nodes)
            node.OnExitInfo += (_, entered) => entered.Owner.Get<DifficultyToggle>()?.IsOn = true;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _cameraService?.CurrentWorldPosition = WorldPositionType.MenuSecondary;
        foreach (var toggle in _difficultyToggles)
            toggle.ValueChanged.Add(OnDifficultyChange);
    }

    protected override void HideStart() => _difficultyToggles.ForEach(toggle => toggle.DisableHighlights());
    protected override void ShowStart(float duration) => _difficultyToggles.ForEach(toggle => toggle.EnableHighlights());

    protected override void onControllerButtonDown(ActionType button, int controllerId)
    {
        base.onControllerButtonDown(button, controllerId);
        if (!HearsController)
            return;
        if (button == ActionType.NextTab)
            _fireSlider.SetValue(GetFirewoodLevel() + 1);
        else if (button == ActionType.PrevTab)
            _fireSlider.SetValue(GetFirewoodLevel() - 1);
    }

    void Refresh()
    {
        var level = GetDifficultyLevel();
        var (isTutorial, summons) = (level == DifficultyLevel.Tutorial, GetSummonCardsCount(level));
        _summonCards.Words = Texts.MainMenu.SummonCards(summons);
        for (var i = 0; i < _summonSigns.Count; i++)
            _summonSigns[i].Colour = i < summons ? Colours.Blood : Colours.QuietLine;
        _firewood.SetActive(!isTutorial);
        _summonCardsHelp.SetActive(!isTutorial);
        _goal.SetActive(isTutorial);
        _confirmText.Words = isTutorial ? Texts.Core.StartGame : Texts.Core.Confirm;
    }
}

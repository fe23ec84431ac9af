using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;
using Movra.Saves;
using static Movra.Game.MainMenuConst;

namespace Movra.Game;

/// <summary>The party under the moon of its difficulty: the moment before the curtain.</summary>
public sealed class LocalGameSummary : MainMenuWindowTemplate
{
    const int PartySize = 4;

    [Inject] readonly ISingleSlotSavesManager _saveManager = null!;
    readonly List<AdventurerCardToSelectView> _selectedAdventurers = [];
    readonly AdventurersVisualDataSet _adventurers = new();
    Label _fireLevel = null!, _difficulty = null!, _summons = null!;
    Image _backgroundImage = null!;
    LoadingView _loadingView = null!;

    public static LocalGameSummary Build(SceneObject stage, LoadingView loadingView)
    {
        const float card = 184, gap = 20, width = PartySize * card + (PartySize - 1) * gap, left = (1280 - width) / 2;
        var window = Ui.Node(stage, "Summary");
        var summary = window.Add<LocalGameSummary>();
        summary._loadingView = loadingView;
        FullScreenBackground.AddGround(window);
        summary._backgroundImage = Ui.Picture(window, "MenuAtlas/bg_difficulty_easy");
        summary._backgroundImage.Owner.Add<OverfitImageInParent>();
        var place = MenuLook.Sheet(window, "Party");
        var title = Ui.Title(place, MenuLook.InCapitals(Texts.MainMenu.Summary), 40).Shrinking(20).At(240, 248, 800, 54);
        title.Owner.Add<TMP_Outline>();
        for (var i = 0; i < PartySize; i++)
            summary._selectedAdventurers.Add(AdventurerCardToSelectView.Build(place, left + i * (card + gap), 312, card));

        var bar = Ui.Plate(place, "Panel").Owner.At(left, 618, width, 78);
        summary.backButton = MenuLook.BackButton(bar, 14, 14, 194);
        summary._difficulty = Ui.Text(bar, "", 21, TextAlign.Centre).Shrinking(14, wrap: true).At(216, 14, 170, 50);
        Ui.Picture(bar, "UI/FlameLit").At(392, 15, 38, 46);
        summary._fireLevel = MenuLook.Bold(bar, "", 34).At(434, 14, 30, 50);
        Ui.Sign(bar, "Creature", Colours.Blood).At(466, 19, 40, 40);
        summary._summons = MenuLook.Bold(bar, "", 34).At(510, 14, 30, 50);
        summary.confirmButton = Ui.Button<CustomInteractabilityButton_core>(bar, Texts.Core.StartGame, null, PlateSet.Amber, "ic_startgame", 50)
            .At(width - 228, 14, 214, 50);
        GamepadButtonIcon.Build(summary.confirmButton.Owner, ActionType.Next, alwaysVisible: true, height: 0);
        return summary;
    }

    public override SelectableComponent? DefaultSelectableComponent => confirmButton!.Owner.Get<SelectableComponent>();

    public override void OnBackButtonClicked()
    {
        if (!_loadingView.IsBusy)
            mainMenuNavigator!.SwitchToWindow(MainMenuNavigator.WindowType.LocalGameSelectAdventurers, this, showParameters);
    }

    public override void OnConfirmButtonClicked()
    {
        if (_loadingView.IsBusy)
            return;
        if (_saveManager.SaveExists() && _saveManager.LoadSave<GameModel>() is { } saved)
            AskToReplace(Texts.Popups.NewGame_ReplacesSaved_Message(saved.RoundNumber));
        else if (_saveManager.SaveExists())
            AskToReplace(Texts.Core.SaveNotReadable);
        else
            Begin();
    }

    /// <summary>There is room for one saved game: the new one writes over it as soon as it begins.</summary>
    void AskToReplace(Text message) => Confirmation.Ask($"{Texts.Core.NewGame}", $"{message}", $"{Texts.Core.StartGame}", Begin);

    void Begin()
    {
        var data = RegularDataCollection();
        var model = new GameModel(new NewGameData(data));
        model.StartGame();
        GameModelCreator.CacheGameModel(model);
        _loadingView.Setup(model.LocationCardsManager.CurrentLocation!, model.RoundNumber, AfterConfirmButtonClicked);
    }

    public void AfterConfirmButtonClicked() => SceneHelper.LoadGameplayScene(unloadMenu: true);

    public DataCollection RegularDataCollection()
    {
        var regular = GameData.Regular;
        return DataCollection.CreateInstance(regular.CreatureCardDataSet, regular.LocationCardDataSet,
            AdventurerDataSet.CreateInstance(Party),
            GameSetupData.CreateInstance(GetSummonCardsCount(Difficulty), Firewood, isTutorial: false),
            regular.TutorialDiceResultPresetData);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        (_fireLevel.Text, _summons.Text) = ($"{Firewood}", $"{GetSummonCardsCount(Difficulty)}");
        _difficulty.Words = Texts.Game.NamedValue(Texts.MainMenu.Difficulty_Label,
            (Text)$"<b><color={ColorsHelper.HighlightColorHEX}>{DifficultyToggle.NameOf(Difficulty)}</color></b>");
        _backgroundImage.Sprite = SpritesManager.GetDifficultyBackgroundImage(Difficulty);
        for (var i = 0; i < Party.Count; i++)
            _selectedAdventurers[i].Setup(_adventurers.GetAdventurerVisualDataByModelId(Party[i].Id));
    }

    /// <summary>One card rises after the other.</summary>
    protected override void ShowStart(float duration)
    {
        const float way = 60, time = 0.35f, between = 0.08f;
        foreach (var (i, card) in _selectedAdventurers.Index())
            card.Rect.GlideFrom(new(0, -way), time, i * between);
    }

    DifficultyLevel Difficulty => (DifficultyLevel)(int)showParameters![DIFFICULTY_LEVEL_PARAM_NAME];
    int Firewood => (int)showParameters![FIREWOOD_LEVEL_PARAM_NAME];
    List<AdventurerData> Party => (List<AdventurerData>)showParameters![SELECTED_ADVENTURERS_PARAM_NAME];
}

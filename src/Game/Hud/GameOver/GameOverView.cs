using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Tells how the game has ended, and offers another one.</summary>
public sealed partial class GameOverView : Component
{
    SceneObject _view = null!;
    Label _extraInfo = null!, _details = null!;
    readonly List<GameOverAdventurerView> _portraitViews = [];
    readonly List<SceneObject> _victoryElements = [], _defeatElements = [];
    readonly AdventurersVisualDataSet _adventurersVisualDataSet = new();
    GameModel _gameModel = null!;

    public Button PlayAgainButton { get; private set; } = null!;
    public HUDFadeHelper? HUDFadeHelper { get; set; }

    public void Open(bool isVictory, GameModel gameModel)
    {
        _gameModel = gameModel;
        _view.SetActive(true);
        PlayAgainButton.Owner.SetActive(!gameModel.IsTutorial);
        _replay.Words = gameModel.IsTutorial ? Texts.Core.Tutorial : Texts.Game.Replay;
        _details.Words = MenuLook.InCapitals(isVictory ? Texts.Game.Victory : Texts.Game.Defeat);
        foreach (var (portrait, adventurer) in _portraitViews.Zip(gameModel.Adventurers))
            portrait.Initialize(_adventurersVisualDataSet.GetAdventurerVisualData(adventurer.Id), isVictory);
        HUDFadeHelper?.HideHUD();
        (isVictory ? _victoryElements : _defeatElements).ForEach(element => element.SetActive(true));
        var difficulty = DifficultyToggle.NameOf(gameModel.GetDifficultyLevel());
        _extraInfo.Words = $"{Texts.Game.NamedValue(Texts.MainMenu.Difficulty_Label, difficulty)}        "
            + $"{Texts.Game.NamedValue(Texts.Game.StartFirewood, gameModel.StartFirewoodLevel)}";
        _cause.Words = isVictory ? "" : CauseOfDefeat(gameModel);
        _account.Words = Account(gameModel);
        AddNights(isVictory ? gameModel.RoundNumber : gameModel.RoundNumber - 1, gameModel.RoundsCount);
        Appear(isVictory);
    }

    /// <summary>The same party, decks and dice once more.</summary>
    public void OnReplay() => StartGameWithSeed(_gameModel.TimeSeed);

    public void OnPlayAgain()
    {
        var next = unchecked(_gameModel.TimeSeed + 1);
        StartGameWithSeed(next == LogicConsts_core.InvalidValue ? next + 1 : next);
    }

    public void OnMainMenu() => SceneHelper.ReturnToMenuScene();

    public void StartGameWithSeed(int seed)
    {
        GameModelCreator.CacheDataCollection(_gameModel.IsTutorial ? GameData.Tutorial : DataWithSeed(seed));
        SceneHelper.ReLoadGameplayScene();
    }

    /// <summary>Either nobody on watch has a card left, or a summons was in vain.</summary>
    static Text CauseOfDefeat(GameModel game)
    {
        if (game.AdventurerManager.AdventurersNotRestingAliveCount() > 0)
            return Texts.Game.Defeat_NoBoss;
        var last = game.AllLastDoneTimelineElements.Select(done => done.PAD).OfType<SelectAbilityCardToExhaustPAD>().LastOrDefault();
        return Texts.Game.Defeat_Exhausted(last == null ? "" : HintTexts.ReasonOf(last.Source));
    }

    /// <summary>How far the party came and whom it has defeated, also those that the deck has dealt again since.</summary>
    static Text Account(GameModel game)
    {
        var defeated = game.Timeline.DoneActions.SelectMany(done => done.Results).OfType<CreatureCardDefeatedRAD>()
            .Select(defeat => game.CreatureCardsManager.GetCardById(defeat.CardId)).OfType<CreatureCard>().ToList();
        return $"{Texts.Locations.Location} {game.RoundNumber}/{game.RoundsCount}        {Texts.Game.NamedValue(Texts.Game.Defeated, defeated.Count)}        "
            + $"{Texts.Game.NamedValue(Texts.Game.BossesDefeated, defeated.Count(creature => creature.IsDurodadodi))}";
    }

    DataCollection DataWithSeed(int seed)
    {
        var data = GameData.Regular;
        var party = _gameModel.Adventurers
            .Select(adventurer => data.AdventurerDataSet.GetAdventurerDataById(adventurer.Id.Index)!).ToList();
        var setup = GameSetupData.CreateInstance(seed, shuffleLocations: true, shuffleCreatures: true, shuffleAdventures: true,
            _gameModel.SummonCardsCount, _gameModel.StartFirewoodLevel, isTutorial: false);
        return DataCollection.CreateInstance(data.CreatureCardDataSet, data.LocationCardDataSet,
            AdventurerDataSet.CreateInstance(party), setup,
            data.TutorialDiceResultPresetData);
    }
}

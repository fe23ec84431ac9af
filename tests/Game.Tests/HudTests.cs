using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>What stands round the board follows a real game.</summary>
public class HudTests : InterfaceTest
{
    const int Seed = 3;

    readonly GameModel _game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(Seed);

    readonly SensiblePlayer _player = new();

    void PlayTo<T>() where T : ExpectedActionData_core
    {
        while (_game.GetFirstExpected() is not T)
            _game.PerformAction(_player.Choose(_game, LegalMoves.Find(_game)));
    }

    string TextOf(string path) => Screen.Find(path)!.GetAllInChildren<Label>().Last().Text;

    [Fact]
    public void A_refused_action_is_explained_for_a_while_and_the_hint_comes_back()
    {
        var hints = HintView.Build(Screen);
        PlayTo<SelectAdventurerToRestEAD>();
        hints.OnGameStateChanged(_game);
        Frames(30);
        var line = Screen.GetAllInChildren<Label>().Single(label => label.Text.Length > 0);
        Assert.Equal(ScriptLocalization.Hint.LKey_SelectAdventurerToRestEAD, line.Text);
        var place = Screen.Find("Hints/View/Room/Line")!.Rect;
        var before = place.AnchoredPosition;

        hints.OnWarningTriggered(ActionStatus.RestCountReached);
        Frames(5);
        // The window grows while the line changes.
        Devices.Graphics = new NoGraphics(1280, 960);
        Frames(45);
        Assert.Equal((ScriptLocalization.ActionStatus.LKey_status_105, before), (line.Text, place.AnchoredPosition));
        Frames(125);
        Assert.Equal(ScriptLocalization.Hint.LKey_SelectAdventurerToRestEAD, line.Text);
    }

    [Fact]
    public void A_task_stays_in_its_bar_also_in_the_largest_letters()
    {
        try
        {
            Label.Growth = CommonSettings.LargestText;
            var hints = HintView.Build(Screen);
            PlayTo<SelectAbilityCardsToEquipEAD>();
            hints.OnGameStateChanged(_game);
            Frames(30);
            var (bar, line) = (Screen.Find("Hints/View/TopBar")!, Screen.GetAllInChildren<Label>().Single(label => label.Text.Length > 0));
            Assert.True(bar.ActiveInHierarchy && line.Rect.WorldCorners[0].Y >= bar.Rect.WorldCorners[0].Y);
        }
        finally
        {
            Label.Growth = 1;
        }
    }

    [Fact]
    public void A_legal_action_ends_the_warning_at_once()
    {
        var hints = HintView.Build(Screen);
        var announced = new List<string>();
        hints.EventTextMessageChanged += (text, _) => announced.Add(text);
        hints.OnWarningTriggered(ActionStatus.NoDiceSelected);
        PlayTo<SelectAdventurerToRestEAD>();
        hints.OnTryAction(null, null, ActionStatus_core.Ok);
        hints.OnGameStateChanged(_game);
        Frames(2);
        Assert.Equal(ScriptLocalization.Hint.LKey_SelectAdventurerToRestEAD, announced[^1]);
    }

    [Fact]
    public void Elsewhere_a_warning_ends_without_bringing_the_hint_back()
    {
        var hints = HintView.Build(Screen);
        PlayTo<SelectAdventurerToRestEAD>();
        hints.OnGameStateChanged(_game);
        hints.OnWarningTriggered(ActionStatus.RestCountReached);
        Frames(30);
        hints.HideHUD();
        Frames(200);
        Assert.False(Screen.Find("Hints/View")!.ActiveInHierarchy);
        hints.ShowHUD();
        Frames(1);
        Assert.True(Screen.Find("Hints/View")!.ActiveInHierarchy);
    }

    [Fact]
    public void A_hint_at_the_lower_edge_stays_in_the_window_when_texts_become_larger()
    {
        var hints = HintView.Build(Screen);
        PlayTo<RollAllDicesEAD>();
        hints.OnGameStateChanged(_game);
        Frames(30);
        var line = Screen.GetAllInChildren<Label>().Single(label => label.Text.Length > 0);
        var height = line.Setting.Size.Y;
        try
        {
            Label.Growth = 1.4f;
            Frames(3);
            Assert.True(line.Rect.ToWorld(0.5f, 0).Y > 0);
            Assert.InRange(line.Setting.Size.Y, 1.3f * height, line.Rect.Height + 1);
        }
        finally
        {
            Label.Growth = 1;
        }
    }

    [Fact]
    public void The_next_hint_is_seen_without_the_one_before()
    {
        var hints = HintView.Build(Screen);
        PlayTo<RollAllDicesEAD>();
        hints.OnGameStateChanged(_game);
        Frames(60);
        var line = Screen.GetAllInChildren<Label>().Single(label => label.Text.Length > 0);
        PlayTo<SelectAdventurerToRestEAD>();
        hints.OnTryAction(null, null, ActionStatus_core.Ok);
        hints.ShowHUD();
        hints.OnGameStateChanged(_game);
        Frames(1);
        Assert.Equal(ScriptLocalization.Hint.LKey_SelectAdventurerToRestEAD, line.Text);
    }

    [Theory]
    [InlineData(true, WorldPositionType.Watch, false)]
    [InlineData(false, WorldPositionType.Graveyard, true)]
    public void The_button_in_the_corner_ends_the_phase_or_leads_back(bool isDefaultPosition, WorldPositionType position, bool leadsBack)
    {
        var button = ConfirmEndPhaseView.Build(Screen);
        var (ended, returned) = (0, 0);
        button.EventEndPhaseClicked += () => ended++;
        button.EventReturnToDefaultPositionClicked += () => returned++;
        PlayTo<VirtualWatchPhaseEAD>();
        button.Refresh(isDefaultPosition, position, _game);
        button.NeedToSelectSthBeforeConfirm = true;
        Click(button.Owner.GetInChildren<Button>()!);
        Assert.Equal(leadsBack ? (0, 1) : (1, 0), (ended, returned));
    }

    [Fact]
    public void The_bar_counts_what_decides_the_game_and_opens_one_note_at_a_time()
    {
        var status = GameStatusPresenter.Build(Screen);
        PlayTo<VirtualWatchPhaseEAD>();
        status.OnGameStateChanged(_game);
        Frames(1);
        Assert.Equal($"{_game.Durodadodi.CardsCount}", TextOf("Status bar/Next boss"));
        Assert.Equal($"{_game.Firewood.Level}", TextOf("Status bar/Fire"));

        Click(Screen.Find("Status bar/Fire")!.Get<Button>()!);
        Assert.EndsWith($" {_game.Firewood.Range}", TextOf("Status bar/Fire/Details"));
        Click(Screen.Find("Status bar/Next boss")!.Get<Button>()!);
        Assert.True(status.NextDurodadodiDetailsView.IsOpen);
        Assert.Contains(Screen.Find("Status bar/Next boss/Details")!.GetAllInChildren<Label>(), label => label.Text == $"{_game.Durodadodi.CardsCount}");
        Click(Screen.Find("Status bar/Horde")!.Get<Button>()!);
        Assert.Equal((false, true), (status.NextDurodadodiDetailsView.IsOpen, status.HordeDetailsView.IsOpen));
        PlayTo<SelectAdventurerToRestEAD>();
        status.OnGameStateChanged(_game);
        Assert.False(status.HordeDetailsView.IsOpen);
    }

    [Fact]
    public void Creatures_that_have_left_the_last_watch_are_not_counted_as_if_they_still_stood_there()
    {
        var status = GameStatusPresenter.Build(Screen);
        while (!_game.IsLastRound || _game.Horde.CardsCount == 0 || _game.CurrentPhase != GamePhaseType.Watch)
            _game.PerformAction(_player.Choose(_game, LegalMoves.Find(_game)));
        status.OnGameStateChanged(_game);
        Frames(1);
        Assert.Contains($" {_game.CreatureLineHolder.CardsCount}/", TextOf("Status bar/Location/Night and creatures"));
    }

    [Fact]
    public void Creatures_of_a_watch_that_is_over_are_not_counted_as_if_they_were_still_to_come()
    {
        var status = GameStatusPresenter.Build(Screen);
        PlayTo<EndWatchPhaseEAD>();
        _game.CreatureLineHolder.AddPerk(PerkType.HealExtra2AbilitiesAtEndOfWatchPhase);
        PlayTo<SelectAbilityCardToHealEAD>();
        status.OnGameStateChanged(_game);
        Frames(1);
        Assert.Contains(" 0/", TextOf("Status bar/Location/Night and creatures"));
    }

    [Theory]
    [InlineData(11, "Game/LKey_Defeat_NoBoss")]
    [InlineData(14, "Game/LKey_Defeat_Exhausted")]
    public void A_defeat_has_a_reason(int seed, string reason)
    {
        var game = new Simulation(GameData.Regular, DifficultyLevel.Insane).Create(seed);
        Simulation.Play(game, _player);
        var end = GameOverView.Build(Screen);
        end.Open(isVictory: false, game);
        Frames(1);
        Assert.Contains(end.Owner.GetAllInChildren<Label>(), label => label.Text.EndsWith(reason.GetTranslation().Replace("{0} ", "")));
    }

    [Fact]
    public void The_end_counts_also_the_defeated_that_were_dealt_again()
    {
        while (_game.Graveyard.CardsCount == 0)
            _game.PerformAction(_player.Choose(_game, LegalMoves.Find(_game)));
        var account = Account();
        _game.CreatureCardsManager.MoveCardToPile(PileType.Graveyard, PileType.Remaining, _game.Graveyard.Cards[0], PileSide.Bottom);
        Assert.Equal(account, Account());

        string Account()
        {
            var end = GameOverView.Build(Screen);
            end.Open(isVictory: false, _game);
            Frames(1);
            return end.Owner.GetAllInChildren<Label>().Single(label => label.Text.Contains($"{Texts.Game.Defeated}")).Text;
        }
    }

    [Fact]
    public void An_open_note_counts_on_and_closes_also_without_a_boss()
    {
        var status = GameStatusPresenter.Build(Screen);
        PlayTo<VirtualWatchPhaseEAD>();
        while (_game.Durodadodi.TryGetFirstCreatureOfPile(out var boss))
            _game.Durodadodi.RemoveCreatureCard(boss);
        status.OnGameStateChanged(_game);
        var (counter, note) = (Screen.Find("Status bar/Next boss")!, status.NextDurodadodiDetailsView);
        Click(counter.Get<Button>()!);
        Assert.True(note.IsOpen);
        Click(counter.Get<Button>()!);
        Assert.Equal((false, false), (note.IsOpen, counter.Get<NextDurodadodiView>()!.IsSelected));

        Click(Screen.Find("Status bar/Horde")!.Get<Button>()!);
        _game.Horde.AddCreatureCard(_game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards[0]);
        status.OnGameStateChanged(_game);
        Assert.Contains(status.HordeDetailsView.Owner.GetAllInChildren<Label>(), label => label.Text == $"{_game.Horde.CardsCount}");
    }

    [Fact]
    public void The_fire_shows_its_own_level_after_quick_changes()
    {
        var fire = new Firewood(7);
        FirewoodView.Build(Screen).Initialize(fire);
        fire.ModifyFirewood(3);
        fire.ModifyFirewood(-3);
        Frames(60);
        Assert.Equal(7, Screen.GetAllInChildren<Image>().Count(log => log is { Mode: ImageMode.Filled, FillAmount: > 0.9f }));
    }

    [Fact]
    public void A_fire_that_sinks_to_embers_has_no_perk()
    {
        var (fire, view) = (new Firewood(2), FirewoodOverlayView.Build(Screen));
        fire.ModifyFirewood(-2);
        view.ChangeFireAnimation(fire, -2).Play(0);
        foreach (var level in (ReadOnlySpan<string>)["2", "0"])
        {
            Frames(10);
            Assert.Equal([level], view.Owner.GetAllInChildren<Label>().Select(label => label.Text));
            Frames(50);
        }
        Frames(60);
        Assert.False(view.IsOpen);
    }

    [Fact]
    public void The_end_offers_another_game_to_keys_and_gamepad_too()
    {
        var end = GameOverView.Build(Screen);
        end.Open(isVictory: true, _game);
        Frames(150);
        Assert.Equal(end.PlayAgainButton.Owner, RewiredMovraInputManager.Instance.CurrentSelectedComponent?.Owner);
    }

    [Fact]
    public void Same_cards_again_deals_the_same_party_decks_and_dice()
    {
        var again = GameOverView.Build(Screen);
        again.Open(isVictory: false, _game);
        Scenes.Register(SceneHelper.GameplaySceneName, GameModelCreator.SetupModelFromCachedData);
        Scenes.LoadAdditive(SceneHelper.GameplaySceneName);
        again.OnReplay();
        Frames(3);
        var replayed = (GameModel)GameModelBase_core.Instance!;
        Assert.Equal(Cards(_game), Cards(replayed));
        Assert.Equal(_game.Adventurers.Select(adventurer => adventurer.Id), replayed.Adventurers.Select(adventurer => adventurer.Id));

        static IEnumerable<AdversityCardId> Cards(GameModel game) =>
            game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!.Cards.Select(card => card.Id);
    }
}

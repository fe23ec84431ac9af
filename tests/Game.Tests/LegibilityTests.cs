using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>Texts at 1280 x 720 in every language on offer: where the English one fits and can be read, so do all others.</summary>
public sealed class LegibilityTests : TableTest
{
    readonly Reader _reader = new();

    public LegibilityTests() => Devices.Graphics = new NoGraphics(1280, 720);

    public override void Dispose()
    {
        GlobalPrefs_core.Instance.Language = Language.English;
        ServicesSettings.Current = new();
        base.Dispose();
    }

    [Fact]
    public void In_the_gallery()
    {
        _reader.ReadInAll(GalleryScenes.All.Where(scene => scene.IsWhole || scene.Name is "Pop-ups" or "Tiles"));
        _reader.AssertAllCanBeRead();
    }

    [Fact]
    public void In_the_menu()
    {
        ServicesSettings.Current = new() { Address = "http://127.0.0.1:1" };
        EnviroSceneLoader.Begin();
        Frames(20, FrameLength);
        var menu = Scenes.FindAll<MainMenuNavigator>()[0];
        _reader.ReadInAll("Title");
        var choices = new Dictionary<string, object>
        {
            [MainMenuConst.DIFFICULTY_LEVEL_PARAM_NAME] = (int)DifficultyLevel.Insane,
            [MainMenuConst.FIREWOOD_LEVEL_PARAM_NAME] = 7,
            [MainMenuConst.SELECTED_ADVENTURERS_PARAM_NAME] = GameData.Regular.AdventurerDataSet.Set.Take(4).ToList(),
        };
        MenuWindowBase? shown = null;
        foreach (var window in Scenes.FindAll<MenuWindowBase>(inactive: true).Where(window => window is not MainMenuController))
        {
            menu.switchToWindow(window, shown, choices);
            shown = window;
            Frames(20, FrameLength);
            _reader.ReadInAll(window.GetType().Name);
            foreach (var tab in window.Owner.GetAllInChildren<Toggle>().Where(toggle => toggle.Group != null))
            {
                tab.IsOn = true;
                Frames(10, FrameLength);
                _reader.ReadInAll($"{window.GetType().Name} {tab.Owner.Name}");
            }
        }
        _reader.AssertAllCanBeRead();
    }

    [Fact]
    public void On_cards()
    {
        var data = GameData.Regular;
        var visuals = new AbilityCardVisualDataSet();
        var abilities = new[] { 0, 14 }.SelectMany(seed => new Simulation(data, DifficultyLevel.Normal).Create(seed).Adventurers)
            .SelectMany(adventurer => adventurer.EquippedAbilityCards.Concat(adventurer.NotEquippedAbilityCards)).DistinctBy(card => card.Type).ToList();
        foreach (var language in Reader.InAllLanguages())
        {
            var (screen, cards) = (Ui.Screen("Abilities"), Ui.Screen("Cards"));
            cards.Get<CanvasScaler>()!.ReferenceResolution *= 2;
            foreach (var creature in data.CreatureCardDataSet.Regular.Concat(data.CreatureCardDataSet.GetListCopyOfDurodadodi))
                CardFace.AddCreature(cards, CardFace.Creature.Of(creature));
            foreach (var location in data.LocationCardDataSet.Set)
                CardFace.AddLocation(cards, CardFace.Location.Of(location));
            foreach (var ability in abilities)
            {
                var slot = AbilityCardSlotView.Build(screen, ability, visuals.GetAbilityCardVisualData(ability.Type));
                slot.IsExhaustOptionActive = true;
                AbilityDetailsNote.Build(screen).Show(slot, isPressedByConfirm: true);
            }
            Frames(10, FrameLength);
            _reader.Read("Cards", language);
            screen.Destroy();
            cards.Destroy();
        }
        _reader.AssertAllCanBeRead();
    }

    /// <summary>Else they would stay as small as the texts before them made them.</summary>
    [Fact]
    public void On_cards_that_lay_there_when_the_language_changed()
    {
        var old = Build();
        GlobalPrefs_core.Instance.Language = Language.German;
        Assert.Equal(Rooms(Build()), Rooms(old));

        static SceneObject Build()
        {
            var cards = Ui.Screen("Cards");
            foreach (var creature in GameData.Regular.CreatureCardDataSet.Regular)
                CardFace.AddCreature(cards, CardFace.Creature.Of(creature));
            return cards;
        }

        static IEnumerable<Area> Rooms(SceneObject cards) => cards.GetAllInChildren<Label>().Select(label => label.Rect.Area);
    }

    [Fact]
    public void In_notes_of_achievements()
    {
        foreach (var language in Reader.InAllLanguages())
            foreach (var achievement in PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsController.GetRefreshedAchievementList())
            {
                var notes = AchievementNotes.Build();
                notes.Add(achievement);
                Frames(3, FrameLength);
                Assert.Equal(achievement.GetLocalizedTitle(), notes.Title);
                _reader.Read("Achievements", language);
                notes.Owner.Destroy();
            }
        _reader.AssertAllCanBeRead();
    }

    [Fact]
    public void In_the_tutorial()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        Settle();
        foreach (var language in Reader.InAllLanguages())
            foreach (var id in Enum.GetValues<TutorialDialogSetId>())
                for (var dialogs = TutorialDialogSet.GetSetForId(id); dialogs is { NoMoreFrames: false }; dialogs.NextStep())
                {
                    Views.TutorialDialogView.Setup(dialogs);
                    Frames(2, FrameLength);
                    _reader.Read($"{id}", language);
                    if (dialogs.IsLastFrame)
                        break;
                }
        _reader.AssertAllCanBeRead();
    }

    [Fact]
    public void At_the_table()
    {
        Open();
        _reader.ReadInAll("Start");
        PlayTo<SelectAdventurerToRestEAD>();
        _reader.ReadInAll("Rest");
        PlayTo<VirtualCampPhaseEAD>();
        _reader.ReadInAll("Camp");
        PlayTo<VirtualWatchPhaseEAD>();
        _reader.ReadInAll("Watch");
        while (Game.Durodadodi.TryGetFirstCreatureOfPile(out var boss))
            Game.Durodadodi.RemoveCreatureCard(boss);
        Scenes.FindAll<GameStatusPresenter>()[0].OnGameStateChanged(Game);
        _reader.ReadInAll("No boss left");
        _reader.AssertAllCanBeRead();
    }

    [Fact]
    public void The_gamepads_sign_leaves_the_word_on_the_next_step_free()
    {
        Open();
        foreach (var word in (string[])["Confirm", "Done"])
        {
            var button = Views.ConfirmEndPhaseView.Owner;
            var label = button.GetInChildren<Button>()!.Owner.GetInChildren<Label>()!;
            Assert.Equal(word, label.Text);
            foreach (var language in Reader.InAllLanguages())
            {
                Frames(2, FrameLength);
                Assert.True(label.Rect.WorldCorners[2].X <= button.GetInChildren<GamepadButtonIcon>()!.Rect.WorldCorners[0].X,
                    $"{label.Text}, {language}, {Label.Growth}");
            }
            PlayTo<VirtualCampPhaseEAD>();
        }
    }

    [Fact]
    public void Nothing_covers_the_notes_in_the_camp()
    {
        const float party = 300;
        Open();
        PlayTo<VirtualCampPhaseEAD>();
        var free = Area.FromCorners(new(party, 0), new(1280, 720));
        foreach (var language in Reader.InAllLanguages())
            foreach (var place in Scenes.FindAll<CampSlotDescription>())
            {
                place.ShowDetails = true;
                Frames(2, FrameLength);
                var (note, done) = (AreaOf(place.Owner.Find("Details")!.Rect), AreaOf(Views.ConfirmEndPhaseView.Owner.GetInChildren<Button>()!.Rect));
                Assert.True(free.Contains(note.Min) && free.Contains(note.Max) && note.Intersect(done).IsEmpty,
                    $"{place.Owner.Name}, {language}, {Label.Growth}: {note}");
                place.ShowDetails = false;
            }

        static Area AreaOf(RectTransform thing) => Area.FromCorners(thing.WorldCorners[0].AsVector2(), thing.WorldCorners[2].AsVector2());
    }

    [Fact]
    public void Sentences_on_the_board_follow_the_language_at_once()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        Settle();
        AssertAllChange();
        Open();
        PlayTo<SelectAdventurerToRestEAD>();
        AssertAllChange();
        PlayTo<VirtualCampPhaseEAD>();
        Scenes.FindAll<CampPlaceDiceView>().ForEach(place => place.ShowDetails = true);
        AssertAllChange();

        void AssertAllChange()
        {
            Frames(20, FrameLength);
            var before = Sentences();
            GlobalPrefs_core.Instance.Language = Language.German;
            Frames(10, FrameLength);
            Assert.NotEmpty(before);
            Assert.Empty(before.Intersect(Sentences()));
            GlobalPrefs_core.Instance.Language = Language.English;
        }

        static List<string> Sentences() =>
            [.. Scenes.FindAll<Label>().Select(label => label.Text).Where(text => text.Length > 12 && text.Contains(' '))];
    }

    [Fact]
    public void Texts_on_the_screen_follow_the_language_at_once() =>
        Reader.AssertAllFollowTheLanguage(GalleryScenes.All.Where(scene => scene.IsWhole));
}

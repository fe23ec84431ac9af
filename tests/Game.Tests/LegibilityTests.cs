using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Game.Tutorial;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>Texts at 1280 x 720 in every language on offer: where the English one fits and can be read, so do all others.</summary>
public sealed class LegibilityTests : TableTest
{
    /// <summary>In pixels; capitals are two thirds of it high.</summary>
    const float Smallest = 13;

    /// <summary>English texts may be as small or cut off on purpose, such as the samples of a small picture.</summary>
    const float MuchSmaller = 0.85f, MuchLonger = 2;

    readonly Dictionary<Label, (float Size, float TooLong)> _english = [];
    readonly SortedSet<string> _faults = [];

    public LegibilityTests() => Devices.Graphics = new NoGraphics(1280, 720);

    public override void Dispose()
    {
        GlobalPrefs_core.Instance.Language = Language.English;
        base.Dispose();
    }

    [Fact]
    public void In_the_gallery()
    {
        foreach (var scene in GalleryScenes.All.Where(scene => scene.IsWhole || scene.Name is "Pop-ups" or "Achievements" or "Tiles"))
        {
            GalleryScenes.Open(scene.Name);
            Frames(3, FrameLength);
            foreach (var steps in Scenes.FindAll<Steps>())
            {
                steps.Play.Clicked.Raise();
                Frames(50, FrameLength);
            }
            ReadInAll(scene.Name);
            Engine.Reset();
        }
        Assert.Empty(_faults);
    }

    [Fact]
    public void In_the_menu()
    {
        EnviroSceneLoader.Begin();
        Frames(20, FrameLength);
        var menu = Scenes.FindAll<MainMenuNavigator>()[0];
        ReadInAll("Title");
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
            ReadInAll(window.GetType().Name);
            foreach (var tab in window.Owner.GetAllInChildren<Toggle>().Where(toggle => toggle.Group != null))
            {
                tab.IsOn = true;
                Frames(10, FrameLength);
                ReadInAll($"{window.GetType().Name} {tab.Owner.Name}");
            }
        }
        Assert.Empty(_faults);
    }

    [Fact]
    public void On_cards()
    {
        var data = GameData.Regular;
        var visuals = new AbilityCardVisualDataSet();
        var abilities = new[] { 0, 14 }.SelectMany(seed => new Simulation(data, DifficultyLevel.Normal).Create(seed).Adventurers)
            .SelectMany(adventurer => adventurer.EquippedAbilityCards.Concat(adventurer.NotEquippedAbilityCards)).DistinctBy(card => card.Type).ToList();
        foreach (var language in InAllLanguages())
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
                AbilityDetailsNote.Build(screen).Show(slot);
            }
            Frames(10, FrameLength);
            Read("Cards", language);
            screen.Destroy();
            cards.Destroy();
        }
        Assert.Empty(_faults);
    }

    [Fact]
    public void In_the_tutorial()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        Settle();
        foreach (var language in InAllLanguages())
            foreach (var id in Enum.GetValues<TutorialDialogSetId>())
                for (var dialogs = TutorialDialogSet.GetSetForId(id); dialogs is { NoMoreFrames: false }; dialogs.NextStep())
                {
                    Views.TutorialDialogView.Setup(dialogs);
                    Frames(2, FrameLength);
                    Read($"{id}", language);
                    if (dialogs.IsLastFrame)
                        break;
                }
        Assert.Empty(_faults);
    }

    [Fact]
    public void At_the_table()
    {
        Open();
        ReadInAll("Start");
        PlayTo<SelectAdventurerToRestEAD>();
        ReadInAll("Rest");
        PlayTo<VirtualCampPhaseEAD>();
        ReadInAll("Camp");
        PlayTo<VirtualWatchPhaseEAD>();
        ReadInAll("Watch");
        Assert.Empty(_faults);
    }

    /// <summary>As they would be if the game had been started in that language.</summary>
    [Fact]
    public void Texts_on_the_screen_follow_the_language_at_once()
    {
        const Language other = Language.German;
        var stale = new List<string>();
        foreach (var scene in GalleryScenes.All.Where(scene => scene.IsWhole))
        {
            var later = Texts(Language.English, other);
            var atOnce = Texts(other, other);
            stale.AddRange(later.Except(atOnce).Select(text => $"{scene.Name}: {text}"));

            List<string> Texts(Language first, Language then)
            {
                Engine.Reset();
                GlobalPrefs_core.Instance.Language = first;
                GalleryScenes.Open(scene.Name);
                Frames(20, FrameLength);
                GlobalPrefs_core.Instance.Language = then;
                Frames(3, FrameLength);
                return [.. Scenes.FindAll<Label>().Select(label => label.Text)];
            }
        }
        Assert.Empty(stale);
    }

    static IEnumerable<Language> InAllLanguages()
    {
        foreach (var language in LanguageManager.GetSupportedLangugages().OrderBy(language => language != Language.English))
        {
            GlobalPrefs_core.Instance.Language = language;
            yield return language;
        }
        GlobalPrefs_core.Instance.Language = Language.English;
    }

    void ReadInAll(string place)
    {
        _english.Clear();
        foreach (var language in InAllLanguages())
        {
            Frames(2, FrameLength);
            Read(place, language);
        }
    }

    void Read(string place, Language language)
    {
        foreach (var label in Scenes.FindAll<Label>().Where(label => label.Text.Length > 0))
        {
            var (setting, room, canvas) = (label.Setting, label.Rect.Size, Canvas.Of(label.Transform)!.Root);
            // What is drawn smaller as a whole, such as a card, is read where it is larger.
            var isPicture = canvas.Kind == CanvasKind.World || MathF.Abs(label.Transform.WorldScale.Y / canvas.Transform.WorldScale.Y - 1) > 0.01f;
            var size = isPicture ? Smallest : label.FittedSize * canvas.PixelsPerUnit;
            var tooLong = setting.SplitsWords ? room.X : MathF.Max(setting.Size.X - room.X, setting.Size.Y - room.Y);
            if (language == Language.English)
                _english[label] = (size, tooLong);
            var english = _english.GetValueOrDefault(label, (Smallest + 5, 0));
            if (size < Smallest && size < english.Size * MuchSmaller || tooLong > MathF.Max(english.TooLong, 0) + MuchLonger)
                _faults.Add($"{place}\t{language}\t{label.Owner.Transform.Parent?.Owner.Name}\t{size:0.0} px\t{tooLong:0} too long\t{label.Text}");
        }
    }
}

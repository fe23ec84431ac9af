using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>All gallery scenes, with a list to walk through them.</summary>
public static class GalleryScenes
{
    const string ListName = "Gallery";
    const float ListWidth = 210;

    /// <summary>Others add those of what isn't known here.</summary>
    public static List<GalleryScene> All { get; } =
    [
        new("Buttons", Buttons.Build),
        new("Toggles", Toggles.Build),
        new("Sliders", Sliders.Build),
        new("Fields", Fields.Build),
        new("Lists", Lists.Build),
        new("Focus", FocusFrames.Build),
        new("Off and answering", OffAndAnswering.Build),
        new("Keys", Keys.Build),
        new("Gamepads", Gamepads.Build),
        new("Sticks and fingers", SticksAndFingers.Build),
        new("Tooltips", Tooltips.Build),
        new("Picker", Pickers.Build),
        new("Scrolling", Scrolling.Build),
        new("Glowing buttons", GlowingButtons.Build),
        new("Windows in turn", WindowsInTurn.Build),
        new("Texts", Writing.Build),
        new("Languages", Languages.Build),
        new("Images", Images.Build),
        new("Regions", Regions.Build),
        new("Covering", Covering.Build),
        new("Layouts", Layouts.Build),
        new("Groups", Groups.Build),
        new("Tabs", Tabs.Build),
        new("Folding", Folding.Build),
        new("Sections", Sections.Build),
        new("Screen sizes", ScreenSizes.Build),
        new("Small and large", SmallAndLarge.Build),
        new("Fitting", Fitting.Build),
        new("Safe area", SafeArea.Build, IsWhole: true),
        new("Changes", Changes.Build),
        new("Numbers", Numbers.Build),
        new("Dragging", Dragging.Build),
        new("Collecting", Collecting.Build),
        new("Hand", Hand.Build),
        new("Window", NewNight.Build),
        new("Pop-ups", PopUps.Build),
        new("World", InWorld.Build),
        new("Panels", InPanels.Build),
        new("Dice", DiceFaces.Build),
        new("Roll", Rolling.Build),
        new("Flights", Flights.Build),
        new("Party", Party.BuildWatch, IsWhole: true),
        new("Party at the camp", Party.BuildCamp, IsWhole: true),
        new("Who rests", Party.BuildRest, IsWhole: true),
        new("Cards to exhaust", Party.BuildExhaust, IsWhole: true),
        new("Cards to equip", Party.BuildEquip, IsWhole: true),
        new("Small ability cards", SmallAbilityCards.Build),
        new("Outlines", Outlines.Build),
        new("Sparks", Sparks.Build),
        new("Sequences", Sequences.Build),
        new("Lessons", Lessons.Build),
        new("Second lesson", Lessons.BuildLater),
        new("Lights", Lights.Build),
        new("Ambience", Ambience.Build),
        new("Effects", Effects.Build),
        new("Colours", PictureColours.Build),
        new("Grey copies", GreyCopies.Build),
        new("Sounds", SoundBoard.Build),
        new("Cards", CardSheet.Build),
        new("Creatures", PictureSheets.BuildCreatures),
        new("Bosses", PictureSheets.BuildBosses),
        new("Abilities", PictureSheets.BuildAbilities),
        new("Adventurers", PictureSheets.BuildAdventurers),
        new("Locations", PictureSheets.BuildLocations),
        new("Signs", PictureSheets.BuildSigns),
        new("Achievements", Achievements.Build),
        new("Developer tools", ToolsForDevelopers.Build),
        new("Camp", Places.Camp),
        new("Tiles", Places.Tiles),
        new("Watch", CreaturesOnTheBoard.BuildWatch, IsWhole: true),
        new("Graveyard", CreaturesOnTheBoard.BuildGraveyard, IsWhole: true),
        new("Scouting", CreaturesOnTheBoard.BuildScouting, IsWhole: true),
        new("Elven scouting", CreaturesOnTheBoard.BuildElvenScouting, IsWhole: true),
        new("Choice of a boss", CreaturesOnTheBoard.BuildBosses, IsWhole: true),
        new("Waiting bosses", CreaturesOnTheBoard.BuildWaitingBosses, IsWhole: true),
        new("Great moments", Moments.Build, IsWhole: true),
        new("Paths", Paths.Build),
        new("Map table", Places.MapTable),
        new("Flat board", BoardCameras.BuildFlat),
        new("Tilted board", BoardCameras.BuildTilted),
        new("Boards", Boards.Build),
        new("Hud", Hud.Build, IsWhole: true),
        new("Map", HudWindows.BuildMap, IsWhole: true),
        new("Next location", HudWindows.BuildNextLocation, IsWhole: true),
        new("End", HudWindows.BuildEnd, IsWhole: true),
        new("Pause", Pause.Build, IsWhole: true),
        new("Menu of any game", AnyMenu.Build, IsWhole: true),
        new("Settings of any game", AnyMenu.BuildSettings, IsWhole: true),
        new("Resolution", AnyMenu.BuildResolution, IsWhole: true),
        new("Choice of a language", AnyMenu.BuildLanguages, IsWhole: true),
        new("First start", AnyMenu.BuildFirstStart, IsWhole: true),
        new("Other games", AnyMenu.BuildOtherGames, IsWhole: true),
        new("Pause of any game", AnyMenu.BuildPause, IsWhole: true),
        new("Pause online", AnyMenu.BuildPauseOnline, IsWhole: true),
        new("Feedback", Feedback.Build, IsWhole: true),
        new("Whole board", WholeBoard.Build),
        new("Moving icons", MovingIcons.Build),
        new("Moving camera", WholeBoard.BuildMoving),
        new("Fading light", WholeBoard.BuildFading),
    ];

    /// <summary>Opens the gallery at a scene; false when there is none of that name.</summary>
    public static bool Open(string? name = null)
    {
        var first = All.FirstOrDefault(scene => name == null || scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (first == null)
        {
            DevConsole.LogError($"The gallery has no scene \"{name}\", only: {string.Join(", ", All.Select(scene => scene.Name))}.");
            return false;
        }
        PopUpTemplates.Register();
        foreach (var scene in All)
            Scenes.Register(scene.Name, () => Build(scene));
        Scenes.Register(ListName, () => BuildList(first));
        Scenes.LoadAlone(ListName);
        Scenes.LoadAdditive(first.Name);
        return true;
    }

    /// <summary>Keyboard and gamepad go from the list to the scene and back.</summary>
    static SelectableComponentContainer _listFocus = null!;

    static void Build(GalleryScene scene)
    {
        var stage = Ui.Node(MainCanvasManager.BuildScreen(scene.Name), "Stage");
        stage.Rect.Fill(scene.IsWhole ? 0 : ListWidth, 0, 0, 0);
        scene.Build(stage);
        // Controls may also stand in the world, all below one object.
        var focus = Focus.AddTo(stage.Scene.Roots.Find(root => root.GetInChildren<Selectable>(inactive: true) != null) ?? stage);
        (focus.SelectableLeft, _listFocus.SelectableRight) = (_listFocus, focus);
    }

    static void BuildList(GalleryScene first)
    {
        var side = Ui.Plate(Ui.Screen(ListName, order: 1), "Panel").Owner;
        side.Rect.Fill(0, 0, 0, 1, -8, -8, -ListWidth, -8);
        var drawer = side.Add<Drawer>(it => it.IsShut = first.IsWhole);
        var list = Ui.ScrollView(side);
        list.Rect.Fill(24, 24, 14, 24);
        var names = list.Content.Owner;
        names.Get<VerticalGroup>()!.Spacing = 8;
        var group = names.Add<ToggleGroup>();
        foreach (var scene in All)
        {
            var choice = Ui.Choice(names, scene.Name, group, scene == first, height: 36);
            choice.ValueChanged.Bind(isOn => Show(scene, isOn));
            choice.ValueChanged.Bind(isOn => drawer.IsShut = isOn ? scene.IsWhole : drawer.IsShut);
            if (scene == first)
                Routines.After(0, () => Begin(choice));
        }
        _listFocus = Focus.AddTo(names);

        void Begin(Toggle choice)
        {
            choice.Owner.Get<SelectableComponent>()!.Enter(NavigationDirection.RIGHT, true);
            list.Reveal(choice.Rect);
        }
    }

    static void Show(GalleryScene scene, bool isShown)
    {
        if (isShown)
            Scenes.LoadAdditive(scene.Name);
        else
            Scenes.Unload(scene.Name);
    }
}

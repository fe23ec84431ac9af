/*
 * Puts a camp view over the loaded scene and a simulated game, and acts itself as the provider
 * that the view asks which elements are active. Pointer tests turn a world position into a pixel
 * through the main camera and press there, or drop a die on what the hit search finds first.
 * Clicks collect in _clicks; drops go to the listener that a test attaches, and its answer decides
 * whether the die is taken.
 */
using System.Numerics;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>The tiles of the camp show the dice of a real game and tell what the player does with them.</summary>
public class CampViewTests : InterfaceTest, IViewsStateProvider
{
    readonly GameModel _game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 3);
    readonly CampView _camp;
    readonly List<(CampPlaceType, int)> _clicks = [];

    public CampViewTests()
    {
        Scenes.Register(NightCamp.Scene, NightCamp.Build);
        Scenes.LoadAdditive(NightCamp.Scene);
        Frames(1);
        Services.Get<ICameraService>()!.CurrentWorldPosition = WorldPositionType.Camp;
        _camp = CampView.Build(new SceneObject("Board"), Screen);
        _camp.Initialize(this);
        _camp.Setup(_game.CampManager);
        _camp.EventCampPlaceClicked += (type, index) => _clicks.Add((type, index));
        _camp.RequestRefresh();
        // Lets the camera come to rest at the camp; pixels worked out from a moving camera would
        // miss their tiles.
        Frames(100);
    }

    /// <summary>
    /// The view takes this in when it refreshes, so a test that replaces it has to request a
    /// refresh afterwards.
    /// </summary>
    public VisibleElementsData VisibleElementsData { get; private set; } = VisibleElementsData.Empty;
    public bool IsActivationEffectNegative => false;
    public bool IsCampSpecialActionActive => false;
    public bool IsDiceActive(Dice dice) => true;
    public bool IsAdventurerActive(Adventurer adventurer) => false;
    public bool IsTamedCreatureActive(CreatureCard creatureCard) => false;
    public InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => default;
    public bool IsExhaustOptionActive(AbilityCard card) => false;
    /// <summary>
    /// Only ChopWood counts as active, yet the tests expect clicks and drops on other places to be
    /// reported too.
    /// </summary>
    public bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => campPlaceType == CampPlaceType.ChopWood;

    Dice Die => _game.Adventurers[0].Dices[0];

    [Theory]
    [InlineData(CampPlaceType.Heal, 0)]
    [InlineData(CampPlaceType.ChopWood, 2)]
    public void A_press_on_a_tile_tells_its_place_and_opens_its_note(CampPlaceType type, int index)
    {
        var tile = _camp.GetCampPlaceView(type)!.GetDiceView(index)!.Transform.Position;
        var pixel = Camera.Main!.WorldToScreen(tile);
        MoveTo(pixel.X, pixel.Y);
        Press();
        Release();
        Assert.Equal([(type, index)], _clicks);
        Assert.Contains(Screen.GetAllInChildren<Label>(), label => label.Text == $"CampActions/LKey_{type}_Desc".GetTranslation());
        Press();
        // The pointer slips 6 pixels between press and release, and this still has to count as a
        // click.
        MoveTo(pixel.X + 6, pixel.Y);
        Release();
        Assert.Equal(2, _clicks.Count);
    }

    [Theory]
    [InlineData(CampPlaceType.ScoutAhead, 0)]
    [InlineData(CampPlaceType.ChopWood, 2)]
    public void A_place_explains_itself_while_the_pointer_rests_on_any_of_its_tiles(CampPlaceType type, int index)
    {
        bool IsExplained() => Screen.GetAllInChildren<Label>().Exists(label => label.Text == $"CampActions/LKey_{type}_Desc".GetTranslation());
        var pixel = Camera.Main!.WorldToScreen(_camp.GetCampPlaceView(type)!.GetDiceView(index)!.Transform.Position);
        MoveTo(pixel.X, pixel.Y);
        // The note may take a while to open under a resting pointer, but has to be gone two frames
        // after it leaves.
        Frames(40);
        Assert.True(IsExplained());
        MoveTo(1, 1);
        Frames(2);
        Assert.False(IsExplained());
    }

    /// <summary>
    /// x, y and z are local to the parent of the place's first marker, and index is the slot that
    /// must be reported: 2 for the runes, 0 for the rest.
    /// </summary>
    [Theory]
    [InlineData(CampPlaceType.ChopWood, -0.6f, 0.6f, 0.5f, 0)]
    [InlineData(CampPlaceType.Heal, -0.6f, 0.3f, 0.3f, 0)]
    [InlineData(CampPlaceType.CheckMap, -0.9f, 0.7f, 0, 0)]
    [InlineData(CampPlaceType.ScoutAhead, 1, 1, 0.4f, 0)]
    [InlineData(CampPlaceType.Equip, 0, 1, 0.3f, 0)]
    [InlineData(CampPlaceType.Runes, 1.7f, 1, 0.4f, 2)]
    public void The_thing_behind_the_tiles_means_the_place(CampPlaceType type, float x, float y, float z, int index)
    {
        var dropped = new List<(CampPlaceType, int)>();
        _camp.OnDiceDroppedOnCampPlaceListener += (_, place, slot) => { dropped.Add((place, slot)); return true; };
        var thing = Scenes.FindAll<CampPlaceTransformsProvider>()[0].GetTransformOfDicePlace(type, 0)!.Parent!;
        var pixel = DropAt(thing.ToWorld(new(x, y, z)));
        Assert.Equal([(type, index)], dropped);
        if (type == CampPlaceType.Runes)
            return; // from afar, a press leads there
        MoveTo(pixel.X, pixel.Y);
        Press();
        Release();
        Assert.Equal(dropped, _clicks);
    }

    [Theory]
    [InlineData(CampPlaceType.Heal)]
    [InlineData(CampPlaceType.Equip)]
    public void A_die_on_the_name_of_a_place_works_there(CampPlaceType type)
    {
        CampPlaceType? dropped = null;
        // The assignment yields the place, which isn't null, so the listener takes the die
        // wherever it lands.
        _camp.OnDiceDroppedOnCampPlaceListener += (_, place, _) => (dropped = place) != null;
        // Found by object name, such as "Heal 1"; Single throws if a renamed or doubled object
        // breaks the match.
        var name = Screen.GetAllInChildren<CampSlotDescription>().Single(it => it.Owner.Name == $"{type} 1");
        DropOn(name.Owner.GetInChildren<Button>()!.Rect.ToWorld(0.5f, 0.5f));
        Assert.Equal(type, dropped);
    }

    /// <param name="x">From the middle of its tile; its cloth reaches further.</param>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0.65f, -0.3f, 0.2f)]
    public void The_place_of_who_rests_takes_a_die_over_the_sickbed(float x, float y, float z)
    {
        var isDropped = false;
        // The resting place has an event of its own, so a die caught by the sickbed would leave
        // isDropped false.
        _camp.CampAbility.EventDiceDropped += _ => isDropped = true;
        _camp.CampAbility.Show(_game.Adventurers[0], new AdventurersVisualDataSet().GetAdventurerVisualData(_game.Adventurers[0].Id), null);
        Frames(1);
        DropAt(_camp.CampAbility.GetDiceView().Transform.Position + new Vector3(x, y, z));
        Assert.True(isDropped);
    }

    [Fact]
    public void A_taken_tile_means_the_next_free_one_of_its_place()
    {
        // Slot 0 is taken in the model, so a drop on the place has to move on to slot 1. The
        // second die is dropped, as the first is already in use.
        _game.CampManager.GetCampPlace(CampPlaceType.ChopWood)!.AssignDices([new(Die, 0)]);
        _camp.RequestRefresh();
        Frames(1);
        var index = -1;
        _camp.OnDiceDroppedOnCampPlaceListener += (_, _, slot) => { index = slot; return true; };
        _camp.GetCampPlaceView(CampPlaceType.ChopWood)!.Owner.GetInChildren<DiceDropReciever>()!.OnDieceDropped(_game.Adventurers[0].Dices[1]);
        Assert.Equal(1, index);
    }

    [Fact]
    public void A_note_is_whole_as_soon_as_it_opens()
    {
        var name = CampSlotDescription.Build(Screen, "Place");
        name.SetDetails("Place", "What it does");
        Frames(2);
        name.ShowDetails = true;
        // Measured before any frame has passed since opening; an equal size five frames later
        // shows that the layout didn't settle late.
        var size = name.Owner.Find("Details")!.Rect.Area.Size;
        Frames(5);
        Assert.Equal(size, name.Owner.Find("Details")!.Rect.Area.Size);
    }

    [Fact]
    public void A_die_that_is_dropped_stays_only_if_it_is_taken()
    {
        var tile = _camp.GetCampPlaceView(CampPlaceType.Heal)!.Owner.GetInChildren<DiceDropReciever>()!;
        // With no listener attached, nobody takes the die and the drop is refused.
        Assert.False(tile.OnDieceDropped(Die));
        _camp.OnDiceDroppedOnCampPlaceListener += (_, type, _) => type == CampPlaceType.Heal;
        Assert.True(tile.OnDieceDropped(Die));
        Assert.True(tile.OnDieceDropped(Die));
    }

    [Fact]
    public void A_die_lies_on_its_rune_before_the_runes_are_woken()
    {
        // The die is only reported as softly used, not placed in the game. Its rune, Seal, belongs
        // to the second of the three tiles, so the die must show at index 1.
        VisibleElementsData = VisibleElementsData.Empty with { SoftUsedRunes = new Dictionary<RuneType, Dice> { [RuneType.Seal] = Die } };
        _camp.RequestRefresh();
        Frames(1);
        var runes = _camp.GetCampPlaceView(CampPlaceType.Runes)!;
        Assert.Equal([null, Die, null], Enumerable.Range(0, 3).Select(index => runes.GetDiceView(index)!.Dice));
    }

    /// <returns>Where the die was let go.</returns>
    Vector3 DropAt(Vector3 place)
    {
        var pixel = Camera.Main!.WorldToScreen(place);
        DropOn(pixel);
        return pixel;
    }

    void DropOn(Vector3 pixel)
    {
        var hits = new List<PointerHit>();
        Hits.At(new(pixel.X, pixel.Y), hits);
        // The first hit counts, so anything in front of the target gets the die instead. The
        // receiver may sit on a parent of the object that was hit. It is called directly, without
        // a drag.
        hits[0].Thing!.GetInParents<DiceDropReciever>()!.OnDieceDropped(Die);
    }
}

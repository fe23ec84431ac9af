/*
 * Checks the built night camp against the rules: each tested place needs as many markers as
 * CampManager gives it slots, and the special place has to swap its things when another action is
 * shown.
 */
using Movra.Game.View;
using Movra.Logic.Camp;

namespace Movra.Tests;

/// <summary>The camp on the board must have room for every die that the rules allow there.</summary>
public class CampSiteTests : EngineTest
{
    public CampSiteTests()
    {
        Devices.Graphics = new NoGraphics();
        Scenes.Register(NightCamp.Scene, NightCamp.Build);
        Scenes.LoadAdditive(NightCamp.Scene);
        Frames(1);
    }

    [Theory]
    [InlineData(CampPlaceType.ChopWood)]
    [InlineData(CampPlaceType.Heal)]
    [InlineData(CampPlaceType.CheckMap)]
    [InlineData(CampPlaceType.ScoutAhead)]
    [InlineData(CampPlaceType.Equip)]
    [InlineData(CampPlaceType.Runes)]
    public void Every_slot_of_a_place_has_its_marker(CampPlaceType type)
    {
        var camp = Scenes.FindAll<CampPlaceTransformsProvider>()[0];
        var slots = new CampManager().GetCampPlace(type)!.SlotsCount;
        Assert.All(Enumerable.Range(0, slots), slot => Assert.NotNull(camp.GetTransformOfDicePlace(type, slot)));
        // Slots count from 0, so this index is one past the last; null shows that the scene has no
        // marker too many.
        Assert.Null(camp.GetTransformOfDicePlace(type, slots));
    }

    [Fact]
    public void The_next_who_rests_brings_other_things()
    {
        var place = Scenes.FindAll<SpecialPlace>()[0];
        place.Show(CampAdventurerSpecialActionType.SetTrap);
        place.Show(CampAdventurerSpecialActionType.Teleport);
        // No frame passes between the calls, so the trap must leave the children at once.
        Assert.Equal(["Teleport"], place.Transform.Children.Select(thing => thing.Owner.Name));
        Assert.NotNull(place.DiePlace);
    }
}

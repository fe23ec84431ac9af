using Movra.Game;
using Movra.Game.View;
using Movra.Logic.Camp;

namespace Movra.Tests;

/// <summary>Who sits at the fire while the menu is open.</summary>
public sealed class MenuCampTests : EngineTest
{
    readonly PlayerFiles _files = new(withContent: true);

    public override void Dispose()
    {
        _files.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Who_is_chosen_takes_the_place_of_somebody_who_is_not()
    {
        var camp = MenuCamp.Build();
        Assert.Equal(["Ranger", "Cleric", "Warrior", "Wizard"], camp.Party);

        camp.Seat(["Rogue", "Warrior"]);
        Assert.Equal(["Ranger", "Cleric", "Warrior", "Rogue"], camp.Party);

        camp.Seat(["Rogue", "Warrior", "BeastMaster", "Wizard"]);
        Assert.Equal(["BeastMaster", "Wizard", "Warrior", "Rogue"], camp.Party);
        Frames(1);
        Assert.Equal(camp.Party.Select(name => $"Board/Seated{name}").Order(), camp.Transform.Children.Select(figure => figure.Owner.Name).Order());
    }

    [Fact]
    public void What_somebody_used_in_the_last_game_doesnt_lie_behind_the_party()
    {
        NightCamp.Build();
        var place = Scenes.FindAll<SpecialPlace>()[0];
        place.Show(CampAdventurerSpecialActionType.WoodAxe);
        MenuCamp.Build();
        Assert.False(place.Owner.ActiveSelf);
    }

    [Fact]
    public void No_place_for_a_die_lies_before_the_party()
    {
        Scenes.Register(NightCamp.Scene, MenuCamp.BuildSurroundings);
        Scenes.LoadAdditive(NightCamp.Scene);
        Frames(3);
        Assert.False(Scenes.FindAll<CampPlaceTransformsProvider>()[0].DiceSpacesContainer.ActiveInHierarchy);
    }
}

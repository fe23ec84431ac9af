/*
 * Checks which dice the camp places accept, and which status they give when they refuse. Places
 * come from one CampManager per test and remember the dice assigned to them, so later steps in a
 * test depend on earlier ones. IsDicesAssignLegal asks without occupying anything, while
 * AssignDices also puts the dice down. The last tests cover the early hints for runes and the
 * mapping between runes and slots.
 */
namespace Movra.Tests;

public class CampPlaceTests
{
    readonly CampManager _camp = new();

    [Theory]
    [InlineData(CampPlaceType.ChopWood, 1, true)]
    [InlineData(CampPlaceType.Heal, 5, false)]
    [InlineData(CampPlaceType.Heal, 6, true)]
    [InlineData(CampPlaceType.CheckMap, 3, false)]
    [InlineData(CampPlaceType.CheckMap, 4, true)]
    [InlineData(CampPlaceType.ScoutAhead, 1, true)]
    [InlineData(CampPlaceType.Equip, 1, true)]
    public void Places_ask_for_values_unless_the_location_frees_them(CampPlaceType type, int value, bool isEnough)
    {
        var place = _camp.GetCampPlace(type)!;
        Assert.Equal(isEnough ? ActionStatus_core.Ok : ActionStatus.InvaldDiceValue, place.IsDicesAssignLegal([To(0, Die(value))]));

        // This reaches a place that was fetched earlier. It lifts the demand on the value but not
        // the rule that a slot holds one die, as the refused 6 shows.
        _camp.SetPlacesRequirementsActive(false);
        Assert.Equal(ActionStatus_core.Ok, place.AssignDices([To(0, Die(value))]));
        Assert.Equal(ActionStatus.CampPlaceAlreadyOccupied, place.AssignDices([To(0, Die(6))]));
    }

    [Fact]
    public void Wood_is_chopped_by_three_dice_one_at_a_time()
    {
        var place = _camp.GetCampPlace(CampPlaceType.ChopWood)!;
        for (var slot = 0; slot < 3; slot++)
            Assert.Equal(ActionStatus_core.Ok, place.AssignDices([To(slot, Die(1))]));

        Assert.Equal(ActionStatus.CampPlaceAlreadyOccupied, place.AssignDices([To(0, Die(1))]));
        Assert.Equal(ActionStatus.InvalidCampPlaceId, place.AssignDices([To(3, Die(1))]));
        // Both slots are taken as well, but the wrong number of dice is what gets reported.
        Assert.Equal(ActionStatus.InvalidDicesCount, place.AssignDices([To(0, Die(1)), To(1, Die(1))]));

        _camp.RemoveAllDices();
        Assert.Null(place.GetDiceAtPlace(0));
    }

    [Fact]
    public void Scouting_needs_ever_higher_dice_and_leaves_no_gap()
    {
        var place = _camp.GetCampPlace(CampPlaceType.ScoutAhead)!;
        place.AssignDices([To(0, Die(3))]);

        // The next die must be strictly higher than the 3 before it, so 3 fails and 4 passes.
        Assert.Equal(ActionStatus.InvaldDiceValue, place.IsDicesAssignLegal([To(1, Die(3))]));
        Assert.Equal(ActionStatus_core.Ok, place.IsDicesAssignLegal([To(1, Die(4))]));
        // Slot 2 is asked for, but slot 1 is the first free one and goes into the action.
        Assert.Equal(1, ((ScoutAheadPAD)place.GetPAD(0, [To(2, Die(4))])!).CampPlaceId);
    }

    [Fact]
    public void Runes_take_two_or_three_equal_dice_each_on_a_rune_of_its_own()
    {
        var runes = _camp.GetCampPlace(CampPlaceType.Runes)!;
        var five = Die(5);

        Assert.Equal(ActionStatus.InvalidDicesCount, runes.IsDicesAssignLegal([To(0, five)]));
        Assert.Equal(ActionStatus.DiceValuesAreNotEqual, runes.IsDicesAssignLegal([To(0, five), To(1, Die(6))]));
        // The same Dice object is used twice here. Dice made by Die() share one id and still pass
        // as a pair below, so it is the object that counts and not the id.
        Assert.Equal(ActionStatus.DiceAlreadyUsed, runes.IsDicesAssignLegal([To(0, five), To(1, five)]));
        Assert.Equal(ActionStatus.CampPlaceAlreadyOccupied, runes.IsDicesAssignLegal([To(1, five), To(1, Die(5))]));
        // The slots needn't be next to each other.
        Assert.Equal(ActionStatus_core.Ok, runes.IsDicesAssignLegal([To(0, five), To(2, Die(5))]));
        Assert.Equal(ActionStatus.InvalidDicesCount, runes.IsDicesAssignLegal([To(0, five), To(1, Die(5)), To(2, Die(5)), To(0, Die(5))]));
    }

    [Fact]
    public void The_player_is_told_early_whether_dice_can_wake_runes()
    {
        var runes = (RunesCampPlace)_camp.GetCampPlace(CampPlaceType.Runes)!;
        Dice[] dices = [Die(2), Die(4), Die(4)];

        // The two 4s are enough; the 2 doesn't spoil them.
        Assert.Equal(ActionStatus_core.Ok, RunesCampPlace.IsPossibleToUseRunes(dices));
        Assert.Equal(ActionStatus.DiceValuesAreNotEqual, RunesCampPlace.IsPossibleToUseRunes([Die(2), Die(4), Die(6)]));
        Assert.Equal(ActionStatus.InvalidDicesCount, RunesCampPlace.IsPossibleToUseRunes([Die(2)]));

        // The second argument holds all dice at hand. The 2 has no equal among them and is refused
        // at once, while a single 4 passes because another 4 can follow.
        Assert.Equal(ActionStatus.InvaldDiceValue, runes.IsAddDiceLegal([To(0, dices[0])], dices));
        Assert.Equal(ActionStatus_core.Ok, runes.IsAddDiceLegal([To(0, dices[1])], dices));
        Assert.Equal(ActionStatus.DiceValuesAreNotEqual, runes.IsAddDiceLegal([To(0, dices[1]), To(1, dices[0])], dices));
    }

    [Fact]
    public void Every_rune_has_its_slot()
    {
        for (var slot = 0; slot < 3; slot++)
            Assert.Equal(slot, CampEnums.ToPlaceId(CampEnums.ToRuneType(slot)));
        // Outside the slots 0 to 2 the mapping gives Invalid one way and -1 the other, and doesn't
        // throw.
        Assert.Equal(RuneType.Invalid, CampEnums.ToRuneType(3));
        Assert.Equal(-1, CampEnums.ToPlaceId(RuneType.Invalid));
    }

    /// <summary>
    /// Slot first, so that calls read in the order of the places; the constructor takes the die
    /// first.
    /// </summary>
    static SetDiceToPlaceData To(int slot, Dice dice) => new(dice, slot);

    /// <summary>
    /// The wanted value becomes the highest face, and setting the die to its maximum then shows it
    /// without a roll.
    /// </summary>
    static Dice Die(int value)
    {
        var dice = new Dice(new DiceId(AdventurerId.RangerId, 0), value, new Randomizer(), null);
        dice.SetToMaxValue();
        return dice;
    }
}

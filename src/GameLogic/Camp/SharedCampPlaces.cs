/*
 * Defines shared camp places that take one die per placement, each turning it into its own action
 * in GetPAD. CampPlaceBase checks count and slots before it asks for the faces, so the requirement
 * checks can rely on dices[0]. GetPAD makes no such check, so its caller must bring a die.
 */
namespace Movra.Logic.Camp;

public class ChopWoodCampPlace(IPlaceValidationStateProvider placeValidator) : CampPlaceBase(placeValidator, slots: 3)
{
    public override PerformedActionData_core GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) =>
        new ChopWoodPAD(padOwnerId, dices[0].dice.Id, dices[0].placeIndex);
}

public class HealCampPlace(IPlaceValidationStateProvider placeValidator) : CampPlaceBase(placeValidator)
{
    public const int HEAL_REQUIRED_DICE_VALUE = 6;

    public override PerformedActionData_core GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) =>
        new CampHealPAD(padOwnerId, dices[0].dice.Id);

    protected override ActionStatus_core AreDicesRequirementsFulfilled(IReadOnlyList<SetDiceToPlaceData> dices) =>
        dices[0].dice.Value == HEAL_REQUIRED_DICE_VALUE ? ActionStatus_core.Ok : ActionStatus.InvaldDiceValue;
}

public class CheckMapCampPlace(IPlaceValidationStateProvider placeValidator) : CampPlaceBase(placeValidator)
{
    public const int CHECK_MAP_MINIMAL_VALUE = 4;

    public override PerformedActionData_core GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) =>
        new CheckMapPAD(padOwnerId, dices[0].dice.Id);

    /// <summary>
    /// The bound is inclusive: a 4 passes, a 3 does not.
    /// </summary>
    protected override ActionStatus_core AreDicesRequirementsFulfilled(IReadOnlyList<SetDiceToPlaceData> dices) =>
        dices[0].dice.Value >= CHECK_MAP_MINIMAL_VALUE ? ActionStatus_core.Ok : ActionStatus.InvaldDiceValue;
}

/// <summary>A track that is filled from its first slot on, each die higher than the one before.</summary>
public class ScoutAheadCampPlace(IPlaceValidationStateProvider placeValidator) : CampPlaceBase(placeValidator, slots: 3)
{
    /// <summary>
    /// The action gets no slot beyond the one after the last die: with only slot 0 taken, a die
    /// aimed at slot 2 gives Min(0 + 1, 2) = 1. On an empty track it gives Min(-1 + 1, 2) = 0.
    /// </summary>
    public override PerformedActionData_core GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) =>
        new ScoutAheadPAD(padOwnerId, dices[0].dice.Id, Math.Min(HighestOccupiedSlot() + 1, dices[0].placeIndex));

    /// <summary>
    /// An equal face is refused too, so after a 3 the next die must show at least 4. On an empty
    /// track the lookup at -1 gives null and any face passes.
    /// </summary>
    protected override ActionStatus_core AreDicesRequirementsFulfilled(IReadOnlyList<SetDiceToPlaceData> dices) =>
        GetDiceAtPlace(HighestOccupiedSlot()) is { } last && dices[0].dice.Value <= last.Value
            ? ActionStatus.InvaldDiceValue
            : ActionStatus_core.Ok;

    /// <summary>
    /// Walks down from the last slot and ends at -1 when the track is empty.
    /// </summary>
    int HighestOccupiedSlot()
    {
        var slot = SlotsCount - 1;
        while (slot >= 0 && GetDiceAtPlace(slot) == null)
            slot--;
        return slot;
    }
}

public class EquipCampPlace(IPlaceValidationStateProvider placeValidator) : CampPlaceBase(placeValidator)
{
    public override PerformedActionData_core GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) =>
        new CampEquipPAD(padOwnerId, dices[0].dice.Id);
}

namespace Movra.Logic.Camp;

/// <summary>A slot for each rune. Two or three runes are woken at once, by dice of one value.</summary>
public class RunesCampPlace(IPlaceValidationStateProvider placeValidator)
    : CampPlaceBase(placeValidator, slots: 3, minDicesAssigned: 2, maxDicesAssigned: 3)
{
    /// <summary>Whether any two of the dice can wake runes.</summary>
    public static ActionStatus_core IsPossibleToUseRunes(IReadOnlyList<Dice>? availableDices)
    {
        if (availableDices == null || availableDices.Count < 2)
            return ActionStatus.InvalidDicesCount;
        foreach (var dice in availableDices)
            if (HasTwin(dice, availableDices))
                return ActionStatus_core.Ok;
        return ActionStatus.DiceValuesAreNotEqual;
    }

    /// <summary>Whether the dice picked so far can still become a placement.</summary>
    public ActionStatus_core IsAddDiceLegal(IReadOnlyList<SetDiceToPlaceData> dices, IReadOnlyList<Dice> availableDices)
    {
        if (!AreRequirementsActive && availableDices.Count > 1)
            return ActionStatus_core.Ok;
        return dices.Count > 1
            ? AreDicesRequirementsFulfilled(dices)
            : HasTwin(dices[0].dice, availableDices) ? ActionStatus_core.Ok : ActionStatus.InvaldDiceValue;
    }

    public override PerformedActionData_core GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) =>
        new TriggerRunesPAD(padOwnerId, dices);

    protected override ActionStatus_core AreDicesRequirementsFulfilled(IReadOnlyList<SetDiceToPlaceData> dices)
    {
        foreach (var entry in dices)
            if (entry.dice.Value != dices[0].dice.Value)
                return ActionStatus.DiceValuesAreNotEqual;
        return ActionStatus_core.Ok;
    }

    static bool HasTwin(Dice dice, IReadOnlyList<Dice> dices)
    {
        foreach (var other in dices)
            if (other != dice && other.Value == dice.Value)
                return true;
        return false;
    }
}

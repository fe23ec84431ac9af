/*
 * Checks dice against a fixed row of slots and stores them there. AssignDices first runs
 * IsDicesAssignLegal, which tests count, slot range, occupancy and duplicates, and asks the
 * subclass about the faces only while requirements are active. GetPAD is the separate step in
 * which a subclass describes the placement as an action.
 */
namespace Movra.Logic.Camp;

/// <summary>A row of slots for dice, with rules for how many dice one placement brings and what they show.</summary>
public abstract class CampPlaceBase(
    IPlaceValidationStateProvider placeValidator, int slots = 1, int minDicesAssigned = 1, int maxDicesAssigned = 1) : ICampPlace
{
    [Saved] readonly Dice?[] _dicesSlots = new Dice?[slots];
    [Saved] readonly int _minDicesAssigned = minDicesAssigned;
    [Saved] readonly int _maxDicesAssigned = maxDicesAssigned;
    [Saved] readonly IPlaceValidationStateProvider _placeValidator = placeValidator;

    public virtual int SlotsCount => _dicesSlots.Length;

    public virtual ActionStatus_core IsDicesAssignLegal(IReadOnlyList<SetDiceToPlaceData> dices)
    {
        // With a minimum of 1 or more this turns an empty list away, so the requirement checks may
        // read dices[0].
        if (dices.Count < _minDicesAssigned || dices.Count > _maxDicesAssigned)
            return ActionStatus.InvalidDicesCount;
        for (var i = 0; i < dices.Count; i++)
        {
            var slot = dices[i].placeIndex;
            if (slot < 0 || slot >= SlotsCount)
                return ActionStatus.InvalidCampPlaceId;
            if (_dicesSlots[slot] != null)
                return ActionStatus.CampPlaceAlreadyOccupied;
            // Entries of this list are not in the slots yet, so they are compared with each other:
            // two dice for slot 1 would both pass the test above, and the second would overwrite
            // the first.
            for (var earlier = 0; earlier < i; earlier++)
            {
                if (dices[earlier].placeIndex == slot)
                    return ActionStatus.CampPlaceAlreadyOccupied;
                if (dices[earlier].dice == dices[i].dice)
                    return ActionStatus.DiceAlreadyUsed;
            }
        }
        return AreRequirementsActive ? AreDicesRequirementsFulfilled(dices) : ActionStatus_core.Ok;
    }

    public virtual ActionStatus_core AssignDices(IReadOnlyList<SetDiceToPlaceData> dices)
    {
        var status = IsDicesAssignLegal(dices);
        // Nothing is stored unless the whole list is legal, so a placement is never half done.
        if (status == ActionStatus_core.Ok)
            foreach (var entry in dices)
                _dicesSlots[entry.placeIndex] = entry.dice;
        return status;
    }

    public virtual void RemoveAllDices() => Array.Clear(_dicesSlots);

    /// <summary>
    /// A slot out of range, such as -1, gives null just like an empty one.
    /// </summary>
    public virtual Dice? GetDiceAtPlace(int slot) => slot >= 0 && slot < SlotsCount ? _dicesSlots[slot] : null;

    /// <summary>Whether it matters what the dice show.</summary>
    public bool AreRequirementsActive => _placeValidator.ArePlacesRequirementsActive;

    /// <summary>Whether the dice show what the place asks for.</summary>
    protected virtual ActionStatus_core AreDicesRequirementsFulfilled(IReadOnlyList<SetDiceToPlaceData> dices) => ActionStatus_core.Ok;

    public abstract PerformedActionData_core? GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices);
}

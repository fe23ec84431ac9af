namespace Movra.Logic.Camp;

/// <summary>A row of slots for dice at the camp.</summary>
public interface ICampPlace
{
    int SlotsCount { get; }
    ActionStatus_core IsDicesAssignLegal(IReadOnlyList<SetDiceToPlaceData> dices);
    ActionStatus_core AssignDices(IReadOnlyList<SetDiceToPlaceData> dices);

    /// <summary>The action that stands for putting these dice here; none for an adventurer's own place.</summary>
    PerformedActionData_core? GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices);

    void RemoveAllDices();
    Dice? GetDiceAtPlace(int slot);
}

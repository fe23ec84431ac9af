namespace Movra.Logic;

// What the rules are written with.
public partial class GameModel
{
    int PlayerId => TurnOwnerPlayerId;

    /// <summary>Puts the actions before everything that is expected, in their order.</summary>
    ActionStatus_core Queue(params IReadOnlyList<ExpectedActionData_core> expected)
    {
        Timeline.AddListOfEAD(expected);
        return ActionStatus_core.Ok;
    }

    void Record(ResultActionData_core? result) => Timeline.AddRADToCurrentAction(result);

    static ActionStatus_core OkIf(bool isFine, ActionStatus_core refusal) => isFine ? ActionStatus_core.Ok : refusal;

    /// <summary>What the action that is being checked answers.</summary>
    T Expected<T>() where T : ExpectedActionData_core => (T)GetFirstExpected()!;

    /// <summary>What the action that is being performed answers.</summary>
    T Answered<T>() where T : ExpectedActionData_core => (T)Timeline.CurrentAction!.EAD!;

    Adventurer Adventurer(AdventurerId id) =>
        _adventurerManager.GetAdventurerById(id) ?? throw new NotInThisGameException(ActionStatus.AdventurerNotSelected);

    /// <summary>Of a die that is in this game.</summary>
    Adventurer Owner(DiceId id) => Adventurer(_adventurerManager.GetDiceById(id).Id.AdventurerId);

    AbilityCard Card(AbilityCardId id) =>
        _abilityCardsManager.GetCardById(id) ?? throw new NotInThisGameException(ActionStatus.NoCardWithId);

    CreatureCard Creature(AdversityCardId id) =>
        _creatureCardsManager.GetCardById(id) as CreatureCard ?? throw new NotInThisGameException(ActionStatus.NoCardWithId);
}

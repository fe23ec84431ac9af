namespace Movra.Logic.ObjectCore;

/// <summary>Keeps the lists of expected actions up to date for one kind of expected action.</summary>
public abstract class ExpectedActionsSystem_core(GameModel_core model) : Entity_core
{
    protected readonly GameModel_core gameModel = model;

    /// <summary>May add, remove or change actions of the list; True when it did.</summary>
    public abstract Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions);

    public ExpectedActionListUpdatingBehaviour_core GetUpdateBehaviour() =>
        GetFirstComponentOfType<ExpectedActionListUpdatingBehaviourComponent_core>()?.Behaviour
        ?? ExpectedActionListUpdatingBehaviour_core.Updates;

    public void setUpdateBehaviour(ExpectedActionListUpdatingBehaviour_core behaviour)
    {
        if (GetFirstComponentOfType<ExpectedActionListUpdatingBehaviourComponent_core>() is { } component)
            component.Behaviour = behaviour;
        else
            AddComponent(new ExpectedActionListUpdatingBehaviourComponent_core(behaviour));
    }
}

namespace Movra.Logic;

/// <summary>Base of the game's performed-action systems: it hands each question to the game's rule for the action.</summary>
/// <param name="legal">Without it the action is always legal.</param>
/// <param name="undo">The answer to an undo, which restores nothing by itself; without it the action can't be taken back.</param>
/// <param name="automatic">What the game performs by itself for an owner; without it the action is the player's alone.</param>
public abstract class PADSystem<TExpected, TAction>(GameModel game, Func<TAction, ActionStatus_core> perform,
    Func<TAction, ActionStatus_core>? legal = null, ActionStatus_core? undo = null, Func<int, TAction?>? automatic = null)
    : PerformedActionsSystem_core(typeof(TExpected), typeof(TAction), game)
    where TExpected : ExpectedActionData_core
    where TAction : PerformedActionData_core
{
    protected static readonly ActionStatus_core Allowed = ActionStatus_core.Ok;
    protected static readonly ActionStatus_core Refused = ActionStatus_core.ActionCannotBeUndo;

    public GameModel GameModel => (GameModel)gameModel;

    public override ActionStatus_core IsActionLegal(PerformedActionData_core action)
    {
        try
        {
            return legal?.Invoke((TAction)action) ?? ActionStatus_core.Ok;
        }
        catch (NotInThisGameException unknown)
        {
            return unknown.Status;
        }
    }

    public override ActionStatus_core PerformAction(PerformedActionData_core action) => perform((TAction)action);

    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) => undo ?? Refused;

    public override ActionStatus_core CanActionBeUndo(PerformedActionData_core action) => undo ?? Refused;

    public override PerformedActionData_core? GetAutomaticAction(ExpectedActionData_core expected) =>
        automatic != null ? automatic(expected.OwnerPlayerId) : throw new NotImplementedException();

    /// <summary>For actions that are never automatic although the engine may ask.</summary>
    protected static TAction? Nothing(int owner) => null;
}

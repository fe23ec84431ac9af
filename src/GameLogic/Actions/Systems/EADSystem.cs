namespace Movra.Logic;

/// <summary>Base of the game's expected-action systems. One that offers its action in a phase gets the game's rule for it.</summary>
public abstract class EADSystem(GameModel game, Func<List<ExpectedActionData_core>, Boolean_core>? update = null)
    : ExpectedActionsSystem_core(game)
{
    public GameModel GameModel => (GameModel)gameModel;

    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions) =>
        update?.Invoke(expectedActions) ?? Boolean_core.False;
}

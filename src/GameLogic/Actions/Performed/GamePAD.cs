namespace Movra.Logic;

/// <summary>Base of what is done in the game, by the player or by the game itself.</summary>
public abstract class GamePAD(int owner) : PerformedActionData_core(owner)
{
    protected const int Controller = LogicConsts_core.ControllerActionPlayerID;
}

namespace Movra.Logic;

/// <summary>A camp place that does something as soon as its die lies there.</summary>
public interface IGameStateChanger
{
    ActionStatus_core ChangeState(IGameModel gameModel, out List<ResultActionData_core> results);
}

/*
 * NotInitialized stands first, which makes it the default of an unset phase field.
 */
namespace Movra.Logic;

public enum GamePhaseType { NotInitialized, BeginningSetup, NoSpecificPhase, Preparation, Camp, Watch, Ended }

public interface IGamePhaseProvider
{
    GamePhaseType CurrentPhase { get; }
}

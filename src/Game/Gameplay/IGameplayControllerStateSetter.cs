using Movra.ControllersAndViews;
using Movra.Logic;

namespace Movra.Game;

/// <summary>Enters states of the game by their type.</summary>
public interface IGameplayControllerStateSetter<T, VC>
    where T : GameModelBase_core
    where VC : ViewControllersManager_core
{
    void SetNewState<V>() where V : GameplayControllerState_core<T, VC>, new();

    /// <summary>The current state when it is of this type.</summary>
    V? CurrentState<V>() where V : GameplayControllerState_core<T, VC>;
}

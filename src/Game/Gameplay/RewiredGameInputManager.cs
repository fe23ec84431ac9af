using Movra.ControllersAndViews;

namespace Movra.Game;

/// <summary>The game's input layer: a scene that loads covers the window, so nothing below it needs protection.</summary>
public class RewiredGameInputManager : RewiredMovraInputManager
{
    /// <summary>The button that would turn all tooltips on opens the map, and what has the focus explains itself after a moment.</summary>
    public RewiredGameInputManager() => CanChangeTooltipsVisabilityOnGamepad = false;

    public override bool IsLoadingScreenVisible() => false;
}

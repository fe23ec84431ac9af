using Movra.ControllersAndViews;

namespace Movra.Game;

/// <summary>The game's input layer: a scene that loads covers the window, so nothing below it needs protection.</summary>
public class RewiredGameInputManager : RewiredMovraInputManager
{
    public override bool IsLoadingScreenVisible() => false;
}

using Movra.ControllersAndViews;

namespace Movra.Game;

/// <summary>The game's loading pop-up says nothing: the turning flame is enough.</summary>
public sealed class LoadingPopUpWindow : LoadingPopUpWindow_core
{
    public override string GetLocalizedLoadingString() => "";
}

using Movra.Core.ControllersAndViews.Popup;

namespace Movra.ControllersAndViews.Views.Popups;

/// <summary>Hears how the player goes on after a ranked game.</summary>
public interface IRankedChangesContinuationHandler_core
{
    void OnContinuationOptionChosen(PopUpWithRankingChanges_core.ContinuationOption option);
}

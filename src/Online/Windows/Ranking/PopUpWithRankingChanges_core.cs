using Movra.ControllersAndViews;

namespace Movra.Core.ControllersAndViews.Popup;

/// <summary>Shows after a ranked game what it did to the ranking, and asks how to go on. A game decides how it looks.</summary>
public abstract class PopUpWithRankingChanges_core : PopUpWindow<PopUpWithRankingChanges_core>
{
    public const string Template = "PopUp With Ranked Changes";

    // What it is shown with.
    public static readonly string RankedChangesDictParamKey = "RankingChangesDict", ActorDatasDictParamKey = "ActorDatasDict",
        ChangesReasonParamKey = "ChangesReason", NetworkingModeParamKey = "NetworkingMode", MatchTypeParamKey = "MatchType",
        LocalPlayerIDActorIDParamKey = "LocalPlayerActorID", ContinuationHandlerParamKey = "ContinuationHandler";

    public enum ContinuationOption { Invalid = 0, Continue = 1, Abandon = 2, GoToMainMenu = 3 }

    public delegate void OnContinuationOptionChosenHandler(ContinuationOption option);

    /// <summary>Null when the game has no template for it.</summary>
    public static PopUpWithRankingChanges_core? Instance => CreateOnce(Template);

    public abstract void Show(IReadOnlyDictionary<string, object> parameters, OnCloseWindowWithConfirmOptionHandler? onAnswered = null,
        OnCloseWindowOptionHandler? onClosed = null);
}

using Movra.Game.View;
using Movra.Logic;

namespace Movra.Game;

/// <summary>The player puts the next creatures back on top of the deck or under it.</summary>
public class ScoutAheadGCS : GameplayControllerState
{
    ScoutView Window => viewControllersManager.ScoutView;

    public override GameplayWindowType ShowGameplayWindowType => GameplayWindowType.ScoutView;

    protected override void onEnter()
    {
        base.onEnter();
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        RefreshWatchPhase(); // the fallen may have gone back into the deck
        Window.Setup(Expected<SelectCardsForScoutEAD>()!.availableCards
            .Select(id => gameModel.CreatureCardsManager.GetCardById(id)!).ToList());
    }

    public override void OnSetActive() => Window.EnterOnceShown();
    public override void OnSelectButtonClicked() => Window.OnSelectButtonClicked();
    public override void OnBackButtonClicked() => Window.OnBackButtonClicked();

    public override void OnConfirmButtonClicked()
    {
        var (top, bottom) = (Window.GetAdversityCardIdsToTop(), Window.GetAdversityCardIdsToBottom());
        performAction(new SelectCardsForScoutPAD(Player, new(top), new(bottom)));
        decideNextState();
        RefreshWatchPhase();
    }
}

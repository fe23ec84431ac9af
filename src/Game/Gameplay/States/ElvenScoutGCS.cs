using Movra.Game.View;
using Movra.Logic;

namespace Movra.Game;

/// <summary>The player puts the next creatures in the order in which they will come.</summary>
public class ElvenScoutGCS : GameplayControllerState
{
    ElvenScoutView Window => viewControllersManager.ElvenScoutView;

    public override GameplayWindowType ShowGameplayWindowType => GameplayWindowType.ElvenScoutView;

    protected override void onEnter()
    {
        base.onEnter();
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        RefreshWatchPhase(); // the fallen may have gone back into the deck
        Window.Setup(Expected<ElvenScoutEAD>()!.Cards.ConvertAll(id => gameModel.CreatureCardsManager.GetCardById(id)!));
    }

    public override void OnSetActive() => Window.EnterOnceShown();
    public override void OnSelectButtonClicked() => Window.OnSelectButtonClicked();
    public override void OnBackButtonClicked() => Window.OnBackButtonClicked();

    public override void OnConfirmButtonClicked()
    {
        performActionWithConfirmSound(new ElvenScoutPAD(Player, Window.AdversityCards.ConvertAll(card => card.Id)));
        decideNextState();
        RefreshWatchPhase();
    }
}

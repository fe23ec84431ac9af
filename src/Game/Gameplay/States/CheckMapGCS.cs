using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>The player chooses where the next night is spent.</summary>
public class CheckMapGCS : GameplayControllerState
{
    PickNextLocationView _pickNextLocationView = null!;
    LocationCard? _selectedLocationCard;

    public override GameplayWindowType ShowGameplayWindowType => GameplayWindowType.PickNextLocationView;

    protected override void onEnter()
    {
        base.onEnter();
        _pickNextLocationView = viewControllersManager.PickNextLocationView;
        var locations = gameModel.LocationCardsManager;
        var choice = Expected<SelectNextLocationCardEAD>()!.CardsToSelect.Select(id => locations.GetCardWithId(id)!).ToList();
        _pickNextLocationView.Setup(locations.CurrentLocation!, choice);
        Choose(null);
        PlaySound("SOUND_REVEAL_LOCATION");
    }

    public override void OnLocationCardClicked(LocationCard locationCard)
    {
        PlaySound("SOUND_CLICK");
        Choose(locationCard);
    }

    public override void OnSelectButtonClicked() => Choose(_pickNextLocationView.GetLocationCardWithFocus());

    public override void OnConfirmButtonClicked()
    {
        if (_selectedLocationCard == null)
        {
            TriggerWarning(ActionStatus.ListCantBeEmpty);
            return;
        }
        performActionWithConfirmSound(new SelectNextLocationCardPAD(Player, _selectedLocationCard.Id));
        decideNextState();
    }

    void Choose(LocationCard? locationCard)
    {
        _pickNextLocationView.SelectedLocationCard = _selectedLocationCard = locationCard;
        EndPhaseView.NeedToSelectSthBeforeConfirm = locationCard == null;
    }
}

using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Players;
using Movra.Game.View;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Tests;

/// <summary>Lets the views tell that they were used. In the windows with cards it goes from card to card like a gamepad.</summary>
sealed class TellingHand(GameplayController table, ViewControllerManager views) : IHand
{
    public bool IsBusy => false;

    public void Click(Dice dice) => views.AdventurersView.Tell("EventDiceClicked", dice);
    public void Click(Adventurer adventurer) => views.AdventurersView.Tell("EventAdventurerClicked", adventurer);
    public void Click(AbilityCard card) => views.AdventurersView.Tell("EventAbilityCardClicked", card);
    public void Click(LocationCard card) => views.PickNextLocationView.Tell("EventLocationCardClicked", card);

    public void Click(IAdversityCard card) =>
        views.CreatureCardsLineView.Tell(card is SummonCard ? "EventSummonCardClicked" : "EventCreatureCardClicked", card);

    public void ClickInGraveyard(CreatureCard card) => views.GraveyardView.Tell("EventCreatureCardClicked", card);

    public void ClickTamed(CreatureCard creature, Adventurer owner) =>
        views.AdventurersView.Tell("EventTamedCreatureClicked", creature, owner);

    public void ClickToExhaust(AbilityCard card) => views.AdventurersView.Tell("EventAbilityCardToExhaustClicked", card);

    public void Drop(Dice dice, CreatureCard target) =>
        PickUp(dice).CreatureCardsLineView.Tell("EventDiceDroppedOnCreatureCard", dice, target);

    public void Drop(Dice dice, AbilityCard target) =>
        PickUp(dice).AdventurersView.Tell("EventDiceDroppedOnAbilityCard", dice, target);

    public void Drop(Dice dice, CampPlaceType place, int slot) =>
        PickUp(dice).CampView.Tell("OnDiceDroppedOnCampPlaceListener", dice, place, slot);

    public void DropOnCampAbility(Dice dice, Adventurer resting) =>
        PickUp(dice).AdventurersView.Tell("EventCampAbilityDiceDropped", dice, resting);

    public void RollDices() => views.RollDicesView.Tell("EventClicked");
    public void WakeRunes() => views.RunesTriggerView.Tell("EventRunesTriggered");
    public void Confirm() => views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");
    public void Agree() => PopUpWindow.GetFirstActivePopupInstance()!.OnConfirmButtonClicked();
    public void PlayAgain() => views.GameOverView.OnPlayAgain();
    public void GoTo(WorldPositionType position) => Scenes.FindAll<GameplayMasterController>()[0].SetNewPosition(position);

    public void Arrange(IReadOnlyList<AdversityCardId> top, IReadOnlyList<AdversityCardId> bottom)
    {
        const int firstOfBottom = 2;
        var isOrder = table.ShowGameplayWindowType == GameplayWindowType.ElvenScoutView;
        BaseScoutView window = isOrder ? views.ElvenScoutView : views.ScoutView;
        List<AdversityCardId?> now = isOrder
            ? [.. views.ElvenScoutView.AdversityCards.Select(card => (AdversityCardId?)card.Id)]
            : [.. views.ScoutView.GetAdversityCardIdsToTop().Select(id => (AdversityCardId?)id), null, null, null];
        var wanted = top.Select((id, index) => (id, index)).Concat(bottom.Select((id, index) => (id, index: firstOfBottom + index)));
        foreach (var (id, slot) in wanted)
        {
            var from = now.IndexOf(id);
            if (from == slot)
                continue;
            Select(window.SlotViews[from].SelectableComponentUI);
            Select(window.SlotViews[slot].SelectableComponentUI);
            (now[from], now[slot]) = (now[slot], now[from]);
        }
    }

    public void ClickBoss(AdversityCardId card) => Select(views.SelectDurodadodiView.ScrollView.Content.Owner
        .GetAllInChildren<AdversityCardView>().First(view => view.Card!.Id == card).SelectableComponentUI);

    void Select(SelectableComponentUI node)
    {
        node.Enter(NavigationDirection.INVALID, animating: false);
        table.CurrentState<GameplayControllerState>()!.OnSelectButtonClicked();
    }

    ViewControllerManager PickUp(Dice dice)
    {
        views.AdventurersView.Tell("EventDiceBeginDrag", dice);
        return views;
    }
}

using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;

namespace Movra.Game.Players;

/// <summary>Plays at the table: it thinks like a simulated player, and does what it has chosen by hand.</summary>
public sealed class BoardPlayer(GameplayController table, IPlayer mind, IHand hand)
{
    GameModel Game => table.GameModel!;

    public bool IsOver => Game.GetFirstExpected() is GameOverEAD;

    /// <summary>Whether the game waits for somebody to do something.</summary>
    public bool IsAsked => !hand.IsBusy && !table.AnimationsController.IsAnimating && !AreDiceRolling
        && PopUpWindow.GetFirstActivePopupInstance() is not { IsClosing: true }
        && Game.GetFirstExpected() is not TriggerRefreshCreaturesLineEAD;

    bool AreDiceRolling => (table.CurrentState<GameplayControllerState>(), Game.GetFirstExpected())
        is (RollAllDicesGCS, not RollAllDicesEAD) or (BolsterGCS, not BolsterEAD);

    /// <summary>What can be done by hand. There is no way to leave a question out.</summary>
    public List<PerformedActionData_core> FindMoves() => [.. LegalMoves.Find(Game).Where(move => move is not SkipPAD_Core)];

    public void Act()
    {
        if (PopUpWindow.IsAnyPopupInstanceVisible())
            hand.Agree();
        else
            Do(mind.Choose(Game, FindMoves()));
    }

    void Do(PerformedActionData_core move)
    {
        switch (move)
        {
            case RollAllDicesPAD: hand.RollDices(); break;
            case SelectAdventurerToRestPAD choice: Choose(choice.AdventurerId); break;
            case SelectAdventurerToStealDicePAD choice: Choose(choice.AdventurerId); break;
            case SelectAdventurerToEquipPAD choice: Choose(choice.AdventurerId); break;
            case SelectDiceToStealPAD theft: Mark([theft.SelectedDiceId]); break;
            case UpgradeLowestDicePAD upgrade: Mark(upgrade.DiceIds); break;
            case BolsterPAD bolster: Mark(bolster.DicesToReroll.ToList()); break;
            case SelectAbilityCardToExhaustPAD choice: Mark(choice.AbilityCardIds.ToList()); break;
            case SelectAbilityCardToHealPAD choice: Mark(choice.AbilityCardIds.ToList()); break;
            case SelectAbilityCardsToEquipPAD choice: Mark([choice.CardToActivateId, choice.CardToDeactivateId]); break;
            case SwapExhaustedAbilityCardsPAD choice:
                Mark([.. choice.SwapData.SelectMany(swap => new[] { swap.CardToHeal, swap.CardToExhaust })]);
                break;

            case DirectAttackPAD attack: hand.Drop(Find(attack.DiceId), (CreatureCard)Find(attack.AdversityCardId)); break;
            case TriggerAbilityCardWithDicePAD ability: hand.Drop(Find(ability.DiceId), Find(ability.AbilityCardId)); break;
            case TriggerAbilityCardWithoutDicePAD ability: hand.ClickToExhaust(Find(ability.AbilityCardId)); break;
            case TamedCreatureAttackPAD attack:
                hand.ClickTamed((CreatureCard)Find(attack.TamedCardId), Find(attack.AdventurerId));
                hand.Click(Find(attack.AdversityCardId));
                break;
            case SelectTamedCreaturePAD choice:
                hand.ClickTamed((CreatureCard)Find(choice.CardToDiscard), Find(AdventurerId.BeastMasterId));
                break;
            case SelectCreatureCardPAD choice: hand.Click(Find(choice.AdversityCardId)); break;
            case SelectCreatureCardFromGraveyardPAD choice: hand.ClickInGraveyard((CreatureCard)Find(choice.AdversityCardId)); break;
            case SelectDurodadodiToSealPAD choice: hand.ClickInGraveyard((CreatureCard)Find(choice.DurodadodiCardId)); break;
            case PerformBackstabAbilityPAD backstab:
                backstab.CardsToReveal.ForEach(card => hand.Click(Find(card)));
                hand.Confirm();
                break;
            case SelectDurodadodiToSummonPAD choice:
                hand.ClickBoss(choice.DurodadodiCardId);
                hand.Confirm();
                break;

            case ChopWoodPAD work: Work(work.DiceId, CampPlaceType.ChopWood); break;
            case CampHealPAD work: Work(work.DiceId, CampPlaceType.Heal); break;
            case CampEquipPAD work: Work(work.DiceId, CampPlaceType.Equip); break;
            case CheckMapPAD work: Work(work.DiceId, CampPlaceType.CheckMap); break;
            case ScoutAheadPAD work: Work(work.DiceId, CampPlaceType.ScoutAhead); break;
            case CampAdventurerSpecialActionPAD special:
                hand.GoTo(WorldPositionType.Camp);
                hand.DropOnCampAbility(Find(special.DiceId), Find(special.AdventurerId));
                break;
            case TriggerRunesPAD runes:
                hand.GoTo(WorldPositionType.Runes);
                foreach (var rune in runes.SetDicesData)
                    hand.Drop(rune.dice, CampPlaceType.Runes, rune.placeIndex);
                hand.WakeRunes();
                break;
            case SelectNextLocationCardPAD choice:
                hand.Click(Game.LocationCardsManager.GetCardWithId(choice.selectedCardId)!);
                hand.Confirm();
                break;
            case SelectCardsForScoutPAD scout:
                hand.Arrange(scout.cardsToTop.ToList(), scout.cardsToBottom.ToList());
                hand.Confirm();
                break;
            case ElvenScoutPAD scout:
                hand.Arrange(scout.Cards, []);
                hand.Confirm();
                break;
            default: hand.Confirm(); break;
        }
    }

    void Choose(AdventurerId adventurer)
    {
        hand.Click(Find(adventurer));
        hand.Confirm();
    }

    void Work(DiceId dice, CampPlaceType type)
    {
        var place = Game.CampManager.GetCampPlace(type)!;
        hand.GoTo(WorldPositionType.Camp);
        hand.Drop(Find(dice), type, Enumerable.Range(0, place.SlotsCount).First(slot => place.GetDiceAtPlace(slot) == null));
    }

    /// <summary>Some cards are chosen from the start.</summary>
    void Mark(IReadOnlyCollection<AbilityCardId> cards)
    {
        foreach (var card in cards.Select(Find))
            if (!table.VisibleElementsData.MarkedAbilityCards.Contains(card))
                hand.Click(card);
        hand.Confirm();
    }

    /// <summary>Dice that are chosen from the start can be left out.</summary>
    void Mark(IReadOnlyCollection<DiceId> dices)
    {
        foreach (var dice in Game.AdventurerManager.GetAllDices())
            if (dices.Contains(dice.Id) != table.VisibleElementsData.MarkedDices.Contains(dice))
                hand.Click(dice);
        hand.Confirm();
    }

    Adventurer Find(AdventurerId id) => Game.AdventurerManager.GetAdventurerById(id)!;
    Dice Find(DiceId id) => Game.AdventurerManager.GetDiceById(id);
    AbilityCard Find(AbilityCardId id) => Game.AbilityCardsManager.GetCardById(id)!;
    IAdversityCard Find(AdversityCardId id) => Game.CreatureCardsManager.GetCardById(id)!;
}

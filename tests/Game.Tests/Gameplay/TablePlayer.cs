using System.Reflection;
using Movra.Game;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>Plays at the table: it thinks like the simulated player and does what it has chosen with dice, cards and buttons.</summary>
sealed class TablePlayer
{
    readonly IPlayer _mind;
    readonly GameplayController _game = Scenes.FindAll<GameplayController>()[0];
    readonly GameplayMasterController _master = Scenes.FindAll<GameplayMasterController>()[0];
    readonly ViewControllerManager _views = Scenes.FindAll<ViewControllerManager>()[0];

    /// <summary>A new question lies on the table.</summary>
    bool _isAsked;

    public TablePlayer(IPlayer mind)
    {
        _mind = mind;
        _game.EventGameStateChanged += _ => _isAsked = true;
        _game.EventTriedAction += (_, _, status) => Assert.Equal(ActionStatus_core.Ok, status);
    }

    GameModel Model => _game.GameModel!;

    public bool IsOver => Model.GetFirstExpected() is GameOverEAD;

    /// <summary>Does one thing, unless the game goes on by itself.</summary>
    public void Act()
    {
        if (_game.AnimationsController.IsAnimating || Model.GetFirstExpected() is TriggerRefreshCreaturesLineEAD)
            return;
        var moves = LegalMoves.Find(Model);
        // What can be left out is still asked for at the table.
        if (moves.Exists(move => move is not SkipPAD_Core))
            moves.RemoveAll(move => move is SkipPAD_Core);
        if (_isAsked)
            Offers.AreHonest(_game, _views, moves);
        _isAsked = false;
        Do(_mind.Choose(Model, moves));
    }

    void Do(PerformedActionData_core move)
    {
        switch (move)
        {
            case RollAllDicesPAD:
                _views.RollDicesView.Tell("EventClicked");
                break;
            case SelectAdventurerToRestPAD choice:
                Choose(choice.AdventurerId);
                break;
            case SelectAdventurerToStealDicePAD choice:
                Choose(choice.AdventurerId);
                break;
            case SelectAdventurerToEquipPAD choice:
                Choose(choice.AdventurerId);
                break;
            case SelectNextLocationCardPAD choice:
                _views.PickNextLocationView.Tell("EventLocationCardClicked", Model.LocationCardsManager.GetCardWithId(choice.selectedCardId)!);
                Confirm();
                break;
            case DirectAttackPAD attack:
                Drop(attack.DiceId, _views.CreatureCardsLineView, "EventDiceDroppedOnCreatureCard", Card(attack.AdversityCardId));
                break;
            case TamedCreatureAttackPAD attack:
                _views.AdventurersView.Tell("EventTamedCreatureClicked", Card(attack.TamedCardId), Adventurer(attack.AdventurerId));
                _views.CreatureCardsLineView.Tell("EventCreatureCardClicked", Card(attack.AdversityCardId));
                break;
            case TriggerAbilityCardWithDicePAD ability:
                Drop(ability.DiceId, _views.AdventurersView, "EventDiceDroppedOnAbilityCard", Card(ability.AbilityCardId));
                break;
            case TriggerAbilityCardWithoutDicePAD ability:
                _views.AdventurersView.Tell("EventAbilityCardToExhaustClicked", Card(ability.AbilityCardId));
                break;
            case CampAdventurerSpecialActionPAD special:
                Drop(special.DiceId, _views.AdventurersView, "EventCampAbilityDiceDropped", Adventurer(special.AdventurerId));
                break;
            case ChopWoodPAD work:
                Work(work.DiceId, CampPlaceType.ChopWood);
                break;
            case CampHealPAD work:
                Work(work.DiceId, CampPlaceType.Heal);
                break;
            case CampEquipPAD work:
                Work(work.DiceId, CampPlaceType.Equip);
                break;
            case CheckMapPAD work:
                Work(work.DiceId, CampPlaceType.CheckMap);
                break;
            case ScoutAheadPAD work:
                Work(work.DiceId, CampPlaceType.ScoutAhead);
                break;
            case TriggerRunesPAD runes:
                _master.SetNewPosition(WorldPositionType.Runes);
                foreach (var rune in runes.SetDicesData)
                    Drop(rune.dice.Id, _views.CampView, "OnDiceDroppedOnCampPlaceListener", CampPlaceType.Runes, rune.placeIndex);
                _views.RunesTriggerView.Tell("EventRunesTriggered");
                break;
            case SelectAbilityCardToExhaustPAD choice:
                Mark(choice.AbilityCardIds.ToList());
                break;
            case SelectAbilityCardToHealPAD choice:
                Mark(choice.AbilityCardIds.ToList());
                break;
            case SelectAbilityCardsToEquipPAD choice:
                Mark([choice.CardToActivateId, choice.CardToDeactivateId]);
                break;
            case BolsterPAD choice:
                Mark(choice.DicesToReroll.ToList());
                break;
            case UpgradeLowestDicePAD choice:
                Mark(choice.DiceIds);
                break;
            case SelectDiceToStealPAD theft:
                Mark([theft.SelectedDiceId]);
                break;
            case SelectCreatureCardPAD choice:
                ClickAtLine(choice.AdversityCardId);
                break;
            case PerformBackstabAbilityPAD choice:
                choice.CardsToReveal.ForEach(ClickAtLine);
                Confirm();
                break;
            case SelectCreatureCardFromGraveyardPAD choice:
                _views.GraveyardView.Tell("EventCreatureCardClicked", Card(choice.AdversityCardId));
                break;
            case SelectDurodadodiToSealPAD choice:
                _views.GraveyardView.Tell("EventCreatureCardClicked", Card(choice.DurodadodiCardId));
                break;
            case SelectTamedCreaturePAD choice:
                _views.AdventurersView.Tell("EventTamedCreatureClicked", Card(choice.CardToDiscard), Adventurer(AdventurerId.BeastMasterId));
                break;
            case SelectCardsForScoutPAD or ElvenScoutPAD or SelectDurodadodiToSummonPAD:
                Answer(move);
                break;
            default:
                Confirm();
                break;
        }
    }

    void Choose(AdventurerId adventurer)
    {
        _views.AdventurersView.Tell("EventAdventurerClicked", Adventurer(adventurer));
        Confirm();
    }

    void Work(DiceId dice, CampPlaceType type)
    {
        _master.SetNewPosition(WorldPositionType.Camp);
        var place = Model.CampManager.GetCampPlace(type)!;
        var slot = Enumerable.Range(0, place.SlotsCount).First(index => place.GetDiceAtPlace(index) == null);
        Drop(dice, _views.CampView, "OnDiceDroppedOnCampPlaceListener", type, slot);
    }

    void Drop(DiceId id, Component target, string dropped, params object[] on)
    {
        var dice = Model.AdventurerManager.GetDiceById(id);
        _views.AdventurersView.Tell("EventDiceBeginDrag", dice);
        target.Tell(dropped, [dice, .. on]);
    }

    /// <summary>Some cards are chosen already.</summary>
    void Mark(IReadOnlyCollection<AbilityCardId> cards)
    {
        foreach (var id in cards)
            if (!_game.VisibleElementsData.MarkedAbilityCards.Any(card => card.Id.Equals(id)))
                _views.AdventurersView.Tell("EventAbilityCardClicked", Card(id));
        Confirm();
    }

    void Mark(IReadOnlyCollection<DiceId> dices)
    {
        foreach (var dice in Model.AdventurerManager.GetAllDices())
            if (dices.Contains(dice.Id) != _game.VisibleElementsData.MarkedDices.Contains(dice))
                _views.AdventurersView.Tell("EventDiceClicked", dice);
        Confirm();
    }

    void ClickAtLine(AdversityCardId id)
    {
        var card = Card(id);
        _views.CreatureCardsLineView.Tell(card is SummonCard ? "EventSummonCardClicked" : "EventCreatureCardClicked", card);
    }

    /// <summary>For windows that can't be used from here.</summary>
    void Answer(PerformedActionData_core move)
    {
        _game.PerformAction(move, canSendMoveInfo: false);
        typeof(GameplayController).GetMethod("decideCurrentState", BindingFlags.Instance | BindingFlags.NonPublic)!.Invoke(_game, []);
    }

    void Confirm() => _views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");

    Adventurer Adventurer(AdventurerId id) => Model.AdventurerManager.GetAdventurerById(id)!;
    IAdversityCard Card(AdversityCardId id) => Model.CreatureCardsManager.GetCardById(id)!;
    AbilityCard Card(AbilityCardId id) => Model.AbilityCardsManager.GetCardById(id)!;
}

using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class CampTests : TableTest
{
    readonly GameplayMasterController _master;
    readonly List<Dice> _dices;

    /// <summary>The Warrior rests with two fours and a three.</summary>
    public CampTests()
    {
        var game = TestGame.Start().PlayTo<SelectAdventurerToRestEAD>();
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));
        Open(game.PlayTo<VirtualCampPhaseEAD>());
        _master = Scenes.FindAll<GameplayMasterController>()[0];
        _dices = [.. Game.Get(TestGame.Warrior).Dices];
        _dices[0].Show(4);
        _dices[1].Show(4);
        _dices[2].Show(3);
    }

    bool Drop(Dice dice, CampPlaceType type, int slot)
    {
        PickUp(dice);
        return Views.CampView.Tell("OnDiceDroppedOnCampPlaceListener", dice, type, slot);
    }

    IReadOnlyDictionary<RuneType, Dice> Runes => Table.VisibleElementsData.SoftUsedRunes!;

    [Fact]
    public void Dice_of_the_watch_stay_out_of_the_camp()
    {
        var foreign = Game.Get(TestGame.Cleric).Dices[0];
        Assert.False(State.IsDiceActive(foreign));
        Assert.False(Drop(foreign, CampPlaceType.ChopWood, 0));
        Assert.False(Views.AdventurersView.Tell("EventCampAbilityDiceDropped", foreign, Game.Get(TestGame.Cleric)));
        Assert.All(Refusals, reason => Assert.Equal(ActionStatus.CantChooseNotRestingAdventurer, reason));
        Assert.NotEmpty(Refusals);
        Assert.Equal(3, Game.Get(TestGame.Cleric).ActiveDices.Count);
    }

    [Fact]
    public void A_picked_die_lights_exactly_the_places_that_take_it()
    {
        foreach (var dice in _dices)
        {
            PickUp(dice);
            foreach (var type in new[] { CampPlaceType.ChopWood, CampPlaceType.Heal, CampPlaceType.CheckMap, CampPlaceType.Equip })
                for (var slot = 0; slot < Game.CampManager.GetCampPlace(type)!.SlotsCount; slot++)
                {
                    var work = Game.CampManager.GetCampPlace(type)!.GetPAD(TestGame.Player, [new(dice, slot)])!;
                    Assert.Equal(Game.IsActionLegal(work) == ActionStatus_core.Ok, State.IsCampPlaceActive(type, slot));
                }
            Assert.Equal([true, false, false],
                Enumerable.Range(0, 3).Select(slot => State.IsCampPlaceActive(CampPlaceType.ScoutAhead, slot)));
        }
    }

    [Fact]
    public void A_refused_die_can_still_work_elsewhere()
    {
        Drop(_dices[2], CampPlaceType.CheckMap, 0);
        Assert.Equal([ActionStatus.InvaldDiceValue], Refusals);
        Settle();
        Drop(_dices[2], CampPlaceType.ChopWood, 0);
        Settle();
        Assert.Equal(2, Game.Get(TestGame.Warrior).ActiveDices.Count);
        Assert.IsType<CampActionGCS>(State);
        Confirm();
        Assert.Equal(ActionStatus.CantEndCampPhaseUnusedDices, Refusals[^1]);
    }

    [Fact]
    public void The_own_place_of_whoever_rests_takes_dice_in_the_camp_as_well()
    {
        Frames(2);
        var place = Views.CampView.CampAbility;
        Assert.True(place.Owner.GetInChildren<DiceDropReciever>()!.OnDieceDropped(_dices[2]));
        Settle();
        Assert.Equal(2, Game.Get(TestGame.Warrior).ActiveDices.Count);
        Assert.Equal(_dices[2], place.GetDiceView().Dice);
    }

    [Fact]
    public void The_own_place_is_gone_with_its_die_when_the_next_night_begins()
    {
        Assert.Single(Scenes.FindAll<CampAbilityOnBoardView>());
        PlayTo<SelectAdventurerToRestEAD>();
        Assert.Empty(Scenes.FindAll<CampAbilityOnBoardView>());
    }

    [Fact]
    public void The_note_at_the_own_place_closes_like_the_others()
    {
        foreach (var next in new Action[] { State.OnClickAnywhere, Press, () => PickUp(_dices[0]) })
        {
            Press();
            Assert.True(Table.VisibleElementsData.IsSpecialCampActionSelected);
            next();
            Assert.False(Table.VisibleElementsData.IsSpecialCampActionSelected);
        }

        void Press() => State.OnCampAbilityClicked(Game.Get(TestGame.Warrior));
    }

    [Fact]
    public void Runes_hold_dice_until_they_are_woken()
    {
        _master.SetNewPosition(WorldPositionType.Runes);
        Assert.Equal([true, true, false], _dices.Select(State.IsDiceActive));

        Drop(_dices[0], CampPlaceType.Runes, 2);
        Assert.Equal([true, true, false], _dices.Select(State.IsDiceActive));
        Assert.False(Views.RunesTriggerView.IsActive);
        Views.CampView.Tell("EventCampPlaceClicked", CampPlaceType.Runes, 2);
        Assert.Empty(Runes);

        Drop(_dices[0], CampPlaceType.Runes, 2);
        Drop(_dices[1], CampPlaceType.Runes, 0);
        Frames(20, 0.1f);
        Assert.True(Views.RunesTriggerView.IsActive);
        Assert.Equal(3, Game.Get(TestGame.Warrior).ActiveDices.Count);
        _master.SetNewPosition(WorldPositionType.Camp);
        Assert.Empty(Runes);

        _master.SetNewPosition(WorldPositionType.Runes);
        Drop(_dices[0], CampPlaceType.Runes, 2);
        Drop(_dices[1], CampPlaceType.Runes, 0);
        Views.RunesTriggerView.Tell("EventRunesTriggered");
        Settle();
        Assert.Equal([_dices[2]], Game.Get(TestGame.Warrior).ActiveDices);
        Assert.IsType<BolsterGCS>(State);
        Assert.Empty(Refusals);
    }

    [Fact]
    public void Runes_can_no_longer_be_woken_once_a_die_works_elsewhere()
    {
        _master.SetNewPosition(WorldPositionType.Runes);
        Frames(20, 0.1f);
        Assert.True(IsOffered());
        Drop(_dices[0], CampPlaceType.CheckMap, 0);
        Frames(20, 0.1f);
        Assert.IsNotType<CampActionGCS>(State);
        Assert.False(IsOffered());

        bool IsOffered() => Views.RunesTriggerView.Owner.GetInChildren<Button>() is { Owner.ActiveInHierarchy: true };
    }

    [Fact]
    public void A_die_that_had_to_wait_for_its_rune_leads_there_as_well()
    {
        Drop(_dices[2], CampPlaceType.ChopWood, 0);
        Drop(_dices[0], CampPlaceType.Runes, 2);
        Assert.Empty(Runes);
        Settle();
        Frames(10, FrameLength);
        Assert.Equal((1, WorldPositionType.Runes), (Runes.Count, _master.CurrentWorldPosition));
    }

    [Fact]
    public void Scouts_find_no_creature_in_the_graveyard_that_is_back_in_the_deck()
    {
        var deck = Game.CreatureCardsManager.GetCardsPile(PileType.Remaining)!;
        var fallen = deck.Cards.OfType<CreatureCard>().ToList();
        foreach (var creature in fallen)
        {
            deck.RemoveCreatureCard(creature);
            Game.Graveyard.AddCreatureCard(creature);
        }
        Views.CreatureCardViewsManager.RequestRefresh();
        Frames(30, FrameLength);
        Drop(_dices[0], CampPlaceType.ScoutAhead, 0);
        Settle();
        Frames(30, FrameLength);
        Assert.IsType<ScoutAheadGCS>(State);
        Assert.Empty(Game.Graveyard.Cards);
        Assert.DoesNotContain(fallen, creature => Views.CreatureCardViewsManager.GetCardViewById(creature.Id)!.Body.ActiveInHierarchy);
    }

    [Fact]
    public void The_button_that_wakes_the_runes_then_leads_back()
    {
        _master.SetNewPosition(WorldPositionType.Runes);
        Drop(_dices[0], CampPlaceType.Runes, 0);
        Drop(_dices[1], CampPlaceType.Runes, 1);
        State.OnConfirmGamepadButtonClicked();
        Settle();
        Assert.Equal((true, WorldPositionType.Runes), (Game.CampManager.WereRunesActivated, _master.CurrentWorldPosition));
        State.OnConfirmGamepadButtonClicked();
        Assert.Equal(WorldPositionType.Camp, _master.CurrentWorldPosition);
        Assert.Empty(Refusals);
    }

    [Fact]
    public void A_rune_tells_why_it_takes_no_die()
    {
        _master.SetNewPosition(WorldPositionType.Runes);
        Drop(_dices[0], CampPlaceType.Runes, 2);
        Views.CampView.Tell("OnDiceDroppedOnCampPlaceListener", _dices[0], CampPlaceType.Runes, 0);
        Views.CampView.Tell("OnDiceDroppedOnCampPlaceListener", _dices[2], CampPlaceType.Runes, 1);
        Assert.Equal([ActionStatus.DiceAlreadyUsed, ActionStatus.DiceValuesAreNotEqual], Refusals);
        Assert.Single(Runes);
    }

    [Fact]
    public void Where_the_places_take_any_dice_the_runes_do_as_well()
    {
        Game.PlaceValidationStateProvider.SetPlacesRequirementsActive(false);
        _master.SetNewPosition(WorldPositionType.Runes);
        Assert.All(_dices, dice => Assert.True(State.IsDiceActive(dice)));

        Drop(_dices[0], CampPlaceType.Runes, 2);
        Drop(_dices[2], CampPlaceType.Runes, 0);
        Views.RunesTriggerView.Tell("EventRunesTriggered");
        Settle();
        Assert.Equal([_dices[1]], Game.Get(TestGame.Warrior).ActiveDices);
        Assert.Empty(Refusals);
    }
}

using System.Numerics;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Tests;

/// <summary>The party's panel before a camera, in the watch of a real game.</summary>
public class PartyTests : InterfaceTest, IViewsStateProvider
{
    readonly GameModel _game = TestGame.Start().ToWatch(TestGame.Rogue);
    readonly AdventurersView _party;
    int _refreshes;

    public PartyTests()
    {
        new SceneObject("Camera").Add<Camera>();
        var screen = Ui.Screen("Panels");
        screen.Get<Canvas>()!.Kind = CanvasKind.Camera;
        _party = AdventurersView.Build(screen);
        _party.Initialize(this, new(), new());
        _data = new(_game.Adventurers, Warrior, AbilityVisibilityStateType.ShowSelectedAdventurerAbilityCardSlots, false);
        _party.Setup(_game);
        Frames(30);
    }

    VisibleElementsData _data;
    Adventurer Warrior => _game.Get(TestGame.Warrior);
    Dice Die => Warrior.ActiveDices[0];
    DiceOnBoard DieView => _party.GetDiceView(Die.Id)!;
    bool IsHome => DieView.DiceObjectTransform.LocalPosition.Length() < 0.01f;

    VisibleElementsData IViewsStateProvider.VisibleElementsData
    {
        get
        {
            _refreshes++;
            return _data;
        }
    }

    bool AreDiceActive { get; set; } = true;
    bool IViewsStateProvider.IsDiceActive(Dice dice) => AreDiceActive;
    public bool IsActivationEffectNegative { get; set; }
    bool IViewsStateProvider.IsAdventurerActive(Adventurer adventurer) => true;
    bool IViewsStateProvider.IsTamedCreatureActive(CreatureCard creatureCard) => true;
    InteractiveElementStateType IViewsStateProvider.IsAbilityCardActive(AbilityCard card) => InteractiveElementStateType.Default;
    bool CanExhaust { get; set; } = true;
    bool IViewsStateProvider.IsExhaustOptionActive(AbilityCard card) => CanExhaust;
    bool IViewsStateProvider.IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => false;
    bool IViewsStateProvider.IsCampSpecialActionActive => false;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_die_dropped_on_an_ability_card_is_offered_to_it(bool isTaken)
    {
        var (offers, refused) = (new List<(Dice, AbilityCard)>(), 0);
        _party.EventDiceDroppedOnInvalidTarget += () => refused++;
        _party.EventDiceDroppedOnAbilityCard += (dice, card) =>
        {
            offers.Add((dice, card));
            return isTaken;
        };
        var card = Warrior.EquippedAbilityCards[1];

        Take(DieView);
        Pull(_party.GetAbilityDiceView(Warrior.EquippedAbilityCards[0].Id)!);
        // What holds when the die is taken decides, whatever the game answers meanwhile.
        AreDiceActive = false;
        _party.RefreshImmediately();
        Pull(_party.GetAbilityDiceView(card.Id)!);
        Assert.False(IsHome);
        Release();

        Assert.Equal([(Die, card)], offers);
        Assert.Equal(isTaken ? 0 : 1, refused);
        Frames(40);
        Assert.Equal(!isTaken, IsHome);
    }

    [Fact]
    public void A_die_can_be_caught_on_its_way_home()
    {
        Take(DieView);
        MoveTo(640, 500);
        Release();
        Frames(3);
        Take(DieView);
        MoveTo(640, 500);
        Frames(30);
        Assert.False(IsHome);
        Assert.True(DieView.DiceContainerScale.X > 1.5f);
    }

    /// <summary>The dice of a roll fly home, and the game goes on when the last one is there.</summary>
    [Fact]
    public void A_die_that_is_let_go_while_it_is_called_home_keeps_nobody_waiting()
    {
        var hasArrived = false;
        var flight = DieView.GetMoveDiceAnimation(_party.GetDiceView(Warrior.ActiveDices[1].Id)!, inverseRotation: false);
        flight.OnASEFinished += _ => hasArrived = true;
        Take(DieView);
        MoveTo(640, 500);
        flight.Play(0);
        Frames(3);
        Release();
        Frames(60);
        Assert.True(hasArrived);
        Assert.True(IsHome);
    }

    [Fact]
    public void The_text_of_an_ability_is_whole_however_quickly_it_is_chosen()
    {
        foreach (var card in Warrior.EquippedAbilityCards.Take(2))
        {
            Take(_party.GetAbilityDiceView(card.Id)!);
            Release();
        }
        Frames(30);
        Assert.Equal(Vector3.One, _party.Owner.GetInChildren<AbilityDetailsNote>()!.Transform.LocalScale);
    }

    [Theory]
    [InlineData(typeof(AbilityCardRogue01))]
    [InlineData(typeof(AbilityCardRanger01))]
    public void An_ability_that_was_just_used_is_not_said_to_have_no_effect(Type ability)
    {
        CanExhaust = false;
        foreach (var card in _game.CreatureLineHolder.Cards)
            card!.Reveal(_game);
        var slot = _party.Owner.GetAllInChildren<AbilityCardSlotView>(inactive: true).Find(slot => slot.AbilityCard.GetType() == ability)!;
        slot.AbilityCard.IsExhausted = false;
        slot.AbilityCard.TriggerAbility(_game.Timeline, _game);
        _party.RefreshImmediately();
        Assert.False(slot.StatusText.IsEmpty);

        slot.AbilityCard.PutDice(Die);
        _party.RefreshImmediately();
        Assert.True(slot.StatusText.IsEmpty);
    }

    /// <summary>A pull chooses a die that isn't offered, but never one that would be lost.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void A_die_that_is_not_to_be_used_can_be_clicked_but_not_taken(bool wouldBeLost, int choicesByPull)
    {
        (AreDiceActive, IsActivationEffectNegative) = (wouldBeLost, wouldBeLost);
        _party.RefreshImmediately();
        var clicked = new List<Dice>();
        _party.EventDiceClicked += clicked.Add;

        Take(DieView);
        Pull(_party.GetAbilityDiceView(Warrior.EquippedAbilityCards[0].Id)!);
        Assert.True(IsHome);
        Release();
        Assert.Equal(Enumerable.Repeat(Die, choicesByPull), clicked);

        clicked.Clear();
        Take(DieView);
        Release();
        Assert.Equal([Die], clicked);
    }

    [Fact]
    public void Many_wishes_for_a_refresh_in_a_frame_make_one()
    {
        _refreshes = 0;
        _party.RequestedRefresh();
        _party.RequestedRefresh(focusOnTop: true);
        _party.OnCameraMoved(WorldPositionType.Watch);
        Frames(1);
        Assert.Equal(1, _refreshes);
        Frames(3);
        Assert.Equal(1, _refreshes);
    }

    [Theory]
    [InlineData(AbilityVisibilityStateType.Hide, false, 125, 125)]
    [InlineData(AbilityVisibilityStateType.ShowAbilityCardDetails, false, 200, 200)]
    [InlineData(AbilityVisibilityStateType.ShowAbilityCardDetails, true, 400, 400)]
    [InlineData(AbilityVisibilityStateType.ShowCampAbilityDetails, false, 325, 125)]
    [InlineData(AbilityVisibilityStateType.ShowCampAbilityDetails, true, 525, 125)]
    public void Entries_open_as_far_as_their_cards_need(AbilityVisibilityStateType state, bool withUnequipped, float chosen, float others)
    {
        _data = new(_game.Adventurers, Warrior, state, withUnequipped);
        _party.RequestedRefresh();
        Frames(40);
        Assert.Equal(chosen, _party.GetAdventurerView(TestGame.Warrior)!.Rect.Height, 0.1f);
        Assert.Equal(others, _party.GetAdventurerView(TestGame.Cleric)!.Rect.Height, 0.1f);
    }

    [Fact]
    public void The_arrow_on_a_chosen_card_covers_no_letter_of_a_long_text()
    {
        const float letter = 6;
        var card = AbilityCardDetailsView.Build(_party.Owner).At(0, 0, AbilityCardDetailsView.Size.X, AbilityCardDetailsView.Size.Y);
        var text = card.Owner.GetAllInChildren<Label>().MaxBy(label => label.Rect.Height)!;
        var arrow = card.Owner.GetAllInChildren<Image>(inactive: true).Single(image => image.Sprite == Sprites.Get("UI/ButtonAmber"));
        Assert.InRange(card.Rect.ToLocal(text.Rect.ToWorld(1, 0)).X - card.Rect.ToLocal(arrow.Rect.ToWorld(0, 0)).X, 0, letter);
    }

    [Fact]
    public void The_focus_finds_no_way_to_the_old_neighbours_of_a_card()
    {
        Warrior.Equip(Warrior.NotEquippedAbilityCards[1], Warrior.EquippedAbilityCards[0]);
        _party.RequestedRefresh();
        Frames(2);
        var nodes = _party.GetAdventurerView(TestGame.Warrior)!.EquippedSelectableComponentUIs;
        Assert.Equal((null, nodes[1]), (nodes[0].SelectableLeft, nodes[0].SelectableRight));
    }

    void Take(DiceOnBoard die)
    {
        MoveToPlace(die);
        Press();
    }

    void Pull(Component target)
    {
        MoveToPlace(target);
        Frames(10);
    }

    void MoveToPlace(Component place)
    {
        var pixel = Camera.Main!.WorldToScreen(place.Rect.ToWorld(0.5f, 0.5f));
        MoveTo(pixel.X, pixel.Y);
    }
}

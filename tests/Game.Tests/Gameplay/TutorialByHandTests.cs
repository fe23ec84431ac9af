using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Players;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>The tutorial with one device alone, by somebody who does what it asks for, and presses whatever there is in between.</summary>
public class TutorialByHandTests : TableTest
{
    const int LongestWait = 600;

    static readonly Key[] Keys =
        [Key.Left, Key.Right, Key.Up, Key.Down, Key.Enter, Key.F, Key.Q, Key.E, Key.R, Key.Tab, Key.D1, Key.D2, Key.D3, Key.D4, Key.Escape];

    readonly FakeInput _device = new();
    IHand _hand = null!;
    string _name = "";

    public TutorialByHandTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _device;
    }

    [Theory]
    [InlineData("mouse", 0)]
    [InlineData("mouse", 3)]
    [InlineData("mouse", 7)]
    [InlineData("keyboard", 0)]
    [InlineData("keyboard", 3)]
    [InlineData("keyboard", 11)]
    [InlineData("gamepad", 0)]
    [InlineData("gamepad", 5)]
    [InlineData("gamepad", 9)]
    public void It_is_played_to_its_end(string device, int mistakesBeforeEachStep)
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        _name = device;
        _hand = device == "mouse" ? new MouseHand(Views, _device) : new FocusHand(Views, _device, isGamepad: device == "gamepad");
        var player = new BoardPlayer(Table, new SensiblePlayer(), _hand);
        var random = new Random(mistakesBeforeEachStep);
        var (last, waited, mistakes) = ("", 0, mistakesBeforeEachStep);
        while (!player.IsOver)
        {
            if (_hand.IsBusy || Table.AnimationsController.IsAnimating)
            {
            }
            else if (IsAstray)
                ComeBack();
            else if (mistakes-- > 0 && (State is ITutorialCGS || Table.IsDialogWithNextButtonActive))
                PressSomething(random);
            else
            {
                mistakes = mistakesBeforeEachStep;
                TakeStep(player);
            }
            Frames(1, FrameLength);
            var now = $"{State} {Game.Timeline.DoneActions.Count} {Table.IsDialogWithNextButtonActive}";
            waited = now == last ? waited + 1 : 0;
            last = now;
            Assert.True(waited < LongestWait, $"The tutorial stands still in round {Game.RoundNumber}: {State}, {Game.GetFirstExpected()}");
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void No_direction_leads_where_the_tutorial_has_not_shown_a_way_yet()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        Views.NavigationPanel.HideGraveyardAndWatchButtons = false;
        Press(Key.X, default); // only says what is played with
        Press(Key.D4, default);
        Assert.Equal(WorldPositionType.Watch, Master.CurrentWorldPosition);
        Press(Key.D1, default);
        Assert.Equal(WorldPositionType.Graveyard, Master.CurrentWorldPosition);
    }

    void TakeStep(BoardPlayer player)
    {
        if (Table.IsDialogWithNextButtonActive)
            ReadOn();
        else if (State is ITutorialCGS && !PopUpWindow.IsAnyPopupInstanceVisible())
            Obey();
        else if (player.IsAsked)
            player.Act();
    }

    void Obey()
    {
        switch (State, Game.AdventurerManager.ActiveDiceCount())
        {
            case (TutorialDirectAttackGCS, 9): Attack(AdventurerId.WarriorId, 0, AdversityCardId.Bear2Id); break;
            case (TutorialDirectAttackGCS, 8): Attack(AdventurerId.RangerId, 0, AdversityCardId.BanditId); break;
            case (TutorialDirectAttackGCS, _): Attack(AdventurerId.WarriorId, 1, AdversityCardId.GoblinId); break;
            case (TutorialSelectAbilityGCS or TutorialDeselectAbilityGCS, 7): Open(AbilityCardType.Warrior_04_Berserker); break;
            case (TutorialSelectAbilityGCS, _): Open(AbilityCardType.Cleric_02_CleanseUndead); break;
            case (TutorialTriggerAbilityCardGCS, 6): Use(AdventurerId.WarriorId, AbilityCardType.Warrior_04_Berserker); break;
            case (TutorialTriggerAbilityCardGCS, _): Use(AdventurerId.ClericId, AbilityCardType.Cleric_02_CleanseUndead); break;
            case (TutorialClickAdventurerGCS, _): _hand.Click(Find(AdventurerId.ClericId)); break;
            case (TutorialWatchActionGCS, _):
                _hand.Drop(Game.Adventurers.SelectMany(adventurer => adventurer.ActiveDices).First(), (CreatureCard)Game.CreatureLineHolder.Cards[0]!);
                break;
            case (TutorialSelectAdventurerGCS, _):
                _hand.Click(Find(AdventurerId.WarriorId));
                _hand.Confirm();
                break;
            case (TutorialCampSpecialActionGCS, _):
                _hand.DropOnCampAbility(Find(AdventurerId.WarriorId).Dices[2], Find(AdventurerId.WarriorId));
                break;
        }
    }

    void Attack(AdventurerId adventurer, int dice, AdversityCardId target) =>
        _hand.Drop(Find(adventurer).Dices[dice], (CreatureCard)Game.CreatureCardsManager.GetCardById(target)!);

    void Use(AdventurerId adventurer, AbilityCardType card) =>
        _hand.Drop(Find(adventurer).Dices[2], Game.AbilityCardsManager.GetCardByType(card)!);

    void Open(AbilityCardType type)
    {
        var card = Game.AbilityCardsManager.GetCardByType(type)!;
        if (_name == "mouse")
            Click(Scenes.FindAll<AbilityCardSlotView>().First(slot => slot.AbilityCard == card).Transform.ToScreen());
        else
            _hand.ClickToExhaust(card);
    }

    Adventurer Find(AdventurerId id) => Game.AdventurerManager.GetAdventurerById(id)!;

    // ---- what isn't asked for

    static PauseMenuController Pause => Scenes.FindAll<PauseMenuController>()[0];

    /// <summary>In the menu, in another place, or with a die in the hand.</summary>
    bool IsAstray => Pause.IsVisible || !Master.IsDefaultArea || Master.CurrentWorldPosition == WorldPositionType.Runes || MarkedDices.Count > 0;

    void ComeBack()
    {
        if (!Pause.IsVisible && Master.CurrentWorldPosition == WorldPositionType.Runes)
            _hand.GoTo(WorldPositionType.Camp);
        else if (_name != "mouse")
            Press(Key.Backspace, GamepadButton.East);
        else if (Pause.IsVisible)
            Click(Pause.Owner.GetInChildren<Button>()!.Transform.ToScreen());
        else if (!Master.IsDefaultArea)
            _hand.Confirm();
        else
            Click(Views.AdventurersView.GetDiceView(MarkedDices[0].Id)!.Transform.ToScreen());
    }

    void PressSomething(Random random)
    {
        if (_name == "mouse")
            Click(Anywhere(), random.Next(2) == 0 ? Anywhere() : null);
        else
            Press(Keys[random.Next(Keys.Length)], (GamepadButton)random.Next((int)GamepadButton.Select + 1));

        Vector2 Anywhere() => new(random.Next(1280), random.Next(720));
    }

    // ---- the device

    void ReadOn()
    {
        if (_name == "mouse")
            Click(new Vector2(640, 400));
        else
            _hand.Confirm();
    }

    void Click(Vector2 pixel, Vector2? dragTo = null)
    {
        _device.PointerPosition = pixel;
        Frames(1, FrameLength);
        _device.Buttons.Add(MouseButton.Left);
        Frames(1, FrameLength);
        _device.PointerPosition = dragTo ?? pixel;
        Frames(1, FrameLength);
        _device.Buttons.Clear();
        Frames(3, FrameLength);
    }

    void Press(Key key, GamepadButton button)
    {
        if (_name == "gamepad")
            Hold(1u << (int)button);
        else
            _device.Keys.Add(key);
        Frames(1, FrameLength);
        _device.Keys.Clear();
        if (_name == "gamepad")
            Hold(0);
        Frames(3, FrameLength);
    }

    void Hold(uint buttons)
    {
        _device.Gamepads.Clear();
        _device.Gamepads.Add(new GamepadState(0, "pad", default, default, 0, 0, buttons));
    }
}

using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Tutorial;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>The tutorial at the table, whatever the player makes of it.</summary>
public class TutorialTests : TableTest
{
    const int LongestWait = 1000;

    [Fact]
    public void Doing_as_asked_leads_to_the_end() => Play(step => ((ITutorialCGS)step).GoForward());

    /// <summary>Somebody who tries everything in any order finds what is asked for, and can't spoil what comes after it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Trying_anything_leads_to_the_end(int seed)
    {
        var random = new Random(seed);
        var (step, attempts) = ((GameplayControllerState?)null, new Queue<Action>());
        Play(current =>
        {
            if (step != current || attempts.Count == 0)
                attempts = new Queue<Action>(FindAttempts().OrderBy(_ => random.Next()));
            step = current;
            attempts.Dequeue()();
        });
    }

    [Fact]
    public void A_tutorial_that_begins_again_still_knows_what_to_point_at()
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        var first = TutorialID_core.TutorialElements.Keys.Order().ToList();
        Assert.NotEmpty(first);
        LastPhase.BeginTutorial();
        Frames(3, FrameLength);
        Sit();
        Assert.Equal(first, TutorialID_core.TutorialElements.Keys.Order());
        Assert.All(TutorialID_core.TutorialElements.Values, element => Assert.True(element.Exists()));
    }

    [Fact]
    public void Whoever_looks_at_the_runes_while_a_step_is_shown_hears_the_next_one_when_back()
    {
        var isDone = false;
        Play(step =>
        {
            isDone = step is TutorialCampSpecialActionGCS;
            ((ITutorialCGS)step).GoForward();
        }, () => isDone);
        Master.SetNewPosition(WorldPositionType.Runes);
        Settle();
        Master.SetNewPosition(WorldPositionType.Camp);
        Assert.True(Table.IsDialogWithNextButtonActive); // the step that is done waited for a die instead
    }

    [Fact]
    public void The_watch_does_not_offer_its_end_while_the_summons_is_explained()
    {
        Play(step => ((ITutorialCGS)step).GoForward(), () => Game.RoundNumber == 2 && State is TutorialTriggerRefreshCreaturesLineGCS);
        Assert.True(Views.ConfirmEndPhaseView.NeedToSelectSthBeforeConfirm);
    }

    [Fact]
    public void Whoever_ends_the_first_watch_by_a_key_can_pay_for_the_strikes_with_the_mouse()
    {
        Play(step => ((ITutorialCGS)step).GoForward(), () => State.GetType() == typeof(WatchActionGCS) && !Table.IsDialogWithNextButtonActive);
        Settle();
        Table.OnControllerButtonDown(ActionType.Next);
        Frames(30, FrameLength);
        PopUpWindow.GetFirstActivePopupInstance()!.OnConfirmButtonClicked();
        Settle();
        Assert.IsType<SelectAbilityCardToExhaustEAD>(Game.GetFirstExpected());
        Assert.NotNull(Views.ConfirmEndPhaseView.Owner.GetInChildren<Button>());
    }

    [Fact]
    public void What_the_tutorial_asks_for_makes_way_for_a_note_of_the_bar()
    {
        Play(step => ((ITutorialCGS)step).GoForward(),
            () => State is RollAllDicesGCS && !Table.IsDialogWithNextButtonActive);
        var paper = Views.TutorialDialogView.Owner.Find("Note")!.Get<CanvasGroup>()!;
        Assert.Equal(1, paper.Alpha);
        Views.GameStatusView.OnRightStickDirectionSelected(NavigationDirection.UP);
        Frames(1, FrameLength);
        Assert.Equal(0, paper.Alpha);
    }

    [Fact]
    public void Nothing_is_pointed_at_where_somebody_was_before_the_party_was_scrolled()
    {
        Play(step => ((ITutorialCGS)step).GoForward(), () => State is TutorialSelectAdventurerGCS && !Table.IsDialogWithNextButtonActive);
        var warrior = TutorialID_core.TutorialElements[TutorialDialogSet.TutorialAdventurerPointerId(AdventurerId.WarriorId)];
        Click(Game.Get(AdventurerId.WarriorId));
        Frames(10, FrameLength);
        Assert.NotNull(warrior.Owner.GetInChildren<Image>());
        Views.AdventurersView.Owner.GetInChildren<ScrollView>()!.VerticalNormalizedPosition = 0;
        Frames(2, FrameLength);
        Assert.Null(warrior.Owner.GetInChildren<Image>());
    }

    [Fact]
    public void Whoever_reads_a_note_of_the_bar_misses_nothing_that_is_said()
    {
        Play(step => ((ITutorialCGS)step).GoForward(), () => State is RollAllDicesGCS && Table.IsDialogWithNextButtonActive);
        Frames(3, FrameLength);
        var (paper, said) = (Views.TutorialDialogView.Owner.Find("Note")!.Get<CanvasGroup>()!, Words());
        Views.GameStatusView.OnRightStickDirectionSelected(NavigationDirection.UP);
        Frames(1, FrameLength);
        Assert.Equal(0, paper.Alpha);
        Table.OnControllerButtonDown(ActionType.Next);
        Frames(3, FrameLength);
        Assert.Equal((1, said), (paper.Alpha, Words()));
        Table.OnControllerButtonDown(ActionType.Next);
        Frames(3, FrameLength);
        Assert.NotEqual(said, Words());

        string Words() => Views.TutorialDialogView.Owner.Find("Note")!.GetInChildren<Label>()!.Text;
    }

    void Play(Action<GameplayControllerState> takeStep, Func<bool>? isFarEnough = null)
    {
        GameplayScene.Open(GameData.Tutorial);
        Sit();
        var player = Player(new SensiblePlayer());
        var (last, waited) = ("", 0);
        while (!player.IsOver && isFarEnough?.Invoke() != true)
        {
            if (Table.AnimationsController.IsAnimating)
            {
            }
            else if (Table.IsDialogWithNextButtonActive)
                ReadOn();
            else if (State is ITutorialCGS && !PopUpWindow.IsAnyPopupInstanceVisible())
                takeStep(State);
            else if (player.IsAsked)
                player.Act();
            Frames(1, FrameLength);
            var now = $"{State} {Game.Timeline.DoneActions.Count} {Table.IsDialogWithNextButtonActive}";
            waited = now == last ? waited + 1 : 0;
            last = now;
            Assert.True(waited < LongestWait, $"The tutorial stands still in round {Game.RoundNumber}: {State}, {Game.GetFirstExpected()}");
        }
        Assert.Empty(Errors);
    }

    /// <summary>Until a dialog has been read, nothing else is done, and the button of a gamepad that confirms turns the page.</summary>
    void ReadOn()
    {
        var done = Game.Timeline.DoneActions.Count;
        Assert.Null(Views.RollDicesView.Owner.GetInChildren<KeyCap>());
        Views.RollDicesView.Tell("EventClicked");
        Views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");
        Table.OnControllerButtonDown(ActionType.Back);
        Assert.Equal((done, true), (Game.Timeline.DoneActions.Count, Table.IsDialogWithNextButtonActive));
        Table.OnControllerButtonDown(ActionType.Confirm);
    }

    /// <summary>Everything that can be touched, also where it makes no sense.</summary>
    List<Action> FindAttempts()
    {
        var hand = new TellingHand(Table, Views);
        var dices = Game.AdventurerManager.GetAllDices().ToList();
        var cards = Game.AdventurerManager.Adventurers.SelectMany(adventurer => adventurer.EquippedAbilityCards).ToList();
        var creatures = Game.CreatureLineHolder.Cards.OfType<CreatureCard>().Where(card => card.IsRevealed).ToList();
        return
        [
            .. dices.Select(dice => (Action)(() => hand.Click(dice))),
            .. cards.Select(card => (Action)(() => hand.Click(card))),
            .. cards.Select(card => (Action)(() => hand.ClickToExhaust(card))),
            .. creatures.Select(card => (Action)(() => hand.Click(card))),
            .. Game.AdventurerManager.Adventurers.Select(adventurer => (Action)(() =>
            {
                hand.Click(adventurer);
                hand.Confirm();
            })),
            .. dices.SelectMany(dice => creatures.Select(card => (Action)(() => hand.Drop(dice, card)))),
            .. dices.SelectMany(dice => cards.Select(card => (Action)(() => hand.Drop(dice, card)))),
            .. dices.SelectMany(dice => Game.AdventurerManager.Adventurers.Select(adventurer => (Action)(() => hand.DropOnCampAbility(dice, adventurer)))),
            hand.Confirm,
        ];
    }
}

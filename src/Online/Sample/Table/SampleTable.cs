/*
 * Shows the whole table and offers the local player's choices, without changing the game. Show
 * redraws heading and seats from the model, while the words and buttons below belong to the
 * current state, which calls one of the asking methods. Each of these begins with Say, which
 * clears the old buttons, then adds its own and puts the focus on them. The choices go back to the
 * caller through the actions it passed in.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>What is seen of a game: the players with their wood and dice, and below them what the player can do.</summary>
public sealed class SampleTable : ViewControllersManager_core
{
    const float SeatWidth = 270, SeatGap = 22, SeatTop = 120;

    static readonly Vector2 woodSize = new(210, 196);

    /// <summary>
    /// Build makes these once. Seats and choices are only containers, emptied and filled again, so
    /// nothing should hold on to what lies in them.
    /// </summary>
    SceneObject _stage = null!, _seats = null!, _choices = null!;
    Label _title = null!, _words = null!;

    /// <summary>The throws that were seen already don't tumble again.</summary>
    readonly Dictionary<int, string> _shown = [];

    /// <summary>Of people, by the player's id in the game.</summary>
    public Dictionary<int, string> Portraits { get; set; } = [];

    /// <summary>What the others call a player.</summary>
    public Func<SamplePlayer, string> NameOf { get; set; } = hand => hand.Name;

    public static SampleTable Build(SceneObject stage)
    {
        Ui.Picture(stage, "MenuAtlas/bg_difficulty_normal", keepAspect: false);
        var table = stage.Add<SampleTable>();
        table._stage = stage;
        table._title = MenuLook.Bold(Ui.Node(stage, "Heading").OnPlate("Panel").At(460, 30, 360, 62), "", 32, TextAlign.Centre, roughness: 1)
            .Shrinking(18).At(20, 8, 320, 46);
        table._seats = Ui.Node(stage, "Seats");
        // Players' names appear in these words, so markup is off here too.
        table._words = Ui.Text(Ui.Node(stage, "Words").OnPlate("Panel").At(270, 426, 740, 54), "",
            new TextStyle { Size = 24, Alignment = TextAlign.Centre, Rich = false }).Shrinking(16).At(20, 9, 700, 34);
        table._choices = Ui.Node(stage, "Choices");
        return table;
    }

    public void Show(SampleGameModel game)
    {
        _title.Words = game.IsOver ? Texts.Kindling.End : Texts.Kindling.Round(game.CurrentRoundNumber, SampleGameModel.LastRound);
        _seats.Empty();
        // Centres the seats, with no gap after the last. Four seats take 4 * 292 - 22 = 1146.
        var left = (Ui.Reference.X - game.Players.Count * (SeatWidth + SeatGap) + SeatGap) / 2;
        foreach (var hand in game.Hands)
        {
            // Compared before the new history is stored below. A redraw for another reason, such
            // as a changed name, finds the same history and leaves the dice lying.
            var isNew = _shown.GetValueOrDefault(hand.Id) != hand.History;
            // Computer players, and people without an entry, get a face from their name instead.
            // It is the name in the game and not the displayed one, so masking a name doesn't
            // change the face.
            var portrait = hand.PlayerType.IsAI() ? null : Portraits.GetValueOrDefault(hand.Id);
            // The player's id is also the column, so the row is centred only if ids run from 0
            // without gaps.
            SampleSeat.Build(_seats, game, hand, NameOf(hand), portrait ?? Faces.PortraitOf(hand.Name), isNew)
                .At(left + hand.Id * (SeatWidth + SeatGap), SeatTop, SeatWidth, SampleSeat.Height);
            _shown[hand.Id] = hand.History;
        }
    }

    /// <summary>
    /// Removes the old choices together with the old words, so it must come before new buttons are
    /// added.
    /// </summary>
    public void Say(Text words)
    {
        _choices.Empty();
        _words.Words = words;
    }

    public void AskForWood(Action<Wood> choose)
    {
        Say(Texts.Kindling.Choose);
        var left = (Ui.Reference.X - 3 * woodSize.X - 2 * SeatGap) / 2;
        foreach (var wood in new[] { Wood.Twig, Wood.Branch, Wood.Log })
        {
            // The enum value decides the column here and the number of dice signs below, so the
            // order and values of the woods matter to the layout.
            var card = Ui.Button(_choices, "", () => choose(wood), PlateSet.Paper, height: woodSize.Y)
                .At(left + ((int)wood - 1) * (woodSize.X + SeatGap), 492, woodSize.X, woodSize.Y);
            // The button's own layout group is switched off so that picture, name and dice stay
            // where they are placed.
            card.Owner.Get<HorizontalGroup>()!.Enabled = false;
            Ui.Picture(card.Owner, SampleSeat.PictureOf(wood)).At(20, 24, woodSize.X - 40, 80);
            var name = MenuLook.Bold(card.Owner, SampleSeat.NameOf(wood), 24, TextAlign.Centre).At(10, 102, woodSize.X - 20, 32);
            name.Colour = Colours.Ink;
            for (var die = 0; die < (int)wood; die++)
                Ui.Sign(card.Owner, "Dice", Colours.Ink, 22).At(woodSize.X / 2 - (int)wood * 13 + die * 26, 134, 22, 22);
        }
        FocusOnChoices();
    }

    public void OfferToChooseAgain(Action choose)
    {
        Say(Texts.Kindling.OthersChoose);
        Ui.Button(_choices, Texts.Kindling.ChooseAgain, choose, PlateSet.Paper, height: 56).At(500, 534, 280, 56);
        FocusOnChoices();
    }

    public void AskForThrow(Action roll)
    {
        Say(Texts.Kindling.YourTurn);
        Ui.Button(_choices, Texts.Kindling.Throw, roll, PlateSet.Amber, "Dice", 64).At(520, 530, 240, 64);
        FocusOnChoices();
    }

    public void ShowEnd(SampleGameModel game, SampleHonours honours, Action leave)
    {
        // Players who share the first place are all named.
        var winners = game.Hands.Where(hand => game.PlaceOf(hand) == 1).Select(NameOf);
        Say(Texts.Kindling.Winner(string.Join(", ", winners)));
        const float LineHeight = 36;
        // One line for the totals and one for each new honour. Two honours give 20 + 36 * 3 = 128,
        // and the button below moves down to 630.
        var height = 20 + LineHeight * (1 + honours.New.Count);
        var panel = Ui.Node(_choices, "Honours").OnPlate("Panel").At(270, 492, 740, height);
        Ui.Text(panel, Texts.Kindling.Total(honours.Total(Statistic.Embers), honours.Total(Statistic.GamesWon)), 20, TextAlign.Centre)
            .Shrinking(14).At(20, 12, 700, 30);
        foreach (var (i, honour) in honours.New.Index())
            MenuLook.Bold(panel, Texts.Kindling.NewHonour(honour == Honour.Blaze ? Texts.Kindling.Blaze : Texts.Kindling.FireKeeper), 22, TextAlign.Centre)
                .Shrinking(14).At(20, 10 + (i + 1) * LineHeight, 700, 32).Colour = Colours.Amber;
        Ui.Button(_choices, Texts.Kindling.Leave, leave, PlateSet.Amber, "ic_next", 56).At(500, 492 + height + 10, 280, 56);
        FocusOnChoices();
    }

    /// <summary>Keyboard and gamepad begin at the first choice, unless the player is busy above the table.</summary>
    void FocusOnChoices()
    {
        Focus.AddTo(_stage);
        EnterChoices();
    }

    /// <summary>Something may have lain over the table when it asked.</summary>
    protected override void OnUpdate()
    {
        // Also true when nothing is selected at all, for instance after the selected button was
        // removed with the old choices.
        if (RewiredMovraInputManager.Instance.CurrentSelectedComponent is not { Owner.ActiveInHierarchy: true })
            EnterChoices();
    }

    void EnterChoices()
    {
        var manager = RewiredMovraInputManager.Instance;
        // With mouse or touch nothing is preselected, and while a window above takes the buttons
        // the focus stays there. Without any choices there is nothing to enter.
        if (manager.CurrentControllType != ControllType.MOUSE_OR_TOUCH && manager.CanControllerButtonsBeProceededInWindows())
            _choices.GetInChildren<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true);
    }
}

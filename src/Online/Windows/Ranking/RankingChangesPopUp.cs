/*
 * Shows the result of a ranked game as one row per player and reports how the local player wants
 * to go on. Register has to run before the popup is asked for, as it ties Build to the template's
 * path. Show then reads its parameters, empties and refills the rows and opens the window. Each
 * button, confirm and cancel included, ends in Choose, which runs the window's own confirmation
 * and passes one option to the handler given to Show.
 */
using Movra.ControllersAndViews.Views.Popups;
using Movra.Core.ControllersAndViews.Popup;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>The players of a ranked game in the order of the ranking, with what they won and lost.</summary>
public sealed class RankingChangesPopUp : PopUpWithRankingChanges_core
{
    const float Width = 640, RowHeight = 56, RowGap = 16, LeastGap = 4, RowsHeight = 430, ButtonHeight = 46, CountingTime = 0.6f;

    SceneObject _rows = null!;
    Label _reason = null!;
    /// <summary>
    /// Does nothing until Show sets the handler, so Choose needs no null check.
    /// </summary>
    OnContinuationOptionChosenHandler _goOn = _ => { };

    public static void Register() => Templates.Register(pathToPopUpPrefabs + Template, Build);

    static SceneObject Build()
    {
        var place = new SceneObject("Ranking", flat: true);
        place.Rect.Fill();
        var shade = Ui.Node(place, "Shade");
        shade.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.6f));
        var panel = Ui.Node(place, "Panel");
        var window = Ui.Window(panel, MenuLook.InCapitals(Texts.Online.Ranking), Width);
        place.Add<RankingChangesPopUp>(it =>
        {
            (it.background, it.bakcgroundClickDetector, it.mainWindowTransform) = (shade, shade.Add<UIOnClickEventDetector>(), panel.Transform);
            it._reason = Ui.Text(window, "", 20, TextAlign.Centre).Shrinking(15);
            it._rows = Ui.Column(window, "Players");
            var buttons = Ui.Row(window, "Buttons", spacing: 18, new Padding(0, 0, 8, 0));
            Ui.Button(buttons, Texts.Core.Abandon, () => it.Choose(ContinuationOption.Abandon), PlateSet.Outline, height: ButtonHeight).Owner.Growing();
            Ui.Button(buttons, Texts.Game.MainMenu, () => it.Choose(ContinuationOption.GoToMainMenu), height: ButtonHeight).Owner.Growing();
            // Gets no click handler here, unlike the two others. Its answer comes through
            // OnConfirmButtonClicked.
            it.ConfirmButton = Ui.Button(buttons, Texts.Core.Continue, plates: PlateSet.Amber, height: ButtonHeight);
            it.ConfirmButton.Owner.Growing();
        });
        Focus.AddTo(window);
        return place;
    }

    /// <summary>Changes and players go by the player's id in the game.</summary>
    public override void Show(IReadOnlyDictionary<string, object> parameters, OnCloseWindowWithConfirmOptionHandler? onAnswered = null,
        OnCloseWindowOptionHandler? onClosed = null)
    {
        // Changes, players and the handler must be present with these types, or the casts and
        // lookups throw. The reason and the local player's id may be missing: the text is then the
        // general one, and no row is marked as the player's own.
        var changes = (IReadOnlyDictionary<int, IPlayerLeaderboardScoringChange_core>)parameters[RankedChangesDictParamKey];
        var players = (IReadOnlyDictionary<int, IActorData_core>)parameters[ActorDatasDictParamKey];
        _goOn = ((IRankedChangesContinuationHandler_core)parameters[ContinuationHandlerParamKey]).OnContinuationOptionChosen;
        _reason.Words = parameters.GetValueOrDefault(ChangesReasonParamKey) switch
        {
            GameResultCreationReason.ActorKicked => Texts.Online.Ranking_OutOfTime,
            GameResultCreationReason.ActorAbandonGame => Texts.Online.Ranking_Left,
            _ => Texts.Online.Ranking_Over,
        };
        // Rows of an earlier showing would otherwise stay above the new ones.
        _rows.Empty();
        // However many have played, the buttons below stay on the screen.
        var step = MathF.Min(RowHeight + RowGap, RowsHeight / changes.Count);
        // Four players get a step of 72: rows of 56 with gaps of 16. Ten get 430 / 10 = 43: rows
        // of 39 with the least gap of 4, which makes 426 in all. No changes give an infinite
        // quotient, and the minimum falls back to 72.
        var height = MathF.Min(RowHeight, step - LeastGap);
        _rows.Get<VerticalGroup>()!.Spacing = step - height;
        // Best rank first. A change whose player isn't among the actors gets no row, though it
        // counted for the row height.
        foreach (var (id, change) in changes.OrderBy(change => change.Value.GetRankAfterGame()))
            if (players.TryGetValue(id, out var player))
                AddRow(player, change, height, isOwn: player.ActorID.Equals(parameters.GetValueOrDefault(LocalPlayerIDActorIDParamKey)));
        // Added before the window opens, so that no answer is missed.
        OnCloseWindowWithConfirmOption += onAnswered;
        OnClose += onClosed;
        showWindow(defaultAnchorPosition);
    }

    public override void OnConfirmButtonClicked() => Choose(ContinuationOption.Continue);
    /// <summary>
    /// Cancelling can't take the game's result back, so it counts as going on, too.
    /// </summary>
    public override void OnCancelButtonClicked() => Choose(ContinuationOption.Continue);

    void Choose(ContinuationOption option)
    {
        // A second click while the window closes must not send another option.
        if (IsClosing)
            return;
        // Calls the base method on purpose: the override in this class calls Choose and would
        // recurse without end. The handler hears the option after that.
        base.OnConfirmButtonClicked();
        _goOn(option);
    }

    void AddRow(IActorData_core player, IPlayerLeaderboardScoringChange_core change, float height, bool isOwn)
    {
        var name = PlayerText.Tidy(player.ActorName, PlayerText.LongestName);
        var row = Ui.Row(_rows, name, spacing: 14, new Padding(14, 18, 0, 0)).Sized(height: height).OnPlate(isOwn ? "ItemChosen" : "Item");
        MenuLook.Bold(row, $"{change.GetRankAfterGame()}.", 22, TextAlign.Right).Owner.Sized(width: 44);
        // Each step may be null outside a room. The portrait is then chosen by the name instead of
        // the user id.
        var userId = Services.Get<ISystemsProvider_core>()?.RoomSystem?.ActorsSystem?.GetUserNakamaIdForActorId(player.ActorID);
        Ui.Portrait(row, Faces.PortraitOf(string.IsNullOrEmpty(userId) ? name : userId), 42);
        Ui.Text(row, name, new TextStyle { Size = 21, Rich = false }).Shrinking(14, wrap: true)
            .Owner.Growing().Sized(height: height - 12);
        var (after, gained) = (change.GetScoreAfterGame(), change.GetDeltaScore());
        var points = MenuLook.Bold(row, "", 22, TextAlign.Right);
        points.Owner.Sized(width: 70);
        // Counts from the score before the game to the one after it. With 1215 after a gain of 15
        // it runs from 1200 to 1215, rounded at each step to whole points.
        Tween.Value(after - gained, after, CountingTime, score => points.Text = $"{MathF.Round(score)}", points).Ease(Eases.OutCubic);
        // The sign is written by hand: -12 becomes a true minus sign and 12, and zero reads +0.
        // Zero shares the dull colour with losses.
        var difference = MenuLook.Bold(row, gained < 0 ? $"−{-gained}" : $"+{gained}", 22, TextAlign.Right);
        difference.Colour = gained > 0 ? Colours.Amber : Colours.OffText;
        difference.Owner.Sized(width: 56);
    }
}

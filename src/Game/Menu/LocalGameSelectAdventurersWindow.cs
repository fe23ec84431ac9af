/*
 * Lets the player choose a party of four from the adventurer cards, look at their details and pass
 * the result to the summary window. The state is _selectedAdventurers, with null for an empty
 * place, and highlightedAdventurer, the card that keys and details refer to. Handlers for clicks,
 * buttons and controllers change these two and then call Refresh, which brings cards, places,
 * note, camp and buttons into line. The selection and the details share one window and take turns
 * being active. On confirming, empty places are filled by chance.
 */
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;
using static Movra.Game.MainMenuConst;

namespace Movra.Game;

/// <summary>Four of the six adventurers make the party. Chance fills the places that stay empty.</summary>
public sealed class LocalGameSelectAdventurersWindow : MainMenuWindowTemplate
{
    const int PartySize = 4;

    readonly List<AdventurerCardToSelectView> _adventurersViewList = [];
    readonly List<SelectedAdventurerCard> _selectedAdventurersViews = [];
    /// <summary>
    /// The index is the place in the party and matches _selectedAdventurersViews. Taking somebody
    /// out leaves a gap; the others don't move up.
    /// </summary>
    readonly AdventurerVisualData?[] _selectedAdventurers = new AdventurerVisualData?[PartySize];
    readonly AbilityCardVisualDataSet _abilityCardVisualDataSet = new();
    SceneObject _selectionViewContainer = null!;
    AdventurersDetailsViewRelay _adventurerDetailsView = null!;
    Label _adventurerDescription = null!;
    SceneObject _randomNote = null!;
    /// <summary>
    /// Null until a card is clicked or a key or controller needs a starting point.
    /// </summary>
    AdventurerCardToSelectView? highlightedAdventurer;
    MenuCamp? _camp;

    static IReadOnlyList<AdventurerData> Everybody => GameData.Regular.AdventurerDataSet.Set;

    public static LocalGameSelectAdventurersWindow Build(SceneObject stage, MenuCamp? camp = null)
    {
        const float width = 1200, height = 692, left = 44, card = 174, gap = 13.6f, slotWidth = 266, slotHeight = 100;
        var place = MenuLook.Sheet(stage, "Party");
        var window = MenuLook.Window(place, Texts.MainMenu.Party, 40, 14, width, height);
        var team = place.Add<LocalGameSelectAdventurersWindow>();
        team._camp = camp;
        var selection = team._selectionViewContainer = Ui.Node(window, "Everybody");
        var looks = new AdventurersVisualDataSet();
        // Cards stand 187.6 apart. The sixth starts at 982 and ends at 1156, which is just the
        // right margin of 44, so a seventh wouldn't fit.
        for (var i = 0; i < Everybody.Count; i++)
        {
            var view = AdventurerCardToSelectView.Build(selection, left + i * (card + gap), 118, card, canBeChosen: true);
            view.Setup(looks.GetAdventurerVisualDataByModelId(Everybody[i].Id));
            team._adventurersViewList.Add(view);
        }
        team._adventurerDescription = Ui.Text(selection, "", 21, TextAlign.Centre).Shrinking(15, wrap: true).At(left, 404, width - 2 * left, 40);
        // The four places fill the same width as the cards: the last starts at 890 and ends at
        // 1156.
        for (var i = 0; i < PartySize; i++)
            team._selectedAdventurersViews.Add(SelectedAdventurerCard.Build(selection, left + i * (slotWidth + 16), 456, slotWidth, slotHeight));
        team._randomNote = Ui.Text(selection, Texts.MainMenu.Party_Random, 19, TextAlign.Centre).Shrinking(14, wrap: true)
            .At(left + 236, 600, width - 2 * left - 532, 50).Owner;
        // Confirming works with empty places as well. The plate is amber only when all four are
        // filled, and it is asked for through a callback because the party changes after Build.
        team.confirmButton = MenuLook.NextButton(selection, Texts.Core.Confirm, width - left - 280, height - 92,
            plates: () => Array.TrueForAll(team._selectedAdventurers, data => data != null) ? PlateSet.Amber : PlateSet.Paper);

        team._adventurerDetailsView = AdventurersDetailsViewRelay.Build(window, width);
        // Back button and details hang on the window, not on the selection, so they remain when
        // the selection is hidden.
        team.backButton = MenuLook.BackButton(window, left, height - 92);
        return team;
    }

    bool AreDetailsOpen => _adventurerDetailsView.IsEnabled;

    public override void OnBackButtonClicked()
    {
        // The same button first closes the details and leaves the window only from the selection.
        if (AreDetailsOpen)
            HideDetails();
        else
            mainMenuNavigator!.SwitchToWindow(MainMenuNavigator.WindowType.LocalGameSettings, this, null);
    }

    public override void OnConfirmButtonClicked()
    {
        List<AdventurerData> party = [];
        // The party keeps the order of the places. Those picked so far are passed along, so that
        // two empty places can't draw the same adventurer.
        foreach (var chosen in _selectedAdventurers)
            party.Add(chosen == null ? GetRandomAdventurer(party) : Everybody.First(data => data.Id == chosen.ModelDataId));
        // Difficulty and firewood are only handed on, so this window must have been shown with
        // both parameters.
        mainMenuNavigator!.SwitchToWindow(MainMenuNavigator.WindowType.LocalGameSummary, this, new Dictionary<string, object>
        {
            [DIFFICULTY_LEVEL_PARAM_NAME] = showParameters![DIFFICULTY_LEVEL_PARAM_NAME],
            [FIREWOOD_LEVEL_PARAM_NAME] = showParameters[FIREWOOD_LEVEL_PARAM_NAME],
            [SELECTED_ADVENTURERS_PARAM_NAME] = party,
        });
    }

    public void SelectPreviousAdventurer() => SwitchDetailsTo(Neighbour(-1));
    public void SelectNextAdventurer() => SwitchDetailsTo(Neighbour(1));

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var view in _adventurersViewList)
        {
            view.OnClick += OnAdventurerClick;
            view.OnSelect += OnAdventurerSelect;
            view.OnDetailsButtonClick += OnAdventurerDetailsClick;
        }
        foreach (var view in _selectedAdventurersViews)
            view.OnClick += OnSelectedAdventurerClick;
        // The highlighted card can't be null here, because the details are opened only by
        // OnAdventurerDetailsClick, which sets it first.
        _adventurerDetailsView.OnAddToTeamRequest += () => OnAdventurerSelect(highlightedAdventurer!);
        _adventurerDetailsView.OnPreviousAdventurerRequested += SelectPreviousAdventurer;
        _adventurerDetailsView.OnNextAdventurerRequested += SelectNextAdventurer;
        Refresh();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Opening the window again starts from the selection, even if it was left with the details
        // open.
        if (AreDetailsOpen)
            HideDetails();
        // With mouse or touch nothing is highlighted in advance; keys and controllers need a card
        // to start from.
        if (RewiredMovraInputManager.Instance.CurrentControllType == ControllType.MOUSE_OR_TOUCH)
            return;
        highlightedAdventurer ??= _adventurersViewList[0];
        Refresh();
    }

    protected override void HideStart()
    {
        _adventurersViewList.ForEach(view => view.DisableHighlights());
        _adventurerDetailsView.EnableCardHighlights(false);
    }

    protected override void ShowStart(float duration)
    {
        _adventurersViewList.ForEach(view => view.EnableHighlights());
        _adventurerDetailsView.EnableCardHighlights(true);
    }

    protected override void onControllerButtonDown(ActionType button, int controllerId)
    {
        base.onControllerButtonDown(button, controllerId);
        if (!HearsController)
            return;
        switch (button)
        {
            case ActionType.PrevTab or ActionType.NavigationLeft:
                SelectPreviousAdventurer();
                break;
            case ActionType.NextTab or ActionType.NavigationRight:
                SelectNextAdventurer();
                break;
            case ActionType.NavigationUp when highlightedAdventurer != null:
                OnAdventurerDetailsClick(highlightedAdventurer);
                break;
            case ActionType.SpecialAction02 when highlightedAdventurer != null:
                Remove(highlightedAdventurer.AdventurerVisualData);
                break;
        }
    }

    void OnAdventurerClick(AdventurerCardToSelectView view)
    {
        highlightedAdventurer = view;
        Refresh();
    }

    /// <summary>Takes the first empty place, or the last one when there is none.</summary>
    void OnAdventurerSelect(AdventurerCardToSelectView view)
    {
        if (_selectedAdventurers.Contains(view.AdventurerVisualData))
            return;
        // With a full party the newcomer replaces whoever is in the fourth place.
        var place = NextPlace ?? PartySize - 1;
        _selectedAdventurers[place] = view.AdventurerVisualData;
        Refresh();
        // Comes after Refresh, which has put the adventurer into this place, so that the right
        // card arrives.
        _selectedAdventurersViews[place].ArriveFrom(view);
    }

    void OnSelectedAdventurerClick(SelectedAdventurerCard view) => Remove(view.AdventurerVisualData);

    void OnAdventurerDetailsClick(AdventurerCardToSelectView view)
    {
        // Set before ShowDetails, which takes the adventurer from it.
        highlightedAdventurer = view;
        ShowDetails();
        _selectionViewContainer.SetActive(false);
        _adventurerDetailsView.SetActive(true);
    }

    void HideDetails()
    {
        _selectionViewContainer.SetActive(true);
        _adventurerDetailsView.SetActive(false);
        Refresh();
        // Last, when the cards are active again and Refresh has marked the right one.
        FocusHighlighted();
    }

    void SwitchDetailsTo(int index)
    {
        highlightedAdventurer = _adventurersViewList[index];
        Refresh();
        if (AreDetailsOpen)
            ShowDetails();
        else
            FocusHighlighted();
    }

    void FocusHighlighted()
    {
        if (RewiredMovraInputManager.Instance.CurrentControllType != ControllType.MOUSE_OR_TOUCH)
            highlightedAdventurer?.SelectableComponentUI.Enter(NavigationDirection.INVALID, true);
    }

    void ShowDetails()
    {
        var adventurer = highlightedAdventurer!.AdventurerVisualData!;
        // Somebody who is already in the party can be looked at but not added.
        _adventurerDetailsView.Setup(adventurer, _abilityCardVisualDataSet, !_selectedAdventurers.Contains(adventurer));
    }

    void Remove(AdventurerVisualData? adventurer)
    {
        // Looking for null would find an empty place, so the test for null below is needed as
        // well. A click on an empty place ends there without any change.
        var place = Array.IndexOf(_selectedAdventurers, adventurer);
        if (adventurer == null || place < 0)
            return;
        _selectedAdventurers[place] = null;
        Refresh();
        // An empty place can't have the focus.
        FocusHighlighted();
    }

    /// <summary>
    /// The first gap counts, not the end of the party: with places 0 and 2 taken, it is 1. It is
    /// null when all are taken.
    /// </summary>
    int? NextPlace => Array.IndexOf(_selectedAdventurers, null) is >= 0 and var place ? place : null;

    int Neighbour(int step)
    {
        var count = _adventurersViewList.Count;
        // Without a highlight, a step forward lands on the first card (-1 + 1 = 0) and a step back
        // on the last. Adding the count keeps the sum from going below zero: of six cards, 0 - 1 +
        // 6 gives 5.
        var here = highlightedAdventurer == null ? (step > 0 ? -1 : 0) : _adventurersViewList.IndexOf(highlightedAdventurer);
        return (here + step + count) % count;
    }

    /// <summary>Somebody who is neither in the list nor in the party.</summary>
    AdventurerData GetRandomAdventurer(List<AdventurerData> chosen)
    {
        // Checks the places as well as the list, because somebody chosen for a later place isn't
        // in the list yet. At most three others are taken when a place is empty, so with six
        // adventurers there is somebody left to draw.
        var free = Everybody.Where(data => !chosen.Contains(data) && !Array.Exists(_selectedAdventurers, other => other?.ModelDataId == data.Id));
        return Random.Shared.GetItems(free.ToArray(), 1)[0];
    }

    void Refresh()
    {
        foreach (var view in _adventurersViewList)
        {
            var (isHighlighted, isChosen) = (view == highlightedAdventurer, _selectedAdventurers.Contains(view.AdventurerVisualData));
            // Only a real change is passed on, so a Refresh for another reason doesn't start the
            // animation again.
            if (view.IsHighlighted != isHighlighted)
                view.SetHighlight(isHighlighted, animated: true);
            // Offered only on the highlighted card, and only while its adventurer isn't in the
            // party. While the window is hidden, it changes without animation.
            view.SetAddButton(isHighlighted && !isChosen, animated: Owner.ActiveInHierarchy);
            view.SetAvailableToSelect(!isChosen);
        }
        _adventurerDescription.Words = highlightedAdventurer?.AdventurerVisualData is { } data
            ? Texts.Game.NamedValue((Text)$"<b><color={ColorsHelper.HighlightColorHEX}>{data.LocalizedName}</color></b>", data.LocalizedDescription)
            : "";
        for (var i = 0; i < PartySize; i++)
        {
            _selectedAdventurersViews[i].SetAdventurer(_selectedAdventurers[i]);
            _selectedAdventurersViews[i].IsNext = i == NextPlace;
        }
        _randomNote.SetActive(NextPlace != null);
        // OfType leaves out the empty places, so the camp gets only the names of those chosen.
        _camp?.Seat(_selectedAdventurers.OfType<AdventurerVisualData>().Select(data => data.Name));
        // The plate depends on how many places are filled, so it has to be asked for again after
        // each change.
        confirmButton!.RefreshState(instant: true);
        // The details may be open while somebody is added, and their button has to follow. Before
        // the first Setup there is no current adventurer and nothing to update.
        if (_adventurerDetailsView.CurrentAdventurer is { } current)
            _adventurerDetailsView.SetAddToTeamButton(!_selectedAdventurers.Contains(current));
    }
}

using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View.CreatureCards;
using Movra.Logic.Cards;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>All bosses that may come, in a row. The player chooses one.</summary>
public sealed class SelectDurodadodiView : Component
{
    /// <summary>Five bosses fit into the window.</summary>
    const float CardWidth = 210, Gap = 20, RoomForRays = 40;
    const float PixelsOfTheRow = 800;

    AdversityCardView? _selectedCard;
    readonly List<AdversityCardView> _creatureCardViews = [];

    public SceneObject View { get; set; } = null!;
    public ScrollView ScrollView { get; set; } = null!;

    public AdversityCardId SelectedCreatureCardId => _selectedCard?.Card?.Id ?? AdversityCardId.NoId;

    IEnumerable<AdversityCardView> ShownViews => _creatureCardViews.Where(view => view.Place.Parent!.Owner.ActiveSelf);

    public static SelectDurodadodiView Build(SceneObject parent)
    {
        const float ink = 0.86f, margin = 20, height = CardWidth * 1.4f + 2 * RoomForRays;
        var window = Ui.Node(parent, "Bosses");
        var view = Ui.Node(window, "View");
        view.Add<Image>(ground => ground.Colour = Colours.Ink with { W = ink });
        var area = Ui.Node(view, "Row");
        area.Rect.Fill(0, 0.5f, 1, 0.5f, margin, -height / 2, margin, -height / 2);
        area.Add<RectMask>();
        area.Add<Image>(image => image.Colour = Colours.Clear); // the wheel also works between the cards
        // The first card lies at the right end.
        var row = Ui.Row(area, "Cards", spacing: Gap, new Padding(RoomForRays)).Fitted(vertical: Fit.Unconstrained);
        row.Get<HorizontalGroup>()!.Reverse = true;
        row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
        row.Rect.Fill(0.5f, 0, 0.5f, 1, 0, 0, 0, 0);
        var scrolling = area.Add<ScrollView>(it =>
            (it.Content, it.Horizontal, it.Vertical, it.Movement) = (row.Rect, true, false, ScrollMovement.Clamped));
        view.SetActive(false);
        return window.Add<SelectDurodadodiView>(it => (it.View, it.ScrollView) = (view, scrolling));
    }

    public void Initialize(CreatureCardVisualDataSet creatureCardVisualDataSet, IReadOnlyList<IAdversityCard> creatureCards)
    {
        foreach (var creature in creatureCards.OfType<CreatureCard>().Where(creature => creature.IsDurodadodi))
        {
            var view = BuildCard();
            _creatureCardViews.Add(view);
            view.EventAdversityCardDrag += OnCardDrag;
            view.Initialize(creature, creatureCardVisualDataSet);
            view.IsLookedAt = true;
            view.EventSelectedAdversityCard += clicked =>
            {
                FxSingleton_core.Instance.PlayFx("SOUND_CLICK");
                Select(clicked);
            };
        }
    }

    public void TryOpen(IReadOnlyList<CreatureCard> cards)
    {
        if (View.ActiveSelf)
            return;
        foreach (var view in _creatureCardViews)
            view.Place.Parent!.Owner.SetActive(cards.Contains(view.Card));
        View.SetActive(true);
    }

    /// <summary>For a new question. Whoever only looks around finds the boss still chosen.</summary>
    public void Deselect() => Select(null);

    public void TryClose() => View.SetActive(false);

    public void SelectCardWithFocus()
    {
        if (CardWithFocus() is { } focused)
            Select(focused);
    }

    /// <summary>Whoever comes back to a card stays there.</summary>
    public void EnterFirstSelectableComponentUI()
    {
        if (CardWithFocus() == null)
            ShownViews.LastOrDefault()?.SelectableComponentUI.Enter(NavigationDirection.INVALID, animating: true);
    }

    public void RefreshSelectableComponentUIs()
    {
        SelectableComponentUI? previous = null;
        foreach (var view in ShownViews)
        {
            view.SelectableComponentUI.SetSelectableInDirection(NavigationDirection.RIGHT, previous);
            previous?.SetSelectableInDirection(NavigationDirection.LEFT, view.SelectableComponentUI);
            previous = view.SelectableComponentUI;
        }
    }

    /// <summary>Brings the card with the focus into sight.</summary>
    protected override void OnUpdate()
    {
        const float wayBeyondTheEnds = 1.2f;
        if (!View.ActiveSelf)
            return;
        var input = RewiredMovraInputManager.Instance;
        if (input.CurrentControllType == ControllType.MOUSE_OR_TOUCH || !input.CanControllerButtonsBeProceededInWindows())
            return;
        var shown = ShownViews.ToList();
        var position = shown.FindIndex(view => view.SelectableComponentUI.Enabled) + 1;
        if (position == 0 || shown.Count < 2)
            return;
        var target = Math.Clamp((1 - position / (shown.Count - 1f)) * wayBeyondTheEnds, 0, 1);
        var (now, way) = (ScrollView.HorizontalNormalizedPosition, Time.Delta);
        ScrollView.HorizontalNormalizedPosition = now + Math.Clamp(target - now, -way, way);
    }

    AdversityCardView? CardWithFocus() => ShownViews.FirstOrDefault(view => view.SelectableComponentUI.Enabled);

    void Select(AdversityCardView? card)
    {
        _selectedCard = card;
        foreach (var view in _creatureCardViews)
            view.IsSelected = view == card;
    }

    void OnCardDrag(IAdversityCard card, PointerEvent pointer) =>
        ScrollView.HorizontalNormalizedPosition =
            Math.Clamp(ScrollView.HorizontalNormalizedPosition - pointer.Delta.X / PixelsOfTheRow, 0, 1);

    AdversityCardView BuildCard()
    {
        var cell = Ui.Node(ScrollView.Content.Owner, "Boss").Sized(CardWidth, CardWidth * 1.4f);
        var place = Ui.Node(cell, "Place");
        place.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        place.Transform.LocalScale = new Vector3(CardWidth / CardFace.Size.X);
        return AdversityCardView.Build(place, place.Add<CanvasGroup>());
    }
}

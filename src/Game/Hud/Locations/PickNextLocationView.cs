using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The map with the locations that the next night can be spent at.</summary>
public sealed class PickNextLocationView : Component
{
    const int MostCards = 4;
    const float DarkOfPicture = 0.34f, MapWidth = 1200, MapHeight = 584;

    /// <summary>Few cards leave room for the present location at the left. With more the map has a title of its own instead of a hint.</summary>
    internal const int FewCards = 2;
    const float Middle = -4;

    readonly List<LocationCardView> locationCardsViews = [];
    SceneObject _mainView = null!, _title = null!;
    LocationCardView _currentLocationView = null!;
    Image _locationImage = null!;
    LocationsCardsVisualDataSet? _locationsCardsVisualDataSet;
    LocationBackgroundFadeHelper _locationBackgroundFadeHelper = null!;
    bool _isOpen;

    public event Action<LocationCard>? EventLocationCardClicked;

    public LocationCard? SelectedLocationCard
    {
        set
        {
            foreach (var view in locationCardsViews)
                if (value == null)
                    view.RestoreDefaultState();
                else
                    view.IsSelected = view.LocationCardModel == value;
        }
    }

    public static PickNextLocationView Build(SceneObject parent) => Builders.Build(() =>
    {
        var window = Ui.Node(parent, "Next location");
        return window.Add<PickNextLocationView>(it =>
        {
            var (dark, darkGroup) = FullScreenBackground.AddDark(window);
            (it._mainView, var mainGroup) = FullScreenBackground.AddView(window);
            it._locationImage = FullScreenBackground.AddPicture(it._mainView);
            it._locationImage.Colour = new Vector4(DarkOfPicture, DarkOfPicture, DarkOfPicture, 1);
            Ui.Picture(it._mainView, "Board/MapSheet", keepAspect: false).Rect.Place(0.5f, 0.5f, 0, 0, MapWidth, MapHeight);
            it._title = HintView.AddTask(it._mainView, Texts.Hint.SelectNextLocationCardEAD);
            it._currentLocationView = LocationCardView.Build(it._mainView, "Tonight");
            it._currentLocationView.Owner.Add<CanvasGroup>(group => group.BlocksPointer = false);
            // It can't be chosen, and pales into the map without letting it through.
            var veil = Ui.Node(it._currentLocationView.Owner, "Veil");
            veil.Rect.Fill();
            veil.Add<Image>(image => image.Colour = Colours.Paper.Fade(0.28f));
            it.locationCardsViews.AddRange(Enumerable.Range(1, MostCards)
                .Select(number => LocationCardView.Build(it._mainView, $"Location {number}")));
            it._locationBackgroundFadeHelper = new(dark, darkGroup, it._mainView, mainGroup, AnimationConsts.NextLocationFadeInDuration);
        });
    });

    public void Initialize(LocationsCardsVisualDataSet visualData) => _locationsCardsVisualDataSet = visualData;

    public void Setup(LocationCard current, IReadOnlyList<LocationCard>? cards)
    {
        if (cards == null)
            DebugLogger_core.LogError("Locations list is null");
        else if (cards.Count > locationCardsViews.Count)
            DebugLogger_core.LogError("Locations list is too big");
        else if (_locationsCardsVisualDataSet == null)
            DebugLogger_core.LogError("PickNextLocationView not initialized");
        else
            Show(current, cards, _locationsCardsVisualDataSet);
    }

    public void Open()
    {
        if (_isOpen)
            return;
        _isOpen = true;
        _locationBackgroundFadeHelper.Show();
        foreach (var view in locationCardsViews)
            view.OnLocationCardClicked += OnLocationCardClicked;
        locationCardsViews[0].SelectableComponentUI.Enter(NavigationDirection.INVALID, true);
    }

    public void Close()
    {
        if (!_isOpen)
            return;
        _isOpen = false;
        _locationBackgroundFadeHelper.Hide();
        foreach (var view in locationCardsViews)
            view.OnLocationCardClicked -= OnLocationCardClicked;
    }

    public LocationCard? GetLocationCardWithFocus() =>
        locationCardsViews.Find(view => view.SelectableComponentUI.HasFocus())?.LocationCardModel;

    protected override void OnCreated() => FocusLinks.Row([.. locationCardsViews.Select(view => view.SelectableComponentUI)]);

    void Show(LocationCard current, IReadOnlyList<LocationCard> cards, LocationsCardsVisualDataSet visualData)
    {
        _locationImage.Sprite = visualData.GetLocationVisualData(current.Id).Image;
        _title.SetActive(cards.Count > FewCards);
        _currentLocationView.Owner.SetActive(cards.Count <= FewCards);
        _currentLocationView.Setup(current, visualData.GetLocationVisualData(current.Id));
        _currentLocationView.Place(new Vector2(-424, Middle - 20), 204);
        var (width, step, first) = cards.Count switch
        {
            <= FewCards => (304f, 372f, cards.Count == 1 ? 186f : 0),
            3 => (290f, 340f, -340f),
            _ => (250f, 282f, -423f),
        };
        for (var i = 0; i < locationCardsViews.Count; i++)
        {
            var view = locationCardsViews[i];
            view.Owner.SetActive(i < cards.Count);
            if (i >= cards.Count)
                continue;
            view.Setup(cards[i], visualData.GetLocationVisualData(cards[i].Id));
            view.Place(new Vector2(first + i * step, Middle), width);
        }
    }

    void OnLocationCardClicked(LocationCard card) => EventLocationCardClicked?.Invoke(card);
}

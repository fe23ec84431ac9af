using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Shows the location whose rule asks for something now, in the room that the party's cards leave free.</summary>
public sealed class LocationSpecialActionPresenter : Component
{
    Image _image = null!;
    CanvasGroup _canvasGroup = null!;
    LocationsCardsVisualDataSet _locationsCardsVisualDataSet = null!;
    GameplayMasterController? _masterController;
    GameModel? _gameModel;
    FadeHelper? _fadeHelper;
    RectTransform _panel = null!;

    /// <param name="panel">Stands at the left edge; the picture takes the rest.</param>
    public static LocationSpecialActionPresenter Build(SceneObject parent, RectTransform panel) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Location's action");
        place.Rect.Fill(0, 0, 0, GameStatusPresenter.Height);
        place.Add<RectMask>();
        return place.Add<LocationSpecialActionPresenter>(it =>
        {
            it._panel = panel;
            it._image = Ui.Picture(place, "Location/OldMill", keepAspect: false);
            it._image.Owner.Add<OverfitImageInParent>();
            it._canvasGroup = it._image.Owner.Add<CanvasGroup>(group => group.BlocksPointer = false);
        });
    });

    public void Initialize(LocationsCardsVisualDataSet locations, GameplayMasterController? masterController)
    {
        (_locationsCardsVisualDataSet, _masterController) = (locations, masterController);
        _fadeHelper = new FadeHelper(_canvasGroup, _image.Owner, AnimationConsts.ExtraViewFadeDuration);
    }

    public void Deinitialize() { }

    public void OnGameStateChanged(GameModel model)
    {
        _gameModel = model;
        Refresh();
    }

    public void OnShowWorldModeChanged() => Refresh();

    /// <summary>It would cover the other places.</summary>
    public void OnCameraMoved(WorldPositionType position) => Refresh();

    public void Show() => _fadeHelper?.FadeIn();
    public void Hide() => _fadeHelper?.FadeOut();

    protected override void OnLateUpdate() => Rect.Fill(_panel.Width, 0, 0, GameStatusPresenter.Height);

    void Refresh()
    {
        if (_masterController is not { IsDefaultArea: false } && _gameModel?.LocationCardsManager.CurrentLocation is { } location
            && _gameModel.GetFirstExpected() is SelectAdventurerToStealDiceEAD or UpgradeLowestDiceEAD or SwapExhaustedAbilityCardsEAD)
        {
            _image.Sprite = _locationsCardsVisualDataSet.GetLocationVisualData(location.Id).Image;
            Show();
        }
        else
            Hide();
    }
}

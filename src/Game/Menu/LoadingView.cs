using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Shows where the game begins while the table is laid. It stays until the board stands, through the change of scenes.</summary>
public sealed class LoadingView : Component
{
    const float FADE_DURATION = 1, SettlingTime = 0.2f, AwayDuration = 0.25f;
    const int Order = 900;

    readonly LocationsCardsVisualDataSet _locationsCardsVisualDataSet = new();
    CanvasGroup _canvasGroup = null!;
    Image _image = null!;
    Label _name = null!, _creatures = null!, _rule = null!;

    /// <summary>From the moment it is asked for, nothing behind it can be pressed any more.</summary>
    public bool IsBusy => _canvasGroup.BlocksPointer;

    public static LoadingView Build()
    {
        const float strip = 108, margin = 20;
        var screen = Ui.Screen("Loading", Order);
        var view = screen.Add<LoadingView>();
        view._canvasGroup = screen.Add<CanvasGroup>(group => (group.Alpha, group.BlocksPointer, group.Interactable) = (0, false, false));
        Ui.Node(screen, "Ground").Add<Image>(image => image.Colour = Colours.Ink);
        var window = Ui.Node(screen, "Picture");
        window.Add<RectMask>();
        window.Rect.Fill(0, strip - margin, 0, 0);
        view._image = Ui.Picture(window, "Location/DarkWoods_Wide");
        view._image.Owner.Add<OverfitImageInParent>();
        var bar = Ui.Plate(screen, "Panel").Owner;
        bar.Rect.Fill(0, 0, 1, 0, -margin, -margin, -margin, -strip);
        view._name = Ui.Title(bar, "", 46).Shrinking(24).At(76, 20, 500, 64);
        view._name.Alignment = TextAlign.Left;
        Ui.Sign(bar, "Creature", Colours.Light).At(610, 36, 34, 34);
        view._creatures = MenuLook.Bold(bar, "", 30).At(650, 28, 50, 50);
        view._rule = Ui.Text(bar, "", 21).Shrinking(15, wrap: true).At(730, 20, 446, 66);
        return view;
    }

    /// <param name="onShown">Called when the picture covers the window.</param>
    public void Setup(LocationCard location, int night, Action? onShown)
    {
        if (IsBusy)
            return;
        var look = _locationsCardsVisualDataSet.GetLocationVisualData(location.Id);
        _image.Sprite = look.Image;
        _name.Words = MenuLook.InCapitals(look.LocalizedName);
        _rule.Words = look.RuleOn(night);
        // What the way has cost in firewood is already paid, or doesn't count on the first night.
        _creatures.Text = $"{location.CreatureCount}";
        Owner.Persist();
        _canvasGroup.BlocksPointer = true;
        _canvasGroup.FadeTo(1, FADE_DURATION).OnComplete(() => onShown?.Invoke());
        Scenes.SceneLoaded += GoWhenBoardStands;
    }

    protected override void OnDestroyed() => Scenes.SceneLoaded -= GoWhenBoardStands;

    void GoWhenBoardStands(Scene scene)
    {
        if (scene.Name != SceneHelper.GameplaySceneName)
            return;
        Scenes.SceneLoaded -= GoWhenBoardStands;
        // The first frames build what the board shows.
        Routines.After(SettlingTime, () => _canvasGroup.FadeTo(0, AwayDuration).OnComplete(Owner.Destroy));
    }
}

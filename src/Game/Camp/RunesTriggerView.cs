using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The button that wakes the runes once two or three dice lie on them.</summary>
public sealed class RunesTriggerView : Component
{
    const float FadeTime = 0.5f;

    SceneObject _view = null!, _glow = null!;
    CanvasGroup _canvasGroup = null!;
    Button _button = null!;
    FadeHelper? _fadeHelperInstance;
    [Inject(Optional = true)] readonly ICameraService? _cameraService = null;
    bool _isWanted;

    public event Action? EventRunesTriggered;

    public bool IsActive
    {
        get => _button.Interactable;
        set
        {
            _glow.SetActive(value);
            _button.Interactable = value;
        }
    }

    FadeHelper FadeHelper => _fadeHelperInstance ??= new FadeHelper(_canvasGroup, _view, FadeTime);

    public static RunesTriggerView Build(SceneObject parent) => Builders.Build(() =>
    {
        var place = Ui.Node(parent, "Runes trigger");
        place.Rect.Place(0.5f, 0, 144, 72, 260, 58);
        return place.Add<RunesTriggerView>(it =>
        {
            it._view = Ui.Node(place, "View");
            it._canvasGroup = it._view.Add<CanvasGroup>();
            it._button = Ui.Button(it._view, Texts.Game.WakeRunes, it.OnRunesTriggered, PlateSet.Amber, height: 58);
            it._glow = Ui.Rays(it._button.Owner);
            GamepadButtonIcon.Build(it._view, ActionType.Next, alwaysVisible: true, height: 0);
            it._view.SetActive(false);
        });
    });

    /// <summary>As soon as the camera is at the runes.</summary>
    public void Show() => _isWanted = true;

    public void Hide()
    {
        _isWanted = false;
        FadeHelper.FadeOut();
    }

    public void OnRunesTriggered() => EventRunesTriggered?.Invoke();

    protected override void OnUpdate()
    {
        if (_isWanted && _cameraService is not { IsMoving: true })
            FadeHelper.FadeIn();
    }
}

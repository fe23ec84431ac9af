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
            it._view.SetActive(false);
        });
    });

    public void Show() => FadeHelper.FadeIn();
    public void Hide() => FadeHelper.FadeOut();
    public void OnRunesTriggered() => EventRunesTriggered?.Invoke();
}

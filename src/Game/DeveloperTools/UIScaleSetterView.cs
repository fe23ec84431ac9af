using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Game.DebugTools;

/// <summary>Sets how large the interface is. A canvas takes it over when that is confirmed.</summary>
public sealed class UIScaleSetterView : Component
{
    /// <summary>The scale at the left end of the slider, where the interface is smallest.</summary>
    const float Most = 2;

    const float LeastWithoutCanvas = 0.2f;

    ScaleRange _range = new(Most, LeastWithoutCanvas);

    public Slider slider { get; set; } = null!;
    public Button confirmButton { get; set; } = null!;

    public float getUIScaleNormalizedValue(float scale) => _range.PositionOf(scale);
    public float getUIScaleFromNormalizedValue(float value) => _range.At(value);

    protected override void OnCreated()
    {
        if (Scenes.FindAll<MainCanvasManager>().FirstOrDefault() is { } canvas)
            _range = new(Most, canvas.minimalCustomHeight / canvas.GetReferenceResolution(1, customHeight: false).Y);
        slider.SetValueWithoutNotify(getUIScaleNormalizedValue(GlobalPrefs_core.Instance.UIScaleModifer));
        slider.ValueChanged.Add(OnSliderValueChange);
        confirmButton.Clicked.Add(requestCanvasRefreshIfNeed);
    }

    protected override void OnDestroyed()
    {
        slider.ValueChanged.RemoveAll();
        confirmButton.Clicked.RemoveAll();
    }

    void OnSliderValueChange(float value) => GlobalPrefs_core.Instance.UIScaleModifer = getUIScaleFromNormalizedValue(value);

    static void requestCanvasRefreshIfNeed() => Scenes.FindAll<MainCanvasManager>().ForEach(canvas => canvas.RequestRefresh());
}

using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A switch with a knob that slides to the side that counts.</summary>
public sealed class GraveyardToggle : Component
{
    const float animationDuration = AnimationsConsts_core.QuickFadeAnimationDuration;

    bool _isOn;

    /// <summary>Where the knob stands.</summary>
    public RectTransform PositionOn { get; set; } = null!;
    public RectTransform PositionOff { get; set; } = null!;
    public RectTransform SwitchView { get; set; } = null!;
    public CanvasGroup HighlightOn { get; set; } = null!;
    public CanvasGroup HighlightOff { get; set; } = null!;

    public bool isOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            Tweens.Kill(this);
            HighlightOn.FadeTo(value ? 1 : 0, animationDuration);
            HighlightOff.FadeTo(value ? 0 : 1, animationDuration);
            Tween.To(() => SwitchView.AnchoredPosition, place => SwitchView.AnchoredPosition = place,
                (value ? PositionOn : PositionOff).AnchoredPosition, animationDuration, this);
        }
    }

    public static GraveyardToggle Build(SceneObject parent, Action clicked)
    {
        const float width = 72, height = 34, knob = 28;
        var thing = Ui.Button(parent, "", clicked, PlateSet.Outline, height: height).Owner.Sized(width, height);
        var (left, right) = (Place("Off", 0), Place("On", 1));
        var (off, on) = (Light(left), Light(right));
        on.Alpha = 0;
        var view = Ui.Picture(Place("Knob", 0), "UI/SliderKnob");
        return thing.Add<GraveyardToggle>(toggle =>
        {
            (toggle.PositionOff, toggle.PositionOn, toggle.SwitchView) = (left.Rect, right.Rect, (RectTransform)view.Transform.Parent!);
            (toggle.HighlightOff, toggle.HighlightOn) = (off, on);
        });

        SceneObject Place(string name, float side)
        {
            var place = Ui.Node(thing, name);
            place.Add<LayoutElement>(element => element.IgnoreLayout = true);
            place.Rect.Place(0, 0.5f, 0, 0, knob, height);
            place.Rect.Pivot = new Vector2(0.5f);
            place.Rect.AnchoredPosition = new Vector2(6 + knob / 2 + side * (width - 12 - knob), 0);
            return place;
        }

        static CanvasGroup Light(SceneObject place)
        {
            var light = Ui.Picture(place, "UI/SliderFill", keepAspect: false);
            light.Rect.Fill(-2, 10, -2, 10);
            return light.Owner.Add<CanvasGroup>();
        }
    }
}

/*
 * Keeps the one tooltip that shows plain texts, which TextTooltipTrigger reaches through Instance.
 * Build makes the slip with its parts, and OnCreated registers the component or destroys its
 * object if another is already registered. Show and ChangeText set the words, while TooltipBase
 * does the waiting, fading and placing.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The one tooltip for texts.</summary>
public class TextTooltip : TooltipBase
{
    const int Order = 900;

    static TextTooltip? _instance;

    public static TextTooltip? Instance => _instance.Exists() ? _instance : null;

    /// <summary>May hold pictures among its letters.</summary>
    public Label label { get; set; } = null!;

    /// <summary>Seconds that the pointer rests before it comes.</summary>
    public float delayBeforeShowDefaultConst { get; set; } = 0.9f;

    protected override float DelayBeforeShowDefaultConst => delayBeforeShowDefaultConst;

    /// <summary>A slip of paper over everything else.</summary>
    public static TextTooltip Build()
    {
        const float width = 170, wide = 300;
        var screen = MainCanvasManager.BuildScreen("Tooltip", Order);
        var slip = Ui.Column(screen, "Slip", padding: new Padding(12, 9)).Fitted(Fit.Unconstrained).OnPlate("Note");
        slip.Rect.Place(0, 0, 0, 0, width, 0);
        var words = Ui.Text(slip, "", new TextStyle { Size = 17, Alignment = TextAlign.Centre });
        words.Colour = Colours.Ink;
        // Starts invisible, because Fade counts up from the alpha it finds.
        var group = slip.Add<CanvasGroup>(it => (it.Alpha, it.BlocksPointer) = (0, false));
        // The width depends on ChangeTooltipWidth's limit of 75: at a Growth of 1, 30 Chinese
        // letters count as 90 and get the wide slip.
        var sizes = slip.Add<ChangeTooltipWidth>(it =>
            (it.tooltipRecttransform, it.text, it.normalWidth, it.specialWidth) = (slip.Rect, words, width, wide));
        return slip.Add<TextTooltip>(it => (it.tooltipCanvasGroup, it.changeTooltipWidth, it.label) = (group, sizes, words));
    }

    public void Show(string text, Vector2 position, Vector2 transformPivot, Transform? parentObjectTransform)
    {
        label.Text = text;
        // -1 asks for the usual delay, which the base class replaces with 0 while tooltips are
        // always visible.
        Show(position, transformPivot, parentObjectTransform, -1);
    }

    /// <summary>Says something else at the same place, also while it still waits.</summary>
    public void ChangeText(string text)
    {
        if (label.Text == text)
            return;
        label.Text = text;
        // Other words may need another width, and a wider slip may have to move back into the
        // window. The state isn't touched, so a wait or fade goes on.
        FitText();
    }

    protected override void OnCreated()
    {
        if (Instance == null)
            _instance = this;
        else
            Owner.Destroy();
    }

    protected override void OnDestroyed()
    {
        // A surplus tooltip destroyed by OnCreated must not unregister the one in use.
        if (_instance == this)
            _instance = null;
    }
}

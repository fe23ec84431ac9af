/*
 * Builds and animates one tab of the expanding row. The pointer events don't move anything here:
 * they are passed to the callbacks, and the row answers by calling PointerEnterAnimate or
 * PointerExitAnimate, since it alone knows which other tabs must widen or narrow. Both end in
 * Animate, which moves width, mask and highlight together.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A tab that is only a sign until the pointer comes or it is chosen: then it widens and says its name.</summary>
public class TabHorizontalListWithExpandingButtonsToggle_core : Component, IPointerEnter, IPointerExit
{
    const float highlightAnimationDuration = 0.133f;

    /// <summary>
    /// Set between enter and exit, so that OnDisabled reports an exit just when one is still owed.
    /// </summary>
    bool _hasPointer;

    public Action<TabHorizontalListWithExpandingButtonsToggle_core>? OnTogglePointerEnter { get; set; }
    public Action<TabHorizontalListWithExpandingButtonsToggle_core>? OnTogglePointerExit { get; set; }

    public LayoutElement? layoutElement { get; set; }

    /// <summary>Is opened from the top, and closed to it.</summary>
    public RectMask? maskForHiddenContent { get; set; }

    /// <summary>Is there only while the tab is wide.</summary>
    public SceneObject? hiddenContentHolder { get; set; }
    public CanvasGroup? highlightCanvasGroup { get; set; }

    /// <summary>
    /// Build leaves both widths at 0; the row hands them over in its OnCreated, and they must be
    /// there before OnStarted animates to NormalWidth.
    /// </summary>
    public float NormalWidth { get; set; }
    public float HighlightedWidth { get; set; }

    public CustomInteractabilityToggle_core? relatedToggle { get; private set; }
    public CustomInteractabilityGraphicsChangerBase_core? relatedGraphicsChanger { get; private set; }
    public bool IsRelatedToggleOn => relatedToggle is { IsOn: true };

    public static TabHorizontalListWithExpandingButtonsToggle_core Build(SceneObject row, string sign, Text name, ToggleGroup group,
        float normalWidth, float highlightedWidth, Action chosen)
    {
        const float signMargin = 17, glowBeyond = 4;
        var toggle = Ui.Choice<CustomInteractabilityToggle_core>(row, name, group, sign: sign);
        // A toggle reports being switched off as well; only switching on counts as a choice.
        toggle.ValueChanged.Bind(isOn =>
        {
            if (isOn)
                chosen();
        });
        var tab = toggle.Owner;
        // The sign keeps its place while the tab widens beside it.
        tab.Get<HorizontalGroup>()!.Alignment = new(0, 0.5f);
        tab.Get<HorizontalGroup>()!.Padding = new Padding(signMargin, 0, 0, 0);
        var words = tab.GetInChildren<Label>(inactive: true)!;
        // The words move out of the toggle's own layout into a node that carries the mask, so that
        // they can be covered without covering the sign.
        var window = Ui.Node(tab, "Name").Growing().Sized(height: tab.Get<LayoutElement>()!.PreferredHeight);
        words.Transform.SetParent(window.Transform, keepWorld: false);
        // The difference is the room that the tab gains when wide, as a negative margin: 58 - 200
        // gives -142.
        words.Rect.Fill(0, 0, 0, 1, 0, 0, normalWidth - highlightedWidth, 0);
        var glow = Ui.Plate(tab, "FrameChosen");
        glow.Owner.Add<LayoutElement>(it => it.IgnoreLayout = true);
        glow.Rect.Fill(-glowBeyond, -glowBeyond, -glowBeyond, -glowBeyond);
        // The glow reaches 4 beyond the tab and must not take the pointer there.
        glow.CatchesPointer = false;
        return tab.Add<TabHorizontalListWithExpandingButtonsToggle_core>(it =>
        {
            (it.layoutElement, it.hiddenContentHolder) = (tab.Get<LayoutElement>(), words.Owner);
            (it.maskForHiddenContent, it.highlightCanvasGroup) = (window.Add<RectMask>(), glow.Owner.Add<CanvasGroup>());
        });
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        _hasPointer = true;
        OnTogglePointerEnter?.Invoke(this);
    }

    public virtual void OnPointerExit(PointerEvent pointer) => TellExit();

    /// <summary>
    /// The words are switched on only when the animation has finished, while PointerExitAnimate
    /// switches them off before it begins.
    /// </summary>
    public virtual void PointerEnterAnimate() =>
        Animate(HighlightedWidth, covered: 0, highlight: 1, () => hiddenContentHolder?.SetActive(true));

    public virtual void PointerExitAnimate()
    {
        hiddenContentHolder?.SetActive(false);
        Animate(NormalWidth, covered: HighlightedWidth, highlight: 0);
    }

    protected override void OnCreated()
    {
        relatedToggle = Owner.Get<CustomInteractabilityToggle_core>();
        relatedGraphicsChanger = Owner.Get<CustomInteractabilityGraphicsChangerBase_core>();
    }

    /// <summary>
    /// Brings a new tab into its narrow state, with covered mask and no highlight, whatever Build
    /// left.
    /// </summary>
    protected override void OnStarted() => PointerExitAnimate();

    /// <summary>Nobody tells that the pointer has left what is gone.</summary>
    protected override void OnDisabled()
    {
        // Without the exit the row would keep this tab wide and not widen the chosen one again.
        if (_hasPointer)
            TellExit();
    }

    void TellExit()
    {
        _hasPointer = false;
        OnTogglePointerExit?.Invoke(this);
    }

    void Animate(float width, float covered, float highlight, Action? finished = null)
    {
        // Ends the animation that is still running for this tab, or two would write the same
        // values in turn.
        Tweens.Kill(this);
        // Starts from the present values, so that turning back halfway doesn't jump. From 58 to
        // 200, a share of 0.5 gives 129; a tab caught there narrows from 129. Missing parts count
        // as 0 and are skipped below.
        var (fromWidth, fromCovered, fromHighlight) =
            (layoutElement?.PreferredWidth ?? 0, maskForHiddenContent?.Padding.Bottom ?? 0, highlightCanvasGroup?.Alpha ?? 0);
        Tween.Play(highlightAnimationDuration, share =>
        {
            layoutElement?.PreferredWidth = float.Lerp(fromWidth, width, share);
            maskForHiddenContent?.Padding = new Padding(0, 0, 0, float.Lerp(fromCovered, covered, share));
            highlightCanvasGroup?.Alpha = float.Lerp(fromHighlight, highlight, share);
        }, this).OnComplete(() => finished?.Invoke()).Real = true;
    }
}

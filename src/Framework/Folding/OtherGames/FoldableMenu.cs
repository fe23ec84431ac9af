/*
 * Slides a menu's elements open or shut by animating three gaps held in _spacing. Fold and Unfold
 * go through ChangeState, which takes the target gaps from SpacingOf, tweens towards them and
 * starts the elements' own fades. Each step of the tween ends in updateElementsPosition, which
 * places the elements and resizes the content. CurrentState names the target as soon as a slide
 * begins. Enabling the menu, or changing the spacing of an unfolded one, applies the gaps without
 * a slide.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A header whose elements slide out below it, and back under it.</summary>
public sealed class FoldableMenu : Component
{
    public enum FoldableMenuState { INVALID = 0, FOLDED = 1, UNFOLDED = 2 }

    const float animationDuration = 0.35f;

    /// <summary>Above the first element, between two of them, and below the last.</summary>
    Vector3 _spacing;
    /// <summary>
    /// Lets a menu with foldOnStart off unfold the first time it is enabled, even without
    /// updateUnfoldOnStart.
    /// </summary>
    bool _hasBegun;

    public delegate void OnFoldableMenuClickedEventHandler(FoldableMenu menu, FoldableMenuState state);

    /// <summary>Raised also when the button only looks off.</summary>
    public event OnFoldableMenuClickedEventHandler? OnFoldableMenuClicked;
    public event OnFoldableMenuClickedEventHandler? OnFoldableMenuChangedState;

    /// <summary>Becomes as high as what is seen.</summary>
    public RectTransform? contentRectTransform { get; set; }

    /// <summary>From top to bottom, each held by its upper edge.</summary>
    public List<FoldableMenuElement> contentList { get; } = [];
    public ButtonWithCustomInteractability_core? button { get; set; }
    public RectTransform? header { get; set; }

    // Between the elements while they are unfolded.
    public float defaultSpacing { get; set; } = 1;
    public float defaultTopSpacing { get; set; }
    public float defaultBottomSpacing { get; set; }

    /// <summary>For elements that change their size by themselves.</summary>
    public bool forceUpdate { get; set; }
    public bool foldOnStart { get; set; } = true;

    /// <summary>A menu that isn't folded at the start: whether it also unfolds whenever it comes back.</summary>
    public bool updateUnfoldOnStart { get; set; }

    public FoldableMenuState CurrentState { get; private set; } = FoldableMenuState.FOLDED;
    public bool Animating => Tweens.IsPlaying(this);

    public bool CustomInteracibility { get => button is { CustomInteractable: true }; set => button?.CustomInteractable = value; }

    public void Add(FoldableMenuElement element) => contentList.Add(element);
    public void Remove(FoldableMenuElement element) => contentList.Remove(element);

    public void Fold() => ChangeState(FoldableMenuState.FOLDED, Eases.InBack);
    public void Unfold() => ChangeState(FoldableMenuState.UNFOLDED, Eases.InOutBack);

    /// <summary>A folded menu takes it over when it is unfolded.</summary>
    public void SetSpacing(float topSpacing, float spacing, float bottomSpacing)
    {
        (defaultTopSpacing, defaultSpacing, defaultBottomSpacing) = (topSpacing, spacing, bottomSpacing);
        if (CurrentState == FoldableMenuState.UNFOLDED)
            SetSpacingAtOnce();
    }

    protected override void OnCreated() => button?.Clicked.Add(OnButtonClicked);

    protected override void OnEnabled()
    {
        if (foldOnStart)
        {
            CurrentState = FoldableMenuState.FOLDED;
            Existing.ForEach(element => element.Hide(animating: false));
        }
        else if (updateUnfoldOnStart || !_hasBegun)
            Unfold();
        _hasBegun = true;
        // Cuts off the slide that Unfold may just have begun, so the menu appears in its final
        // layout. The elements are then switched on or off directly instead of at the end of the
        // tween.
        SetSpacingAtOnce();
        disableElementsIfFolded();
    }

    protected override void OnRectChanged() => updateElementsPosition();

    protected override void OnUpdate()
    {
        if (forceUpdate)
            updateElementsPosition();
    }

    List<FoldableMenuElement> Existing => contentList.FindAll(element => element.Exists());

    /// <summary>Folded elements lie on one another under the header.</summary>
    Vector3 SpacingOf(FoldableMenuState state)
    {
        if (state == FoldableMenuState.UNFOLDED)
            return new(defaultTopSpacing, defaultSpacing, defaultBottomSpacing);
        var height = Existing.FirstOrDefault()?.Rect.Height ?? 0;
        // A negative gap as large as an element cancels its height. With a header of 60 and
        // elements of 40 the gaps are 20, -40 and 0: each element lands at -20, and the content
        // becomes 0 + 40 + 20 = 60, as high as the header.
        return new(header != null && height > 0 ? header.Height - height : 0, -height, 0);
    }

    void ChangeState(FoldableMenuState state, Ease ease)
    {
        // Compared before CurrentState is overwritten. Asking for the current state again restarts
        // the slide and the fades but raises no event.
        var isNew = state != CurrentState;
        CurrentState = state;
        Tweens.Kill(this);
        // Starts from the present gaps, so a reversal halfway goes on from where the elements are.
        // Folded elements are switched off only at the end, to stay visible on their way.
        Tween.To(() => _spacing, SetSpacing, SpacingOf(state), animationDuration, this)
            .Ease(ease).OnComplete(disableElementsIfFolded).Real = true;
        foreach (var element in Existing)
            if (state == FoldableMenuState.UNFOLDED)
                element.Show(animating: true);
            else
                element.Hide(animating: true);
        if (isNew)
            OnFoldableMenuChangedState?.Invoke(this, state);
    }

    void SetSpacingAtOnce()
    {
        // A slide still running would overwrite these gaps with its next step.
        Tweens.Kill(this);
        SetSpacing(SpacingOf(CurrentState));
    }

    void SetSpacing(Vector3 spacing)
    {
        _spacing = spacing;
        updateElementsPosition();
    }

    void disableElementsIfFolded() =>
        Existing.ForEach(element => element.Owner.SetActive(CurrentState == FoldableMenuState.UNFOLDED));

    void updateElementsPosition()
    {
        var (top, between, bottom) = (_spacing.X, _spacing.Y, _spacing.Z);
        // Elements without height get no gap either. If none has a height, the content keeps its
        // size.
        var placed = Existing.FindAll(element => element.Rect.Height > 0);
        if (placed.Count == 0)
            return;
        var y = -top;
        foreach (var element in placed)
        {
            element.Rect.AnchoredPosition = element.Rect.AnchoredPosition with { Y = y };
            y -= element.Rect.Height + between;
        }
        var (first, last) = (placed[0].Rect, placed[^1].Rect);
        // Two elements of 40 with gaps 5, 1 and 3 lie at -5 and -46, which gives 41 + 40 + 5 + 3 =
        // 89.
        contentRectTransform?.SetSize(
            Axis.Vertical, MathF.Abs(last.AnchoredPosition.Y - first.AnchoredPosition.Y) + last.Height + top + bottom);
    }

    void OnButtonClicked()
    {
        if (CustomInteracibility && CurrentState == FoldableMenuState.UNFOLDED)
            Fold();
        else if (CustomInteracibility)
            Unfold();
        // Passes the state after the click, which is unchanged if the button looks off.
        OnFoldableMenuClicked?.Invoke(this, CurrentState);
    }
}

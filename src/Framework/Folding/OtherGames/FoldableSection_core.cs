using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A stack of things that a button folds away and brings back. Sections can lie in one another.</summary>
public class FoldableSection_core : Component
{
    public enum FoldState { Invalid, Folding, Folded, Unfolding, Unfolded }

    const float FoldTime = 0.35f;

    FoldableLayoutElement_core? thisElement;

    public FoldState State { get; private set; }

    /// <summary>The first one lies next to the edge where the stack begins.</summary>
    public List<FoldableLayoutElement_core> elements { get; set; } = [];

    /// <summary>Lies beside the section, which is gone while it is folded.</summary>
    public CustomInteractabilityButton_core? triggerButton { get; set; }
    public bool foldOnStart { get; set; } = true;

    /// <summary>Stacks from the bottom up.</summary>
    public bool isSetUpAsDrawer { get; set; }

    public float topPadding { get; set; }
    public float bottomPadding { get; set; }
    public float elementSpacing { get; set; }
    public float heightChangeAfterCalculation { get; set; }

    public virtual void Fold(bool animate)
    {
        ChangeHeight(0, animate, FoldState.Folding, () => State = FoldState.Folded);
        thisElement?.Hide(animate);
    }

    public virtual void Unfold(bool animate)
    {
        ChangeHeight(calculateTotalContentHeightAndSetChildrenPosition(), animate, FoldState.Unfolding, () =>
        {
            State = FoldState.Unfolded;
            OnAnyChildHeightChanged();
        });
        thisElement?.Show(animate);
    }

    /// <summary>Does nothing while the button looks off.</summary>
    public void ToggleFolding()
    {
        if (triggerButton is not { CustomInteractable: true })
            return;
        if (State is FoldState.Folding or FoldState.Folded)
            Unfold(animate: true);
        else if (State is FoldState.Unfolding or FoldState.Unfolded)
            Fold(animate: true);
    }

    /// <summary>A section that is folded or on its way takes the new height when it is open.</summary>
    public void OnAnyChildHeightChanged()
    {
        var height = calculateTotalContentHeightAndSetChildrenPosition();
        if (State is FoldState.Invalid or FoldState.Unfolded)
            thisElement?.Height = height;
    }

    protected override void OnCreated()
    {
        thisElement = Owner.Get<FoldableLayoutElement_core>();
        if (thisElement == null)
            DebugLogger_core.LogError($"{Owner.Name} nie posiada obiektu typu FoldableLayoutElement_core");
        triggerButton?.Clicked.Add(ToggleFolding);
        elements.ForEach(element => element.HeightChanged += OnAnyChildHeightChanged);
    }

    protected override void OnStarted()
    {
        if (foldOnStart)
            Fold(animate: false);
        else
            Unfold(animate: false);
    }

    protected override void OnDestroyed()
    {
        triggerButton?.Clicked.Remove(ToggleFolding);
        elements.ForEach(element => element.HeightChanged -= OnAnyChildHeightChanged);
    }

    /// <summary>Goes on while the section is switched off.</summary>
    void ChangeHeight(float height, bool animate, FoldState during, Action finish)
    {
        Tweens.Kill(this);
        if (thisElement is not { } element)
            return;
        if (animate)
        {
            State = during;
            Tween.To(() => element.Height, value => element.Height = value, height, FoldTime, this).OnComplete(finish).Real = true;
            return;
        }
        element.Height = height;
        finish();
    }

    float calculateTotalContentHeightAndSetChildrenPosition()
    {
        var (before, after) = isSetUpAsDrawer ? (bottomPadding, topPadding) : (topPadding, bottomPadding);
        var y = before;
        foreach (var element in elements.Where(element => element.Exists()))
        {
            element.Rect.AnchoredPosition = element.Rect.AnchoredPosition with { Y = isSetUpAsDrawer ? y : -y };
            y += element.Height > 0 ? element.Height + elementSpacing : 0;
        }
        return y - elementSpacing + after + heightChangeAfterCalculation;
    }
}

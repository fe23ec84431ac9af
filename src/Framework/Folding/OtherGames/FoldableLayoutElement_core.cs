using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>One of the things that a <see cref="FoldableSection_core"/> stacks.</summary>
public class FoldableLayoutElement_core : Component
{
    public event Action? HeightChanged;

    /// <summary>For things that take another room than their rectangle.</summary>
    public bool useFakeHeight { get; set; }
    public float fakeHeight { get; set; }

    public float Height
    {
        get => useFakeHeight ? fakeHeight : Rect.Height;
        set
        {
            Rect.SetSize(Axis.Vertical, value);
            HeightChanged?.Invoke();
        }
    }

    /// <param name="animate">For things that fade.</param>
    public virtual void Show(bool animate) => Owner.SetActive(true);

    /// <inheritdoc cref="Show"/>
    public virtual void Hide(bool animate) => Owner.SetActive(false);
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The frame round what has the focus.</summary>
public abstract class SelectableComponentGraphics : Component
{
    public abstract void Show(bool isFirstShow);
    public abstract void Hide();
}

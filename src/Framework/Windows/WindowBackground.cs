using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The backdrop of a window, seen only when the window leaves little of the screen free. It tells when it is clicked.</summary>
public class WindowBackground : Component
{
    public delegate void WindowBackgroundEventHandler(WindowBackground background);

    public event WindowBackgroundEventHandler? OnBackgroundClicked;

    /// <summary>Whether clicks count.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whose size decides.</summary>
    public RectTransformHelper? window { get; set; }

    /// <summary>Keeps the backdrop as large as the screen.</summary>
    public StretchToScreenEdge? stretchToScreenEdge { get; set; }

    /// <summary>How much of the backdrop shows when it is seen.</summary>
    public float DefaultAlpha { get; set; } = 1;

    Button? button => field ??= Owner.Get<Button>();
    Image? image => field ??= Owner.Get<Image>();

    public void Refresh()
    {
        if (window != null && Canvas.Of(Transform)?.Root.Rect is { } screen)
        {
            // A game may have neither panels nor values of its own.
            var consts = ViewConsts.IsInstanceActive ? ViewConsts.Instance : null;
            var free = screen.Height - (consts?.UpperPanel?.Height ?? 0) - (consts?.BottomPanel?.Height ?? 0) - window.Rect.Height;
            setEnabled(free / screen.Height < ViewConsts.MinimalPercentageScreenHeight);
        }
        stretchToScreenEdge?.Refresh();
    }

    protected override void OnCreated()
    {
        button?.Clicked.Add(onButtonClicked);
        DefaultAlpha = image?.Alpha ?? 1;
    }

    protected override void OnEnabled()
    {
        _ = ViewConsts.Instance; // makes it where the game has a template
        ViewConsts.OnVariablesChanged += RefreshFor;
        window?.OnDimensionsChanged += RefreshFor;
    }

    protected override void OnDisabled()
    {
        ViewConsts.OnVariablesChanged -= RefreshFor;
        window?.OnDimensionsChanged -= RefreshFor;
    }

    void RefreshFor(ViewConsts consts) => Refresh();
    void RefreshFor(RectTransform window) => Refresh();

    void setEnabled(bool isEnabled) => image?.Enabled = isEnabled;

    void onButtonClicked()
    {
        if (Interactable)
            OnBackgroundClicked?.Invoke(this);
    }
}

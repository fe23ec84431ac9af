using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The backdrop of a window, seen only when the window leaves little of the screen free. It tells when it is clicked.</summary>
public class WindowBackground : Component
{
    public delegate void WindowBackgroundEventHandler(WindowBackground background);

    float _windowHeight;

    public event WindowBackgroundEventHandler? OnBackgroundClicked;

    /// <summary>Whether clicks count.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whose size decides.</summary>
    public RectTransform? window { get; set; }

    /// <summary>How much of the backdrop shows when it is seen.</summary>
    public float DefaultAlpha { get; set; } = 1;

    Button? button => field ??= Owner.Get<Button>();
    Image? image => field ??= Owner.Get<Image>();

    public void Refresh()
    {
        if (window == null || !ViewConsts.IsInstanceActive || Canvas.Of(Transform)?.Root.Rect is not { } screen)
            return;
        var consts = ViewConsts.Instance!;
        var free = screen.Height - (consts.UpperPanel?.Height ?? 0) - (consts.BottomPanel?.Height ?? 0) - window.Height;
        image?.Enabled = free / screen.Height < ViewConsts.MinimalPercentageScreenHeight;
    }

    protected override void OnCreated()
    {
        button?.Clicked.Add(onButtonClicked);
        DefaultAlpha = image?.Alpha ?? 1;
    }

    protected override void OnEnabled() => ViewConsts.OnVariablesChanged += OnVariablesChanged;
    protected override void OnDisabled() => ViewConsts.OnVariablesChanged -= OnVariablesChanged;

    protected override void OnUpdate()
    {
        if (window == null || window.Height == _windowHeight)
            return;
        _windowHeight = window.Height;
        Refresh();
    }

    void OnVariablesChanged(ViewConsts consts) => Refresh();

    void onButtonClicked()
    {
        if (Interactable)
            OnBackgroundClicked?.Invoke(this);
    }
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>What the windows of a scene have in common: the panels round them and how fast they move.</summary>
public class ViewConsts : Component
{
    public const string TemplatePath = "Prefabs/View Consts";

    public delegate void ViewConstsEventHandler(ViewConsts viewConsts);

    static ViewConsts? viewConstsInstace;

    /// <summary>Raised when there are new values.</summary>
    public static event ViewConstsEventHandler? OnVariablesChanged;

    public static ViewConsts? Instance
    {
        get
        {
            if (!IsInstanceActive)
                Templates.Create(TemplatePath);
            return IsInstanceActive ? viewConstsInstace : null;
        }
    }

    public static bool IsInstanceActive => viewConstsInstace.Exists();

    /// <summary>The share of the screen's height that must stay free for a window to do without a backdrop.</summary>
    public static float MinimalPercentageScreenHeight { get; private set; } = 0.4f;

    /// <summary>Seconds in which a window opens or closes.</summary>
    public static float WindowChangeStateAnimationDuration { get; private set; } = 0.25f;

    public RectTransform? UpperPanel { get; set; }
    public RectTransform? BottomPanel { get; set; }
    public RectTransform? LeftPanel { get; set; }
    public RectTransform? RightPanel { get; set; }
    public float minimalPercentageScreenHeight { get; set; } = 0.4f;
    public float windowChangeStateAnimationDuration { get; set; } = 0.35f;

    protected override void OnCreated()
    {
        if (IsInstanceActive && viewConstsInstace != this)
            Owner.Destroy();
        else
            viewConstsInstace = this;
    }

    protected override void OnEnabled()
    {
        if (viewConstsInstace != this)
            return;
        (MinimalPercentageScreenHeight, WindowChangeStateAnimationDuration) =
            (minimalPercentageScreenHeight, windowChangeStateAnimationDuration);
        OnVariablesChanged?.Invoke(this);
    }

    protected override void OnDestroyed()
    {
        if (viewConstsInstace == this)
            viewConstsInstace = null;
    }
}

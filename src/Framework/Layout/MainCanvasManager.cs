using System.Collections;
using System.Numerics;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Gives a canvas its measures, by the window and the player's choice of a size, and tells how much room there is.</summary>
public sealed partial class MainCanvasManager : Component
{
    const string globalBreakpointRulesPath = "Configuration Data/GlobalBreakpointRules";
    const float SameResolution = 1e-10f;

    ScriptableGlobalBreakpointRules? scriptableGlobalBreakpointRules;
    Area canvasRect;
    int lastScreenHeightInPixels, lastScreenWidthInPixels;
    bool breakpointInitialized;

    public delegate void OnScreenBreakpointChangedEventData(ScreenSizeType screenSizeType);

    public delegate void OnMainCanvasReferenceResolutionChangedHandler(MainCanvasManager sender);

    /// <summary>Raised once when the first breakpoint is known, and then with every change.</summary>
    public event OnScreenBreakpointChangedEventData? OnScreenBreakpointChanged;

    public event OnMainCanvasReferenceResolutionChangedHandler? OnMainCanvasReferenceResolutionChanged;

    public RectTransform canvasRectTransform { get; set; } = null!;
    public CanvasScaler canvasScaler { get; set; } = null!;

    /// <summary>Panels that cover an edge of the canvas.</summary>
    public RectTransform? rightPanel, leftPanel, uppertPanel, bottomPanel;

    public ScreenSizeType CurrentScreenSizeType { get; private set; }

    /// <summary>The part that the panels leave free, as shares of the canvas.</summary>
    public Area VisibleScreenSpace { get; private set; } = new(0, 0, 1, 1);

    public Vector2 ReferenceResolution => canvasScaler.ReferenceResolution;

    /// <summary>A canvas over the whole window that follows the player's choice of a size.</summary>
    public static SceneObject BuildScreen(string name, int order = 0)
    {
        var screen = Ui.Screen(name, order);
        screen.Add<MainCanvasManager>(manager =>
        {
            (manager.canvasRectTransform, manager.canvasScaler) = (screen.Rect, screen.Get<CanvasScaler>()!);
            (manager.minimalCustomWidth, manager.minimalCustomHeight) = ((int)Ui.Reference.X, (int)Ui.Reference.Y);
            (manager.smallestUnitInPixels, manager.isLargeAtFirst) = (ReadableUnit, true);
        });
        return screen;
    }

    /// <summary>Takes over the player's new choices everywhere, with the next frame.</summary>
    public static void RefreshAll() => Scenes.FindAll<MainCanvasManager>(inactive: true).ForEach(manager => manager.RequestRefresh());

    /// <summary>Takes over a new choice of the player with the next frame.</summary>
    public void RequestRefresh() => lastScreenHeightInPixels = lastScreenWidthInPixels = 0;

    protected override void OnCreated()
    {
        scriptableGlobalBreakpointRules = Assets.Load<ScriptableGlobalBreakpointRules>(globalBreakpointRulesPath);
        refreshUIResolution();
    }

    /// <summary>A canvas that was hidden in its first frame begins again.</summary>
    protected override void OnEnabled()
    {
        if (!breakpointInitialized)
            Run(initializeBreakpoint());
    }

    protected override void OnStarted() => recalculateVisibleScreenSpace();

    protected override void OnUpdate()
    {
        if (Devices.Graphics.Size != (lastScreenWidthInPixels, lastScreenHeightInPixels))
        {
            refreshUIResolution();
            checkIfBreakpointPassed();
        }
        if (canvasRectTransform.Area != canvasRect)
            recalculateVisibleScreenSpace();
    }

    IEnumerator initializeBreakpoint()
    {
        yield return Wait.EndOfFrame;
        CurrentScreenSizeType = Classify();
        yield return null;
        // It may have been switched off and on meanwhile.
        if (breakpointInitialized)
            yield break;
        breakpointInitialized = true;
        OnScreenBreakpointChanged?.Invoke(CurrentScreenSizeType);
    }

    void refreshUIResolution()
    {
        Label.Growth = GlobalPrefs_core.Instance.TextSize;
        var resolution = GetReferenceResolution(ChosenScale, customHeight: false);
        (lastScreenWidthInPixels, lastScreenHeightInPixels) = Devices.Graphics.Size;
        if (Vector2.DistanceSquared(resolution, ReferenceResolution) < SameResolution)
            return;
        canvasScaler.ReferenceResolution = resolution;
        Canvas.UpdateAll();
        OnMainCanvasReferenceResolutionChanged?.Invoke(this);
    }

    void checkIfBreakpointPassed()
    {
        if (CurrentScreenSizeType == ScreenSizeType.Unknown)
            return;
        var type = Classify();
        if (type == ScreenSizeType.Unknown || type == CurrentScreenSizeType)
            return;
        CurrentScreenSizeType = type;
        OnScreenBreakpointChanged?.Invoke(type);
    }

    void recalculateVisibleScreenSpace()
    {
        canvasRect = canvasRectTransform.Area;
        var (width, height) = (canvasRect.Width, canvasRect.Height);
        var (left, bottom) = ((leftPanel?.Width ?? 0) / width, (bottomPanel?.Height ?? 0) / height);
        var (right, top) = (1 - (rightPanel?.Width ?? 0) / width, 1 - (uppertPanel?.Height ?? 0) / height);
        VisibleScreenSpace = new Area(left, bottom, right - left, top - bottom);
    }
}

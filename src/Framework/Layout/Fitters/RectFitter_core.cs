/*
 * Fits transformToFit to flat measures or to shares of the canvas's reference resolution, by
 * changing either its size or its scale. Fit chooses between the two by mode, and both take their
 * goal from Target. A MainCanvasManager among the parents supplies the resolution and reports its
 * changes, which are heard only while the component is enabled. transformToFit has to be set
 * before the first fit, which can come as early as OnEnabled.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps a rectangle at a fixed size, or at a share of the canvas.</summary>
public sealed class RectFitter_core : Component
{
    public enum Mode { Resize = 0, Scale = 1 }

    public enum FitType
    {
        Invalid = 0,
        FlatWidth = 1,
        FlatHeight = 2,
        FlatWidthAndHeight = 3,
        PercentageWidth = 4,
        PercentageHeight = 5,
        PercentageWidthAndHeight = 6,
        PercentageWidthWithFlatMin = 7,
        PercentageWidthWithFlatMax = 8,
        PercentageHeightWithFlatMin = 9,
        PercentageHeightWithFlatMax = 10,
    }

    MainCanvasManager? mainCanvasManager;

    public RectTransform transformToFit { get; set; } = null!;
    public Mode mode { get; set; }
    public FitType fitType { get; set; }
    public float flatWidth { get; set; }
    public float flatHeight { get; set; }
    public float percentageWidth01 { get; set; }
    public float percentageHeight01 { get; set; }

    /// <summary>Whether the other side follows when only one is fitted.</summary>
    public bool preserveAspect { get; set; }
    public bool fitOnStart { get; set; } = true;
    public bool fitOnEnable { get; set; } = true;
    public bool fitOnResolutionChanged { get; set; } = true;

    public void SetMode(Mode mode) => this.mode = mode;

    public void Fit()
    {
        // Looks again when creation found no manager, as the object may have come under a canvas
        // since.
        mainCanvasManager ??= Owner.GetInParents<MainCanvasManager>();
        if (mode == Mode.Scale)
            Scale();
        else
            Resize();
    }

    public void Resize()
    {
        var size = transformToFit.Size;
        // The old size gives the proportions for the missing side: a 400 by 200 rectangle with a
        // goal of 100 for the width gets 100 * 200 / 400 = 50 as its height. If neither side has a
        // goal, both stay null and the size is kept.
        var (width, height) = Target;
        if (preserveAspect)
            (width, height) = (width ?? height * size.X / size.Y, height ?? width * size.Y / size.X);
        transformToFit.SetSize(new Vector2(width ?? size.X, height ?? size.Y));
    }

    public void Scale()
    {
        // A goal of 300 for a width of 200 gives 1.5, and with preserveAspect the height takes the
        // same factor. The factor replaces the old scale and isn't multiplied with it.
        var (width, height) = (Target.Width / transformToFit.Width, Target.Height / transformToFit.Height);
        if (preserveAspect)
            (width, height) = (width ?? height, height ?? width);
        var scale = transformToFit.LocalScale;
        transformToFit.LocalScale = scale with { X = width ?? scale.X, Y = height ?? scale.Y };
    }

    protected override void OnCreated()
    {
        // Without a manager only the flat fits have an effect; those by share leave the rectangle
        // as it is.
        mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
        if (mainCanvasManager == null)
            DebugLogger_core.LogError($"nie znaleziono kompponentu typu MainCanvasManager na parencie obiektu: {Owner.Name}");
    }

    protected override void OnEnabled()
    {
        mainCanvasManager?.OnMainCanvasReferenceResolutionChanged += OnResolutionChanged;
        if (fitOnEnable)
            Fit();
    }

    protected override void OnDisabled() => mainCanvasManager?.OnMainCanvasReferenceResolutionChanged -= OnResolutionChanged;

    /// <summary>A rectangle that has been resized by now keeps its scale.</summary>
    protected override void OnStarted()
    {
        // Scale is called whatever the mode is: a width already resized to its goal of 200 gives
        // 200 / 200 = 1.
        if (fitOnStart)
            Scale();
    }

    void OnResolutionChanged(MainCanvasManager sender)
    {
        if (fitOnResolutionChanged)
            Fit();
    }

    /// <summary>Null for a side that isn't fitted.</summary>
    (float? Width, float? Height) Target
    {
        get
        {
            var shares = mainCanvasManager?.ReferenceResolution * new Vector2(percentageWidth01, percentageHeight01);
            var (width, height) = (shares?.X, shares?.Y);
            // With a share of 800 and a flatWidth of 900, FlatMin gives 900 and FlatMax 800. Where
            // the share is null, these cases fall through to the last one, so the flat limit is
            // never used alone.
            return fitType switch
            {
                FitType.FlatWidth => (flatWidth, null),
                FitType.FlatHeight => (null, flatHeight),
                FitType.FlatWidthAndHeight => (flatWidth, flatHeight),
                FitType.PercentageWidth => (width, null),
                FitType.PercentageHeight => (null, height),
                FitType.PercentageWidthAndHeight => (width, height),
                FitType.PercentageWidthWithFlatMin when width is { } share => (MathF.Max(share, flatWidth), null),
                FitType.PercentageWidthWithFlatMax when width is { } share => (MathF.Min(share, flatWidth), null),
                FitType.PercentageHeightWithFlatMin when height is { } share => (null, MathF.Max(share, flatHeight)),
                FitType.PercentageHeightWithFlatMax when height is { } share => (null, MathF.Min(share, flatHeight)),
                _ => (null, null),
            };
        }
    }
}

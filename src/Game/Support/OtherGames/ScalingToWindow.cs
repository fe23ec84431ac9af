using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Keeps a rectangle as large as on a window 1080 high.</summary>
public sealed class ScaleTransformToScreenSize : Component
{
    const float ReferenceHeight = 1080;

    public float _widthtAt1080p { get; set; } = 100;
    public float _heightAt1080p { get; set; } = 100;
    public RectTransform? _transformToScale { get; set; }

    protected override void OnCreated() => Routines.After(0, Apply, linkedTo: Owner);
    protected override void OnRectChanged() => Apply();

    void Apply()
    {
        if (_transformToScale == null || Canvas.Of(Transform)?.Root.Rect is not { } root)
            return;
        _transformToScale.SetSize(new Vector2(_widthtAt1080p, _heightAt1080p) * (root.Height / ReferenceHeight));
    }
}

/// <summary>Makes a rectangle smaller until it fits its parent, never larger than it is.</summary>
public sealed class ScaleToFitInParent : Component
{
    public RectTransform? _rectToFit { get; set; }

    protected override void OnStarted() => Apply();
    protected override void OnRectChanged() => Apply();

    void Apply() => Routines.Run(Fit(), RoutineSegment.LateUpdate, Owner);

    IEnumerator Fit()
    {
        yield return null;
        if (_rectToFit == null)
            yield break;
        while (_rectToFit.Parent is not RectTransform)
            yield return null;
        var parent = (RectTransform)_rectToFit.Parent;
        var scale = Math.Min(parent.Width / Math.Max(_rectToFit.Width, 1), parent.Height / Math.Max(_rectToFit.Height, 1));
        _rectToFit.LocalScale = new Vector3(Math.Clamp(scale, 0, 1));
    }
}

/// <summary>Lays a rectangle out in one way on windows that are nearly square and in another on wide ones.</summary>
public sealed class ChangeRectTransformOnAspectRatio : Component
{
    public RectTransform _rectTransformToSet { get; set; } = null!;
    public RectTransform _rectTransformTablet { get; set; } = null!;
    public RectTransform _rectTransformPhone { get; set; } = null!;

    bool _isTabletMode, _firstSet = true;

    protected override void OnStarted() => Apply();
    protected override void OnRectChanged() => Apply();

    void Apply()
    {
        var (width, height) = Devices.Graphics.Size;
        var isTablet = (float)width / height <= AnimationConsts.TabletMaxAspectRatio;
        if (isTablet == _isTabletMode && !_firstSet)
            return;
        (_isTabletMode, _firstSet) = (isTablet, false);
        var source = isTablet ? _rectTransformTablet : _rectTransformPhone;
        _rectTransformToSet.AnchoredPosition = source.AnchoredPosition;
        (_rectTransformToSet.OffsetMax, _rectTransformToSet.OffsetMin) = (source.OffsetMax, source.OffsetMin);
    }
}

using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Tells the solid things in a panel how much of the panel is still to be seen.</summary>
public sealed class CanvasGroupWith3D : Component
{
    CanvasGroup canvasGroup = null!;
    readonly List<I3DObjectWithCanvasGroupSupport> objectsToFade = [];
    float cachedAlpha = -1;

    public void Subscribe(I3DObjectWithCanvasGroupSupport thing) => objectsToFade.Add(thing);
    public void Unsubscribe(I3DObjectWithCanvasGroupSupport thing) => objectsToFade.Remove(thing);

    public void ChangeAlpha(float alpha)
    {
        cachedAlpha = alpha;
        foreach (var thing in objectsToFade.ToArray())
            thing.OnAlphaChange(alpha);
    }

    protected override void OnCreated() => canvasGroup = Owner.GetOrAdd<CanvasGroup>();

    protected override void OnLateUpdate()
    {
        if (!canvasGroup.Alpha.IsAlmostEqual(cachedAlpha))
            ChangeAlpha(canvasGroup.Alpha);
    }
}

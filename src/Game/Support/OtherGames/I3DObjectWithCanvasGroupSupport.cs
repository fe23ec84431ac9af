using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Something solid that fades with the panels it sits in.</summary>
public abstract class I3DObjectWithCanvasGroupSupport : Component
{
    CanvasGroupWith3D[] canvasGroup = [];

    protected override void OnCreated() => Init();
    protected override void OnDestroyed() => Deinitialize();

    public virtual void Init()
    {
        canvasGroup = [.. Above<CanvasGroupWith3D>()];
        foreach (var group in canvasGroup)
            group.Subscribe(this);
        if (canvasGroup.Length == 0 && Above<CanvasGroup>().Any())
            DebugLogger_core.LogWarning("No CanvasGroupWith3D found in parent hierarchy, but CanvasGroup is present.");
    }

    public virtual void Deinitialize()
    {
        foreach (var group in canvasGroup)
            group.Unsubscribe(this);
        canvasGroup = [];
    }

    public abstract void OnAlphaChange(float alpha);

    IEnumerable<T> Above<T>() where T : class
    {
        for (var at = Owner; at != null; at = at.Parent)
            if (at.Get<T>() is { } found)
                yield return found;
    }
}

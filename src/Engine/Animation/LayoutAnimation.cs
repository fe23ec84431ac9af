using System.Numerics;

namespace Movra.Runtime;

/// <summary>Animates a flat thing towards whatever somebody sets on it: its place, size, colour and how much of it shows.</summary>
public sealed class LayoutAnimation : Component
{
    readonly record struct Look(Vector2 Position, Vector2 Size, Vector3 Scale, Vector4 Colour, float GroupAlpha);

    public bool IsAnimating => Changed.Any(Tweens.IsPlaying);

    /// <summary>That of the group on its object, which is added when it is first faded.</summary>
    public float GroupAlpha
    {
        get => Owner.Get<CanvasGroup>()?.Alpha ?? 1;
        set => Owner.GetOrAdd<CanvasGroup>().Alpha = value;
    }

    public Vector4 Colour
    {
        get => Owner.Get<Graphic>()?.Colour ?? Vector4.One;
        set
        {
            if (Owner.Get<Graphic>() is { } graphic)
                graphic.Colour = value;
        }
    }

    public float Alpha { get => Colour.W; set => Colour = Colour with { W = value }; }

    /// <summary>Glides from how the thing looks now to how <paramref name="change"/> leaves it.</summary>
    /// <remarks>What doesn't change is free for others.</remarks>
    public Tween Animate(float duration, float delay, Action change, Action? onFinished = null)
    {
        var from = Current;
        change();
        var to = Current;
        Show(from, to, 0);
        return Animate(duration, delay, share => Show(from, to, share), onFinished);
    }

    /// <param name="progress">Called with 0 to 1.</param>
    public Tween Animate(float duration, float delay, Action<float> progress, Action? onFinished = null) =>
        Tween.Play(duration, progress, this).Delay(delay).Ease(Eases.InOutQuad).OnComplete(() => onFinished?.Invoke());

    /// <summary>Leaves everything as it is now.</summary>
    public void Cancel() => Changed.ToList().ForEach(Tweens.Kill);

    /// <summary>Its fades belong to what they change, so that a new one ends the older one alone.</summary>
    IEnumerable<Component> Changed => Owner.Components.Where(component => component == this || component is CanvasGroup or Graphic);

    Look Current => new(Rect.AnchoredPosition, Rect.SizeDelta, Rect.LocalScale, Colour, GroupAlpha);

    void Show(in Look from, in Look to, float share)
    {
        if (from.Position != to.Position)
            Rect.AnchoredPosition = Vector2.Lerp(from.Position, to.Position, share);
        if (from.Size != to.Size)
            Rect.SizeDelta = Vector2.Lerp(from.Size, to.Size, share);
        if (from.Scale != to.Scale)
            Rect.LocalScale = Vector3.Lerp(from.Scale, to.Scale, share);
        if (from.Colour != to.Colour)
            Colour = Vector4.Lerp(from.Colour, to.Colour, share);
        if (from.GroupAlpha != to.GroupAlpha)
            GroupAlpha = float.Lerp(from.GroupAlpha, to.GroupAlpha, share);
    }
}

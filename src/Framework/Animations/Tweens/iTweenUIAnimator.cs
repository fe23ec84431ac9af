/*
 * Gives iTweenUI one way to read and write quite different properties, each packed into a Vector4.
 * Change adds an animator to the object once and reuses it, reads Value to find the start and lets
 * the tween write Value. Changed is the key under which the tween is registered: the animator
 * itself, unless other code changes the same property under another key.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>One property of an object that <see cref="iTweenUI"/> changes. Properties of one object change independently.</summary>
public abstract class iTweenUIAnimator : Component
{
    /// <summary>As many components as the property has; the rest is 0.</summary>
    protected internal abstract Vector4 Value { get; set; }

    /// <summary>What a new change of the same property ends the older one by.</summary>
    protected internal virtual Component Changed => this;
}

public sealed class iTweenUICanvasGroupAlphaAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value
    {
        // Without a group the alpha reads as 0 and writing does nothing, so a change runs its time
        // without effect.
        get => new(Owner.Get<CanvasGroup>()?.Alpha ?? 0, 0, 0, 0);
        set => Owner.Get<CanvasGroup>()?.Alpha = value.X;
    }

    /// <summary>
    /// The same key as in iTweenUI's own fades of a group, which is what lets a fade and a routine
    /// end each other.
    /// </summary>
    protected internal override Component Changed => Owner.Get<CanvasGroup>() ?? base.Changed;
}

/// <summary>Of a picture or a text.</summary>
public sealed class iTweenUIColorAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value { get => Owner.Get<Graphic>()?.Colour ?? default; set => Owner.Get<Graphic>()?.Colour = value; }
    /// <summary>
    /// Colour and alpha routines share this key with FadeTo for graphics, so a fade of the alpha
    /// also ends a running change of the whole colour.
    /// </summary>
    protected internal override Component Changed => Owner.Get<Graphic>() ?? base.Changed;
}

public sealed class iTweenUISoundVolumeAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value
    {
        get => new(Owner.Get<SoundSource>()?.Volume ?? 0, 0, 0, 0);
        set => Owner.Get<SoundSource>()?.Volume = value.X;
    }

    protected internal override Component Changed => Owner.Get<SoundSource>() ?? base.Changed;
}

public sealed class ITweenUISizeAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value { get => new(Rect.SizeDelta, 0, 0); set => Rect.SizeDelta = new Vector2(value.X, value.Y); }
}

public sealed class iTweenUILayoutElementMinSizeAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value
    {
        // Width goes in X and height in Y, the order in which the setter takes them out. Without a
        // layout element both read as 0.
        get => Owner.Get<LayoutElement>() is { } element ? new(element.MinWidth, element.MinHeight, 0, 0) : default;
        set
        {
            if (Owner.Get<LayoutElement>() is { } element)
                (element.MinWidth, element.MinHeight) = (value.X, value.Y);
        }
    }
}

public sealed class iTweenUILayoutElementPrefferedSizeAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value
    {
        get => Owner.Get<LayoutElement>() is { } element ? new(element.PreferredWidth, element.PreferredHeight, 0, 0) : default;
        set
        {
            if (Owner.Get<LayoutElement>() is { } element)
                (element.PreferredWidth, element.PreferredHeight) = (value.X, value.Y);
        }
    }
}

public sealed class iTweenUIScaleAnimator : iTweenUIAnimator
{
    /// <summary>
    /// W is 0 here and in the target of ScaleTo, so it never adds to the measured distance.
    /// </summary>
    protected internal override Vector4 Value { get => new(Transform.LocalScale, 0); set => Transform.LocalScale = value.AsVector3(); }
}

public sealed class iTweenUIPositionAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value { get => new(Transform.LocalPosition, 0); set => Transform.LocalPosition = value.AsVector3(); }
}

/// <summary>The same place, measured from the anchors: it is still right when the window gets another size meanwhile.</summary>
public sealed class iTweenUIAnchoredPositionAnimator : iTweenUIAnimator
{
    protected internal override Vector4 Value { get => new(Rect.AnchoredPosition, 0, 0); set => Rect.AnchoredPosition = value.AsVector2(); }
    /// <summary>
    /// Anchored and local position move the same thing, so both use the position animator as key
    /// and a move of one kind ends one of the other. It is added if the object has none yet.
    /// </summary>
    protected internal override Component Changed => Owner.GetOrAdd<iTweenUIPositionAnimator>();
}

public sealed class iTweenUIRotationAnimator : iTweenUIAnimator
{
    /// <summary>
    /// Degrees. RotateTransform relies on reading the present angles here to find the shorter way.
    /// </summary>
    protected internal override Vector4 Value { get => new(Transform.LocalEuler, 0); set => Transform.LocalEuler = value.AsVector3(); }
}

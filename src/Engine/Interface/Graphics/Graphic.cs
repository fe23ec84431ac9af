using System.Numerics;

namespace Movra.Runtime;

/// <summary>Something that is seen on a canvas.</summary>
public abstract class Graphic : Component
{
    static int _lastGap;

    Vector4 _colour = Colours.White, _tint = Colours.White;
    Material? _material;
    Tween? _fade;

    /// <summary>Whether this frame shows everything: no picture is still being read, and no text painted.</summary>
    public static bool AreAllShown => _lastGap != Time.Frame;

    public Vector4 Colour
    {
        get => _colour;
        set
        {
            if (_colour == value)
                return;
            _colour = value;
            OnColourChanged();
            MarkDirty();
        }
    }

    public float Alpha { get => _colour.W; set => Colour = _colour with { W = value }; }

    /// <summary>Whether the pointer meets it, or what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>Draws it with a shader of its own; the picture is the texture "image".</summary>
    public Material? Material
    {
        get => _material;
        set
        {
            _material = value;
            MarkDirty();
        }
    }

    /// <summary>Multiplied with the colour; controls show their states with it.</summary>
    public Vector4 Tint => _tint;

    /// <summary>Lets the tint change to a colour, alpha included, in real seconds.</summary>
    public void CrossFade(Vector4 colour, float seconds)
    {
        _fade?.Kill();
        _fade = null;
        if (_tint == colour)
            return;
        var from = _tint;
        if (seconds <= 0)
            SetTint(colour);
        else
            _fade = Tween.Play(seconds, share => SetTint(Vector4.Lerp(from, colour, share)), this);
        _fade?.Real = true;
    }

    /// <summary>Whether a point of the object's own space lies on it.</summary>
    public virtual bool IsAt(Vector2 point) => Rect.Area.Contains(point);

    protected internal abstract void Draw(CanvasMesh mesh);

    protected internal override void OnEnabled() => MarkDirty();
    protected internal override void OnDisabled() => MarkDirty();

    protected virtual void OnColourChanged() { }

    /// <summary>Has the canvas draw itself again.</summary>
    protected void MarkDirty() => Canvas.MarkDirty(Transform);

    /// <summary>Has the next frame show what isn't ready for this one.</summary>
    protected void DrawLater()
    {
        _lastGap = Time.Frame;
        MarkDirty();
    }

    void SetTint(Vector4 colour)
    {
        _tint = colour;
        MarkDirty();
    }
}

using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Slides a panel out of the left edge of the window, but for a strip that brings it back.</summary>
sealed class Drawer : Component, IPointerEnter, IPointerExit
{
    const float Strip = 14, SlideTime = 0.15f;

    Vector2 _open;
    bool _isUnderPointer;

    public bool IsShut { get; set => Slide(field = value, _isUnderPointer); }

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => Slide(IsShut, _isUnderPointer = true);
    void IPointerExit.OnPointerExit(PointerEvent pointer) => Slide(IsShut, _isUnderPointer = false);

    protected override void OnCreated()
    {
        _open = Rect.AnchoredPosition;
        Slide(IsShut, isUnderPointer: false);
    }

    void Slide(bool isShut, bool isUnderPointer)
    {
        if (_open == default)
            return;
        var place = _open - (isShut && !isUnderPointer ? new Vector2(Rect.Width - Strip, 0) : Vector2.Zero);
        Tweens.Kill(this);
        Tween.To(() => Rect.AnchoredPosition, at => Rect.AnchoredPosition = at, place, SlideTime, this);
    }
}

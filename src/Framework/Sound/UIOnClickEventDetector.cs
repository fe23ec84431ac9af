using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Makes one event of everything that clicks an element: the left mouse button, a finger, keyboard or gamepad.</summary>
public sealed class UIOnClickEventDetector : Component, IPointerClick, ISubmit
{
    public delegate void OnClickHandler(SceneObject clicked);

    public event OnClickHandler? OnClick;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            OnClick?.Invoke(Owner);
    }

    public void OnSubmit(PointerEvent pointer) => OnClick?.Invoke(Owner);
}

using Movra.Runtime;

namespace Game.Views;

/// <summary>Hears every press on its object.</summary>
public sealed class ClickDetector : Component, IPointerDown
{
    public event Action? EventClicked;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            EventClicked?.Invoke();
    }
}

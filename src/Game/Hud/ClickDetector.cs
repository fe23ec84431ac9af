using System.Numerics;
using Movra.Runtime;

namespace Game.Views;

/// <summary>Hears every press on its object.</summary>
public sealed class ClickDetector : Component, IPointerDown
{
    /// <summary>Larger than any view of the board, and behind all that stands there.</summary>
    static readonly Vector3 Background = new(400, 400, 1), PlaceOfBackground = new(0, 0, 20);

    public event Action? EventClicked;

    /// <summary>Hears the presses that meet nothing else on the board.</summary>
    public static ClickDetector BuildBehind(SceneObject board)
    {
        var background = new SceneObject("Background", board);
        background.Add<BoxCollider>(it => (it.Size, it.Centre) = (Background, PlaceOfBackground));
        return background.Add<ClickDetector>();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            EventClicked?.Invoke();
    }
}

using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A light edge round the card that has the focus of gamepad or keyboard.</summary>
public sealed class CardFocusFrame : SelectableComponentGraphics
{
    public SceneObject Frame { get; set; } = null!;

    public override void Show(bool isFirstShow) => Frame.SetActive(true);
    public override void Hide() => Frame.SetActive(false);
}

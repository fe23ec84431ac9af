using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A light edge round what has the focus, seen while gamepad or keyboard are in use.</summary>
public sealed class CardFocusFrame : Component
{
    SelectableComponentUI _node = null!;

    public SceneObject Frame { get; set; } = null!;

    protected override void OnCreated() => _node = Owner.Get<SelectableComponentUI>()!;
    protected override void OnUpdate() => Frame.SetActive(_node.Selected && Navigation.IsInUse);
}

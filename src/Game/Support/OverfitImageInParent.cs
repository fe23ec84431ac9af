using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lets a picture cover its parent: it fills one side and reaches beyond the other.</summary>
public sealed class OverfitImageInParent : Component
{
    const float Beyond = 2000;

    Image? image;

    protected override void OnCreated()
    {
        image = Owner.Get<Image>();
        image?.KeepAspect = true;
    }

    protected override void OnEnabled() => Cover();
    protected override void OnRectChanged() => Cover();

    void Cover()
    {
        if (image?.Sprite is not { } sprite || Transform.Parent is not RectTransform parent)
            return;
        var isWide = parent.Width / parent.Height > sprite.Size.X / sprite.Size.Y;
        Rect.OffsetMin = isWide ? new Vector2(0, -Beyond) : new Vector2(-Beyond, 0);
        Rect.OffsetMax = -Rect.OffsetMin;
    }
}

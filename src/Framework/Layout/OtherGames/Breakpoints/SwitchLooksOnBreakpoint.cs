/*
 * Switches a graphic's colour, an object's scale or an image's sprite by screen size type. Choose
 * gives the default value for Unknown, so each class handles that case in its own way: the colour
 * and sprite stay, and the scale becomes 1.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public sealed class SwitchColorOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    /// <summary>
    /// Set from outside and not looked up on the owner, so it may belong to another object.
    /// </summary>
    public Graphic? graphic { get; set; }
    public Vector4 colorOnSmallScreen { get; set; } = Colours.White;
    public Vector4 colorOnRegularScreen { get; set; } = Colours.White;

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Without the Unknown check Choose would return a zero vector, and the graphic would lose
        // its colour and opacity.
        if (graphic.Exists() && screenSizeType != ScreenSizeType.Unknown)
            graphic.Colour = Choose(screenSizeType, colorOnSmallScreen, colorOnRegularScreen);
    }
}

public sealed class SwitchScaleOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public float smallScreenScale { get; set; } = 1;
    public float regularScreenScale { get; set; } = 1;

    /// <summary>
    /// Unknown needs its own value, because the default of a float is 0 and would shrink the object
    /// to nothing.
    /// </summary>
    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType) => Transform.LocalScale =
        new Vector3(screenSizeType == ScreenSizeType.Unknown ? 1 : Choose(screenSizeType, smallScreenScale, regularScreenScale));
}

public sealed class SwitchSpriteOnBreakpoint_core : ReactOnScreenBreakpointChange_core
{
    public Sprite? smallScreenTemplate { get; set; }
    public Sprite? regularScreenTemplate { get; set; }

    /// <summary>Pictures may also be named, to be found in an atlas when they are needed.</summary>
    public string? smallScreenSpriteName { get; set; }
    public string? regularScreenSpriteName { get; set; }
    public string? atlasName { get; set; }
    public bool setNativeSizeOnChange { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // A sprite set directly wins over the name. One found by name is kept, so a later change
        // of name or atlas has no effect, while a failed lookup is tried again at the next
        // refresh.
        smallScreenTemplate ??= SpritesManager_core.GetSprite(smallScreenSpriteName, atlasName);
        regularScreenTemplate ??= SpritesManager_core.GetSprite(regularScreenSpriteName, atlasName);
        if (smallScreenTemplate == null || regularScreenTemplate == null || Owner.Get<Image>() is not { } image
            || Choose(screenSizeType, smallScreenTemplate, regularScreenTemplate) is not { } sprite)
            return;
        image.Sprite = sprite;
        if (setNativeSizeOnChange)
            image.SetNativeSize();
    }
}

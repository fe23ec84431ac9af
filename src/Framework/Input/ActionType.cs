namespace Movra.ControllersAndViews;

/// <summary>What a player can do with keys and buttons. The maps of keyboard and gamepad name these actions.</summary>
public enum ActionType
{
    INVALID,
    NavigationLeft, NavigationRight, NavigationUp, NavigationDown,
    Confirm, Back, CloseWindow,
    Achievements, Info, Help, Settings,
    AdditionalNavigationRight, AdditionalNavigationLeft, SwitchFocus, Next, PauseMenu, Delete,
    LeftStickHorizontal, LeftStickVertical, RightStickHorizontal, RightStickVertical,
    NextTab, PrevTab, LeftTrigger, RightTrigger,
    SpecialAction01, SpecialAction02, StartGame, Hold,
    RightStickPressed, LeftStickPressed, RightStickLeft, RightStickRight,
}

namespace Movra.ControllersAndViews;

/// <summary>What the player has in hand right now.</summary>
public enum ControllType { CONTROLLER, MOUSE_OR_TOUCH, KEYBOARD }

/*
 * Names the four directions of navigation; INVALID is the default value.
 */
namespace Movra.ControllersAndViews;

public enum NavigationDirection { INVALID, UP, DOWN, LEFT, RIGHT }

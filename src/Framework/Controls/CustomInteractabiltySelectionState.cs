/*
 * Names the states; CustomInteractabilityElement_core casts to them by number, so order matters.
 */
namespace Movra.ControllersAndViews;

public enum CustomInteractabiltySelectionState { Normal, Highlighted, Pressed, Selected, Disabled }

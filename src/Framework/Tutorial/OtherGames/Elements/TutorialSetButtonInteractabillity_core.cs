/*
 * Sets Interactable outright: animated has no effect, and Disable followed by Enable gives true
 * whatever the value was before.
 */
namespace Movra.ControllersAndViews;

/// <summary>Lets a button be clicked or not.</summary>
public sealed class TutorialSetButtonInteractabillity_core : ATutorialVisualElement_core
{
    public CustomInteractabilityButton_core button { get; set; } = null!;

    public override void Enable(bool animated) => button.Interactable = true;
    public override void Disable(bool animated) => button.Interactable = false;
}

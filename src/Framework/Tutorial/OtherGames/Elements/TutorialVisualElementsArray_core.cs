/*
 * Passes Enable and Disable on to its elements in the order they were added, so that one name can
 * drive a group; without elements nothing happens.
 */
namespace Movra.ControllersAndViews;

/// <summary>Several elements under one name.</summary>
public sealed class TutorialVisualElementsArray_core : ATutorialVisualElement_core
{
    readonly List<ATutorialVisualElement_core> elements = [];

    public void AddElement(ATutorialVisualElement_core element) => elements.Add(element);

    /// <summary>
    /// ForEach throws if the list changes meanwhile, so an element must not add to this array from
    /// its own Enable.
    /// </summary>
    public override void Enable(bool animated) => elements.ForEach(element => element.Enable(animated));
    public override void Disable(bool animated) => elements.ForEach(element => element.Disable(animated));
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives an element a name by which tutorials find it.</summary>
public sealed class TutorialID_core : Component
{
    /// <summary>All named elements. Views also enter theirs directly.</summary>
    public static Dictionary<string, ATutorialVisualElement_core> TutorialElements { get; } = [];

    public string tutorialID { get; set; } = "";
    public ATutorialVisualElement_core element { get; set; } = null!;

    protected override void OnCreated() => TutorialElements[tutorialID] = element;

    /// <summary>Another element may have taken the name meanwhile.</summary>
    protected override void OnDestroyed()
    {
        if (TutorialElements.TryGetValue(tutorialID, out var known) && known == element)
            TutorialElements.Remove(tutorialID);
    }
}

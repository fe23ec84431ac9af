using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives an element a name by which tutorials find it.</summary>
public sealed class TutorialID_core : Component
{
    string tutorialID = "";
    bool initialized;

    public ATutorialVisualElement_core? element { get; set; }

    /// <summary>Some names are only known later; the element is entered as soon as its own is.</summary>
    public ATutorialIdCreator_core? tutorialIdCreator { get; set; }

    /// <summary>All named elements. Views also enter theirs directly.</summary>
    public static Dictionary<string, ATutorialVisualElement_core> TutorialElements { get; } = [];

    /// <summary>The element of this name, if it still exists.</summary>
    public static ATutorialVisualElement_core? Find(string id) =>
        TutorialElements.TryGetValue(id, out var element) && element.Exists() ? element : null;

    /// <summary>Enters everything below an object, also what has never been active.</summary>
    public static void InitializeTutorialIDs(SceneObject parent)
    {
        foreach (var id in parent.GetAllInChildren<TutorialID_core>(inactive: true))
            id.Init();
    }

    public void Setup(ATutorialVisualElement_core element, ATutorialIdCreator_core creator)
    {
        if (!initialized)
            (this.element, tutorialIdCreator) = (element, creator);
    }

    /// <summary>Enters the element under its name. A name that is taken stays with its first owner.</summary>
    public void Init()
    {
        if (initialized || !IsNameKnown)
            return;
        initialized = true;
        if (GetTutorialID() is not { Length: > 0 } id)
            DebugLogger_core.LogError("TutorialID is Null or Empty");
        else if (Find(id) != null)
            DebugLogger_core.LogError($"TutorialElements contains key {id}");
        else
            Enter(id);
    }

    /// <returns>Whether the name is known and has been dealt with.</returns>
    public bool TryInit()
    {
        Init();
        return initialized && IsNameKnown;
    }

    public string GetTutorialID()
    {
        if (string.IsNullOrEmpty(tutorialID) && tutorialIdCreator.Exists())
            tutorialID = tutorialIdCreator.GetTutorialID();
        return tutorialID;
    }

    /// <summary>Puts another element in the place of the one that had the name.</summary>
    public void SetVisualElement(ATutorialVisualElement_core element)
    {
        this.element = element;
        if (initialized && GetTutorialID() is { Length: > 0 } id)
            Enter(id);
    }

    protected override void OnCreated() => Init();

    protected override void OnEnabled()
    {
        if (!initialized && tutorialIdCreator.Exists())
            Run(InitWhenNameIsKnown());
    }

    /// <summary>Another element may have the name.</summary>
    protected override void OnDestroyed()
    {
        if (element != null && TutorialElements.GetValueOrDefault(tutorialID) == element)
            TutorialElements.Remove(tutorialID);
    }

    bool IsNameKnown => tutorialIdCreator.Exists() && tutorialIdCreator.IsObjectInitializated();

    void Enter(string id)
    {
        if (element != null)
            TutorialElements[id] = element;
    }

    IEnumerator InitWhenNameIsKnown()
    {
        yield return Wait.Until(() => IsNameKnown);
        Init();
    }
}

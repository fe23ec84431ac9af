/*
 * Loads chapters into the game's timeline and keeps the link from timeline ids to tutorial steps.
 * InitializeTutorial has to come first, since it sets the gameModel that loading and lookups rely
 * on. Loading passes a chapter's prepared steps to addActionListToTutorialTimeline, which fills
 * tutorialTimeline; the lookups and the performing of steps read from there. One chapter leads to
 * the next through a loader step whose view change calls LoadNextChapter again.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Leads through a tutorial that is written in chapters: it puts their steps into the timeline of the game.</summary>
public abstract partial class TutorialController_core : Component
{
    protected GameModel_core gameModel = null!;

    /// <summary>The steps by the ids of their elements in the timeline.</summary>
    protected readonly Dictionary<int, TutorialElementData_core> tutorialTimeline = [];

    /// <summary>
    /// A chapter in this list isn't loaded a second time, whether it was made current or replayed.
    /// </summary>
    protected readonly List<ScriptableTutorialChapter_core> loadedChapters = [];
    protected int lastManualAutomaticAction = LogicConsts_core.InvalidId, firstElementId = LogicConsts_core.InvalidId;

    public List<ScriptableTutorialChapter_core> tutorialChapters { get; set; } = [];
    public Action? OnDefaultUndoClickAction { get; set; }

    public void InitializeTutorial(GameModel_core gameModel)
    {
        this.gameModel = gameModel;
        LoadNextChapter(gameModel.TutorialData!.Arc, gameModel.TutorialData.Chapter);
        // Can only be read once the chapter's steps are in the timeline; CanBeUndone ends its
        // search at this id.
        firstElementId = gameModel.GetFirstExpectedTimelineElement()?.Id ?? LogicConsts_core.InvalidId;
    }

    public bool IsTutorialEnabled() => gameModel.IsTutorialMode();

    public ScriptableTutorialChapter_core? GetChapter(int arc, int chapter) =>
        tutorialChapters.Find(it => it.TutorialArc == arc && it.TutorialChapter == chapter);

    public static ATutorialVisualElement_core? GetVisualTutorialElement(string id)
    {
        // Null also stands for an element that was entered but no longer exists.
        var element = TutorialID_core.Find(id);
        if (element == null)
            DebugLogger_core.LogError($"Nie znaleziono elementu o id {id}");
        return element;
    }

    public TutorialElementData_core? GetTutorialData(int elementId)
    {
        var element = tutorialTimeline.GetValueOrDefault(elementId);
        if (element == null)
            DebugLogger_core.LogError("TutorialTimeline nie zawiera tego EAD!");
        return element;
    }

    public string GetElementDebugName(int elementId) => tutorialTimeline.GetValueOrDefault(elementId)?.elementName ?? "";

    /// <summary>
    /// Invalid when nothing is expected or the expected action isn't a tutorial step.
    /// </summary>
    public TutorialElementExecutionType GetCurrentExpectedExecutionType() =>
        tutorialTimeline.GetValueOrDefault(FirstExpectedId)?.executionType ?? TutorialElementExecutionType.Invalid;

    /// <summary>Makes a chapter the current one. The step that loads the one after it stands behind its own.</summary>
    public virtual void LoadNextChapter(int arc, int chapter)
    {
        var found = GetChapter(arc, chapter);
        if (found != null && loadedChapters.Contains(found))
            return;
        // Steps go in at the head, so the loader has to go in first to end up behind. After a
        // chapter of 3 steps the head reads step 0, 1, 2, loader. Without a following chapter in
        // the same arc there is no loader.
        if (GetChapter(arc, chapter + 1) != null)
            addActionListToTutorialTimeline([LoaderOf(arc, chapter + 1)]);
        if (found != null)
            Load(found);
        else
            LogMissingChapter();
        // Happens even if the chapter wasn't found, but not if it was loaded already. Both numbers
        // have to fit a short, at most 32767.
        gameModel.UpdateTutorialData((short)arc, (short)chapter);
    }

    /// <summary>Does everything in an earlier chapter again, without showing how.</summary>
    public void LoadChapterAndPerformAutomaticActions(int arc, int chapter)
    {
        var found = GetChapter(arc, chapter);
        if (found != null && loadedChapters.Contains(found))
            return;
        if (found != null)
        {
            Load(found);
            // One pass for each step, since a pass performs whichever is first expected; a failed
            // pass doesn't end the loop.
            foreach (var _ in found.tutorialElements)
                Replay();
        }
        else
            LogMissingChapter();
        refreshViews();
    }

    /// <summary>Called when a saved tutorial stands where it was left.</summary>
    public virtual void RefreshAfterGameLoaded() { }

    protected abstract void refreshViews();

    protected void addActionListToTutorialTimeline(List<TutorialElementData_core> elements)
    {
        // Only a tutorial takes the steps: otherwise those at the head belong to the game.
        if (!IsTutorialEnabled())
            return;
        gameModel.FeedTimelineWithPreparedTimeline([.. elements.Select(element => element.EAD)]);
        // Relies on the feed having put the steps at the head in their order, so that elements[i]
        // belongs to ExpectedActions[i]. An id that is already entered keeps its former step.
        for (var i = 0; i < elements.Count; i++)
            if (!tutorialTimeline.TryAdd(gameModel.Timeline.ExpectedActions[i].Id, elements[i]))
                DebugLogger_core.LogError("TutorialTimeline zawiera już ten EAD!");
    }

    /// <summary>
    /// The dictionary is static and would otherwise keep its elements beyond the life of this
    /// controller.
    /// </summary>
    protected override void OnDestroyed() => TutorialID_core.TutorialElements.Clear();

    int FirstExpectedId => gameModel.GetFirstExpectedTimelineElement()?.Id ?? LogicConsts_core.InvalidId;

    static TutorialElementData_core LoaderOf(int arc, int chapter) => new()
    {
        EAD = new TutorialLoadChapterEAD_core(LogicConsts_core.ControllerActionPlayerID, arc, chapter, setAsCurrentChapter: true),
        PAD = new TutorialLoadChapterPAD_core(LogicConsts_core.ControllerActionPlayerID),
        executionType = TutorialElementExecutionType.Automatic,
        viewChangesOnAutomaticAction = (controller, _) => controller.LoadNextChapter(arc, chapter),
    };

    void Load(ScriptableTutorialChapter_core chapter)
    {
        addActionListToTutorialTimeline(chapter.GetPreparedTimeline());
        loadedChapters.Add(chapter);
    }

    void Replay()
    {
        // Forced, so WaitForClick and Custom steps are done as well instead of waiting for the
        // player.
        var status = PerformAutomaticAction(force: true);
        if (status == ActionStatus_core.Ok)
            return;
        refreshViews();
        DebugLogger_core.LogError("Błąd podczas symulowania poprzednich rozdziałów tutoriala. "
            + $"Element: {GetElementDebugName(FirstExpectedId)} Action status: {status}");
    }

    void LogMissingChapter() => DebugLogger_core.LogError(
        $"Nie znaleziono rozdziału {gameModel.TutorialData?.Arc}_{gameModel.TutorialData?.Chapter}");
}

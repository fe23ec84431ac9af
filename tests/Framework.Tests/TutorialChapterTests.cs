/*
 * Checks how a tutorial puts its steps before those of the game and goes through its chapters.
 * Start hands the chapters to a small Controller and initialises it with _model, whose Expected
 * names the steps still to come. Tests then perform steps automatically or by hand and look at
 * that list, the chapter number and the lamp, which the tutorial's elements switch on and off by
 * the id "lamp".
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public sealed class TutorialChapterTests : EngineTest
{
    sealed class Controller : TutorialController_core
    {
        public readonly List<PerformType_Core> Performed = [];
        public int Undone;

        /// <summary>
        /// Notes how a step was performed and passes it on to the model, so the timeline moves on
        /// as in a game.
        /// </summary>
        protected override ActionStatus_core performAutomaticActionOnGameplayController(
            PerformedActionData_core action, PerformType_Core performType)
        {
            Performed.Add(performType);
            return gameModel.PerformAction(action, performType);
        }

        /// <summary>
        /// Merely counts; taking the step back in the model is not done here.
        /// </summary>
        protected override void UndoInGameplay() => Undone++;
        protected override void refreshViews() { }
    }

    sealed class HalfAutomatic : ScriptableTutorialViewElement_core
    {
        public override TutorialElementExecutionType GetExecutionType() => TutorialElementExecutionType.HalfAutomatic;
    }

    /// <summary>
    /// Arc 1 and chapter 1 choose the chapter to start with. "game" stands for the game's own step,
    /// which must stay last in Expected.
    /// </summary>
    readonly StepModel _model = new(
        new NewGameData_core { TutorialData = new() { TutorialMode = TutorialMode.Enabled, Arc = 1, Chapter = 1 } }, new Step("game"));
    readonly SceneObject _lamp;

    public TutorialChapterTests()
    {
        _lamp = new SceneObject("Lamp");
        _lamp.SetActive(false);
        // The registry is static, so Dispose empties it for the next test.
        TutorialID_core.TutorialElements["lamp"] =
            new SceneObject("Element").Add<TutorialEnableDisableObject_core>(it => it.objectToDisable = _lamp);
    }

    public override void Dispose()
    {
        TutorialID_core.TutorialElements.Clear();
        base.Dispose();
    }

    [Fact]
    public void One_chapter_leads_to_the_next()
    {
        var tutorial = Start(
            Chapter(1, new ScriptableTutorialEnableElement_core { ObjectToEnableID = "lamp" },
                new ScriptableTutorialClickVisualElement_core { visualElementId = "lamp" }),
            Chapter(2, new ScriptableTutorialDisableElement_core { ObjectToDisableID = "lamp" }));
        // Enabling the lamp appears as a dummy step. The step that loads a chapter was not listed
        // above: it is added because chapter 2 follows.
        Assert.Equal("TutorialDummyEAD_core TutorialClickVisualElementEAD_core TutorialLoadChapterEAD_core game", _model.Expected);

        Assert.Equal(ActionStatus_core.Ok, tutorial.PerformAutomaticAction(force: false));
        Assert.True(_lamp.ActiveSelf);
        // A click is the player's to make, so automatic play stops here, and what it did so far
        // can't be undone.
        Assert.Equal(ActionStatus_core.Unknown, tutorial.PerformAutomaticAction(force: false));
        Assert.Equal(UndoStateType_core.CanNotBeUndo, tutorial.CanBeUndone());
        Assert.Equal(ActionStatus_core.Ok, tutorial.PerformNextAction(PerformType_Core.Manually));
        Assert.Equal(UndoStateType_core.CanBeUndo, tutorial.CanBeUndone());

        Assert.Equal(ActionStatus_core.Ok, tutorial.PerformAutomaticAction(force: false));
        // Loading chapter 2 replaces the list. No further loading step is added, as no chapter
        // comes after it.
        Assert.Equal(("TutorialDummyEAD_core game", 2), (_model.Expected, _model.TutorialData!.Chapter));
        Assert.Equal(ActionStatus_core.Ok, tutorial.PerformAutomaticAction(force: false));
        Assert.False(_lamp.ActiveSelf);
        // What is left belongs to the game, and the tutorial doesn't perform it.
        Assert.Equal(ActionStatus_core.Unknown, tutorial.PerformAutomaticAction(force: false));
    }

    [Fact]
    public void An_earlier_chapter_is_done_again_at_once()
    {
        var tutorial = Start(
            Chapter(1, new ScriptableTutorialLoadChapter_core { arc = 1, chapter = 5 }, new HalfAutomatic()),
            Chapter(5, new ScriptableTutorialEnableElement_core { ObjectToEnableID = "lamp" },
                new ScriptableTutorialClickVisualElement_core { visualElementId = "lamp" }));
        tutorial.PerformAutomaticAction(force: false);
        // One call runs chapter 5 within chapter 1: the lamp goes on and the click is passed over.
        // The dummy step that remains is the half automatic one of chapter 1, which is also why
        // the chapter number stays 1.
        Assert.Equal(("TutorialDummyEAD_core game", true), (_model.Expected, _lamp.ActiveSelf));
        Assert.Equal(1, _model.TutorialData!.Chapter);
    }

    [Fact]
    public void A_half_automatic_step_counts_as_the_players()
    {
        // Two elements, so that the second automatic call has a step to perform even though the
        // undo is merely counted.
        var tutorial = Start(Chapter(1, new HalfAutomatic(), new HalfAutomatic()));
        tutorial.PerformAutomaticAction(force: false);
        tutorial.OnTutorialUndo(_model.Timeline.GetLastDoneTimelineElement()!);
        tutorial.PerformAutomaticAction(force: true);
        // Without force the step is recorded as made by the player, with force as automatic.
        Assert.Equal([PerformType_Core.Manually, PerformType_Core.Automatically], tutorial.Performed);
        Assert.Equal(1, tutorial.Undone);
    }

    Controller Start(params List<ScriptableTutorialChapter_core> chapters)
    {
        var tutorial = new SceneObject("Tutorial").Add<Controller>(it => it.tutorialChapters = chapters);
        tutorial.InitializeTutorial(_model);
        return tutorial;
    }

    /// <summary>
    /// The arc is 1 throughout, matching the model's tutorial data.
    /// </summary>
    static ScriptableTutorialChapter_core Chapter(int chapter, params List<ScriptableTutorialElement_core> elements) =>
        new() { tutorialArc = 1, tutorialChapter = chapter, tutorialElements = elements };
}

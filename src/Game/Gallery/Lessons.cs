using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A tutorial that is written down as chapters: it lights the dice, waits until the right one is clicked, and goes on.</summary>
static class Lessons
{
    const int Player = 0, Arc = 1;
    const string First = "first die", Second = "second die", Third = "third die", Rest = "other dice", Hint = "hint", Roll = "roll";

    public static void Build(SceneObject stage)
    {
        var lesson = Build(stage, "Click the first die, and then the second.", chapter: 1);
        EndWithSecond(lesson, Steps.On(stage)
            .Until("a click is awaited", () => lesson.IsWaiting)
            .Do("click the first die", () => lesson.Click(First)));
    }

    /// <summary>What was learned before is there at once.</summary>
    public static void BuildLater(SceneObject stage) =>
        EndWithSecond(Build(stage, "You know the first die. Click the second.", chapter: 2), Steps.On(stage));

    static Lesson Build(SceneObject stage, string task, short chapter)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(-0.35f, 1.8f, -3.2f);
        camera.Transform.LookAt(new Vector3(-0.35f, 0, 0));
        Material.Common["fire"] = new Vector4(-4, 2, -2, 6);

        var hint = Ui.Row(stage, "Hint", padding: new Padding(28, 14)).OnPlate("Panel").Fitted();
        hint.Rect.Place(0.5f, 1, 0, -70, 0, 0);
        Ui.Text(hint, task);
        Name(Hint, hint.Add<TutorialEnableDisableObject_core>(it => it.objectToDisable = hint));

        var lesson = new SceneObject("Lesson").Add<Lesson>(it => it.tutorialChapters =
        [
            Chapter(1, Light(First), Click(First)),
            Chapter(2, new ScriptableTutorialLoadChapter_core { arc = Arc, chapter = 1 }, Light(Rest), Click(Second),
                new ScriptableTutorialDisableElement_core { ObjectToDisableID = Hint }, Light(Roll)),
        ]);
        var table = new SceneObject("Dice");
        var others = table.Add<TutorialVisualElementsArray_core>();
        Name(Rest, others);
        string[] names = [First, Second, Third];
        for (var i = 0; i < names.Length; i++)
        {
            var name = names[i];
            var die = AddDie(table, name, i, () => lesson.Click(name));
            if (name != First)
                others.AddElement(die);
        }
        var roll = Ui.Button<CustomInteractabilityButton_core>(stage, "Roll", () => Turn(table), PlateSet.Amber);
        roll.Rect.Place(0.5f, 0, 0, 90, 220, 48);
        roll.Interactable = false;
        Name(Roll, roll.Owner.Add<TutorialSetButtonInteractabillity_core>(it => it.button = roll));
        lesson.InitializeTutorial(new Course(chapter));
        lesson.Roll = roll;
        return lesson;
    }

    static void EndWithSecond(Lesson lesson, Steps steps) => steps
        .Until("the second die is awaited", () => lesson.IsWaiting)
        .Do("click it", () => lesson.Click(Second))
        .Until("they can be rolled", () => lesson.Roll.Interactable)
        .Do("roll them", () => EventSystem.Click(lesson.Roll.Owner));

    static TutorialChangeMeshColor_core AddDie(SceneObject table, string name, int index, Action clicked)
    {
        var dark = Colours.FromHex(0x2C3A58);
        var die = DiceTable.BuildVisual(DieShape.SixSided, dark, new SceneObject(name, table));
        die.Transform.Position = new Vector3((index - 1) * 1.1f, 0, 0);
        die.Transform.Euler = new Vector3(0, 20 + index * 31, 0);
        die.Add<BoxCollider>(it => it.Size = new Vector3(0.5f));
        var line = die.Add<MeshOutline>(it => (it.Width, it.Colour) = (0, Colours.Light));
        die.Add<Button>(it =>
        {
            it.Look = (_, focused) => line.Width = focused ? 0.05f : 0;
            it.Clicked.Add(clicked);
        });
        var colour = die.Add<ChangeMeshColor_core>(it => it.renderers.Add(die.Get<MeshRenderer>()!));
        colour.SetMeshColor(dark);
        var element = die.Add<TutorialChangeMeshColor_core>(it =>
            (it.changeMeshColor, it.disableColor, it.enableColor) = (colour, dark, AdventurerColours.Of(index)));
        Name(name, element);
        return element;
    }

    static void Turn(SceneObject table)
    {
        foreach (var die in table.GetAllInChildren<MeshRenderer>(inactive: true))
            Tween.Value(0, 360, 1, angle => die.Transform.LocalEuler = new Vector3(angle, 20 + angle, 0), die).Ease(Eases.InOutCubic);
    }

    /// <summary>By which the chapters find it.</summary>
    static void Name(string name, ATutorialVisualElement_core element)
    {
        var known = element.Owner.Add<TutorialIDCreatorConst_core>(it => it.tutorialID = name);
        element.Owner.Add<TutorialID_core>(it => it.Setup(element, known));
    }

    static ScriptableTutorialChapter_core Chapter(short number, params List<ScriptableTutorialElement_core> elements) =>
        new() { tutorialArc = Arc, tutorialChapter = number, tutorialElements = elements };

    static ScriptableTutorialEnableElement_core Light(string name) => new() { Name = $"Light {name}", ObjectToEnableID = name };

    static ScriptableTutorialClickVisualElement_core Click(string name) =>
        new() { Name = $"Click {name}", playerId = Player, visualElementId = name };

    sealed class Lesson : TutorialController_core
    {
        public Button Roll { get; set; } = null!;

        public bool IsWaiting => GetCurrentExpectedExecutionType() == TutorialElementExecutionType.Custom;

        /// <summary>Nothing comes of any other die than the expected one.</summary>
        public void Click(string name)
        {
            if (gameModel.GetExpected(Player) is TutorialClickVisualElementEAD_core expected && expected.VisualElementId == name)
                gameModel.PerformAction(new TutorialClickVisualElementPAD_core(Player, name));
        }

        protected override void OnUpdate()
        {
            if (GetCurrentExpectedExecutionType() == TutorialElementExecutionType.Automatic)
                PerformAutomaticAction(force: false);
        }

        protected override ActionStatus_core performAutomaticActionOnGameplayController(
            PerformedActionData_core action, PerformType_Core performType) => gameModel.PerformAction(action, performType);

        protected override void UndoInGameplay() => gameModel.UndoAllLastDoneActions(Player);
        protected override void refreshViews() { }
    }

    /// <summary>A game in which nothing happens but the tutorial.</summary>
    sealed class Course(short chapter) : GameModel_core(
        new NewGameData_core { TutorialData = new() { TutorialMode = TutorialMode.Enabled, Arc = Arc, Chapter = chapter } })
    {
        public override GameModelBase_core GetCopy() => new Course(chapter);
        protected override void InitPlayers() => Players = new();
        protected override void initTimeline() => Timeline = new(alwaysAddCopyOfEad: false);
    }
}

using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

public enum TestType { NoTest = 0, PlayMode = 1, EditMode = 2 }

public enum TestLevel { NoTest = 0, QuickTest = 1, StandardTest = 2, FullTest = 3 }

/// <summary>What tests that play in real scenes tell the program, and ask of it.</summary>
public static class TestHelper_core
{
    const string TestRunnerClass = "PlayModeTestRunner";

    /// <summary>In play mode, routines wait for the next frame where they'd wait for the end of this one.</summary>
    public static TestType testType { get; private set; } = TestType.NoTest;

    public static TestLevel ActualTestLevel { get; set; } = TestLevel.FullTest;

    /// <summary>The scene object that runs play-mode tests.</summary>
    public static SceneObject? _testRunner { get; private set; }

    public static NewGameData_core? GameDataForNextTest { get; private set; }

    public static bool IsTestingMode => testType != TestType.NoTest;

    public static void SetupPlaymodeTests() => SetUp(TestType.PlayMode);

    public static void SetupEditModeTests() => SetUp(TestType.EditMode);

    public static void SetGameDataForNextTest(NewGameData_core newGameData) => GameDataForNextTest = newGameData;

    public static void ClearGameDataForNextTest() => GameDataForNextTest = null;

    /// <summary>A routine that replaces the open scenes; the test runner survives it.</summary>
    public static IEnumerator InitScene(string scene)
    {
        if (!_testRunner.Exists())
            _testRunner = Scenes.Active?.Roots.Find(root => root.Components.Any(part => part.GetType().Name == TestRunnerClass));
        _testRunner?.Persist();
        yield return Scenes.LoadAlone(scene);
    }

    /// <summary>Whether the text of a scene object fits its rectangle on one line, shrunk as far as it may be.</summary>
    public static bool CheckIfTextFits(string textName)
    {
        var label = Scenes.FindAll<Label>().First(label => label.Owner.Name == textName);
        var smallest = label.BestFit ? label.MinSize : label.Size;
        var size = new TextLayout(label.Text, label.Style with { Size = smallest }).Size;
        return size.X <= label.Rect.Size.X && size.Y <= label.Rect.Size.Y;
    }

    static void SetUp(TestType type)
    {
        testType = type;
        Wait.EndOfFrameIsNextFrame = type == TestType.PlayMode;
    }
}

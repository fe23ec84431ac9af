using System.Collections;

namespace Movra.Logic;

public enum TestType { NoTest = 0, PlayMode = 1, EditMode = 2 }

public enum TestLevel { NoTest = 0, QuickTest = 1, StandardTest = 2, FullTest = 3 }

/// <summary>What tests that play in real scenes tell the program, and ask of it.</summary>
public static class TestHelper_core
{
    /// <summary>In play mode, routines wait for the next frame where they'd wait for the end of this one.</summary>
    public static TestType testType { get; private set; } = TestType.NoTest;

    public static TestLevel ActualTestLevel { get; set; } = TestLevel.FullTest;

    /// <summary>The scene object that runs play-mode tests.</summary>
    public static object? _testRunner { get; private set; }

    public static NewGameData_core? GameDataForNextTest { get; private set; }

    /// <summary>Set by the layer that has scenes.</summary>
    public static ITestScenes? Scenes { get; set; }

    public static bool IsTestingMode => testType != TestType.NoTest;

    public static void SetupPlaymodeTests() => testType = TestType.PlayMode;

    public static void SetupEditModeTests() => testType = TestType.EditMode;

    public static void SetGameDataForNextTest(NewGameData_core newGameData) => GameDataForNextTest = newGameData;

    public static void ClearGameDataForNextTest() => GameDataForNextTest = null;

    /// <summary>A routine that replaces the open scenes; the test runner survives it.</summary>
    public static IEnumerator InitScene(string scene)
    {
        _testRunner ??= Scenes!.FindTestRunner();
        if (_testRunner != null)
            Scenes!.KeepAlive(_testRunner);
        var isLoaded = Scenes!.Load(scene);
        while (!isLoaded())
            yield return null;
    }

    public static bool CheckIfTextFits(string textName)
    {
        var text = Scenes!.Measure(textName);
        var scale = text.ShrinksToFit ? text.MinimumFontSize / text.FontSize : 1;
        return text.PreferredWidth * scale <= text.Width && text.PreferredHeight * scale <= text.Height;
    }
}

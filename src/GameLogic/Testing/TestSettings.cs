using Movra.Logic.Tutorial;

namespace Movra.Logic;

/// <summary>The developers' switches of the game, neutral unless the program is told otherwise when it starts.</summary>
public class TestSettings : TestSettings_core
{
    public static bool IsCampPhasePresent => true;

    /// <summary>Where the tutorial begins.</summary>
    public static TutorialChapterType TutorialChapter { get; set; } = TutorialChapterType.NoTutorial;

    public static bool UseTestGameSetupData => false;
    public static GameSetupData? TestGameSetupData => null;
}

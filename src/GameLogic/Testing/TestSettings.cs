using Movra.Logic.Tutorial;

namespace Movra.Logic;

/// <summary>The developers' switches of the game, neutral in this edition.</summary>
public class TestSettings : TestSettings_core
{
    public static bool IsCampPhasePresent => true;
    public static TutorialChapterType TutorialChapter => TutorialChapterType.NoTutorial;
    public static bool UseTestGameSetupData => false;
    public static GameSetupData? TestGameSetupData => null;
}

/*
 * Holds the developers' switches as saved fields behind read-only properties: the camp phase, a
 * game setup for tests and the tutorial chapter.
 */
using Movra.Logic.Tutorial;

namespace Movra.Logic;

/// <summary>The developers' switches of the game as a data asset.</summary>
public class ScriptableTestSettings : ScriptableTestSettings_core
{
    [Saved] bool _isCampPhasePresent = true;
    [Saved] bool _useTestGameSetupData = false;
    /// <summary>
    /// May be null even while _useTestGameSetupData is true, as nothing here ties the two.
    /// </summary>
    [Saved] GameSetupData? _testGameSetupData = null;
    [Saved] TutorialChapterType _tutorialChapter = TutorialChapterType.NoTutorial;

    public bool IsCampPhasePresent => _isCampPhasePresent;
    public bool UseTestGameSetupData => _useTestGameSetupData;
    public GameSetupData? TestGameSetupData => _testGameSetupData;
    public TutorialChapterType TutorialChapter => _tutorialChapter;
}

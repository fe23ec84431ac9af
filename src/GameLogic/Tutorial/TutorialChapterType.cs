namespace Movra.Logic.Tutorial;

/// <summary>The nights of the tutorial, and their phases.</summary>
public enum TutorialChapterType { NoTutorial, R1_Watch, R2_Camp, R2_Watch, R3 }

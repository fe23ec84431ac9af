namespace Movra.Logic.Tutorial;

public enum TutorialChapterType { NoTutorial, R1_Watch, R2_Camp, R2_Watch, R3 }

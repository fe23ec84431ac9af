namespace Movra.Game.Tutorial;

public enum TutorialDialogSetId { NoType = 0, Extra_Graveyard = 26 }

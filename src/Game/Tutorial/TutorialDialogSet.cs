namespace Movra.Game.Tutorial;

/// <summary>A conversation of the tutorial, page by page.</summary>
public sealed class TutorialDialogSet
{
    public bool IsLastFrame => true;

    public static TutorialDialogSet? GetSetForId(TutorialDialogSetId id) => null;
}

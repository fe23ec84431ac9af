namespace Movra.ControllersAndViews;

/// <summary>A name that never changes.</summary>
public sealed class TutorialIDCreatorConst_core : ATutorialIdCreator_core
{
    public string tutorialID { get; set; } = "";

    public override string GetTutorialID() => tutorialID;
}

namespace Movra.ControllersAndViews;

/// <summary>Who does a step of a tutorial.</summary>
public enum TutorialElementExecutionType
{
    Invalid = 0,

    /// <summary>The tutorial, as soon as its turn comes.</summary>
    Automatic = 1,

    WaitForClick = 2,
    Custom = 3,

    /// <summary>The tutorial, but it counts as done by the player.</summary>
    HalfAutomatic = 4,
}

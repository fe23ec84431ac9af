using Movra.Platform;

namespace Movra.Logic;

public enum TutorialMode { Invalid = 0, Enabled = 1, Disabled = 2 }

/// <summary>Whether the tutorial is on, and where in its script the game is.</summary>
public class TutorialData_core
{
    public TutorialData_core() { }

    public TutorialData_core(TutorialData_core? objectToCopy)
    {
        TutorialMode = objectToCopy?.TutorialMode ?? default;
        Arc = objectToCopy?.Arc ?? default;
        Chapter = objectToCopy?.Chapter ?? default;
    }

    [Saved] public TutorialMode TutorialMode { get; set; }
    [Saved] public short Arc { get; set; }
    [Saved] public short Chapter { get; set; }

    public virtual TutorialData_core GetCopy() => new(this);
}

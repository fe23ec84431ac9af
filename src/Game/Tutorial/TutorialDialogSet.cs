using Movra.Runtime;

namespace Movra.Game.Tutorial;

/// <summary>A conversation of the tutorial, frame by frame. The last one stays.</summary>
public sealed partial class TutorialDialogSet
{
    readonly List<TutorialDialog> _frames;

    public TutorialDialogSet(List<Text> texts, bool hasLastFrameNextButton) => _frames =
    [
        .. texts.Select((text, i) => new TutorialDialog(text, TutorialSpeakerType.NoSpeakerRight, i < texts.Count - 1 || hasLastFrameNextButton)),
    ];

    public TutorialDialogSet(List<TutorialDialog> frames) => _frames = [.. frames];
    public TutorialDialogSet(TutorialDialog frame) => _frames = [frame];

    public bool IsLastFrame => _frames.Count == 1;
    public bool NoMoreFrames => _frames.Count == 0;
    public TutorialDialog? CurrentDialog => _frames.FirstOrDefault();
    public List<TutorialDialog> RemainingDialogs => [.. _frames];
    public List<UIElementType> CurrentUIElementsToShow => CurrentDialog?.ShowUIElements ?? [];

    public void NextStep()
    {
        if (_frames.Count > 1)
            _frames.RemoveAt(0);
    }
}

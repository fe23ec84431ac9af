using Movra.Runtime;

namespace Movra.Game.Tutorial;

public enum TutorialSpeakerType { NoSpeakerRight, NoSpeakerLeft, Warrior, Cleric, Ranger, Rogue, Bandit }

/// <summary>Parts of the screen that stay hidden until the tutorial speaks of them.</summary>
public enum UIElementType
{
    NoType, GraveyardAndWatchNavigationButtons, SecondaryNavigationButtons, AbilityCardSlots, GameStatusPanel, NotSelectedAdventurers,
}

/// <summary>What somebody says at once, and what is shown with it.</summary>
public sealed class TutorialDialog(Text text, TutorialSpeakerType speaker, bool hasNextButton, List<UIElementType>? showUIElements = null,
    List<string>? tutorialPointersIds = null)
{
    public Text Text => text;
    public TutorialSpeakerType Speaker => speaker;

    /// <summary>The game waits until the player has read it.</summary>
    public bool HasNextButton => hasNextButton;
    public List<UIElementType> ShowUIElements { get; } = [.. showUIElements ?? []];
    public List<string> TutorialPointersIds { get; } = [.. tutorialPointersIds ?? []];
}

namespace Movra.ControllersAndViews;

/// <summary>A control that can look off and still answer: whoever hears its click decides what that means.</summary>
public interface ICustomInteractable
{
    /// <summary>What is heard on a click while it looks off.</summary>
    int InactiveSoundId { get; set; }
    bool CustomInteractable { get; set; }
    CustomInteractabiltySelectionState CustomSelectionState { get; }
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>An input field that can look off, and may have a word to say about what was written.</summary>
public class CustomInteractabilityInputField_core : InputField, ICustomInteractable
{
    public delegate void InputFieldEventHandler(CustomInteractabilityInputField_core field);

    public event InputFieldEventHandler? InputFieldSubmitted;
    public event InputFieldEventHandler? InputFieldCanceled;

    /// <summary>Says what is wrong with the text, or right.</summary>
    public Label? feedbackText { get; set; }

    public int InactiveSoundId { get => Interactability.InactiveSoundId; set => Interactability.InactiveSoundId = value; }
    public bool CustomInteractable { get => Interactability.CustomInteractable; set => Interactability.CustomInteractable = value; }
    public CustomInteractabiltySelectionState CustomSelectionState => Interactability.CustomSelectionState;

    /// <summary>Without a link of its own, the tabulator follows the focus to the next field.</summary>
    protected override Selectable? NextField => base.NextField ?? FieldOf(NavigationDirection.RIGHT) ?? FieldOf(NavigationDirection.DOWN);

    CustomInteractabilityElement_core Interactability => field ??= Owner.GetOrAdd<CustomInteractabilityElement_core>();

    public void SetFeedbackText(string text) => feedbackText?.Text = text;
    public void SetFeedbackTextActive(bool active) => feedbackText?.Owner.SetActive(active);

    protected override void OnStarted() => EndEdit.Add(_ => onEndEdit());

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        Interactability.DoStateTransition(state, instant);
    }

    void onEndEdit()
    {
        if (EndReason == EndEditReason.Submitted)
        {
            InputFieldSubmitted?.Invoke(this);
            // It may have led on to another field.
            if (EventSystem.Selected == Owner)
                EventSystem.Select(null);
        }
        else if (EndReason == EndEditReason.Cancelled)
            InputFieldCanceled?.Invoke(this);
    }

    InputField? FieldOf(NavigationDirection direction) =>
        Owner.Get<SelectableComponent>()?.GetSelectableInDirection(direction)?.Owner.Get<InputField>();
}

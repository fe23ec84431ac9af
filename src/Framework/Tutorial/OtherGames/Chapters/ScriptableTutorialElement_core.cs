/*
 * Lets each kind of step supply what the controller needs: the expected action, the action that
 * answers it, the execution type and the view changes. A chapter reads these through the Get
 * methods while it prepares its timeline. Subclasses override the protected methods, and the
 * delegates from the getters reach those overrides.
 */
using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>A step of a tutorial as its author describes it.</summary>
public abstract class ScriptableTutorialElement_core
{
    public string Name { get; set; } = "";

    public virtual TutorialElementExecutionType GetExecutionType() => TutorialElementExecutionType.Automatic;
    public abstract ExpectedActionData_core GetEAD();
    public abstract PerformedActionData_core GetPAD();

    protected virtual void viewChangesOnAutomaticAction(TutorialController_core controller, bool animated) { }
    protected virtual void viewChangesOnAutomaticUndo(TutorialController_core controller, bool animated) { }
    /// <summary>
    /// The default finishes at once; an override takes over the call of onFinished, which may be
    /// null.
    /// </summary>
    protected virtual void postActionAnimation(TutorialController_core controller, Action? onFinished) => onFinished?.Invoke();

    public Action<TutorialController_core, bool> GetViewChangesOnAutomaticAction() => viewChangesOnAutomaticAction;
    public Action<TutorialController_core, bool> GetViewChangesOnAutomaticUndo() => viewChangesOnAutomaticUndo;
    public Action<TutorialController_core, Action?> GetPostActionAnimation() => postActionAnimation;
}

using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Completes what a builder has made: the last call for a window.</summary>
public static class Focus
{
    /// <summary>
    /// Lets gamepad and keyboard reach every control below an object, by their places on the screen, and lets clicks be heard. Nodes and
    /// sounds that are there already stay as they are.
    /// </summary>
    public static SelectableComponentContainer AddTo(SceneObject window)
    {
        foreach (var control in window.GetAllInChildren<Selectable>(inactive: true))
            if (control is not Scrollbar && control.Owner.Get<SelectableComponent>() == null
                && control.Owner.Get<WindowBackground>() == null)
                AddNode(control);
        return window.GetOrAdd<SelectableComponentContainer>();
    }

    /// <summary>For a window that closes: what had the focus before gets it back, unless a listener has led it elsewhere.</summary>
    public static void GiveBack(SceneObject window, SelectableComponent? before)
    {
        var manager = RewiredMovraInputManager.Instance;
        if (manager.CurrentSelectedComponent is not { } focused || !window.Contains(focused.Owner))
            return;
        if (!before.Exists() || !before.Owner.ActiveInHierarchy || !before.Enter(NavigationDirection.DOWN, true))
            manager.SetCurrentSelected(null);
    }

    static void AddNode(Selectable control)
    {
        if (control is Slider)
            control.Owner.Add<SelectableSlider_core>();
        else
            control.Owner.Add<SelectableComponentUI>();
        if (control is Button or Toggle && control.Owner.Get<PlaySoundOnClick>() == null)
            control.Owner.Add<PlaySoundOnClick>(sound => sound.SoundId = SoundType_core.IdOf(SoundType_core.Click));
        if (control is not ICustomInteractable customInteractable)
            return;
        customInteractable.InactiveSoundId = SoundType_core.IdOf(SoundType_core.InactiveClick);
        if (control.Owner.Get<CustomInteractabilityGraphicsChangerBase_core>() == null)
            control.Owner.Add<PlateCustomInteractabilityGraphics>();
    }
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps the windows of a scene in order: one of them is open at a time.</summary>
public class ViewControllersManager_core : Component
{
    public event OnViewControllerEventHandler? OnViewControllerCloseRequested;

    public ViewController? CurrentActiveViewController { get; protected set; }

    protected virtual void onViewControllerCloseRequested(ViewController viewController) =>
        OnViewControllerCloseRequested?.Invoke(viewController);
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

public enum ViewState { CLOSED, OPENED, MINIMISED }

public delegate void OnViewControllerEventHandler(ViewController viewController);

/// <summary>Drives one window of the game: it turns what the player presses into requests to the scene's view manager.</summary>
public abstract class ViewController : Component
{
    public virtual bool IsAnimating() => false;
    public virtual ViewState State => ViewState.CLOSED;
    public virtual void RequestOpening(bool animating) { }
    public virtual void Close(bool animating) { }
    public virtual void Open(bool animating) { }
}

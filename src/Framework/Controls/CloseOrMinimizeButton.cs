/*
 * Switches a window's corner button between two looks. Both setters go through Show, which stores
 * the state and turns one icon on and the other off; clicks are not handled here.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public enum CloseOrMinimizeButtonState { Close, Minimize }

/// <summary>The button in a window's corner: it closes the window or makes it small.</summary>
public class CloseOrMinimizeButton : Component
{
    public Button Button { get; set; } = null!;
    public Image? background { get; set; }
    public SceneObject? closeIcon { get; set; }
    public SceneObject? minimizeIcon { get; set; }
    public CloseOrMinimizeButtonState buttonState { get; private set; }

    public void SetAsClose() => Show(CloseOrMinimizeButtonState.Close);
    public void SetAsMinimize() => Show(CloseOrMinimizeButtonState.Minimize);

    /// <summary>
    /// Applies the state stored so far, so a setter called before creation still counts. Without
    /// one it is Close, the enum's zero value.
    /// </summary>
    protected override void OnCreated() => Show(buttonState);

    void Show(CloseOrMinimizeButtonState state)
    {
        buttonState = state;
        closeIcon?.SetActive(state == CloseOrMinimizeButtonState.Close);
        minimizeIcon?.SetActive(state == CloseOrMinimizeButtonState.Minimize);
    }
}

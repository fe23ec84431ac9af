using System.Collections;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A window that any game can have in its menu, like those for playing online.</summary>
public abstract class MainMenuWindowTemplate_core : MenuWindowBase
{
    protected bool confirmationByEnterOn = true;

    /// <summary>Changes the words of the confirm button.</summary>
    public ConfirmButtonSetup? confirmButtonSetup { get; set; }
    public MainMenuNavigator_core? mainMenuNavigator { get; set; }

    protected override MenuNavigatorBase? Navigator => mainMenuNavigator;

    protected override void OnCreated()
    {
        mainMenuNavigator ??= Camera.Main?.Owner.Get<MainMenuNavigator_core>();
        base.OnCreated();
    }

    /// <summary>A routine after which the player can write at once.</summary>
    protected static IEnumerator autofocusOnInputField(InputField? field)
    {
        yield return Wait.EndOfFrame;
        if (field.Exists())
        {
            field.Select();
            field.Activate();
        }
    }
}

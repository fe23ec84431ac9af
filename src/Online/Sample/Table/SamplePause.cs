/*
 * Puts a menu button on the table and opens a pause menu from it, by click, gamepad or keyboard.
 * Build makes the window, hides the entries not wanted here and passes the wish to leave on to its
 * caller. The component sits on the button itself, so it hears input only while that button is
 * enabled, and it takes the window with it when it is destroyed.
 */
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>The way from the table to the other games. This one waits among them.</summary>
public sealed class SamplePause : Component
{
    PauseMenuWindow _menu = null!;

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    public static SamplePause Build(SceneObject stage, Action leave)
    {
        var menu = PauseMenuWindow.Build();
        foreach (var missing in new[] { menu.rulebookButton, menu.settingsButton, menu.achievementsButton, menu.rankingButton, menu.feedbackButton })
            missing!.Owner.Parent!.SetActive(false);
        menu.exitButton!.Owner.Parent!.SetActive(false);
        menu.OnLobbyClicked += () => leave();
        var button = Ui.Button(stage, "", plates: PlateSet.Paper, sign: "Menu", height: 46).At(40, 34, 52, 46);
        TextTooltipTrigger.Build(button.Owner, Texts.Game.Pause, TooltipTriggerBase.Pivot.Bottom);
        GamepadButtonIcon.Build(button.Owner, ActionType.PauseMenu, alwaysVisible: true, hasKey: false).Rect.Place(1, 0, 0, 2, 26, 26);
        KeyCap.Build(button.Owner, ActionType.Back, height: 0);
        var pause = button.Owner.Add<SamplePause>(it => it._menu = menu);
        button.Clicked.Bind(pause.Open);
        return pause;
    }

    protected override void OnEnabled() => Manager.OnButtonDown += Hear;

    protected override void OnDisabled()
    {
        // Asking for the manager when it is no longer active is avoided here, as the scene may be
        // closing.
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            Manager.OnButtonDown -= Hear;
    }

    /// <summary>Pop-ups outlive the scenes.</summary>
    protected override void OnDestroyed() => _menu.Owner.Destroy();

    void Open() => _menu.Show(multiplayerGame: true, replayAvailable: false, startAgainAvailable: false);

    void Hear(ActionType button, int controllerId)
    {
        // Back counts only from the keyboard: on a gamepad it does nothing here, while PauseMenu
        // counts from both.
        var isMeant = button == ActionType.PauseMenu || button == ActionType.Back && Manager.CurrentControllType == ControllType.KEYBOARD;
        if (isMeant && Manager.CanControllerButtonsBeProceededInWindows())
            Open();
    }
}

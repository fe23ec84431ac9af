/*
 * Keeps track of the connected gamepads, of the players they are given to, and of two ids: the
 * master, chosen once by use, and the current one, which button and direction handling filter by.
 * Navigation can be handed to a player or a controller, and falls back to the master, or to -1,
 * when no assignment fits. A disconnect undoes the assignments and whichever id has gone.
 * Vibration goes to one gamepad or to all by the same -1 convention.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Which gamepads there are, who holds them, and which one counts.</summary>
public partial class RewiredMovraInputManager
{
    const float defaultVibrationForce = 0.25f, defaultVibrationTime = 0.25f;

    /// <summary>
    /// Entries are added without a check for duplicates, and searches by player take the first
    /// match. A disconnect of any controller empties the list, so assignments have to be made anew
    /// afterwards.
    /// </summary>
    readonly List<PlayerWithController> playersWithController = [];

    /// <summary>The first controller that steered the program; -1 is none.</summary>
    public int MasterControllerId { get; set; } = -1;

    /// <summary>The controller whose buttons count as the current ones; with -1 all do.</summary>
    public int CurrentControllerId { get; set; } = -1;

    public bool ManyControllersAllowed { get; set; }

    public void SetCurrentControllerId(int controllerId) => CurrentControllerId = controllerId;

    public void SetControllerToPlayer(int playerId, int controllerId) =>
        playersWithController.Add(new PlayerWithController(playerId, controllerId));

    public void SetNavigationByController(int controllerId) =>
        CurrentControllerId = playersWithController.Exists(player => player.ControllerId == controllerId) ? controllerId : AssignedMaster;

    public void SetNavigationByPlayer(int playerId) =>
        CurrentControllerId = playersWithController.Find(player => player.PlayerId == playerId)?.ControllerId ?? AssignedMaster;

    public void SetControllByMasterController()
    {
        // Both halves of a pair count as gamepads here, so a single pair is enough to make its
        // master current. With fewer than two, the current id stays as it is.
        if (GetNumerOfConnectedControllers() >= 2)
            CurrentControllerId = MasterControllerId;
    }

    public int GetNumerOfConnectedControllers() => Controllers.All.Count(controller => controller.Kind == ControllerKind.Joystick);

    /// <summary>All gamepads; of two halves only the right one counts.</summary>
    public List<Controller> GetConnectedControllers()
    {
        var found = new List<Controller>();
        foreach (var controller in Controllers.All)
        {
            // Asking for the list also sets each half upright, even the left one that is then left
            // out.
            controller.JoyCon?.IsUpright = true;
            if (controller is { Kind: ControllerKind.Joystick, JoyCon: not { IsLeft: true } })
                found.Add(controller);
        }
        return found;
    }

    /// <param name="force">From 0 to 1.</param>
    /// <param name="controllerId">-1 is every gamepad.</param>
    public void Vibrate(float force, float time, int controllerId)
    {
        // Without a player there is nothing to loop over. Force is capped at 1 but has no lower
        // bound here.
        foreach (var controller in player?.Controllers ?? [])
            if (controller.Kind == ControllerKind.Joystick && (controllerId == -1 || controllerId == controller.Id))
                controller.Vibrate(Math.Min(force, 1), time);
    }

    public void VibrateAll(float force, float time) => Vibrate(force, time, -1);
    public void VibrateDefault(int controllerId) => Vibrate(defaultVibrationForce, defaultVibrationTime, controllerId);
    public void VibrateAllDefault() => VibrateDefault(-1);
    public void VibrateCurrentDefault() => VibrateDefault(CurrentControllerId);

    /// <summary>
    /// The master counts only while a player is assigned to it; otherwise -1 lets every controller
    /// count.
    /// </summary>
    int AssignedMaster => playersWithController.Exists(player => player.ControllerId == MasterControllerId) ? MasterControllerId : -1;

    void onControllerConnected(int controllerId)
    {
        OnControllerConnected?.Invoke(controllerId);
        if (player != null && GetNumerOfConnectedControllers() == 1)
            OnFirstControllerConnected?.Invoke();
    }

    void onControllerDisconnected(int controllerId)
    {
        // Listeners of this event still find the old ids and assignments, while those of
        // OnControllerDisconnected below find them cleared.
        if (GetNumerOfConnectedControllers() == 0)
            OnLastControllerDisconnected?.Invoke();
        playersWithController.Clear();
        // Without the current controller every other one counts again.
        if (controllerId == CurrentControllerId)
            CurrentControllerId = -1;
        if (controllerId == MasterControllerId)
            MasterControllerId = -1;
        OnControllerDisconnected?.Invoke(controllerId);
    }

    /// <summary>Only half gamepads say who they are, and of these the right one leads.</summary>
    void setMasterControllerIdIfNeeded(int controllerId)
    {
        // Needs the player field to be set. A whole gamepad has no JoyCon and leaves here, as does
        // any call once a master exists.
        if (MasterControllerId != -1 || JoystickOf(player!, controllerId) is not { JoyCon: { } half })
            return;
        half.IsUpright = true;
        if (half.IsLeft)
            return;
        // Has to be set first, since the next call copies it into CurrentControllerId.
        MasterControllerId = controllerId;
        SetControllByMasterController();
    }

    /// <summary>Whether it is the other half of the current controller.</summary>
    bool isLeftJoyCon(Controller controller) =>
        controller.JoyCon is { IsLeft: true } && (CurrentControllerId == -1 || CurrentControllerId == controller.Id + 1);

    static Controller? JoystickOf(InputPlayer player, int id)
    {
        foreach (var controller in player.Controllers)
            if (controller.Kind == ControllerKind.Joystick && controller.Id == id)
                return controller;
        return null;
    }
}

/*
 * Reads sticks, cross and triggers into properties and tells pushes as directions. Each frame the
 * repeat clock steps first, then the left side is read either per gamepad or for the player as a
 * whole, depending on the control type and on which controllers count. canHandleDirectionalInput
 * links the two: telling clears it, and the clock or a stick at rest sets it again. The right
 * stick has no such clock. While no master is chosen, a push may also choose one.
 */
using System.Numerics;
using Movra.Runtime;
using static Movra.ControllersAndViews.NavigationDirection;

namespace Movra.ControllersAndViews;

/// <summary>The sticks as directions. A held direction is told again, faster and faster.</summary>
public partial class RewiredMovraInputManager
{
    const float MAX_DIRECTIONAL_INPUT_PAUSE_TIME = 0.3f;
    const float DIRECTIONAL_INPUT_PAUSE_TIME_DELTA = 0.06f;
    const float MIN_DIRECTIONAL_INPUT_PAUSE_TIME = 0.02f;
    const float RIGHT_STICK_AS_DIRECTION_THRESHOLD = 0.5f;

    /// <summary>Sums of many frames are a little too small or too large.</summary>
    const float Rounding = 1e-5f;

    /// <summary>From the lower left to the upper right. A push to a corner has two directions, the horizontal one first.</summary>
    static readonly NavigationDirection[][][] Directions =
    [
        [[LEFT, DOWN], [DOWN], [RIGHT, DOWN]],
        [[LEFT], [], [RIGHT]],
        [[LEFT, UP], [UP], [RIGHT, UP]],
    ];

    /// <summary>
    /// True lets the next push be told at once; false makes it wait for the pause to end.
    /// </summary>
    bool canHandleDirectionalInput = true;
    float directionalInputTimer, currentDirectionalInputPauseTime = MAX_DIRECTIONAL_INPUT_PAUSE_TIME;

    /// <summary>The last direction that was told.</summary>
    public NavigationDirection NavigationDirection { get; set; }

    public Vector2 LeftStick { get; set; }
    public Vector2 RightStick { get; set; }

    /// <summary>What directions are judged by.</summary>
    public Vector2 NavigationDirectionVector { get; set; }
    public float LeftTrigger { get; set; }
    public float RightTrigger { get; set; }
    public float TriggersAsAxis { get; set; }

    /// <summary>Whether the cross of a gamepad moves the focus as the left stick does.</summary>
    public bool DPadIsDirectionalInput { get; set; }

    /// <summary>How far a stick may stand off its middle and still be at rest.</summary>
    public float customStickDeadzone { get; set; } = 0.2f;

    void checkForDirectionalInput(InputPlayer player)
    {
        // Stepped before the reading, so a pause that ends in this frame is followed by its
        // direction in the same frame.
        StepRepeatClock();
        var cross = DPadIsDirectionalInput ? CrossOf(player) : Vector2.Zero;
        // The keyboard belongs to whoever plays, whatever gamepad is the current one.
        if (CurrentControllType == ControllType.CONTROLLER && (CurrentControllerId != -1 || ManyControllersAllowed))
            ReadEachController(player, cross);
        else
            ReadAllTogether(player, cross);
    }

    void StepRepeatClock()
    {
        if (canHandleDirectionalInput)
            return;
        directionalInputTimer += Time.RealDelta;
        if (directionalInputTimer < currentDirectionalInputPauseTime - Rounding)
            return;
        (directionalInputTimer, canHandleDirectionalInput) = (0, true);
        // A held stick is told again after 0.3 seconds, then 0.24, 0.18, 0.12 and 0.06; the next
        // difference would be 0, so the minimum of 0.02 holds from there on.
        currentDirectionalInputPauseTime =
            Math.Max(MIN_DIRECTIONAL_INPUT_PAUSE_TIME, currentDirectionalInputPauseTime - DIRECTIONAL_INPUT_PAUSE_TIME_DELTA);
    }

    /// <summary>Sticks are read in every frame, though directions are told only now and then: what they move stops with them.</summary>
    void ReadEachController(InputPlayer player, Vector2 cross)
    {
        // Kept aside because the first gamepad clears the field: with ManyControllersAllowed the
        // later ones are still told in the same frame.
        var (isDue, isAnyPushed) = (canHandleDirectionalInput, false);
        LeftStick = NavigationDirectionVector = Vector2.Zero; // it may be pulled out while it is pushed
        foreach (var joystick in player.Controllers)
        {
            var isOtherHalf = isLeftJoyCon(joystick);
            if (joystick.Kind != ControllerKind.Joystick
                || joystick.Id != CurrentControllerId && !ManyControllersAllowed && !isOtherHalf)
                continue;
            LeftStick = ManyControllersAllowed ? getStickValue(player, StickType.Left) : joystick.Stick(0);
            // The cross is the player's, not this gamepad's, and is added to each one. A cross to
            // the right and a stick fully to the left cancel out.
            NavigationDirectionVector = cross + joystick.Stick(0);
            var directions = DirectionsOf(NavigationDirectionVector);
            isAnyPushed |= directions.Length > 0;
            if (isDue && OnDirectionSelected != null)
            {
                canHandleDirectionalInput = false;
                foreach (var direction in directions)
                {
                    TellDirection(direction);
                    setMasterControllerIdIfNeeded(joystick.Id);
                    // Halves 4 and 5 act as one, so a push on 4 is told as 5.
                    OnDirectionSelectedWithControllerId?.Invoke(direction, isOtherHalf ? joystick.Id + 1 : joystick.Id);
                }
            }
            SetTriggers(joystick.Triggers.Left, joystick.Triggers.Right);
            // With many allowed the loop goes on, and the properties end up with the values of the
            // last gamepad read.
            if (!ManyControllersAllowed)
                break;
        }
        // One that rests doesn't hurry the others.
        if (isDue && !isAnyPushed)
            RestartClock(isAtRest: true);
    }

    void ReadAllTogether(InputPlayer player, Vector2 cross)
    {
        // Looks for a master among the single gamepads, since the sums read below no longer show
        // whose stick was pushed.
        if (MasterControllerId == -1)
            foreach (var controller in player.Controllers)
                if (controller.Kind == ControllerKind.Joystick && DirectionsOf(controller.Stick(0) + cross).Length > 0)
                    setMasterControllerIdIfNeeded(controller.Id);
        LeftStick = getStickValue(player, StickType.Left);
        NavigationDirectionVector = cross + LeftStick;
        if (OnDirectionSelected != null && canHandleDirectionalInput)
        {
            // Cleared even if nothing is pushed; the test for rest below then sets it again.
            canHandleDirectionalInput = false;
            foreach (var direction in DirectionsOf(NavigationDirectionVector))
                TellDirection(direction);
        }
        if (DirectionsOf(NavigationDirectionVector).Length == 0)
            RestartClock(isAtRest: true);
        SetTriggers(player.Axis(nameof(ActionType.LeftTrigger)), player.Axis(nameof(ActionType.RightTrigger)));
    }

    void checkForRightStickInput(InputPlayer player)
    {
        if (CurrentControllType == ControllType.CONTROLLER && CurrentControllerId != -1)
        {
            if (JoystickOf(player, CurrentControllerId) is not { } joystick)
                return;
            // A whole gamepad has this stick at index 1, a right half its own at 0. A left half
            // leaves RightStick as it was.
            if (joystick.JoyCon is not { IsLeft: true })
                RightStick = joystick.Stick(joystick.JoyCon == null ? 1 : 0);
            TellRightStick(joystick.Id);
        }
        else
        {
            RightStick = getStickValue(player, StickType.Right);
            TellRightStick(null);
        }
    }

    void TellRightStick(int? joystick)
    {
        if (OnRightStickDirectionSelected == null)
            return;
        foreach (var direction in DirectionsOf(RightStick))
        {
            // Checked for null again, as a listener may have unsubscribed during the direction
            // before.
            OnRightStickDirectionSelected?.Invoke(direction);
            if (joystick is { } id)
                setMasterControllerIdIfNeeded(id);
        }
    }

    internal void TellDirection(NavigationDirection direction)
    {
        // Set before the event, so that listeners can read the direction and the component that
        // had the focus before any of them moved it.
        NavigationDirection = direction;
        (isTellingDirection, focusedAtPress) = (true, CurrentSelectedComponent);
        OnDirectionSelected?.Invoke(direction);
        (isTellingDirection, focusedAtPress) = (false, null);
    }

    /// <summary>
    /// At rest the next push is told at once; with false it waits the full 0.3 seconds. Either way
    /// the repeats start slow again.
    /// </summary>
    void RestartClock(bool isAtRest) => (canHandleDirectionalInput, directionalInputTimer, currentDirectionalInputPauseTime) =
        (isAtRest, 0, MAX_DIRECTIONAL_INPUT_PAUSE_TIME);

    /// <summary>While nobody reads them: what was pushed last would stay so.</summary>
    void LetGoOfSticks()
    {
        LeftStick = RightStick = NavigationDirectionVector = Vector2.Zero;
        SetTriggers(0, 0);
    }

    /// <summary>
    /// With left at 0.25 and right at 1 the common axis is 0.75; equal pulls give 0.
    /// </summary>
    void SetTriggers(float left, float right) => (LeftTrigger, RightTrigger, TriggersAsAxis) = (left, right, right - left);

    Vector2 getStickValue(InputPlayer player, StickType stick)
    {
        var (horizontal, vertical) = stick == StickType.Left
            ? (nameof(ActionType.LeftStickHorizontal), nameof(ActionType.LeftStickVertical))
            : (nameof(ActionType.RightStickHorizontal), nameof(ActionType.RightStickVertical));
        // Each axis loses its own dead zone: with 0.2, a push of 0.15 across and 0.9 up becomes 0
        // and 0.9.
        return new Vector2(WithoutDeadzone(player.Axis(horizontal)), WithoutDeadzone(player.Axis(vertical)));
    }

    float WithoutDeadzone(float value) => MathF.Abs(value) < customStickDeadzone ? 0 : value;

    static Vector2 CrossOf(InputPlayer player) => new(
        Held(player, nameof(ActionType.NavigationRight)) - Held(player, nameof(ActionType.NavigationLeft)),
        Held(player, nameof(ActionType.NavigationUp)) - Held(player, nameof(ActionType.NavigationDown)));

    static int Held(InputPlayer player, string action) => player.IsDown(action) ? 1 : 0;

    /// <summary>
    /// A push of 0.7 across and -0.6 up gives row 0 and column 2, which is RIGHT, then DOWN. Adding
    /// 1 turns the sides -1, 0 and 1 into indexes.
    /// </summary>
    static NavigationDirection[] DirectionsOf(Vector2 push) => Directions[Side(push.Y) + 1][Side(push.X) + 1];

    /// <summary>
    /// Exactly 0.5 already counts as pushed. A smaller value gives 0, so 0.4 on both axes yields no
    /// direction.
    /// </summary>
    static int Side(float push) => MathF.Abs(push) >= RIGHT_STICK_AS_DIRECTION_THRESHOLD ? MathF.Sign(push) : 0;
}

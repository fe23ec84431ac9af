using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Turns a stick into steps. Whoever holds it takes them faster and faster. To be asked once a frame.</summary>
/// <param name="horizontalAxisName">One of the axes of <see cref="InterfaceInput"/>, as is the vertical one.</param>
/// <param name="inputThreshold">How far it has to be pushed.</param>
/// <param name="defaultNavigationDelay">Seconds until the second step.</param>
/// <param name="minNavigationDelay">Seconds between steps in the end.</param>
/// <param name="navigationDelayDecrementationSpeed">How many seconds fewer there are to each further step.</param>
public sealed class AnalogStickInputManager_Core(string horizontalAxisName, string verticalAxisName, float inputThreshold = 0.1f,
    float defaultNavigationDelay = 0.3f, float minNavigationDelay = 0.1f, float navigationDelayDecrementationSpeed = 0.05f)
{
    public enum NavigationDirection { NoType, Up, Down, Left, Right }

    const float LeastDelay = 0.1f;

    /// <summary>Sums of many frames are a little too small or too large.</summary>
    const float Rounding = 1e-5f;

    readonly float _minNavigationDelay = minNavigationDelay > 0 ? minNavigationDelay : LeastDelay;
    NavigationDirection previousNavigationDirection;
    float navigationCounter, navigationDelay;

    /// <summary>The step of this frame, if there is one.</summary>
    public NavigationDirection CurrentDirection { get; private set; }
    public Vector2 StickValue { get; private set; }

    public void CalculateCurrentNavigationDirection() => CalculateCurrentNavigationDirection(
        new Vector2(InterfaceInput.Player.Axis(horizontalAxisName), InterfaceInput.Player.Axis(verticalAxisName)));

    public void CalculateCurrentNavigationDirection(Vector2 stickValue)
    {
        StickValue = stickValue;
        var direction = DirectionOf(stickValue);
        if (direction != previousNavigationDirection)
        {
            (previousNavigationDirection, CurrentDirection) = (direction, direction);
            (navigationCounter, navigationDelay) = (0, defaultNavigationDelay);
            return;
        }
        CurrentDirection = NavigationDirection.NoType;
        navigationCounter += Time.UnscaledDelta;
        if (direction == NavigationDirection.NoType || navigationCounter < navigationDelay - Rounding)
            return;
        CurrentDirection = direction;
        (navigationCounter, navigationDelay) = (0, Math.Max(_minNavigationDelay, navigationDelay - navigationDelayDecrementationSpeed));
    }

    NavigationDirection DirectionOf(Vector2 push)
    {
        var (across, up) = (MathF.Abs(push.X), MathF.Abs(push.Y));
        if (across < inputThreshold && up < inputThreshold)
            return NavigationDirection.NoType;
        if (across > up)
            return push.X > 0 ? NavigationDirection.Right : NavigationDirection.Left;
        return push.Y > 0 ? NavigationDirection.Up : NavigationDirection.Down;
    }
}

using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lets a list that was made for fingers answer a mouse wheel: it runs faster and stops at its ends.</summary>
public sealed class IncreaseScrollSensitivityOnWindows_Core : Component
{
    const float windowsScrollSensitivityFactor = 10;

    protected override void OnStarted()
    {
        if (Devices.Display.IsHandheld || Owner.Get<ScrollView>() is not { } list)
            return;
        list.Movement = ScrollMovement.Clamped;
        list.Sensitivity *= windowsScrollSensitivityFactor;
    }
}

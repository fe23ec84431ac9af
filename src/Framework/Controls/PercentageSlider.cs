namespace Movra.ControllersAndViews;

/// <summary>Writes the value of a slider beside it, as a share of 1.</summary>
public sealed class PercentageSlider : ValueSlider
{
    protected override string Write(float value) => $"{(int)MathF.Round(value * 100)}%";
}

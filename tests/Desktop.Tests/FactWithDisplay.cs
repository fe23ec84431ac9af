namespace Movra.Tests;

/// <summary>A test that opens a window; it is skipped where none can be shown.</summary>
public sealed class FactWithDisplayAttribute : FactAttribute
{
    public FactWithDisplayAttribute()
    {
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Skip = "There is no display.";
    }
}

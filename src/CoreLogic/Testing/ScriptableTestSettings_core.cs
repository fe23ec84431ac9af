/*
 * Keeps the developers' test switches in saved private fields and exposes them through read-only
 * properties, so a reader can't change them. TestSettings_core loads an instance by its asset
 * path, yet its own public switches return constants, so a value stored here doesn't show in them.
 */
using Movra.Platform;

namespace Movra.Logic;

/// <summary>The developers' switches as a data asset.</summary>
public class ScriptableTestSettings_core
{
    /// <summary>
    /// The initial values are the neutral members, so a new instance turns no switch on until saved
    /// values replace them.
    /// </summary>
    [Saved] TestingDeveloper testingDeveloper = TestingDeveloper.NoTests;
    [Saved] WaitForKeyInAITuns waitForAI = WaitForKeyInAITuns.NONE;
    [Saved] DeviceType forceDeviceType = DeviceType.Unknown;
    [Saved] DisableAutoScroll disableAutoScroll = DisableAutoScroll.NONE;
    [Saved] DisableAnimations disableAnimations = DisableAnimations.NONE;
    [Saved] TestAIParameters testAIParameters = TestAIParameters.NONE;
    [Saved] HighContrast highContrast = HighContrast.NONE;
    [Saved] NullCheckDebugDirection nullCheckDebugDirection = NullCheckDebugDirection.NONE;
    [Saved] LogSoftNullChecks logSoftNullChecks = LogSoftNullChecks.DONTLOG;

    public TestingDeveloper TestingDeveloper => testingDeveloper;
    public WaitForKeyInAITuns WaitForAI => waitForAI;
    public DeviceType ForceDeviceType => forceDeviceType;
    public DisableAutoScroll DisableAutoScroll => disableAutoScroll;
    public DisableAnimations DisableAnimations => disableAnimations;
    public TestAIParameters TestAIParameters => testAIParameters;
    public HighContrast HighContrast => highContrast;
    public NullCheckDebugDirection NullCheckDebugDirection => nullCheckDebugDirection;
    public LogSoftNullChecks LogSoftNullChecks => logSoftNullChecks;
}

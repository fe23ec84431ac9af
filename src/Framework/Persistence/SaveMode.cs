/*
 * Chooses how a platform saves automatically: GetSaveModeForPlatform searches the stored list for
 * the platform and falls back to the default mode.
 */
using Movra.Platform;
using static Movra.Logic.PlatformVerifier;

namespace Movra.Managers;

public enum SaveMode_core { Invalid = 0, Synchronous = 1, Asynchronous = 2 }

public struct SaveModeData(PlatformType platformType, SaveMode_core saveMode)
{
    [Saved] public PlatformType PlatformType = platformType;
    [Saved] public SaveMode_core SaveMode = saveMode;
}

/// <summary>How each platform saves by itself.</summary>
public class ScriptableSaveMode
{
    [Saved] SaveMode_core defaultSaveMode = SaveMode_core.Synchronous;
    [Saved] List<SaveModeData> saveModesPerPlatform = [];

    public SaveMode_core DefaultSaveMode => defaultSaveMode;
    /// <summary>
    /// A new list each time, so adding to it leaves the stored one unchanged.
    /// </summary>
    public List<SaveModeData> SaveModesPerPlatform => [.. saveModesPerPlatform];

    public SaveMode_core GetSaveModeForPlatform(PlatformType platform)
    {
        // The first entry wins when a platform is listed twice.
        foreach (var entry in saveModesPerPlatform)
            if (entry.PlatformType == platform)
                return entry.SaveMode;
        return defaultSaveMode;
    }
}

using System.Text.Json;
using Movra.Platform;

namespace Movra.Logic;

public sealed partial class QualitySettings_core
{
    /// <summary>For the developers of a game: writes the table of defaults that it starts with.</summary>
    /// <param name="contentFolder">That of the repository, not its copy beside the program.</param>
    public static void WriteDefaultSettings(string contentFolder)
    {
        Dictionary<PlatformVerifier.PlatformType, QualitySetting_core> defaults = new()
        {
            [PlatformVerifier.PlatformType.NintendoSwitch] = QualitySetting_core.LOW,
        };
        DataFolder.Replace(Path.Combine(contentFolder, dictionaryFileName + ".json"), JsonSerializer.SerializeToUtf8Bytes(defaults, Json));
    }
}

/*
 * Loads the metadata asset when it is first needed and keeps it for later calls; Localization
 * builds the path of its built-in texts from the title, which is empty while the asset is missing.
 */
using Movra.Platform;

namespace Movra.Logic;

public class ScriptableMetaData
{
    [Saved] string gameTitle = "";

    public string GameTitle => gameTitle;
}

public static class MetaDataLoader_core
{
    static ScriptableMetaData? metaData;

    /// <summary>A missing asset is looked for, and reported, again each time.</summary>
    public static ScriptableMetaData? MetaData
    {
        get
        {
            metaData ??= Assets.Load<ScriptableMetaData>("Configuration Data/MetaData");
            if (metaData == null)
                DebugLogger_core.LogError("Plik konfiuguracyjny MetaData nie istnieje");
            return metaData;
        }
    }

    public static string GameTitle => MetaData?.GameTitle ?? "";
}

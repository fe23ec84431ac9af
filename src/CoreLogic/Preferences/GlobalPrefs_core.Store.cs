/*
 * Gives the settings typed access to SaveDataHandler_core, under whose keys everything lies.
 */
namespace Movra.Logic;

// Flags are kept as integers and read as on when above 0, long numbers as their decimal text.
public sealed partial class GlobalPrefs_core
{
    public bool getBool(string key, bool defaultValue) => getInt(key, defaultValue ? 1 : 0) > 0;
    public void saveBool(string key, bool value) => saveInt(key, value ? 1 : 0);
    public int getInt(string key, int defaultValue) => SaveDataHandler_core.GetInt(key, defaultValue);
    public void saveInt(string key, int value) => SaveDataHandler_core.SetInt(key, value);
    public bool hasKey(string key) => SaveDataHandler_core.HasKey(key);

    static float getFloat(string key, float defaultValue) => SaveDataHandler_core.GetFloat(key, defaultValue);
    static void saveFloat(string key, float value) => SaveDataHandler_core.SetFloat(key, value);
    static string getString(string key, string defaultValue) => SaveDataHandler_core.GetString(key, defaultValue);
    static void saveString(string key, string value) => SaveDataHandler_core.SetString(key, value);
    /// <summary>
    /// A missing entry reads as an empty text, which doesn't parse, so it gives the fallback, just
    /// as any text that is no whole number does.
    /// </summary>
    static long getLong(string key, long otherwise = 0) => long.TryParse(getString(key, ""), out var value) ? value : otherwise;

    /// <summary>
    /// The default must be the one that the getter uses. Setting a flag to its default while the
    /// key is missing writes nothing, so hasKey stays false; use saveBool where the key itself
    /// matters.
    /// </summary>
    bool saveBoolIfChanged(string key, bool value, bool defaultValue)
    {
        if (getBool(key, defaultValue) == value)
            return false;
        saveBool(key, value);
        return true;
    }
}

using System.Reflection;
using Movra.Logic;

namespace Movra.Managers;

/// <summary>
/// The sounds that every game has. Those of the game itself follow them in its own table; the place of a sound in both together is its id.
/// </summary>
public static class SoundType_core
{
    public const string Click = "SOUND_CLICK";
    public const string InactiveClick = "SOUND_INACTIVE_CLICK";
    public const string PopupHide = "SOUND_POPUP_HIDE";
    public const string PopupClose = "SOUND_POPUP_CLOSE";
    public const string PopupShow = "SOUND_POPUP_SHOW";
    public const string WindowShow = "SOUND_WINDOW_SHOW";
    public const string WindowHide = "SOUND_WINDOW_HIDE";
    public const string WindowReplace = "SOUND_WINDOW_REPLACE";
    public const string SoundOnEnterInGamepad = "SOUND_ON_ENTER_IN_GAMEPAD";

    const string GameTable = "SoundType";

    static readonly Lazy<FieldInfo[]> Table = new(() =>
        [.. SoundsOf(typeof(SoundType_core)), .. FindGameTable() is { } game ? SoundsOf(game) : []]);
    static readonly Lazy<string[]> Names = new(() => [.. Table.Value.Select(sound => sound.Name)]);
    static readonly Lazy<string[]> Clips = new(() => [.. Table.Value.Select(sound => (string)sound.GetRawConstantValue()!)]);

    public static string[] GetAllSoundNames() => Names.Value;
    public static string[] GetAllAudioClipsNames() => Clips.Value;

    /// <summary>The id of a sound, such as that of <see cref="Click"/>; -1 is none.</summary>
    public static int IdOf(string clip) => Array.IndexOf(Clips.Value, clip);

    static Type? FindGameTable()
    {
        var table = AssemblyManager_core.GetMainAssembly().GetType(GameTable);
        if (table == null)
            DebugLogger_core.LogError($"Błąd poczas wczytywania wartości dla SoundType. Czy klasa {GameTable} została utworzona?");
        return table;
    }

    /// <summary>In the order in which they are written down, which reflection alone doesn't promise.</summary>
    static IEnumerable<FieldInfo> SoundsOf(Type table) =>
        table.GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.IsLiteral).OrderBy(field => field.MetadataToken);
}

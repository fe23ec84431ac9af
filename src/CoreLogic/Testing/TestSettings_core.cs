/*
 * Gives the program one static place to ask for the developers' switches, and answers with
 * constants that don't depend on loaded data. Apart from that, a subclass can call
 * loadTestDataIfNeeded, which fills scriptableData from the settings asset or, when there is none,
 * data from a JSON text. The two fields are alternatives: after a load at most one of them is set.
 */
using Movra.Platform;

namespace Movra.Logic;

/// <summary>The developers' switches. In this edition all of them are neutral, whatever the settings asset holds.</summary>
public abstract class TestSettings_core
{
    const string AssetPath = "Configuration Data/GameTestSettings";
    const string TextPath = "Configuration Data/TestData";

    protected static ScriptableTestSettings_core? scriptableData;
    protected static Dictionary<string, string>? data;
    protected static bool dataLoaded;

    public static bool DebugInputFlag;

    public static TestingDeveloper TestingDeveloper => TestingDeveloper.NoTests;
    public static WaitForKeyInAITuns WaitForAI => WaitForKeyInAITuns.NONE;
    public static DeviceType ForceDeviceType => DeviceType.Unknown;
    public static DisableAutoScroll DisableAutoScroll => DisableAutoScroll.NONE;
    public static DisableAnimations DisableAnimations => DisableAnimations.NONE;
    public static HighContrast HighContrast => HighContrast.NONE;
    public static NullCheckDebugDirection NullCheckDebugDirection => NullCheckDebugDirection.NONE;
    public static LogSoftNullChecks LogSoftNullChecks => LogSoftNullChecks.DONTLOG;

    public static TestAIParameters AITestParameters
    {
        get => TestAIParameters.NONE;
        // Assigning compiles and does nothing, so the getter still returns NONE afterwards.
        set { }
    }

    protected static void loadTestDataIfNeeded()
    {
        if (!dataLoaded)
            loadTestData();
    }

    static void loadTestData()
    {
        scriptableData = Assets.Load<ScriptableTestSettings_core>(AssetPath);
        if (scriptableData == null)
        {
            DevConsole.LogWarning($"Nie znaleziono pliku {AssetPath}");
            if (Assets.Text(TextPath) is not { } text)
            {
                DevConsole.LogWarning($"Nie znaleziono pliku {TextPath}. Zostaną użyte domyślne wartości.");
                // Leaves dataLoaded false, so the next call searches for both sources again and
                // repeats the warnings.
                return;
            }
            data = Extensions.FromJsonToDictionary(text);
        }
        dataLoaded = true;
    }
}

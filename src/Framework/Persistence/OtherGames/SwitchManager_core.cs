/*
 * Keeps one lasting scene object whose routine writes the latest buffered bytes once in each
 * cycle. Instance makes the object on first use, OnCreated turns away a second one, and
 * OnDestroyed writes what still waits before it unmounts.
 */
using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Writes waiting bytes in a steady rhythm, for consoles that can't take them all at once.</summary>
public sealed class SwitchManager_core : Component
{
    static SwitchManager_core? s_instance;

    float saveCycleDuration = 9;

    public static SwitchManager_core Instance =>
        s_instance.Exists() ? s_instance : new SceneObject("SwitchManager").Add<SwitchManager_core>();

    public bool SaveCycleRunning { get; private set; }

    public void SetSaveCycleDuration(float seconds)
    {
        // Zero and negative values are ignored. The routine reads the duration as each wait
        // begins, so a new one counts from the next wait on.
        if (seconds > 0)
            saveCycleDuration = seconds;
    }

    protected override void OnCreated()
    {
        if (s_instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        s_instance = this;
        Owner.Persist();
        Run(SaveCycle());
    }

    protected override void OnDestroyed()
    {
        // A rejected duplicate stops here: otherwise it would flush and unmount while the real
        // instance is still running.
        if (s_instance != this)
            return;
        DebugLogger_core.Log("Switch manager cleanup on exit");
        SaveDataHandler_core.SavePlayerPrefs();
        SaveDataHandler_core.SaveAllBytesArrayFromBuffer();
        SaveDataHandler_core.Unmount();
        s_instance = null;
    }

    IEnumerator SaveCycle()
    {
        SaveCycleRunning = true;
        while (true)
        {
            yield return Wait.Seconds(saveCycleDuration);
            SaveDataHandler_core.SaveLatestBytesArrayFromBuffer();
        }
    }
}

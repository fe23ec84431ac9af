using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.DeveloperTools;

/// <summary>Saves what the window shows when F12 or Print Screen is pressed, in the player's data folder.</summary>
public sealed class ScreenShotTaker_core : Component
{
    const string Folder = "Screenshots";

    static ScreenShotTaker_core? instance;

    /// <summary>So that the pictures of another run stay.</summary>
    readonly int id = Random.Shared.Next(1000);

    int screenshotCount;

    /// <summary>How many times as wide and as high as the window the pictures become.</summary>
    public int superSize { get; set; } = 1;

    public string screenshotName { get; set; } = "";

    /// <summary>Pictures for a store show its gamepad, whatever is plugged in.</summary>
    public bool gamepadIconsAlwaysVisible { get; set => Change(ref field, value); }
    public PlatformVerifier.PlatformType forcedPlatformTypeForGamepadIcons { get; set => Change(ref field, value); }

    protected override void OnCreated()
    {
        if (instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        instance = this;
        Owner.Persist();
        RewiredMovraInputManager.CreateInputManagerSingletonIfNotExist();
        ShowIcons();
    }

    protected override void OnUpdate()
    {
        if (instance == this && (Input.WentDown(Key.F12) || Input.WentDown(Key.PrintScreen)))
            Run(takeScreenShot());
    }

    protected override void OnDestroyed()
    {
        if (instance == this)
            instance = null;
    }

    IEnumerator takeScreenShot()
    {
        var name = $"{screenshotName}_{GlobalPrefs_core.Instance.Language}_{id}_{screenshotCount++}.png";
        yield return Wait.EndOfFrame;
        var file = Path.Combine(DataFolder.Original, Folder, name);
        if (Screenshot.Save(file, superSize))
            DebugLogger_core.Log($"Saved {file}");
    }

    void Change<T>(ref T setting, T value)
    {
        setting = value;
        if (instance == this)
            ShowIcons();
    }

    void ShowIcons()
    {
        if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
            return;
        RewiredMovraInputManager.Instance.SetGamepadIconsAlwaysVisible(gamepadIconsAlwaysVisible);
        RewiredMovraInputManager.Instance.SetForcedPlatformTypeForGamepadIcons(forcedPlatformTypeForGamepadIcons);
    }
}

using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The keys that the player chose, kept in the preferences.</summary>
public partial class RewiredMovraInputManager
{
    /// <summary>Whether the keys are others than the usual ones.</summary>
    public bool CustomKeyboardMapIsBeingUsed { get; private set; }

    public ControllerMap? GetCurrentKeyboardMap() => player?.Maps.FirstOrDefault(map => map.Kind == ControllerKind.Keyboard);

    public void SetNewKeyboardMap(ControllerMap? newMap)
    {
        if (newMap == null || player == null)
            return;
        player.SetMap(newMap);
        CustomKeyboardMapIsBeingUsed = true;
    }

    public void SaveCurrentKeyboardMap()
    {
        if (GetCurrentKeyboardMap() is { } map)
            GlobalPrefs_core.Instance.KeyboardMap = map.ToJson();
    }

    public void SetDefaultMaps()
    {
        player?.LoadDefaultMaps(ControllerKind.Keyboard);
        CustomKeyboardMapIsBeingUsed = false;
    }

    /// <summary>A stored map of another size comes from another edition of the game: the usual keys are better then.</summary>
    void loadKeyboardMapIfExists()
    {
        var stored = GlobalPrefs_core.Instance.KeyboardMap;
        if (stored.Length == 0)
            return;
        if (ControllerMap.FromJson(stored) is { Kind: ControllerKind.Keyboard } map
            && map.Bindings.Count == GetCurrentKeyboardMap()!.Bindings.Count)
            SetNewKeyboardMap(map);
        else
            GlobalPrefs_core.Instance.KeyboardMap = "";
    }
}

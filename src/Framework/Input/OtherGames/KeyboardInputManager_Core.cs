using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keys that stand for swipes. A swipe pulls the picture along, so each is on the key that points the other way.</summary>
public sealed class KeyboardInputManager_Core : Component
{
    public static KeyboardInputManager_Core? Instance { get; private set; }

    public List<Key> swipeUpKeys { get; } = [];
    public List<Key> swipeDownKeys { get; } = [];
    public List<Key> swipeLeftKeys { get; } = [];
    public List<Key> swipeRightKeys { get; } = [];

    public bool IsSwipeUpKeyDown() => WentDown(swipeUpKeys);
    public bool IsSwipeDownKeyDown() => WentDown(swipeDownKeys);
    public bool IsSwipeLeftKeyDown() => WentDown(swipeLeftKeys);
    public bool IsSwipeRightKeyDown() => WentDown(swipeRightKeys);

    protected override void OnStarted()
    {
        Instance = this;
        swipeUpKeys.AddRange([Key.Down, Key.S]);
        swipeDownKeys.AddRange([Key.Up, Key.W]);
        swipeLeftKeys.AddRange([Key.Right, Key.D]);
        swipeRightKeys.AddRange([Key.Left, Key.A]);
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
    }

    /// <summary>Whoever writes needs the keys for the text.</summary>
    static bool WentDown(List<Key> keys) =>
        EventSystem.Selected?.Get<InputField>() is not { TakesKeys: true } && keys.Exists(Input.WentDown);
}

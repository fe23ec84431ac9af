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

    public bool IsSwipeUpKeyDown() => swipeUpKeys.Exists(Input.WentDown);
    public bool IsSwipeDownKeyDown() => swipeDownKeys.Exists(Input.WentDown);
    public bool IsSwipeLeftKeyDown() => swipeLeftKeys.Exists(Input.WentDown);
    public bool IsSwipeRightKeyDown() => swipeRightKeys.Exists(Input.WentDown);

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
}

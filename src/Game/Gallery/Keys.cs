using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Which keys do what. Choose an action and press another key for it; the game keeps it.</summary>
static class Keys
{
    static readonly ActionType[] Shown =
    [
        ActionType.Confirm, ActionType.Back, ActionType.Next, ActionType.Help,
        ActionType.Settings, ActionType.NextTab, ActionType.PrevTab,
    ];

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Keys", 620);
        var said = Ui.Text(window, "Choose an action to give it another key.", align: TextAlign.Centre);
        var listener = window.Add<KeyListener>(it => it.Said = said);
        foreach (var action in Shown)
        {
            var row = Ui.Row(window, $"{action}");
            Ui.Heading(row, $"{action}").Owner.Growing();
            var button = Ui.Button(row, $"{action}", plates: PlateSet.Outline, height: 38);
            button.Owner.Sized(width: 220);
            var caption = button.Owner.GetInChildren<Label>(inactive: true)!;
            listener.Captions[action] = caption;
            button.Clicked.Bind(() =>
            {
                said.Text = $"Press the key for {action}.";
                listener.WaitFor(action);
            });
        }
        Ui.Button(window, "The usual keys", () =>
        {
            Manager.SetDefaultMaps();
            Manager.SaveCurrentKeyboardMap();
            listener.ShowKeys();
        });
    }

    /// <summary>Gives the next key that goes down to the action that waits for one. Until then keys do nothing else.</summary>
    sealed class KeyListener : Component
    {
        ActionType _waiting;
        int _waitingSince;

        public Label Said { get; set; } = null!;
        public Dictionary<ActionType, Label> Captions { get; } = [];

        public void WaitFor(ActionType action)
        {
            (_waiting, _waitingSince) = (action, Time.Frame);
            Manager.Enabled = false;
        }

        public void ShowKeys()
        {
            foreach (var (action, caption) in Captions)
                caption.Text = string.Join(", ", Manager.GetCurrentKeyboardMap()!.Bindings
                    .Where(binding => binding.Action == $"{action}").Select(binding => binding.Key));
        }

        protected override void OnDisabled() => Manager.Enabled = true;

        protected override void OnUpdate()
        {
            if (Captions[ActionType.Confirm].Text == $"{ActionType.Confirm}" && Manager.GetCurrentKeyboardMap() != null)
                ShowKeys();
            if (_waiting == ActionType.INVALID || _waitingSince == Time.Frame || !Input.Keyboard.AnyWentDown)
                return;
            var key = Enum.GetValues<Key>().First(Input.WentDown);
            var map = Manager.GetCurrentKeyboardMap()!;
            var old = map.Bindings.First(binding => binding.Action == $"{_waiting}");
            var bindings = map.Bindings.Select(binding => binding == old ? old with { Key = key } : binding);
            Manager.SetNewKeyboardMap(map with { Bindings = [.. bindings] });
            Manager.SaveCurrentKeyboardMap();
            Said.Text = $"{key} is {_waiting} now.";
            _waiting = ActionType.INVALID;
            Manager.Enabled = true;
            ShowKeys();
        }
    }
}

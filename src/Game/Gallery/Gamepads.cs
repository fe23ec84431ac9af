using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Which gamepads there are, what they do, and how they shake. They can come and go at any time.</summary>
static class Gamepads
{
    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Gamepads", 700);
        var names = Ui.Text(window, "", align: TextAlign.Centre);
        var pressed = Ui.Text(window, "Press a button of a gamepad.", align: TextAlign.Centre);
        window.Add<Listener>(it => (it.Names, it.Pressed) = (names, pressed));
        var row = Ui.Row(window, spacing: 40);
        Ui.Button(row, "A nudge", () => Manager.VibrateAllDefault()).Owner.Growing();
        Ui.Button(row, "A blow", () => Manager.VibrateAll(force: 1, time: 0.6f), PlateSet.Amber).Owner.Growing();
        AddListOfRhythms(Ui.Node(window, "Rhythms").Sized(height: 46));
    }

    /// <summary>Stands in the middle while a gamepad is used.</summary>
    static void AddListOfRhythms(SceneObject place)
    {
        var (usual, withGamepad) = (Ui.Node(place, "Usual place"), Ui.Node(place, "Place with a gamepad"));
        withGamepad.Rect.Fill(0.2f, 0, 0.8f, 1, 0, 0, 0, 0);
        var list = Ui.Dropdown<SelectableDropdown>(place, ["A short rattle", "A long one", "Very long"], changed: length =>
            Manager.VibrateAll(force: 0.5f, time: 0.3f * (length + 1)));
        list.Owner.Add<ChangeDropdownOnGamepad>(it =>
        {
            (it.arrow, it.label, it.rectTransform) = (list.Owner.Transform.Children[^1].Owner, list.Caption, list.Rect);
            (it.normalRectTransform, it.gamepadRectTransform) = (usual.Rect, withGamepad.Rect);
        });
    }

    sealed class Listener : Component
    {
        int _toldIn;

        public Label Names { get; set; } = null!;
        public Label Pressed { get; set; } = null!;

        protected override void OnEnabled()
        {
            Manager.OnControllerConnected += ShowNames;
            Manager.OnControllerDisconnected += ShowNames;
            Manager.OnButtonDown += ShowPressed;
            ShowNames(0);
        }

        protected override void OnDisabled()
        {
            if (!RewiredMovraInputManager.IsInputManagerInstanceActive)
                return;
            Manager.OnControllerConnected -= ShowNames;
            Manager.OnControllerDisconnected -= ShowNames;
            Manager.OnButtonDown -= ShowPressed;
        }

        void ShowNames(int changed)
        {
            var gamepads = Manager.GetConnectedControllers();
            Names.Text = gamepads.Count == 0 ? "There is no gamepad. Plug one in."
                : string.Join('\n', gamepads.Select(gamepad => $"{gamepad.Id + 1}: {gamepad.Name}"));
        }

        /// <summary>A button may have several meanings.</summary>
        void ShowPressed(ActionType action, int id)
        {
            Pressed.Text = _toldIn == Time.Frame ? $"{Pressed.Text}, {action}" : $"{(id < 0 ? "Keyboard" : $"Gamepad {id + 1}")}: {action}";
            _toldIn = Time.Frame;
        }
    }
}

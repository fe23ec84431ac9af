using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Texts to write, and a list to choose from.</summary>
static class Fields
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Fields", 780);
        Row("Name", Ui.InputField(Ui.Row(window, "Name"), "Rowan", "Who are you?", ContentType.Name));
        var password = Row("Password", Ui.InputField(Ui.Row(window, "Password"), "embers", "Secret", ContentType.Password));
        var eye = ShowsPasswordOnEnter.Build(password);
        var sign = GamepadButtonIcon.Build(password.Owner, ActionType.SpecialAction02, alwaysVisible: true, hasKey: false);
        password.Owner.Add<ShowPasswordOnGamepad>(it => (it.passwordInputField, it.gamepadIconInPassword) = (password, sign.icon));
        Row("Nights", Ui.InputField(Ui.Row(window, "Nights"), "", "A number", ContentType.Integer));
        Row("Story", Ui.InputField(Ui.Row(window, "Story"), "On the first night we heard\nnothing at all.", "Tell it", multiLine: true))
            .Owner.Sized(height: 90);
        Row("Party", Ui.Dropdown<SelectableDropdown>(Ui.Row(window, "Party"),
            ["Ranger", "Wizard", "Cleric", "Rogue", "Warrior", "Beast Master", "Nobody", "Somebody else"], value: 1));

        Steps.On(stage)
            .Do("look at the password", eye.OnShowPasswordRequested)
            .Until("it can be read", () => password.ContentType == ContentType.Standard)
            .Do("look away", eye.OnHidePasswordRequested);

        static T Row<T>(string name, T control) where T : Selectable
        {
            var heading = Ui.Heading(control.Owner.Parent!, name);
            heading.Owner.Sized(width: 130);
            heading.Transform.SetAsFirstSibling();
            control.Owner.Growing();
            return control;
        }
    }
}

using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews;

public partial class ResolutionSettingsWindow_core
{
    public static ResolutionSettingsWindow_core Build(SceneObject stage) => Build<ResolutionSettingsWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : ResolutionSettingsWindow_core, new()
    {
        const float height = 380;
        var frame = AtTheSide(stage, Texts.MainMenu.Settings_Resolution, height);
        return frame.Transform.Parent!.Owner.Add<T>(it =>
        {
            it.resolutionDropdown = Ui.Dropdown<SelectableDropdown>(frame, [], 0, _ => it.updateButtonInteractability()).At(Left, 124, Inner, 48);
            it.modeToggle = Tick(frame, Texts.MainMenu.Settings_Window, 196);
            it.modeToggle.ValueChanged.Bind(_ => it.updateButtonInteractability());
            it.backButton = Back(frame, height);
            it.confirmButton = Next(frame, Texts.Core.Next, height);
            it.applyButton = Done(frame, Texts.MainMenu.Settings_Apply, height: height);
            it.applyButton.Clicked.Bind(it.onApplyButtonClicked);
        });
    }
}

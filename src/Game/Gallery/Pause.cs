/*
 * Builds the camp, installs the save controller, gives the pause menu its fade helper and then
 * shows the menu through a routine.
 */
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The menu over the board.</summary>
static class Pause
{
    public static void Build(SceneObject stage)
    {
        NightCamp.Build();
        SaveControllerInstaller.Install();
        var menu = PauseMenuController.Build(stage);
        menu._HUDFadeHelper = stage.Add<HUDFadeHelper>();
        Routines.After(0, () => menu.Show(isTutorial: false));
    }
}

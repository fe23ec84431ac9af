using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The window for a message to the makers. With <c>--services</c> it really goes somewhere.</summary>
static class Feedback
{
    public static void Build(SceneObject stage)
    {
        NightCamp.Build();
        MenuCamp.Build();
        SaveControllerInstaller.Install();
        var window = FeedbackWindow.Build(stage).Closed();
        Routines.After(0, () => Routines.Run(MenuWindowBase.ShowWindow(window, null)));
    }
}

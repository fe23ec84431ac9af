using Movra.Game.DebugTools;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The same that <c>--developer</c> lays over the game.</summary>
static class ToolsForDevelopers
{
    public static void Build(SceneObject stage)
    {
        DeveloperOverlay.BuildPanel(stage);
        stage.Get<global::Game.DebugTools.DebugPanel>()!.OnShowClose();
    }
}

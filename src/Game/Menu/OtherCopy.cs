using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>What a second copy of the game shows: that the first looks after the player's saves. All that can be done here is to quit.</summary>
public static class OtherCopy
{
    const string SceneName = "Other copy";

    public static void Open()
    {
        GameplayScene.Register();
        SceneHelper.LoadEnviroScene();
        Scenes.Register(SceneName, () =>
        {
            new SceneObject("Light").Add<ManuMasterController>();
            MenuCamp.Build();
            Routines.After(0, Tell);
        });
        Scenes.LoadAdditive(SceneName);
    }

    static void Tell() =>
        PopUpWindowWithMessage_core.Instance.Show(ScriptLocalization.Popups.LKey_OtherCopy_Message, onClosed: Engine.Quit, parameters: new()
        {
            [PopUpWindowWithMessage_core.TitleParamKey] = ScriptLocalization.Popups.LKey_OtherCopy_Title,
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = ScriptLocalization.Core.LKey_Core_Exit,
        });
}

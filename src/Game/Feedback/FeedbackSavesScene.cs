using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;
using Movra.Saves;

namespace Movra.Game;

/// <summary>Where the makers open the games that players have sent with their feedback.</summary>
public static class FeedbackSavesScene
{
    /// <summary>Opens it instead of the menu.</summary>
    public static void Open()
    {
        GameplayScene.Register();
        Scenes.Register(SceneHelper.MainMenuSceneName, MenuScene.Build);
        Scenes.Register(SceneHelper.FeedbackSceneName, Build);
        SceneHelper.LoadEnviroScene();
        Scenes.LoadAdditive(SceneHelper.FeedbackSceneName);
    }

    public static void Build()
    {
        const float height = 420;
        SaveControllerInstaller.Install();
        var window = Fireside.AtTheSide(MainCanvasManager.BuildScreen("Sent games"), "Sent games", height);
        window.Add<LoadSavesFromFeedbackWindow>(it =>
        {
            it.loadSaveInputField = Fireside.Field(window, "Number of the feedback", Fireside.Left, 116, 370, type: ContentType.Integer);
            it.loadSaveButton = Ui.Button(window, "Fetch and open", plates: PlateSet.Amber, height: Fireside.FooterHeight)
                .At(Fireside.Left + 390, 142, 210, Fireside.FooterHeight);
            it.loadLastSaveButton = Ui.Button(window, "Open the last one again", height: Fireside.FooterHeight)
                .At(Fireside.Left, 230, Fireside.Inner, Fireside.FooterHeight);
        });
        var loader = window.Add<GameFromFeedbackLoader>();
        Ui.Button(window, "The same, without the loading picture", loader.OnLoadGame, PlateSet.Outline, height: Fireside.FooterHeight)
            .At(Fireside.Left, 296, Fireside.Inner, Fireside.FooterHeight);
        Focus.AddTo(window);
    }
}

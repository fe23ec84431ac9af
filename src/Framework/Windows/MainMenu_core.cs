using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The first window of a menu that any game can have.</summary>
public class MainMenu_core : MainMenuWindowTemplate_core
{
    const float Width = 320, First = 60, Other = 46, ShowDuration = 0.4f;

    CanvasGroup gameLogo = null!;
    SceneObject _list = null!;

    /// <param name="name">The game's name as a picture.</param>
    public static MainMenu_core Build(SceneObject stage, [ContentName("art/")] string name) => Build<MainMenu_core>(stage, name);

    /// <inheritdoc cref="Build(SceneObject, string)"/>
    public static T Build<T>(SceneObject stage, [ContentName("art/")] string name) where T : MainMenu_core, new()
    {
        var place = Ui.Node(stage, "Main menu");
        var logo = Ui.Picture(place, name).At(48, 34, 520, 126);
        var sheet = MenuLook.Sheet(place, "List", side: 1);
        var list = Ui.Column(sheet, "Ways", spacing: 10).Fitted(Fit.Unconstrained);
        list.Rect.Place(1, 0.5f, -64, 0, Width, 0);
        GameVersionDisplayer.Build(place);
        return place.Add<T>(it => (it._list, it.gameLogo) = (list, logo.Owner.Add<CanvasGroup>()));
    }

    /// <summary>One more way on, below the others. The first is the one that most players take.</summary>
    public void Add(Text text, [ContentName("art/UI/")] string sign, Action clicked)
    {
        var isFirst = _list.Transform.Children.Count == 0;
        var height = isFirst ? First : Other;
        Ui.Button(_list, text, clicked, isFirst ? PlateSet.Amber : PlateSet.Outline, sign, height).Listed(height);
    }

    /// <summary>For a scene that begins without it, and has no navigator to open it.</summary>
    public virtual void Show()
    {
        Owner.SetActive(true);
        (windowCanvasGroup.Interactable, windowCanvasGroup.BlocksPointer) = (true, true);
        windowCanvasGroup.FadeWindowTo(1, ShowDuration);
    }

    public void AskToExit() => PopUpWindowWithMessage_core.ShowExitGameConfirmPopUp(ExitGame);

    public void ExitGame(bool confirmed)
    {
        if (!confirmed)
            return;
        AnalyticsHelper_core.Instance.SetCrashlyticsLog("Game Exit Confirmed");
        Engine.Quit();
    }

    protected override void ShowStart(float duration) => gameLogo.FadeTo(1, duration).Real = true;
    protected override void HideStart() => gameLogo.FadeTo(0, FadeDuration).Real = true;

    /// <summary>Escape closes what lies over the menu, and only then leaves the game.</summary>
    protected override void OnUpdate()
    {
        var isCovered = PopUpWindow.IsAnyPopupInstanceVisible();
        base.OnUpdate();
        if (!isCovered && Input.WentDown(Key.Escape))
            AskToExit();
    }
}

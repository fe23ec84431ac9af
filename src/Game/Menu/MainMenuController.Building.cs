using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game;

public sealed partial class MainMenuController
{
    const float LogoWidth = 520;

    static bool _hasGreeted;

    SceneObject _logo = null!, _list = null!;

    public static MainMenuController Build(SceneObject stage, MainMenuNavigator navigator, LoadingView loadingView)
    {
        const float width = 320, left = 1280 - 64 - width, main = 60, other = 42;
        const float continueTop = 240, newGameTop = 324, othersTop = 408, step = 50, quitGap = 10;
        var place = Ui.Node(stage, "Main menu");
        var menu = place.Add<MainMenuController>();
        menu._loadingView = loadingView;
        menu._logo = Ui.Node(place, "Logo").At(48, 34, LogoWidth, 126);
        menu._logo.Add<RectMask>();
        Ui.Picture(menu._logo, "Title/Logo").At(0, 0, LogoWidth, 126);

        var list = menu._list = MenuLook.Sheet(place, "List", side: 1);
        var goOn = Ui.Button(list, Texts.Core.Continue, menu.OnLoadGameClicked, PlateSet.Amber, "ic_continue", main);
        menu._continueButton = goOn.Listed(main, ActionType.StartGame).At(left, continueTop, width, main).Owner;
        // Without a game to go on with, a new one is the next step.
        menu._newGameButton = Ui.Button(list, Texts.Core.NewGame, menu.OnNewGameClicked,
            () => menu._continueButton.ActiveSelf ? PlateSet.Paper : PlateSet.Amber, "ic_newgame", main);
        menu._newGameButton.Listed(main).At(left, newGameTop, width, main);

        var top = othersTop;
        Add(Texts.MainMenu.Rulebook, "Rulebook", () => navigator.SwitchToRulebook(menu), ActionType.NavigationLeft);
        Add(Texts.MainMenu.Settings, "Settings", () => navigator.SwitchToSettings(menu), ActionType.NavigationRight);
        Add(Texts.MainMenu.Credits, "Credits", () => navigator.SwitchToCredits(menu), ActionType.NavigationUp);
        Add(Texts.MainMenu.Feedback, "Feedback", () => navigator.SwitchToFeedback(menu), ActionType.NavigationDown);
        top += quitGap;
        Add(Texts.Core.Exit, "Quit", menu.ShowQuitApplication, ActionType.SpecialAction02);
        return menu;

        void Add(Text text, string sign, Action clicked, ActionType shortcut)
        {
            Ui.Button(list, text, clicked, PlateSet.Outline, sign, other).Listed(other, shortcut).At(left, top, width, other);
            top += step;
        }
    }

    /// <summary>When the program has begun, the title burns in from the left, and the ways on appear below one another.</summary>
    void Greet()
    {
        const float burning = 0.8f, between = 0.04f, fading = 0.2f;
        if (_hasGreeted)
            return;
        _hasGreeted = true;
        Tween.Value(0, LogoWidth, burning, width => _logo.Rect.SizeDelta = _logo.Rect.SizeDelta with { X = width }, _logo).Ease(Eases.Linear);
        foreach (var (i, button) in _list.GetAllInChildren<Button>().Index())
        {
            var group = button.Owner.Add<CanvasGroup>(group => group.Alpha = 0);
            group.FadeTo(1, fading).Delay(burning / 2 + i * between);
        }
    }
}

/*
 * Builds the credits sheet, with a page that scrolls by itself and a back button, and moves the
 * camera to the secondary menu position when it is enabled. The entries are created once in Build,
 * in the order of the loaded set.
 */
using Movra.ControllersAndViews;
using Movra.Game.Credits;
using Movra.Game.View;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Who made the game.</summary>
public sealed class CreditsWindow : MainMenuWindowTemplate
{
    public static CreditsWindow Build(SceneObject stage)
    {
        const float width = 700, height = 590, left = 50;
        var place = MenuLook.Sheet(stage, "Credits", side: 1);
        // The window keeps 48 from the right edge of a stage 1280 wide, so its left side is at
        // 532.
        var window = MenuLook.Window(place, Texts.MainMenu.Credits, 1280 - 48 - width, 60, width, height);
        var credits = place.Add<CreditsWindow>();
        var page = Ui.ScrollView(window);
        page.Owner.At(left, 118, width - 2 * left, 366);
        page.Content.Owner.Get<VerticalGroup>()!.Spacing = 22;
        page.Owner.Add<ScrollRectAutoScroll_core>(it => (it.scrollRect, it.scrollSpeed, it.DefaultDelay) = (page, 0.04f, 2));
        foreach (var entity in Assets.Load<CreditsEntitySet>("Game Data/Credits")!.GetListCopyOfSet)
            CreditsEntityView.Build(page.Content.Owner).Set(entity);
        // Added after the entries, so the logo closes the page.
        Ui.Picture(page.Content.Owner, "Title/Logo").Owner.Sized(height: 84);
        credits.backButton = MenuLook.BackButton(window, left, height - 90, 210, 46);
        return credits;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _cameraService?.CurrentWorldPosition = WorldPositionType.MenuSecondary;
    }
}

/*
 * Adds a page with one tick to the shared settings window, sets the tick by clicking, and checks
 * that a window shown again reads the value afresh.
 */
using Movra.ControllersAndViews;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>A game that has more to set than others.</summary>
public sealed class OwnSettingsTests : InterfaceTest
{
    [Fact]
    public void A_game_adds_a_page_to_the_settings_of_all_games()
    {
        var hasGrid = false;
        var window = Builders.Build(() =>
        {
            var window = SettingsWindow_core.Build<SettingsWindow_core>(Screen);
            window.AddPage("Board").Add(new TickSetting("Grid", () => hasGrid, isOn => hasGrid = isOn));
            return window;
        });
        Frames(20);
        // Inactive toggles are included because the tick lies on a page that isn't open yet.
        var toggles = window.Owner.GetAllInChildren<Toggle>(inactive: true);
        var (board, grid) = (toggles.Find(toggle => toggle.Owner.Name == "Board")!, toggles.Find(toggle => toggle.Owner.Name == "Grid")!);
        Assert.False(grid.Owner.ActiveInHierarchy);
        Click(board);
        Click(grid);
        Assert.True(hasGrid);

        window.Owner.SetActive(false);
        // Changed behind the window's back, so the tick can learn of it only by asking again when
        // shown.
        hasGrid = false;
        window.Owner.SetActive(true);
        Assert.False(grid.IsOn);
    }
}

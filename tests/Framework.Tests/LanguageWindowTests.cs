/*
 * Plays through a change of language in the window and checks that a label elsewhere and the
 * window's own title wait for the confirm button. The texts come from content added beforehand,
 * which Localization.Refresh has to read before any label is built.
 */
using Movra.ControllersAndViews;
using Movra.Logic;

namespace Movra.Tests;

/// <summary>A player changes the language.</summary>
public sealed class LanguageWindowTests : InterfaceTest
{
    readonly PlayerFiles _files = new();

    public override void Dispose()
    {
        // The interface goes first, while the content it was built from is still there.
        base.Dispose();
        _files.Dispose();
    }

    [Fact]
    public void All_texts_change_at_once_and_only_with_Confirm()
    {
        _files.AddContent("Configuration Data/SupportedLanguages.txt", "English\nPolish\n");
        _files.AddContent("texts/MainMenu.csv", "Key,English,Polish\nLKey_Settings_Language,Language,Język\nLKey_Settings,Settings,Ustawienia\n");
        Localization.Refresh();
        var elsewhere = Builders.Build(() => Ui.Text(Screen, Texts.MainMenu.Settings));
        var window = Builders.Build(() => SelectLanguageWindow_core.Build(Screen));
        Frames(2);
        var (toggles, title) = (window.Owner.GetAllInChildren<LanguageToggle_core>(), window.Owner.GetInChildren<Label>()!);
        Assert.Equal([Language.English, Language.Polish], toggles.Select(toggle => toggle.Language));
        Click(toggles[1].toggle!);
        // Choosing a toggle alone changes nothing. The title shows "Language" from the table in
        // capitals.
        Assert.Equal(("Settings", "LANGUAGE"), (elsewhere.Text, title.Text));
        Click(window.confirmButton!);
        Assert.Equal(("Ustawienia", "JĘZYK"), (elsewhere.Text, title.Text));
        Assert.Equal(Language.Polish, GlobalPrefs_core.Instance.Language);
    }
}

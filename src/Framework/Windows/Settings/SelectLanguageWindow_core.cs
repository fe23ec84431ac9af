using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;
using static Movra.ControllersAndViews.Fireside;

namespace Movra.ControllersAndViews;

/// <summary>All languages to choose from. The texts change with Confirm, all at once.</summary>
public class SelectLanguageWindow_core : MainMenuWindowTemplate_core
{
    const int Columns = 2;

    readonly List<LanguageToggle_core> languagesToggles = [];
    SceneObject languageOptionsContainer = null!;

    /// <summary>The language in use has the focus.</summary>
    public override SelectableComponent? DefaultSelectableComponent => Chosen?.Owner.Get<SelectableComponent>();

    LanguageToggle_core? Chosen => languagesToggles.Find(entry => entry.IsOn);

    public static SelectLanguageWindow_core Build(SceneObject stage) => Build<SelectLanguageWindow_core>(stage);

    public static T Build<T>(SceneObject stage) where T : SelectLanguageWindow_core, new()
    {
        var frame = AtTheSide(stage, Texts.MainMenu.Settings_Language);
        return frame.Transform.Parent!.Owner.Add<T>(it =>
        {
            it.languageOptionsContainer = Ui.Node(frame, "Languages").At(Left, 116, Inner, 370);
            it.languageOptionsContainer.Add<GridGroup>(grid => (grid.CellSize, grid.Spacing, grid.Columns) = (new(293, 46), new(14, 6), Columns));
            it.languageOptionsContainer.Add<ToggleGroup>();
            it.backButton = Back(frame);
            it.confirmButton = Done(frame, Texts.Core.Confirm);
        });
    }

    public override void OnConfirmButtonClicked()
    {
        var prefs = GlobalPrefs_core.Instance;
        if (Chosen is { } chosen && (chosen.Language != prefs.Language || !prefs.IsAnyLanguageSet))
            prefs.Language = chosen.Language;
        BackToPreviousWindow();
    }

    protected override void OnEnabled()
    {
        updateLanguageSelection();
        // On the first start there is nothing to go back to.
        backButton!.Owner.SetActive(previousWindow != null);
        base.OnEnabled();
    }

    /// <summary>Chooses the language in use. Others may be on offer than when the window was last open.</summary>
    protected virtual void updateLanguageSelection()
    {
        var shown = languagesToggles.ConvertAll(entry => entry.Language);
        initToggles(forceReinit: !LanguageManager.GetSupportedLangugages().SequenceEqual(shown));
        foreach (var entry in languagesToggles)
            entry.toggle!.SetIsOnWithoutNotify(entry.Language == GlobalPrefs_core.Instance.Language);
    }

    /// <summary>Lists the languages, if they aren't listed yet or have to be listed anew.</summary>
    protected virtual void initToggles(bool forceReinit)
    {
        if (languagesToggles.Count > 0 && !forceReinit)
            return;
        languagesToggles.ForEach(entry => entry.Owner.Destroy());
        languagesToggles.Clear();
        languagesToggles.AddRange(LanguageManager.GetSupportedLangugages().ConvertAll(language => AddLanguage(languageOptionsContainer, language)));
    }

    /// <summary>Its own name stands first: whoever looks for it knows that one.</summary>
    protected virtual LanguageToggle_core AddLanguage(SceneObject list, Language language)
    {
        var toggle = Ui.Choice(list, "-", list.Get<ToggleGroup>()!, height: 46);
        toggle.Owner.Get<HorizontalGroup>()!.Padding = new Padding(18, 16, 0, 0);
        var own = toggle.Owner.GetInChildren<Label>(inactive: true)!;
        own.Alignment = TextAlign.Left;
        own.Owner.Growing();
        var english = Ui.Text(toggle.Owner, "", 16, TextAlign.Right).Shrinking(12);
        english.Owner.Growing(0.8f);
        toggle.Look += (_, focused) => english.Colour = toggle.IsOn || focused ? Colours.Ink : Colours.Text;
        var entry = toggle.Owner.Add<LanguageToggle_core>(it => (it.toggle, it.languageNameLabel, it.englishNameLabel) = (toggle, own, english));
        entry.SetLanguage(language);
        english.Owner.SetActive(english.Text != own.Text);
        return entry;
    }
}

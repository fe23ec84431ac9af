/*
 * Shows one language as a toggle with two labels. SetLanguage fills it in from LanguageManager; a
 * change of the toggle reaches onToggleValueChanged, which does nothing until a subclass overrides
 * it.
 */
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A language to choose, with its name in that language and in English.</summary>
public class LanguageToggle_core : Component
{
    public Toggle? toggle { get; set; }
    public Label? languageNameLabel { get; set; }
    public Label? englishNameLabel { get; set; }
    public SceneObject? Div { get; set; }

    public Language Language { get; private set; }
    /// <summary>
    /// Without a toggle it reads as off, and setting it does nothing.
    /// </summary>
    public bool IsOn { get => toggle is { IsOn: true }; set => toggle?.IsOn = value; }
    public bool DivActive { get => Div is { ActiveSelf: true }; set => Div?.SetActive(value); }

    /// <summary>A language without a name is not on offer.</summary>
    public void SetLanguage(Language language)
    {
        Language = language;
        var name = LanguageManager.GetLanguageNativeName(language);
        if (string.IsNullOrEmpty(name))
        {
            // Hides the toggle's own object and leaves both labels as they were; Language already
            // holds the new value.
            toggle?.Owner.SetActive(false);
            return;
        }
        languageNameLabel?.Text = name;
        englishNameLabel?.Text = LanguageManager.GetEnglishLanguageName(language);
    }

    protected override void OnCreated() => toggle?.ValueChanged.Add(onToggleValueChanged);

    protected virtual void onToggleValueChanged(bool value) { }
}

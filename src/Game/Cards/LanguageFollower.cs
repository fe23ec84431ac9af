using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Tells when the player has chosen another language, for what was measured with the texts of the one before.</summary>
sealed class LanguageFollower : Component
{
    Language _language = Prefs.Language;

    public Action Changed { get; set; } = null!;

    static GlobalPrefs_core Prefs => GlobalPrefs_core.Instance;

    protected override void OnCreated()
    {
        Prefs.OnLanguagePrefsChanged += Follow;
        Follow();
    }

    protected override void OnDestroyed() => Prefs.OnLanguagePrefsChanged -= Follow;

    void Follow()
    {
        if (_language == Prefs.Language)
            return;
        _language = Prefs.Language;
        Changed();
    }
}

using Movra.ControllersAndViews;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Tells the player when settings can't be saved, once until they can be again.</summary>
public sealed class SettingsWatch : Component
{
    bool _hasTold;

    protected override void OnUpdate()
    {
        if (Preferences.SavingFails && !_hasTold)
            PopUpWindowWithMessage_core.Instance.Show(ScriptLocalization.Popups.LKey_SettingsFail_Message,
                parameters: new() { [PopUpWindowWithMessage_core.TitleParamKey] = ScriptLocalization.Popups.LKey_SettingsFail_Title });
        _hasTold = Preferences.SavingFails;
    }
}

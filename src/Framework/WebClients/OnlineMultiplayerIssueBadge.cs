/*
 * A button that shows itself only while the known state rules out online play, with a short title
 * on its label and the reason in its tooltip. The state comes from GameVersionManager, the rule
 * and the text keys from VersionData. It doesn't listen for the server's answer, so the refresh
 * has to be called again after one.
 */
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Tells why there is no online play. While there is, it is away.</summary>
public sealed class OnlineMultiplayerIssueBadge : Component
{
    public enum TextType { Normal = 0, Uppercase = 1 }

    public Label? textLabel { get; set; }
    public TextTooltipTrigger? tooltipTrigger { get; set; }
    public TextType textTypeInTextLabel { get; set; }

    public static OnlineMultiplayerIssueBadge Build(SceneObject place)
    {
        var badge = Ui.Button(place, "?", plates: PlateSet.Blood, sign: "Info", height: 44).Owner;
        badge.Add<TextTooltipTrigger>();
        badge.SetActive(false);
        return badge.Add<OnlineMultiplayerIssueBadge>();
    }

    public void RefreshBadgeForCurrentOnlimeMultiplayerState()
    {
        var state = GameVersionManager.Instance.OnlineMultiplayerState;
        // Unkown and Available hide the badge, so the lookups below only meet states that have
        // texts.
        var isNeeded = !VersionData.IsOnlinePlayAvailableForState(state);
        Owner.SetActive(isNeeded);
        if (!isNeeded)
            return;
        var title = Texts.Of($"Core/{VersionData.GetOnlineMultiplayerMessageTitleLocalizationKeyForState(state)}");
        // Looked up once and kept; inactive children count too.
        textLabel ??= Owner.GetInChildren<Label>(inactive: true);
        textLabel?.Words = textTypeInTextLabel == TextType.Uppercase ? MenuLook.InCapitals(title) : title;
        tooltipTrigger ??= Owner.GetInChildren<TextTooltipTrigger>(inactive: true);
        tooltipTrigger?.SetLocalizationKey(VersionData.GetOnlineMultiplayerMessageMainBodyLocalizationKeyForState(state));
    }
}

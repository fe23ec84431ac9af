/*
 * Builds the plain variant of the people panel, with friends and last seen players below the
 * search button; the given card is shared with the caller, and everything after building is done
 * by the base class.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>The people beside the seats of a room.</summary>
public class UserListPanel_core : UserListPanelBase_core
{
    public static T Build<T>(SceneObject window, float x, float y, float height, UserDetailsPanel_core card)
        where T : UserListPanel_core, new()
    {
        var panel = Ui.Plate(window, "Panel").Owner.At(x, y, Width, height);
        return panel.Add<T>(it =>
        {
            it.userDetailsPanel = card;
            it.BuildPlayers(panel, Edge, height, (ListType.FRIENDS, Texts.Core.Friends), (ListType.LAST_SEEN, Texts.Core.MetPlayers));
        });
    }
}

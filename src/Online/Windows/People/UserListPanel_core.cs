using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;

/// <summary>The people beside the seats of a room.</summary>
public sealed class UserListPanel_core : UserListPanelBase_core
{
    public static UserListPanel_core Build(SceneObject window, float x, float y, float height, UserDetailsPanel_core card)
    {
        var panel = Ui.Plate(window, "Panel").Owner.At(x, y, Width, height);
        return panel.Add<UserListPanel_core>(it =>
        {
            it.userDetailsPanel = card;
            it.BuildPlayers(panel, Edge, height, (ListType.FRIENDS, Texts.Core.Friends), (ListType.LAST_SEEN, Texts.Core.MetPlayers));
        });
    }
}

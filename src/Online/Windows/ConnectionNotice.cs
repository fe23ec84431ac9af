using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>Says that the connection is gone and will be back. Nobody has to do anything about it.</summary>
public sealed class ConnectionNotice : Component
{
    [Inject] ISystemsProvider_core systemsProvider { get; set; } = null!;

    SceneObject _content = null!;

    /// <param name="covers">Whether something may lie behind it.</param>
    public static ConnectionNotice Build(SceneObject parent, bool covers = false)
    {
        var place = Ui.Node(parent, "Connection");
        var content = Ui.Row(place, "Lost", spacing: 10, covers ? new Padding(10, 10, 2, 2) : default);
        if (covers)
            content.OnPlate("Item");
        Ui.Waiting(content, 38);
        Ui.Text(content, Texts.Lobby.Reconnecting, 19).Shrinking(14, wrap: true).Owner.Growing();
        content.SetActive(false);
        return place.Add<ConnectionNotice>(it => it._content = content);
    }

    protected override void OnUpdate() => _content.SetActive(systemsProvider.RenewSessionSystem!.IsTryingToRenewSession);
}

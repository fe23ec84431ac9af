using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>The portrait of a player who comes and goes, and may become another one.</summary>
public sealed class PlayerPortrait : Component
{
    float _size;
    (string UserId, bool? IsOnline) _shown;

    public static PlayerPortrait Build(SceneObject parent, float size) =>
        Ui.Node(parent, "Player").Sized(size, size).Add<PlayerPortrait>(it => it._size = size);

    public void Show(string userId, bool? isOnline = null)
    {
        if (_shown == (userId, isOnline))
            return;
        _shown = (userId, isOnline);
        Owner.Empty();
        Ui.Portrait(Owner, Faces.PortraitOf(userId), _size, isOnline);
    }
}

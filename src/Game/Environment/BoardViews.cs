using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What the camera shows of the board. The narrow ones are for windows that are not much wider than high.</summary>
public enum BoardView
{
    SelectAdventurer, Camp, CampNarrow, Watch, WatchNarrow, Durodadodi, Graveyard, GraveyardNarrow, Runes, Map, ZoomOut, MainMenu,
    MenuSecondary,
}

/// <summary>
/// The viewpoints of the board. All look north, where flat things show their faces, and leave room for the panel at the left and the bar at
/// the top. The one that is active guides the camera.
/// </summary>
public sealed class BoardViews : Component
{
    const float Drift = 0.4f, DriftSpeed = 0.3f;

    static readonly (BoardView View, Vector3 From, Vector3 To, float FieldOfView)[] Places =
    [
        (BoardView.SelectAdventurer, new(0, 3.1f, -11.4f), new(0, 1.5f, 0), 36),
        (BoardView.Camp, new(-6.4f, 7.2f, -14.2f), new(-6.4f, 0.2f, -2.4f), 38),
        (BoardView.CampNarrow, new(-7.1f, 7.9f, -15.2f), new(-7.1f, 0.2f, -3), 38),
        (BoardView.Watch, new(0.3f, 5.9f, -10.4f), new(0.3f, 0.62f, -0.4f), 38),
        (BoardView.WatchNarrow, new(0.1f, 6.4f, -11.5f), new(0.1f, 0.62f, -0.4f), 38),
        (BoardView.Durodadodi, new(7.4f, 3.2f, -3f), new(7.4f, 1.6f, 5), 36),
        (BoardView.Graveyard, new(-23.05f, 3.2f, -1.5f), new(-23.05f, 0.95f, 4.6f), 38),
        (BoardView.GraveyardNarrow, new(-23.4f, 3.8f, -2.9f), new(-23.4f, 0.95f, 4.6f), 38),
        (BoardView.Runes, new(-10.25f, 5.4f, -1.1f), new(-10.25f, 0.5f, 4.5f), 38),
        (BoardView.Map, new(-7.7f, 3.4f, -8.5f), new(-7.7f, 0.6f, -6.2f), 34),
        (BoardView.ZoomOut, new(-8.4f, 12, -26), new(-8.4f, 0, -0.3f), 38),
        (BoardView.MainMenu, new(0.75f, 2.5f, -11.2f), new(0.75f, 1.4f, 0), 38),
        (BoardView.MenuSecondary, new(2.6f, 3.5f, -14), new(2.6f, 1.2f, 0), 38),
    ];

    readonly Dictionary<BoardView, Viewpoint> _views = [];

    public Viewpoint this[BoardView view] => _views[view];

    /// <param name="first">Where the camera begins.</param>
    public static BoardViews Build(BoardView first)
    {
        var views = new SceneObject("Views").Add<BoardViews>();
        foreach (var (view, from, to, fieldOfView) in Places)
        {
            var stand = new SceneObject(view.ToString(), views.Owner);
            stand.Transform.Position = from;
            stand.Transform.LookAt(to);
            stand.SetActive(view == first);
            views._views[view] = stand.Add<Viewpoint>(it => (it.FieldOfView, it.Drift, it.DriftSpeed) = (fieldOfView, Drift, DriftSpeed));
        }
        return views;
    }

    /// <summary>Leads the camera to a view; without one it stays where it is.</summary>
    public void Show(BoardView? view)
    {
        foreach (var (other, stand) in _views)
            stand.Owner.SetActive(other == view);
    }
}

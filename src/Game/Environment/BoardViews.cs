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
        (BoardView.SelectAdventurer, new(0.9f, 5.2f, -10f), new(0.9f, 0.1f, -2.6f), 36),
        (BoardView.Camp, new(-6.3f, 7.4f, -14.6f), new(-6.3f, 0.2f, -3), 38),
        (BoardView.CampNarrow, new(-6.6f, 9.2f, -17.6f), new(-6.6f, 0.2f, -3), 38),
        (BoardView.Watch, new(0.72f, 5.9f, -10.4f), new(0.72f, 1.05f, -0.4f), 38),
        (BoardView.WatchNarrow, new(0.4f, 7.2f, -13.2f), new(0.4f, 1.05f, -0.4f), 38),
        (BoardView.Durodadodi, new(7.4f, 3.2f, -3f), new(7.4f, 1.6f, 5), 36),
        (BoardView.Graveyard, new(-24f, 4.8f, -4.9f), new(-24f, 1.1f, 3.6f), 38),
        (BoardView.GraveyardNarrow, new(-23.6f, 6.4f, -9), new(-23.6f, 1.2f, 3.6f), 38),
        (BoardView.Runes, new(-10.4f, 5.4f, -1.1f), new(-10.4f, 0.5f, 4.9f), 35),
        (BoardView.Map, new(-8.1f, 3.2f, -9.2f), new(-8.1f, 0.5f, -6f), 34),
        (BoardView.ZoomOut, new(-7.4f, 13, -22), new(-7.4f, 0, 1), 38),
        (BoardView.MainMenu, new(-2.3f, 3.5f, -12.8f), new(-2.3f, 1.5f, 0), 40),
        (BoardView.MenuSecondary, new(-1, 4.8f, -15.6f), new(-1, 1.4f, 0), 40),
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

    /// <summary>Leads the camera to a view.</summary>
    public void Show(BoardView view)
    {
        foreach (var (other, stand) in _views)
            stand.Owner.SetActive(other == view);
    }
}

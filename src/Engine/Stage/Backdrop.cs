using System.Numerics;

namespace Movra.Runtime;

/// <summary>
/// Saves the work of drawing what rarely changes. Everything still is printed into a picture as the main camera sees it, and the picture is
/// shown with its depth until something moves or the camera goes elsewhere.
/// </summary>
public sealed class Backdrop : Component
{
    /// <summary>The picture shows a little more than the window, so that the view may turn a little without a new one.</summary>
    const float Margin = 1.02f;

    /// <summary>Once nothing has changed for a moment, a picture twice as fine follows; the largest windows do without.</summary>
    const float TimeToFinePicture = 0.15f;
    const int Fineness = 2, HighestFinePicture = 3200;

    const float DistanceOfWindow = 10;

    static readonly ushort[] Corners = [0, 1, 2, 0, 2, 3];
    static Backdrop? _awoken;

    readonly FlatVertex[] _window = new FlatVertex[4];
    readonly Material _shown = new(Shaders.Get("backdrop")) { Cull = Cull.None };
    RenderTarget _draft, _fine;
    Matrix4x4 _seenFrom;
    Vector3 _place;
    float _fieldOfView;
    int _version;
    double _lastChange;
    bool _isFine, _stale = true;

    /// <summary>Asks for a new picture, after a change of light or colour.</summary>
    public void Refresh() => _stale = true;

    protected internal override void OnEnabled()
    {
        _awoken = this;
        Renderer.Preparing += Prepare;
    }

    protected internal override void OnDisabled()
    {
        if (_awoken == this)
            _awoken = null;
        Renderer.Preparing -= Prepare;
        Devices.Graphics.DeleteTarget(_draft);
        Devices.Graphics.DeleteTarget(_fine);
        (_draft, _fine, _stale) = (default, default, true);
    }

    /// <summary>Draws what a camera sees, with the picture of what is still where there is one.</summary>
    internal static void Draw(Camera camera)
    {
        var pictured = _awoken != null && camera == Camera.Main;
        if (pictured)
            Devices.Graphics.Draw(_awoken!._window, Corners, _awoken._shown);
        Visual.DrawAll(camera, still: pictured ? false : null);
    }

    void Prepare()
    {
        if (Camera.Main is not { } camera)
            return;
        var version = Visual.StillVersion;
        if (_stale || version != _version || !Shows(camera))
        {
            _version = version;
            _lastChange = Time.RealNow;
            Print(camera, fine: false);
        }
        else if (!_isFine && Time.RealNow - _lastChange > TimeToFinePicture)
            Print(camera, fine: true);
    }

    void Print(Camera camera, bool fine)
    {
        var (width, height) = Devices.Graphics.Size;
        var scale = fine && height * Fineness <= HighestFinePicture ? Margin * Fineness : Margin;
        ref var picture = ref fine ? ref _fine : ref _draft;
        if ((picture.Width, picture.Height) != ((int)(width * scale), (int)(height * scale)))
        {
            Devices.Graphics.DeleteTarget(picture);
            picture = Devices.Graphics.CreateTarget((int)(width * scale), (int)(height * scale), withDepth: true);
        }
        var projection = camera.Projection;
        projection.M11 /= Margin;
        projection.M22 /= Margin;
        (_seenFrom, _place, _fieldOfView, _isFine) = (camera.View * projection, camera.Transform.Position, camera.FieldOfView, fine);
        Devices.Graphics.Begin(picture, Renderer.Background);
        Devices.Graphics.SetCamera(camera.View, projection);
        _stale = !Visual.DrawAll(camera, still: true);

        (_shown.Textures["picture"], _shown.Textures["depth"]) = (picture.Texture, picture.Depth);
        _shown.Values["lens"] = new Vector4(projection.M33, projection.M43, 0, 0);
        Shows(camera);
    }

    /// <summary>Finds the corners of the window in the picture. From the same place that is exact, however the camera is turned.</summary>
    bool Shows(Camera camera)
    {
        var (width, height) = Devices.Graphics.Size;
        if (camera.Transform.Position != _place || camera.FieldOfView != _fieldOfView
            || (_draft.Width, _draft.Height) != ((int)(width * Margin), (int)(height * Margin)))
            return false;
        var inside = true;
        for (var i = 0; i < 4; i++)
        {
            var (origin, direction) = camera.ScreenToRay(new Vector2(i is 1 or 2 ? width : 0, i >= 2 ? height : 0));
            var corner = origin + direction * DistanceOfWindow;
            var seen = Vector4.Transform(new Vector4(corner, 1), _seenFrom);
            inside &= MathF.Abs(seen.X) <= seen.W && MathF.Abs(seen.Y) <= seen.W;
            _window[i] = new FlatVertex(corner, default, seen);
        }
        return inside;
    }
}

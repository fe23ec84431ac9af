using System.Numerics;

namespace Movra.Runtime;

/// <summary>
/// Saves the work of drawing what rarely changes. Once nothing has moved for a moment, everything still is printed into a fine picture as the
/// main camera sees it, and the picture is shown with its depth until something moves or the camera goes elsewhere.
/// </summary>
public sealed class Backdrop : Component
{
    /// <summary>The picture shows a little more than the window, so that the view may turn a little without a new one.</summary>
    const float Margin = 1.02f;

    /// <summary>The picture is twice as fine as the window; the largest windows do without.</summary>
    const int Fineness = 2, HighestFinePicture = 3200;

    /// <summary>Each frame prints a strip of the picture, so that none takes long.</summary>
    const int RowsOfAStrip = 128;

    const float TimeToRest = 0.15f;
    const float DistanceOfWindow = 10;

    static readonly ushort[] Corners = [0, 1, 2, 0, 2, 3];
    static Backdrop? _awoken;

    readonly FlatVertex[] _window = new FlatVertex[4];
    readonly Material _shown = new(Shaders.Get("backdrop")) { Cull = Cull.None };
    RenderTarget _picture;
    (int Width, int Height) _size;
    Matrix4x4 _view, _projection;
    Vector3 _place;
    float _fieldOfView;
    int _version, _printedRows;
    double _lastChange;
    bool _stale = true;

    bool IsReady => !_stale && _printedRows >= _picture.Height;

    /// <summary>Asks for a new picture, after a change of light or colour.</summary>
    public void Refresh() => _stale = true;

    /// <summary>The same for pictures that have become finer.</summary>
    internal static void PrintAgain() => _awoken?.Refresh();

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
        Devices.Graphics.DeleteTarget(_picture);
        (_picture, _stale) = (default, true);
    }

    /// <summary>Draws what a camera sees, with the picture of what is still where there is one.</summary>
    internal static void Draw(Camera camera)
    {
        var pictured = _awoken is { IsReady: true } && camera == Camera.Main;
        if (pictured)
            Devices.Graphics.Draw(_awoken!._window, Corners, _awoken._shown);
        else
            Canvas.DrawCovers(camera);
        Visual.DrawAll(camera, still: pictured ? false : null);
    }

    void Prepare()
    {
        if (Camera.Main is not { } camera)
            return;
        var version = Visual.StillVersion + Lighting.Version;
        if (_stale || version != _version || !Shows(camera))
        {
            (_version, _stale) = (version, false);
            (_lastChange, _printedRows) = (Time.RealNow, 0);
            LookFrom(camera);
        }
        else if (!IsReady && Time.RealNow - _lastChange > TimeToRest)
            PrintStrip(camera);
    }

    void LookFrom(Camera camera)
    {
        var (width, height) = _size = Devices.Graphics.Size;
        var scale = height * Fineness <= HighestFinePicture ? Margin * Fineness : Margin;
        if ((_picture.Width, _picture.Height) != ((int)(width * scale), (int)(height * scale)))
        {
            Devices.Graphics.DeleteTarget(_picture);
            _picture = Devices.Graphics.CreateTarget((int)(width * scale), (int)(height * scale), withDepth: true);
        }
        (_place, _fieldOfView, _view, _projection) = (camera.Transform.Position, camera.FieldOfView, camera.View, camera.Projection);
        _projection.M11 /= Margin;
        _projection.M22 /= Margin;
        (_shown.Textures["picture"], _shown.Textures["depth"]) = (_picture.Texture, _picture.Depth);
        _shown.Values["lens"] = new Vector4(_projection.M33, _projection.M43, 0, 0);
    }

    void PrintStrip(Camera camera)
    {
        Devices.Graphics.Begin(_picture, _printedRows == 0 ? Renderer.Background : null);
        Devices.Graphics.SetCamera(_view, _projection);
        Lighting.Use(steady: true);
        Devices.Graphics.KeepToRows(_printedRows, RowsOfAStrip);
        _stale = !Visual.DrawAll(camera, still: true);
        _printedRows += RowsOfAStrip;
    }

    /// <summary>Finds the corners of the window in the picture. From the same place that is exact, however the camera is turned.</summary>
    bool Shows(Camera camera)
    {
        var (width, height) = Devices.Graphics.Size;
        if (camera.Transform.Position != _place || camera.FieldOfView != _fieldOfView || (width, height) != _size)
            return false;
        var (inside, seenFrom) = (true, _view * _projection);
        for (var i = 0; i < 4; i++)
        {
            var (origin, direction) = camera.ScreenToRay(new Vector2(i is 1 or 2 ? width : 0, i >= 2 ? height : 0));
            var corner = origin + direction * DistanceOfWindow;
            var seen = Vector4.Transform(new Vector4(corner, 1), seenFrom);
            inside &= MathF.Abs(seen.X) <= seen.W && MathF.Abs(seen.Y) <= seen.W;
            _window[i] = new FlatVertex(corner, default, seen);
        }
        return inside;
    }
}

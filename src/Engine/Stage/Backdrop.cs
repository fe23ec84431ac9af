using System.Numerics;

namespace Movra.Runtime;

/// <summary>
/// Scenery that is slow to draw and rarely changes. Whatever stands below this object is printed into a picture as the main camera sees it,
/// and that picture is shown until the camera goes elsewhere or somebody asks for a new one.
/// </summary>
public sealed class Backdrop : Visual
{
    /// <summary>The picture shows a little more than the window, so that the view may turn a little without a new one.</summary>
    const float Margin = 1.02f;

    const float Distance = 10;

    static readonly ushort[] Corners = [0, 1, 2, 0, 2, 3];

    readonly FlatVertex[] _window = new FlatVertex[4];
    readonly Material _shown = new(Shaders.Get("backdrop")) { Cull = Cull.None, DepthTest = false, DepthWrite = false };
    RenderTarget _picture;
    Matrix4x4 _seenFrom;
    Vector3 _place;
    float _fieldOfView;
    bool _stale = true;

    /// <summary>Asks for a new picture before the next frame.</summary>
    public void Refresh() => _stale = true;

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Renderer.Preparing += Prepare;
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Renderer.Preparing -= Prepare;
        Devices.Graphics.DeleteTarget(_picture);
        (_picture, _stale) = (default, true);
    }

    protected override void Draw(Camera camera)
    {
        if (camera == Camera.Main)
            Devices.Graphics.Draw(_window, Corners, _shown);
        else
            DrawAll(camera, this);
    }

    void Prepare()
    {
        if (Camera.Main is not { } camera)
            return;
        var (width, height) = Devices.Graphics.Size;
        (width, height) = ((int)(width * Margin), (int)(height * Margin));
        if (_picture.Width != width || _picture.Height != height)
        {
            Devices.Graphics.DeleteTarget(_picture);
            _picture = Devices.Graphics.CreateTarget(width, height, withDepth: false);
            _shown.Textures["picture"] = _picture.Texture;
            _stale = true;
        }
        if (_stale || !Shows(camera))
        {
            Print(camera);
            Shows(camera);
        }
    }

    void Print(Camera camera)
    {
        var projection = camera.Projection;
        projection.M11 /= Margin;
        projection.M22 /= Margin;
        (_seenFrom, _place, _fieldOfView) = (camera.View * projection, camera.Transform.Position, camera.FieldOfView);
        Devices.Graphics.Begin(_picture, Renderer.Background);
        Devices.Graphics.SetCamera(camera.View, projection);
        _stale = !DrawAll(camera, this);
    }

    /// <summary>Finds the corners of the window in the picture. From the same place that is exact, however the camera is turned.</summary>
    bool Shows(Camera camera)
    {
        if (camera.Transform.Position != _place || camera.FieldOfView != _fieldOfView)
            return false;
        var (width, height) = Devices.Graphics.Size;
        var inside = true;
        for (var i = 0; i < 4; i++)
        {
            var (origin, direction) = camera.ScreenToRay(new Vector2(i is 1 or 2 ? width : 0, i >= 2 ? height : 0));
            var corner = origin + direction * Distance;
            var seen = Vector4.Transform(new Vector4(corner, 1), _seenFrom);
            inside &= MathF.Abs(seen.X) <= seen.W && MathF.Abs(seen.Y) <= seen.W;
            _window[i] = new FlatVertex(corner, default, seen);
        }
        return inside;
    }
}

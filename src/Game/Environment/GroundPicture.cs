using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Shows the clearing. Cutting its thousand rings is slow, so they are drawn into a picture as the camera sees them, and only anew when the
/// fire or the view has changed.
/// </summary>
public sealed class GroundPicture : Component
{
    /// <summary>The picture shows a little more than the window, so that the view may drift without a new one.</summary>
    const float Margin = 1.06f;
    const float SmallestChangeOfReach = 0.02f;

    /// <summary>While the fire changes, new prints follow at this pace.</summary>
    const float PrintsPerSecond = 12;

    static readonly Vector4 Night = new(0.055f, 0.051f, 0.086f, 1);

    readonly Material _cut = new(Shaders.Get("ground")) { DepthTest = false, DepthWrite = false };
    RenderTarget _picture;
    Matrix4x4 _seenFrom;
    float _reach;
    double _lastPrint;

    public MeshRenderer Shown { get; set; } = null!;
    public Campfire Fire { get; set; } = null!;

    protected override void OnEnabled() => Renderer.Preparing += Refresh;

    protected override void OnDisabled()
    {
        Renderer.Preparing -= Refresh;
        Devices.Graphics.DeleteTarget(_picture);
        _picture = default;
    }

    void Refresh()
    {
        if (Camera.Main is not { } camera)
            return;
        var size = Devices.Graphics.Size;
        var resized = _picture.Width != size.Width || _picture.Height != size.Height;
        if (resized)
        {
            Devices.Graphics.DeleteTarget(_picture);
            _picture = Devices.Graphics.CreateTarget(size.Width, size.Height, withDepth: false);
        }
        var changed = MathF.Abs(Fire.Reach - _reach) > SmallestChangeOfReach && Time.RealNow - _lastPrint > 1 / PrintsPerSecond;
        if (resized || changed || !IsInSight(camera))
            Print(camera);
    }

    void Print(Camera camera)
    {
        var projection = camera.Projection;
        projection.M11 /= Margin;
        projection.M22 /= Margin;
        _seenFrom = camera.View * projection;
        _reach = Fire.Reach;
        _lastPrint = Time.RealNow;
        Devices.Graphics.Begin(_picture, Night);
        Devices.Graphics.SetCamera(camera.View, projection);
        Devices.Graphics.Draw(Shown.Mesh, _cut, Shown.Transform.World);

        var material = Shown.Material;
        material.Textures["picture"] = _picture.Texture;
        var columns = Matrix4x4.Transpose(_seenFrom);
        material.Arrays["seenFrom"] = [Row(columns.M11, columns.M12, columns.M13, columns.M14),
            Row(columns.M21, columns.M22, columns.M23, columns.M24), Row(columns.M31, columns.M32, columns.M33, columns.M34),
            Row(columns.M41, columns.M42, columns.M43, columns.M44)];

        static Vector4 Row(float x, float y, float z, float w) => new(x, y, z, w);
    }

    /// <summary>Whether the corners of the window still lie within the picture, seen from nearly the same place.</summary>
    bool IsInSight(Camera camera)
    {
        var (width, height) = Devices.Graphics.Size;
        foreach (var corner in (ReadOnlySpan<Vector2>)[new(0, 0), new(width, 0), new(0, height * 0.6f), new(width, height * 0.6f)])
        {
            var (origin, direction) = camera.ScreenToRay(corner);
            var ground = direction.Y < -1e-3f ? origin - direction * (origin.Y / direction.Y) : origin + direction * camera.Far;
            var clip = Vector4.Transform(new Vector4(ground, 1), _seenFrom);
            var (x, y) = (clip.X / clip.W, clip.Y / clip.W);
            if (clip.W <= 0 || MathF.Abs(x) > 1 || MathF.Abs(y) > 1)
                return false;
            // Much nearer or further and the lines would be too thick or too thin.
            var expected = new Vector2(corner.X / width * 2 - 1, corner.Y / height * 2 - 1) / Margin;
            if (Vector2.Distance(expected, new Vector2(x, y)) > (Margin - 1) * 1.5f)
                return false;
        }
        return true;
    }
}

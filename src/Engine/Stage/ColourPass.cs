using System.Numerics;

namespace Movra.Runtime;

/// <summary>Changes the colours of the whole picture. While nothing is changed it costs nothing.</summary>
public static class ColourPass
{
    static readonly FlatVertex[] Window =
        [.. from corner in (Vector2[])[new(0, 0), new(0, 1), new(1, 1), new(1, 0)]
            select new FlatVertex(new Vector3(corner * 2 - Vector2.One, 0.5f), corner, Vector4.One)];

    static readonly ushort[] Corners = [0, 1, 2, 0, 2, 3];

    static Material? _material;
    static RenderTarget _picture;

    /// <summary>-100 is grey, 100 twice as colourful.</summary>
    public static float Saturation { get; set; }

    /// <summary>In stops: each doubles the light.</summary>
    public static float Exposure { get; set; }

    /// <summary>-100 is one even tone, 100 twice the difference.</summary>
    public static float Contrast { get; set; }

    internal static void Reset() => (Saturation, Exposure, Contrast) = (0, 0, 0);

    static bool IsNeutral => Saturation == 0 && Exposure == 0 && Contrast == 0;

    /// <summary>What the frame is to be drawn into.</summary>
    internal static RenderTarget? Begin()
    {
        var size = IsNeutral ? default : Devices.Graphics.Size;
        if ((_picture.Width, _picture.Height) != size)
        {
            Devices.Graphics.DeleteTarget(_picture);
            _picture = size == default ? default : Devices.Graphics.CreateTarget(size.Width, size.Height, withDepth: true);
        }
        return IsNeutral ? null : _picture;
    }

    internal static void End()
    {
        if (IsNeutral)
            return;
        _material ??= new Material(Shaders.Get("colours")) { Cull = Cull.None, DepthTest = false, DepthWrite = false };
        _material.Textures["picture"] = _picture.Texture;
        _material.Values["change"] = new Vector4(1 + Saturation / 100, MathF.Pow(2, Exposure), 1 + Contrast / 100, 0);
        Devices.Graphics.Begin(null, null);
        Devices.Graphics.SetCamera(Matrix4x4.Identity, Matrix4x4.Identity);
        Devices.Graphics.Draw(Window, Corners, _material);
    }
}

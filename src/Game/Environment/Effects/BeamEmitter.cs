/*
 * Draws a jagged bolt from its own position to Target by rebuilding flat quads in two fixed arrays
 * at each draw. Play only notes the start time; Draw turns the age since then into the shares of
 * the path that the head and the tail have covered. AddBolt and AddStar append their quads through
 * AddCut, which counts them in _quads. Position and Target should be set before Play. Once the
 * tail has arrived all widths are zero, but the drawing goes on until the owner is switched off.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// A bolt that leaps from its place to a target: jagged cuts in somebody's colour round a white-hot one, and a star where it hits.
/// </summary>
public sealed class BeamEmitter : Visual
{
    /// <summary>
    /// Room for two bolts of 11 cuts and 9 rays, 31 quads or 124 vertices in all. AddCut does not
    /// check for space, so another layer needs a larger number here.
    /// </summary>
    const int Bends = 11, Rays = 9, MostQuads = 2 * Bends + Rays;

    /// <summary>Seconds until the bolt has arrived, until its end has followed, and from one print to the next.</summary>
    const float Flight = 0.12f, Passing = 0.34f, Print = 0.06f;

    /// <summary>Shares of the distance between camera and bolt, so that it is as thick on a panel as on the board.</summary>
    const float Thickness = 0.008f, Swing = 0.018f, RayLength = 0.07f;

    readonly FlatVertex[] _vertices = new FlatVertex[MostQuads * 4];
    readonly ushort[] _indices = new ushort[MostQuads * 6];
    readonly Material _material = new(Shaders.Get("spark")) { Cull = Cull.None };
    double _start;
    int _quads;

    public Vector4 Colour { get; set; }
    public Vector3 Target { get; set; }

    public BeamEmitter()
    {
        // Each quad is two triangles over its own four vertices: index 7 belongs to quad 1 and
        // becomes 4 + 1 = 5. The pattern never changes, so only vertices are rewritten later.
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < _indices.Length; i++)
            _indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
    }

    public static BeamEmitter Build(SceneObject parent, Vector4 colour)
    {
        var beam = new SceneObject("Beam", parent);
        beam.SetLayer(Foremost);
        return beam.Add<BeamEmitter>(it => it.Colour = colour);
    }

    public void Play() => _start = Time.Now;

    protected override void Draw(Camera camera)
    {
        var age = (float)(Time.Now - _start);
        // The tail sets off only when the head has arrived. At an age of 0.23 seconds the head is
        // at 1 and the tail at 0.11 / 0.22 = 0.5.
        var (head, tail) = (Math.Min(age / Flight, 1), Math.Clamp((age - Flight) / (Passing - Flight), 0, 1));
        // A whole number, so the noise holds one shape for 0.06 seconds and then jumps to the
        // next.
        var print = (int)(age / Print);
        _quads = 0;
        AddBolt(camera, head, tail, print, 1, Colour);
        if (head >= 1)
            AddStar(camera, Math.Max(0, 1 - tail), print);
        // The same head, tail and print give the same bends, so this narrower bolt runs along the
        // middle of the coloured one.
        AddBolt(camera, head, tail, print, 0.4f, Colours.Light);
        Devices.Graphics.Draw(_vertices.AsSpan(0, _quads * 4), _indices.AsSpan(0, _quads * 6), _material);
    }

    void AddBolt(Camera camera, float head, float tail, int print, float thickness, Vector4 colour)
    {
        var (from, to) = (Transform.Position, Target);
        var forward = camera.Transform.Forward;
        var side = Vector3.Normalize(Vector3.Cross(to - from, forward));
        var last = At(tail);
        for (var bend = 1; bend <= Bends; bend++)
        {
            var next = At(tail + (head - tail) * bend / Bends);
            // Thickest towards the head, pointed at both ends.
            AddCut(last.Place, next.Place, side, last.Width, next.Width, colour);
            last = next;
        }

        (Vector3 Place, float Width) At(float share)
        {
            var place = Vector3.Lerp(from, to, share);
            var distance = Vector3.Dot(place - camera.Transform.Position, forward);
            // Head and tail are equal at the very start and after the end; the width is then zero
            // instead of a division by zero.
            var within = head > tail ? (share - tail) / (head - tail) : 0;
            // The sine is zero at shares 0 and 1, so the bolt leaves exactly from its place and
            // meets the target however it bends between.
            var aside = (SmoothNoise.At(share * Bends, print) - 0.5f) * 2 * Swing * MathF.Sin(share * MathF.PI);
            // The power of 1.5 moves the thickest point from the middle to about 0.63 of the way
            // from tail to head.
            var width = Thickness * distance * thickness * MathF.Sin(MathF.Sqrt(within) * within * MathF.PI);
            return (place + side * (aside * distance), width);
        }
    }

    void AddStar(Camera camera, float size, int print)
    {
        var length = RayLength * size * Vector3.Dot(Target - camera.Transform.Position, camera.Transform.Forward);
        for (var ray = 0; ray < Rays; ray++)
        {
            var (sin, cos) = MathF.SinCos((ray + 0.4f * SmoothNoise.At(print, ray)) * MathF.Tau / Rays);
            var way = camera.Transform.Right * cos + camera.Transform.Up * sin;
            var across = camera.Transform.Up * cos - camera.Transform.Right * sin;
            var reach = length * (0.6f + 0.4f * SmoothNoise.At(print + 0.5f, ray));
            // A ray starts a quarter of the way out and ends in a point. Five of the nine are
            // light, the others coloured.
            AddCut(Target + way * reach * 0.25f, Target + way * reach, across, length * 0.05f, 0, ray % 2 == 0 ? Colours.Light : Colour);
        }
    }

    void AddCut(Vector3 from, Vector3 to, Vector3 side, float widthFrom, float widthTo, Vector4 colour)
    {
        // The corners must go round the quad in this order to suit the index pattern.
        var first = _quads++ * 4;
        _vertices[first] = new FlatVertex(from - side * widthFrom, default, colour);
        _vertices[first + 1] = new FlatVertex(from + side * widthFrom, default, colour);
        _vertices[first + 2] = new FlatVertex(to + side * widthTo, default, colour);
        _vertices[first + 3] = new FlatVertex(to - side * widthTo, default, colour);
    }
}

/*
 * Draws two ribbons of smoke whose vertices are computed anew for each Draw from the time and the
 * camera's direction. The constructor fills the indices once, since the layout of the quads never
 * changes. Draw walks the quads and lets Add write the lower and then the upper edge of each.
 * Rising, on the same object, turns the drawing on and off with the camp animation.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Two strands of smoke that wind up from the fire, each one long cut. They leave the cards behind it readable.</summary>
sealed class Smoke : Visual
{
    const int Strands = 2, Steps = 22, Quads = Strands * Steps;
    const float Height = 3.4f, Width = 0.035f, Wind = 0.09f;
    const float Windings = 2.1f, Swing = 0.13f, RisingSpeed = 1.3f;

    static readonly Vector4 Below = Colours.FromHex(0x6E4634), Above = Colours.FromHex(0x2C3048);

    readonly FlatVertex[] _vertices = new FlatVertex[Quads * 4];
    readonly ushort[] _indices = new ushort[Quads * 6];
    readonly Material _material = new(Shaders.Get("spark")) { Cull = Cull.None, DepthWrite = false };

    public Smoke()
    {
        // Each quad has four vertices of its own: the second one gets the indices 4, 5, 6, 4, 6,
        // 7.
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < _indices.Length; i++)
            _indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
    }

    public static void Build(SceneObject parent, Vector3 place)
    {
        var smoke = new SceneObject("Smoke", parent);
        smoke.Transform.Position = place;
        smoke.Add<Smoke>(it => it.Order = 1);
        smoke.Add<Rising>();
    }

    protected override void Draw(Camera camera)
    {
        // Widening along the camera's right keeps the ribbons facing the viewer.
        var side = camera.Transform.Right;
        for (var quad = 0; quad < Quads; quad++)
        {
            var (strand, step) = (quad / Steps, quad % Steps);
            Add(quad * 4, strand, (float)step / Steps, side);
            // The side is flipped so that the four corners run round the quad; otherwise its two
            // triangles would cross. The next quad begins at this same share, which leaves no gap.
            Add(quad * 4 + 2, strand, (step + 1f) / Steps, -side);
        }
        Devices.Graphics.Draw(_vertices, _indices, _material);
    }

    /// <summary>Both edges of a strand at a share of its height, the one on the given side last.</summary>
    void Add(int vertex, int strand, float share, Vector3 side)
    {
        var height = share * Height;
        // Subtracting the time makes the windings climb, by 1.3 / 2.1 or about 0.62 units a
        // second.
        var turn = height * Windings - (float)Time.Now * RisingSpeed + strand * 2.3f;
        // The swing grows with height and the wind with its square: at the top, 3.4, they reach
        // 0.48 and 1.04. The second strand swings the other way, and less.
        var aside = MathF.Sin(turn) * Swing * (0.3f + height) * (strand == 0 ? 1 : -0.7f) + Wind * height * height;
        var place = Transform.Position + new Vector3(aside, height, 0);
        // It thins out at both ends, and where it bends.
        var width = Width * MathF.Sin(MathF.Sqrt(share) * MathF.PI) * (0.55f + 0.45f * MathF.Cos(turn * 1.7f));
        var colour = Vector4.Lerp(Below, Above, MathF.Min(1, share * 2));
        _vertices[vertex] = new FlatVertex(place - side * width, default, colour);
        _vertices[vertex + 1] = new FlatVertex(place + side * width, default, colour);
    }

    sealed class Rising : CampAnimation
    {
        protected override float Duration => 1;

        protected override void OnEnabled() => Owner.Get<Smoke>()!.Enabled = true;
        protected override void Rest() => Owner.Get<Smoke>()!.Enabled = false;
    }
}

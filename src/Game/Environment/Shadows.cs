using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Something that stands in the firelight: a card with its width, or a round thing with its diameter.</summary>
public sealed class CastsShadow : Component
{
    internal static readonly List<CastsShadow> All = [];

    public float Width { get; set; }

    /// <summary>From the object's place downwards and upwards.</summary>
    public float Bottom { get; set; }
    public float Top { get; set; }
    public bool Flat { get; set; }
    public bool IsStill { get; set; }
    public float Longest { get; set; } = 12;

    protected override void OnEnabled() => All.Add(this);
    protected override void OnDisabled() => All.Remove(this);
}

/// <summary>Lays black shadows on the ground, straight away from the fire: those of still things if it is still, else the others.</summary>
public sealed class Shadows : Visual
{
    const int Most = 64;
    const float AboveGround = 0.004f;

    readonly FlatVertex[] _vertices = new FlatVertex[Most * 4];
    readonly ushort[] _indices = new ushort[Most * 6];
    readonly Material _material = new(Shaders.Get("shadow")) { Blend = Blend.Alpha, Cull = Cull.None, DepthWrite = false };

    protected override void Draw(Camera camera)
    {
        var light = Material.Common["fire"];
        var fire = new Vector3(light.X, 0, light.Z);
        var count = 0;
        foreach (var thing in CastsShadow.All)
            if (thing.IsStill == IsStill && count < Most)
                Add(count++, thing, fire, light.Y);
        if (count > 0)
            Devices.Graphics.Draw(_vertices.AsSpan(0, count * 4), _indices.AsSpan(0, count * 6), _material);
    }

    void Add(int index, CastsShadow thing, Vector3 fire, float lightHeight)
    {
        var place = thing.Transform.Position;
        var foot = place with { Y = 0 };
        var away = Vector3.Normalize(foot - fire);
        var side = thing.Flat ? thing.Transform.Right : new Vector3(away.Z, 0, -away.X);
        side = Vector3.Normalize(side with { Y = 0 }) * (thing.Width / 2);
        var (start, end) = (Reach(place.Y + thing.Bottom), Reach(place.Y + thing.Top));

        var first = index * 4;
        Set(first, foot - side, start, new Vector2(0, 0));
        Set(first + 1, foot + side, start, new Vector2(1, 0));
        Set(first + 2, foot + side, end, new Vector2(1, 1));
        Set(first + 3, foot - side, end, new Vector2(0, 1));
        // A card may turn either side to the fire; the ground shows both.
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (var i = 0; i < 6; i++)
            _indices[index * 6 + i] = (ushort)(first + corners[i]);

        // How many times as far from the fire as the thing itself a point at some height throws its shadow.
        float Reach(float height) => height >= lightHeight * 0.95f ? float.MaxValue : 1 / (1 - Math.Max(0, height) / lightHeight);

        void Set(int vertex, Vector3 point, float reach, Vector2 corner)
        {
            var from = point - fire;
            var distance = MathF.Min(from.Length() * reach, from.Length() + thing.Longest);
            var way = Vector3.Normalize(from);
            if (way.Z > 0)
                distance = MathF.Min(distance, (NightCamp.EdgeOfLand - fire.Z) / way.Z);
            _vertices[vertex] = new FlatVertex(fire + way * distance + Vector3.UnitY * AboveGround, corner, Vector4.One);
        }
    }
}

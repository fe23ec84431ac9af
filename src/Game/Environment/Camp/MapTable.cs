using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Check the map: a table with the map spread out under a candle, and room for the cards of locations.</summary>
static class MapTable
{
    public const float CardWidth = 0.42f;

    const int Cards = 3, Boards = 3;
    const float Top = 0.67f, Width = 2.3f, BoardDepth = 0.41f, BoardThickness = 0.09f, MapTurn = -4;

    public static readonly Vector3[] Dice = [new(0.78f, Top, -0.2f)];

    public static void Carve(Carving it)
    {
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.95f, -0.4f), (0.95f, -0.4f), (-0.95f, 0.4f), (0.95f, 0.4f)])
            it.Log(Tone.Bark, Tone.Bark, new(x * 1.05f, 0, z * 1.1f), new(x * 0.95f, Top - BoardThickness, z), 0.07f, sides: 5);
        for (var i = 0; i < Boards; i++)
            it.Box(Tone.Hide, new(0, Top - BoardThickness, (i - 1) * BoardDepth), new(Width, BoardThickness, BoardDepth * 0.98f));
        using var _ = it.Place(Vector3.UnitY * Top);
        it.Box(Tone.Paper, new(-0.3f, 0.01f, 0), new(1.45f, 0.015f, 0.95f), new(0, MapTurn, 0));
        it.Log(Tone.Paper, Tone.Wood, new(-1.03f, 0.07f, -0.5f), new(-1.1f, 0.07f, 0.42f), 0.06f);
        it.Turned(Tone.Paper, Tone.Paper, new(0.92f, 0, 0.32f), 7, new(0.07f, 0), new(0.06f, 0.26f));
        it.Turned(Tone.Ember, Tone.Ember, new(0.92f, 0.28f, 0.32f), 6, new(0.02f, 0), new(0.05f, 0.07f), new(0.005f, 0.2f));
    }

    /// <summary>Adds the map itself; returns markers for the cards of locations that may lie on it.</summary>
    public static Transform[] AddMap(SceneObject table)
    {
        var map = new SceneObject("Map", table);
        map.Transform.LocalPosition = new Vector3(-0.3f, Top + 0.04f, 0);
        map.Transform.LocalEuler = new Vector3(0, MapTurn, 0);
        map.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Ground(1.4f, 0.93f).Build();
            it.Material = new Material(Shaders.Get("standing"))
            {
                Pictures = { ["image"] = Sprites.Get("Board/MapSheet") },
                Values = { ["tint"] = new Vector4(1, 1, 1, 0.35f) },
            };
        });
        return [.. Enumerable.Range(0, Cards).Select(i =>
        {
            var marker = new SceneObject($"Card {i + 1}", map).Transform;
            marker.LocalPosition = new Vector3((i - 1) * CardWidth * 1.08f, 0.012f, 0);
            marker.LocalEuler = new Vector3(90, 0, 0);
            return marker;
        })];
    }
}

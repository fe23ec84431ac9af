using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Check the map: a table with the map spread out under a candle, and room for the cards of locations.</summary>
static class MapTable
{
    public static readonly Vector3[] Dice = [new(0.78f, 0.66f, -0.2f)];

    public const float CardWidth = 0.42f;

    const int Cards = 3;
    const float MapTurn = -4;

    public static void Carve(Carving it)
    {
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.95f, -0.4f), (0.95f, -0.4f), (-0.95f, 0.4f), (0.95f, 0.4f)])
            it.Log(Tone.Bark, Tone.Bark, new(x * 1.05f, 0, z * 1.1f), new(x * 0.95f, 0.6f, z), 0.07f, sides: 5);
        for (var i = 0; i < 3; i++)
            it.Box(Tone.Hide, new(0, 0.58f, (i - 1) * 0.41f), new(2.3f, 0.09f, 0.4f));
        it.Box(Tone.Paper, new(-0.3f, 0.68f, 0), new(1.45f, 0.015f, 0.95f), new(0, -4, 0));
        it.Log(Tone.Paper, Tone.Wood, new(-1.03f, 0.74f, -0.5f), new(-1.1f, 0.74f, 0.42f), 0.06f);
        it.Turned(Tone.Paper, Tone.Paper, new(0.92f, 0.67f, 0.32f), 7, new(0.07f, 0), new(0.06f, 0.26f));
        it.Turned(Tone.Ember, Tone.Ember, new(0.92f, 0.95f, 0.32f), 6, new(0.02f, 0), new(0.05f, 0.07f), new(0.005f, 0.2f));
    }

    /// <summary>The map itself, with markers for the cards of locations that may lie on it.</summary>
    public static void AddMap(SceneObject table)
    {
        var map = new SceneObject("Map", table);
        map.Transform.LocalPosition = new Vector3(-0.3f, 0.71f, 0);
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
        for (var i = 0; i < Cards; i++)
        {
            var marker = new SceneObject($"Card {i + 1}", map);
            marker.Transform.LocalPosition = new Vector3((i - 1) * CardWidth * 1.08f, 0.012f, 0);
            marker.Transform.LocalEuler = new Vector3(90, 0, 0);
        }
    }
}

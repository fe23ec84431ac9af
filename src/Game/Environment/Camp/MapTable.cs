using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Check the map: a table with the map spread out under a candle, and room for the cards of locations.</summary>
static class MapTable
{
    public static readonly Vector3[] Dice = [new(0.78f, 0.66f, -0.2f)];

    const float MapTurn = -4;

    static readonly Vector2 MapSize = new(1.4f, 0.93f), CardSize = new(0.42f, 0.45f);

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

    public static void AddMap(SceneObject table)
    {
        var map = Lay(table, "Map", "Board/MapSheet", MapSize);
        map.Transform.LocalPosition = new Vector3(-0.3f, 0.71f, 0);
        map.Transform.LocalEuler = new Vector3(0, MapTurn, 0);
    }

    /// <summary>Lays the card of a location on the map, the first at the left.</summary>
    public static SceneObject LayCard(SceneObject map, int index, string picture)
    {
        var card = Lay(map, "Card", picture, CardSize);
        card.Transform.LocalPosition = new Vector3((index - 1) * CardSize.X * 1.1f, 0.012f, 0);
        return card;
    }

    static SceneObject Lay(SceneObject parent, string name, string picture, Vector2 size)
    {
        var sheet = new SceneObject(name, parent);
        sheet.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Ground(size.X, size.Y).Build();
            it.Material = new Material(Shaders.Get("standing"))
            {
                Pictures = { ["image"] = Sprites.Get(picture) },
                Values = { ["tint"] = new Vector4(1, 1, 1, 0.35f) },
            };
        });
        return sheet;
    }
}

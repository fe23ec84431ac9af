using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Where the bosses wait: a horned idol in the dark, and a slab before it for their cards.</summary>
static class BossPlace
{
    public static readonly Vector3 Place = new(8.4f, 0, 5.2f);
    const float SlabHeight = 0.45f;

    public static Vector3 CardsPlace => Place + new Vector3(0, SlabHeight, -0.9f);

    public static void Build()
    {
        var place = Carving.Make("Boss place", CarvedMaterials.InFirelight(), Carve);
        place.Transform.Position = Place;
        NightCamp.Glowing(NightCamp.Stand("Board/Idol", 2.1f, 2.94f, new Vector3(0, 0, 0.2f), place));
    }

    static void Carve(Carving it)
    {
        it.Box(Tone.Stone, new(-0.5f, 0, -0.9f), new(0.3f, SlabHeight - 0.14f, 0.7f));
        it.Box(Tone.Stone, new(0.5f, 0, -0.9f), new(0.3f, SlabHeight - 0.14f, 0.7f));
        it.Box(Tone.Stone, new(0, SlabHeight - 0.16f, -0.9f), new(1.7f, 0.16f, 1.1f));
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1.2f, -0.5f), (1.25f, -0.6f)])
        {
            it.Turned(Tone.Blood, Tone.Blood, new(x, 0, z), 6, new(0.09f, 0), new(0.08f, 0.4f));
            it.Turned(Tone.Ember, Tone.Ember, new(x, 0.42f, z), 5, new(0.03f, 0), new(0.06f, 0.08f), new(0.006f, 0.24f));
        }
    }
}

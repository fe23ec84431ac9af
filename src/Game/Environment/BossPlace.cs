/*
 * Builds the place of the bosses from one red lamp, carved stone and a flat picture of the idol.
 * Build lights the ground and the carvings from the same lamp, then stands the idol in the carved
 * place, so it moves and hides with it. Carve works in coordinates measured from Place, while
 * CardsPlace gives the top of the altar in those of the board.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Where the bosses wait: a horned idol by the light of its candles, and an altar before it for their cards.</summary>
static class BossPlace
{
    public static readonly Vector3 Place = new(8.4f, 0, 5.2f);
    const float AltarHeight = 0.45f;

    /// <summary>So that the idol draws no eye away from the creatures.</summary>
    const float Dimmed = 0.55f;

    static readonly (float X, float Z, float Height)[] Candles =
    [
        (-1.3f, -0.75f, 0.42f), (-1.55f, -0.5f, 0.26f), (-1.2f, -1.15f, 0.2f),
        (1.35f, -0.6f, 0.5f), (1.25f, -1.05f, 0.24f), (1.62f, -0.85f, 0.32f),
    ];

    static readonly Vector3 Light = new(0, 0.6f, -1.3f);

    /// <summary>
    /// Carve puts the altar at the same -0.9 and ends it at AltarHeight; change them together or
    /// the cards float or sink.
    /// </summary>
    public static Vector3 CardsPlace => Place + new Vector3(0, AltarHeight, -0.9f);

    /// <param name="backdrop">Shows the candlelight with the ground.</param>
    public static void Build(Backdrop backdrop)
    {
        var candlelight = Lamp.Red(Place + Light, 1.5f);
        // The glow is attached to the backdrop, not to the place, so it needs its own mark.
        // Neither mark has a Way, so both are put away while the menu is open.
        candlelight.LightGround(backdrop.Owner).Add<BehindTheMenu>();
        var place = Carving.Make("Boss place", candlelight.ForCarvings(), Carve);
        place.Transform.Position = Place;
        place.Add<BehindTheMenu>();
        var idol = NightCamp.Stand("Board/Idol", 2.9f, 3.69f, new Vector3(0, 0, 0.2f), place);
        idol.Get<MeshRenderer>()!.Material.Values["tint"] = new Vector4(Dimmed, Dimmed, Dimmed, 1);
    }

    static void Carve(Carving it)
    {
        it.Box(Tone.Stone, new(0, 0, -0.9f), new(1.9f, 0.16f, 1.3f), new(0, 2, 0));
        // The three boxes stack without gaps: 0 to 0.16, then to 0.31, then to 0.45, which is
        // AltarHeight.
        it.Box(Tone.Stone, new(0, 0.16f, -0.9f), new(1.3f, AltarHeight - 0.3f, 0.8f), taper: 0.9f);
        it.Box(Tone.Stone, new(0, AltarHeight - 0.14f, -0.9f), new(1.75f, 0.14f, 1.05f), new(0, -1, 0));
        foreach (var (x, z, height) in Candles)
        {
            it.Turned(Tone.Paper, Tone.Paper, new(x, 0, z), 7, new(0.13f, 0), new(0.085f, 0.06f), new(0.075f, height));
            // The flame starts just above the wax: on a candle of 0.5 it reaches from 0.53 to
            // 0.75.
            it.Turned(Tone.Ember, Tone.Ember, new(x, height + 0.03f, z), 5, new(0.02f, 0), new(0.05f, 0.07f), new(0.004f, 0.22f));
        }
        // The last number is used twice, as the turn about Y and the lean about Z.
        foreach (var (x, z, height, lean) in (ReadOnlySpan<(float, float, float, float)>)[(-2.4f, 0.5f, 1.5f, 7), (2.2f, 0.5f, 1.8f, -6)])
            using (it.Place(new(x, 0, z), new(0, lean, lean)))
                CarveStone(it, height);
    }

    /// <summary>A standing stone with a sign in blood.</summary>
    static void CarveStone(Carving it, float height)
    {
        const float front = -0.2f;
        it.Plate(Tone.Stone, default, default, 0.35f, new(-0.3f, 0), new(0.32f, 0), new(0.3f, height * 0.6f), new(0.2f, height * 0.94f),
            new(-0.04f, height), new(-0.25f, height * 0.8f));
        // The strokes are shares of the height, so the sign fits both stones: at 1.5 the upright
        // runs from 1.2 down to 0.6 and the bar crosses it at 0.99.
        it.Gouge(Tone.Blood, new(0, height * 0.8f, front), new(0, height * 0.4f, front), 0.1f, -Vector3.UnitZ);
        it.Gouge(Tone.Blood, new(-0.15f, height * 0.66f, front), new(0.15f, height * 0.66f, front), 0.09f, -Vector3.UnitZ);
    }
}

/*
 * Sets up the camp from two tables: Places, where dice are spent, and Scenery, the flat pictures
 * around them. For each place Build carves the thing, adds its shadows, marks where its dice lie
 * and registers those markers with the provider, which it returns. The tiles under the dice go
 * into one container apart from the places, so the provider can hide them all at once while the
 * markers stay. What only some places need, such as the map's cards or the links of the runes, is
 * added after the loop, by name.
 */
using System.Numerics;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Builds the camp west of the fire: places where dice are spent, tents, and what the adventurers brought along.</summary>
static class CampSite
{
    const float LongestShadow = 3;

    /// <param name="Dice">Where the foot of each die lies, measured from the place.</param>
    /// <param name="Lamp">A light of its own, for what lies too far from the fire.</param>
    sealed record Place(CampPlaceType Type, Vector3 Middle, float Turn, Action<Carving> Carve, Vector3[] Dice, Tall[] Shadows,
        Lamp? Lamp = null);

    /// <summary>A part of a place that throws a shadow.</summary>
    readonly record struct Tall(float X, float Z, float Width, float Height);

    /// <summary>
    /// Dice and shadows are measured from Middle and turn with the place. The middle of Runes is
    /// written twice, because its lamp takes a position of its own; move both together. Its shadows
    /// are derived from its dice, one 0.9 behind each.
    /// </summary>
    static readonly Place[] Places =
    [
        new(CampPlaceType.ChopWood, new(-4.3f, 0, -6.2f), -6, ChoppingBlock.Carve, ChoppingBlock.Dice,
            [new(-0.6f, 0.3f, 1.1f, 0.7f), new(0.62f, 0.3f, 0.7f, 0.5f)]),
        new(CampPlaceType.Heal, new(-3.4f, 0, -2.8f), 0, Sickbed.Carve, Sickbed.Dice, [new(0.62f, 0.35f, 0.5f, 0.7f)]),
        new(CampPlaceType.CheckMap, new(-7.3f, 0, -6.1f), 4, MapTable.Carve, MapTable.Dice, [new(0, 0, 1.6f, 0.65f)]),
        new(CampPlaceType.ScoutAhead, new(-9.3f, 0, -3f), 0, Lookout.Carve, Lookout.Dice, [new(0.8f, 0.4f, 1.3f, 1.1f)]),
        new(CampPlaceType.Equip, new(-6.5f, 0, -3f), 0, WeaponRack.Carve, WeaponRack.Dice,
            [new(-0.95f, 0.3f, 0.15f, 1.5f), new(0.1f, 0.3f, 0.8f, 1.1f), new(0.95f, 0.3f, 0.15f, 1.5f)]),
        new(CampPlaceType.Runes, new(-9.35f, 0, 4.5f), 0, RuneStones.Carve, RuneStones.Dice,
            [.. RuneStones.Dice.Select(die => new Tall(die.X, die.Z + 0.9f, 0.8f, 1.3f))], RuneStones.Light(new(-9.35f, 0, 4.5f))),
    ];

    /// <summary>Pictures that stand about, the furthest first.</summary>
    static readonly (string Picture, float Width, float X, float Z)[] Scenery =
    [
        ("Grass1", 0.9f, -7.1f, 3.6f), ("Tent1", 2.9f, -5.9f, 3.4f), ("Tent2", 2.7f, -3.2f, 3f), ("Grass2", 1.1f, -12f, 2.4f),
        ("Grass1", 0.9f, -2.6f, -1.1f), ("Grass1", 0.8f, -7.8f, -1.2f), ("Grass2", 0.8f, -5.3f, -4.4f), ("Grass1", 1f, -10.6f, -4.6f),
        ("Grass2", 0.9f, -2.2f, -6.9f), ("Grass2", 1f, -6f, -7.4f),
    ];

    /// <param name="backdrop">Shows the light of lamps with the ground.</param>
    public static CampPlaceTransformsProvider Build(Backdrop backdrop)
    {
        var camp = new SceneObject("Camp");
        var material = Carving.InFirelight();
        var provider = camp.Add<CampPlaceTransformsProvider>(it => it.DiceSpacesContainer = new SceneObject("Dice spaces", camp));
        foreach (var place in Places)
        {
            place.Lamp?.LightGround(backdrop.Owner);
            // A place without a lamp shares the one firelight material.
            var light = place.Lamp?.ForCarvings() ?? material;
            var thing = Carving.Make(place.Type.ToString(), light, place.Carve, camp);
            // Position and turn come before the markers are used, because the tiles are carved at
            // the markers' board positions.
            thing.Transform.Position = place.Middle;
            thing.Transform.Euler = new Vector3(0, place.Turn, 0);
            foreach (var tall in place.Shadows)
                AddShadow(thing, tall);
            // The order of Dice is kept, since the provider finds a marker by its index.
            Transform[] markers = [.. place.Dice.Select((foot, index) => DieSpace.AddMarker(thing, foot, index))];
            provider.PlaceList.Add(new CampPlaceListElement(place.Type, markers));
            // The container stays at the origin without a turn, so board positions can serve as
            // carving coordinates.
            Carving.Make($"Spaces of {place.Type}", light, it => Array.ForEach(markers, marker => DieSpace.Carve(it, marker)),
                provider.DiceSpacesContainer);
        }
        // The objects are named after their CampPlaceType, which is what Find relies on here and
        // below; without that entry in Places the lookup would fail.
        camp.Find(nameof(CampPlaceType.Heal))!.Add<BehindTheMenu>();
        provider.MapCards = MapTable.AddMap(camp.Find(nameof(CampPlaceType.CheckMap))!);
        RuneStones.AddLinks(camp.Find(nameof(CampPlaceType.Runes))!, material);
        new SceneObject("Special place", camp).Add<SpecialPlace>(it => it.Material = material).Owner.Add<BehindTheMenu>();
        foreach (var (picture, width, x, z) in Scenery)
        {
            // The height follows from the picture's proportions: a picture twice as wide as high,
            // at a width of 2.9, stands 1.45 high.
            var size = Sprites.Get($"Board/{picture}").Size;
            NightCamp.Stand($"Board/{picture}", width, width * size.Y / size.X, new Vector3(x, -0.02f, z), camp, order: 1);
        }
        return provider;
    }

    static void AddShadow(SceneObject place, Tall tall)
    {
        var thing = new SceneObject("Shadow", place);
        // Local, so the shadow's foot follows the turn of its place.
        thing.Transform.LocalPosition = new Vector3(tall.X, 0, tall.Z);
        thing.Add<CastsShadow>(it => (it.Width, it.Top, it.Longest, it.IsStill) = (tall.Width, tall.Height, LongestShadow, true));
    }
}

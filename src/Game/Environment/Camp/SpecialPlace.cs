using System.Numerics;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What the resting adventurer brought along, on a cloth of their colour with room for a die before it.</summary>
public sealed class SpecialPlace : Component
{
    static readonly Vector3 Die = new(0, 0.035f, -0.32f);

    /// <summary>Between the tents and the sickbed.</summary>
    static readonly Vector3 Seat = new(-3.9f, 0, 0.8f);

    CampAdventurerSpecialActionType _shown;

    internal Material Material { get; set; } = null!;

    /// <summary>Where the die lies; nowhere while nobody rests.</summary>
    public Transform? DiePlace { get; private set; }

    /// <summary>Lays out the things for an action instead of those before, or nothing.</summary>
    public void Show(CampAdventurerSpecialActionType action)
    {
        if (_shown == action)
            return;
        foreach (var before in Transform.Children.ToArray())
            before.Owner.DestroyNow();
        (_shown, DiePlace) = (action, null);
        if (action == CampAdventurerSpecialActionType.Invalid)
            return;
        var place = Carving.Make(action.ToString(), Material, it => Carve(it, action), Owner);
        place.Transform.LocalPosition = Seat;
        DiePlace = DieSpace.AddMarker(place, Die, 0);
        place.Add<CastsShadow>(it => (it.Width, it.Top, it.Longest) = (0.6f, 0.6f, 1));
    }

    static void Carve(Carving it, CampAdventurerSpecialActionType action)
    {
        var (owner, carve) = action switch
        {
            CampAdventurerSpecialActionType.ElvenScout => (AdventurerId.RangerId, (Action<Carving, Tone>)Quiver),
            CampAdventurerSpecialActionType.SetTrap => (AdventurerId.BeastMasterId, JawTrap),
            CampAdventurerSpecialActionType.WoodAxe => (AdventurerId.WarriorId, GreatAxe),
            CampAdventurerSpecialActionType.Prepared => (AdventurerId.RogueId, Backpack),
            CampAdventurerSpecialActionType.Teleport => (AdventurerId.WizardId, Portal),
            CampAdventurerSpecialActionType.Heal => (AdventurerId.ClericId, SunShrine),
            _ => throw new ArgumentOutOfRangeException(nameof(action), action, "has no place in the camp"),
        };
        var cloth = new Tone(AdventurerColours.Of(owner));
        it.Turned(cloth, cloth, default, 12, new(0.76f, 0), new(0.74f, Die.Y));
        using (it.Place(Die))
            DieSpace.Carve(it);
        using (it.Place(new(0, 0, 0.12f)))
            carve(it, cloth);
    }

    static void Quiver(Carving it, Tone own)
    {
        using var _ = it.Place(new(0.05f, 0, 0.25f), new(0, 0, -12));
        it.Log(Tone.Hide, Tone.Ink, new(0, 0.04f, 0), new(0, 0.75f, 0), 0.15f, 0.19f);
        it.Log(Tone.Gold, Tone.Ink, new(0, 0.66f, 0), new(0, 0.74f, 0), 0.2f);
        foreach (var (x, z, lean) in (ReadOnlySpan<(float, float, float)>)[(-0.09f, 0, -0.1f), (0.02f, 0.06f, 0), (0.09f, -0.02f, 0.1f)])
        {
            it.Log(Tone.Wood, Tone.Wood, new(x, 0.6f, z), new(x + lean, 1.1f, z), 0.02f, sides: 4);
            it.Plate(own, new(x + lean, 1.02f, z), default, 0.03f,
                new(-0.07f, -0.1f), new(0.07f, -0.1f), new(0.07f, 0.1f), new(0, 0.17f), new(-0.07f, 0.1f));
        }
    }

    /// <summary>Two toothed jaws, open.</summary>
    static void JawTrap(Carving it, Tone own)
    {
        const int teeth = 5;
        it.Turned(Tone.Iron, own, new(0, 0.03f, 0.22f), 8, new(0.2f, 0), new(0.18f, 0.06f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            using var _ = it.Place(new(0, 0.07f, 0.22f + side * 0.05f), new(side * 38 - 10, 0, 0));
            Vector3 At(float share) => new(MathF.Cos(share * MathF.PI) * 0.56f, MathF.Sin(share * MathF.PI) * 0.52f, 0);
            for (var i = 0; i < teeth; i++)
            {
                it.Log(Tone.Iron, Tone.Iron, At((float)i / teeth), At((i + 1f) / teeth), 0.05f, sides: 5);
                var root = At((i + 0.5f) / teeth);
                it.Log(Tone.PaleCold, Tone.Iron, root, root * 0.62f, 0.055f, 0.004f, sides: 4);
            }
        }
    }

    static void GreatAxe(Carving it, Tone own)
    {
        it.Log(Tone.Bark, Tone.Wood, new(-0.5f, 0.2f, 0.3f), new(0.5f, 0.2f, 0.26f), 0.17f);
        using var _ = it.Place(new(0, 0.3f, 0.25f), new(0, 0, 10));
        it.Log(own, Tone.Gold, default, new(0, 1.05f, 0), 0.045f, sides: 6);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            it.Plate(Tone.Iron, new(0, 0.8f, 0), default, 0.06f, new(0, 0.08f), new(side * 0.16f, 0.1f), new(side * 0.34f, 0.27f),
                new(side * 0.42f, 0), new(side * 0.34f, -0.25f), new(side * 0.16f, -0.08f), new(0, -0.08f));
    }

    static void Backpack(Carving it, Tone own)
    {
        it.Lump(Tone.Hide, new(-0.08f, 0.02f, 0.28f), new(0.66f, 0.66f, 0.42f));
        it.Box(Tone.Bark, new(-0.08f, 0.36f, 0.24f), new(0.6f, 0.26f, 0.44f), taper: 0.7f);
        it.Box(Tone.Gold, new(-0.08f, 0.3f, 0), new(0.12f, 0.14f, 0.04f));
        it.Log(own, Tone.Paper, new(-0.4f, 0.72f, 0.3f), new(0.26f, 0.72f, 0.3f), 0.11f);
        it.Sword(new(0.46f, 0.03f, 0.1f), new(0, 0, -14), 0.62f);
    }

    /// <summary>A ring of stones in which the air has a hole.</summary>
    static void Portal(Carving it, Tone own)
    {
        const int stones = 9;
        for (var i = 0; i < stones; i++)
        {
            var round = (i + 0.5f) * MathF.Tau / stones;
            it.Box(Tone.Stone, new(MathF.Cos(round) * 0.36f, 0.4f + MathF.Sin(round) * 0.42f, 0.3f), new(0.23f, 0.19f, 0.16f));
        }
        var middle = new Vector3(0, 0.5f, 0.3f);
        for (var i = 0; i < 10; i++)
        {
            var round = i * MathF.Tau / 10;
            Vector3 At(float angle, float size) => middle + new Vector3(MathF.Cos(angle) * 0.8f, MathF.Sin(angle), 0) * size;
            it.Gouge(i % 2 == 0 ? Tone.PaleCold : own, At(round, 0.34f), At(round + 0.9f, 0.07f), 0.09f, -Vector3.UnitZ);
        }
    }

    /// <summary>A small altar with the sun over it.</summary>
    static void SunShrine(Carving it, Tone own)
    {
        it.Box(Tone.Stone, new(0, 0.03f, 0.28f), new(0.6f, 0.32f, 0.36f), taper: 0.85f);
        it.Log(Tone.Gold, Tone.Gold, new(0, 0.33f, 0.3f), new(0, 0.75f, 0.3f), 0.035f, sides: 5);
        const int rays = 9;
        Vector2[] sun = [.. Enumerable.Range(0, rays * 2)
            .Select(i => Vector2.Transform(new(0, i % 2 == 0 ? 0.36f : 0.2f), Matrix3x2.CreateRotation(i * MathF.PI / rays)))];
        it.Plate(own, new(0, 0.92f, 0.3f), default, 0.05f, sun);
        it.Turned(Tone.Paper, Tone.Ember, new(-0.2f, 0.35f, 0.2f), 6, new(0.05f, 0), new(0.04f, 0.14f));
        it.Turned(Tone.Paper, Tone.Ember, new(0.2f, 0.35f, 0.2f), 6, new(0.05f, 0), new(0.04f, 0.1f));
    }
}

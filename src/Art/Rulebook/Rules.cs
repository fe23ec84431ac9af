using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;
using static Movra.Art.Rulebook.Pieces;

namespace Movra.Art.Rulebook;

/// <summary>One picture for each thing that the rulebook explains.</summary>
static class Rules
{
    const string Atlas = "Rulebook";
    const float Width = 720, Height = 220, Scale = 2;

    /// <summary>A round: the road, the dice, the camp, the watch.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void Round(Print p)
    {
        var steps = new[] { Common.Map(), Signs.Dice(), Areas.Tent(), Areas.Watch() };
        for (var i = 0; i < steps.Length; i++)
        {
            float x = 110 + i * 166;
            p.Inked(Shape.Circle(x, 110, 56), i == 3 ? Blood : i == 2 ? Amber : QuietLine, 4);
            Sign(p, steps[i], x, 110, 66, i == 2 ? Ink : Light);
            if (i > 0)
                Arrow(p, x - 104, 110, x - 82, 110);
        }
    }

    /// <summary>The fire shows the cards that its light reaches.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void FireRange(Print p)
    {
        for (var i = 0; i < 9; i++)
            p.Flat(Shape.Gouge(120, 160, 330 - MathF.Abs(i - 4) * 14, 30 + i * 22, 4), Rgb(0xC0562C), strength: .8f);
        Fire(p, 92, 190, 1.2f);
        for (var i = 0; i < 5; i++)
            if (i < 2)
                Creature(p, 232 + i * 104, 110, 3 + i * 3, 1 + i, i == 0 ? Tags.Goblin() : Tags.Undead());
            else
                Card(p, 232 + i * 104, 110, Signs.Creature(), hidden: true);
    }

    /// <summary>Health is the die that it takes, attack the cards that it costs; four signs tell when a power works.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void CreatureCard(Print p)
    {
        using (p.Place(130, 110, 1.6f))
            Creature(p, 0, 0, 5, 2, Tags.Goblin());
        Sign(p, Signs.Health(), 300, 60, 58, Blood, 4);
        Arrow(p, 346, 60, 394, 60);
        Die(p, 454, 60, 5, Warrior, 58);
        Sign(p, Signs.Attack(), 300, 156, 58, Light, 4);
        Arrow(p, 346, 156, 394, 156);
        using (p.Place(454, 156, .62f))
            foreach (var side in new[] { -1, 1 })
                Card(p, side * 34, 0, Signs.Exhausted(), hidden: true, turn: side * 6);
        var timings = new[] { Signs.Reveal(), Signs.FirstPosition(), Signs.Ongoing(), Signs.Defeated() };
        for (var i = 0; i < timings.Length; i++)
            Sign(p, timings[i], 594 + i % 2 * 78, 66 + i / 2 * 88, 54, PaperEdge, 4);
    }

    /// <summary>A die that reaches the health defeats the creature.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void DirectAttack(Print p)
    {
        Die(p, 120, 110, 5, Warrior, 84);
        Arrow(p, 186, 110, 268, 110, 34);
        Creature(p, 350, 110, 5, 2, Tags.Goblin());
        Arrow(p, 416, 110, 496, 110);
        Card(p, 580, 110, Signs.Defeated(), colour: PaperEdge, turn: 9);
    }

    /// <summary>Each adventurer reaches only so far into the line.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void Range(Print p)
    {
        for (var i = 0; i < 4; i++)
            Creature(p, 306 + i * 104, 150, 4 + i, 1 + i % 2, i % 2 == 0 ? Tags.Goblin() : Signs.Creature());
        Sign(p, Signs.Range(), 70, 56, 66, Ranger, 4);
        Word(p, "3", 132, 78, 62, Light);
        Arrow(p, 166, 52, 504, 66, 34, Ranger);
        Sign(p, Signs.Attack(), 70, 156, 66, Warrior, 4);
        Word(p, "1", 132, 178, 62, Light);
        Arrow(p, 166, 156, 236, 156, 0, Warrior);
    }

    /// <summary>An ability is paid with any die, or by exhausting its card.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void AbilityCards(Print p)
    {
        Die(p, 70, 110, 2, Wizard, 62);
        Arrow(p, 120, 110, 168, 110);
        Card(p, 238, 110, Shape.Closed("62,2* 20,54* 46,54* 34,98* 82,40* 54,40*"), colour: Wizard);
        p.Flat(Shape.Gouge(356, 24, 352, 196, 4), WindowLine);
        Card(p, 470, 110, Shape.Closed("62,2* 20,54* 46,54* 34,98* 82,40* 54,40*"), colour: Wizard);
        Arrow(p, 530, 110, 578, 110);
        Card(p, 648, 110, Signs.Exhausted(), hidden: true, turn: 8);
    }

    /// <summary>What still stands at the end of the watch strikes: cards are exhausted.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void CreatureAttack(Print p)
    {
        Creature(p, 130, 110, 6, 2, Tags.Dragon());
        Arrow(p, 204, 110, 330, 110, 30, Blood);
        Card(p, 420, 110, Signs.Exhausted(), hidden: true, turn: -7);
        Card(p, 520, 110, Signs.Exhausted(), hidden: true, turn: 5);
        Card(p, 626, 110, Signs.Health(), colour: Ranger);
    }

    /// <summary>The places of the camp take the dice of whoever rests.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void CampPlaces(Print p)
    {
        var places = new[] { (Camp.ChopWood(), ""), (Camp.Heal(), "6"), (Common.Map(), "4+"), (Camp.ScoutAhead(), ""), (Camp.Equip(), "") };
        foreach (var (i, (place, value)) in places.Index())
        {
            float x = 84 + i * 138;
            Sign(p, place, x, 62, 76, Light, 4);
            Tile(p, x, 158, value);
        }
    }

    /// <summary>Two or three dice of the same value wake the runes.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void Runes(Print p)
    {
        var runes = new[] { Camp.Vanquish(), Camp.Seal(), Camp.Bolster() };
        for (var i = 0; i < runes.Length; i++)
        {
            float x = 200 + i * 160;
            p.Flat(Shape.Box(-30, -40, 60, 80).Moved(x, 90), i < 2 ? Amber : Off);
            Sign(p, runes[i], x, 84, 128, i < 2 ? PaperEdge : QuietLine, 5);
            if (i < 2)
                Die(p, x, 176, 3, Warrior, 50, i * 12 - 6);
        }
    }

    /// <summary>A summons exhausts a card and brings a boss.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void Summons(Print p)
    {
        Card(p, 150, 110, Perks.ReturnSummonCardToCreatureDeck(), colour: Inks.Boss.Accent);
        Arrow(p, 216, 110, 290, 110);
        Card(p, 360, 110, Signs.Exhausted(), hidden: true, turn: 8);
        Arrow(p, 426, 110, 500, 110);
        Creature(p, 574, 110, 9, 4, Tags.Durodadodi());
    }

    /// <summary>Whatever nobody defeats waits in the horde, and comes back on the last night.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void Horde(Print p)
    {
        Creature(p, 84, 110, 7, 2);
        Arrow(p, 148, 110, 214, 110);
        for (var i = 0; i < 4; i++)
            Card(p, 270 + i * 22, 110, i == 3 ? Common.Horde() : null, hidden: true, turn: i * 6 - 9);
        Arrow(p, 406, 110, 470, 110, 0, Blood);
        for (var i = 2; i >= 0; i--)
            Creature(p, 532 + i * 62, 110 - i * 6, 7 - i, 2);
    }

    /// <summary>Whoever rests does not fight, and a card recovers.</summary>
    [Sprite(Atlas, Width, Height, scale: Scale)]
    static void Rest(Print p)
    {
        Sign(p, Signs.Resting(), 150, 110, 150, Light, 5);
        Card(p, 360, 110, Signs.Exhausted(), hidden: true, turn: -7);
        Arrow(p, 426, 110, 500, 110);
        Card(p, 574, 110, Signs.Health(), colour: Ranger);
    }
}

using static Movra.Art.Icons.Marks;
using static Movra.Art.Kit.Palette;
using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>Coins that players earn, each also as a dull one for as long as it is not won.</summary>
static class Achievements
{
    static readonly SKColor Copper = Rgb(0xB9783C), Silver = Rgb(0xB9C4D4), Gold = Amber, Boss = Inks.Boss.Accent;

    [Drawings]
    static IEnumerable<Drawing> All() =>
    [
        .. Coin(1, Paper, MenuSigns.Rulebook()), // the tutorial, then any victory, a normal one, a hard one
        .. Coin(2, Copper, Dawn()),
        .. Coin(3, Silver, Dawn()),
        .. Coin(4, Gold, Dawn()),
        .. Coin(5, Copper, Signs.Defeated()), // defeated creatures
        .. Coin(6, Silver, Signs.Defeated()),
        .. Coin(7, Gold, Signs.Defeated()),
        .. Coin(8, Copper, Signs.Attack()), // damage
        .. Coin(9, Silver, Signs.Attack()),
        .. Coin(10, Gold, Signs.Attack()),
        .. Coin(11, Inks.Cleric.Accent, Tags.Undead()),
        .. Coin(12, Inks.Warrior.Accent, Signs.Attack()),
        .. Coin(13, Paper, Camp.Heal()),
        .. Coin(14, Paper, Signs.Exhausted()),
        .. Coin(15, Off.Towards(QuietLine, .8f), Signs.Fire(), Light), // the fire: out, at its highest, and won with the least of it
        .. Coin(16, Gold, Perks.IncreaseFireRangeUntilEndOfRound()),
        .. Coin(17, Copper, Signs.Fire().Scaled(.6f, 50, 90)),
        .. Coin(18, Paper, Camp.RunePlace()),
        .. Coin(19, Paper, Plate(10, 10, 80, 80, 12, 2, 5).Without(Circle(50, 50, 13))),
        .. Coin(20, Silver, Shield().Without(Common.Horde().Scaled(.56f).Moved(22, 18))),
        .. Coin(21, Boss, Tags.Durodadodi(), Light),
        .. Coin(22, Gold, Common.Map()),
        .. Coin(23, Inks.BeastMaster.Accent, Paw()), // victories of each adventurer
        .. Coin(24, Inks.Cleric.Accent, Camp.HealingHand()),
        .. Coin(25, Inks.Ranger.Accent, Signs.Range()),
        .. Coin(26, Inks.Rogue.Accent, Camp.Prepared()),
        .. Coin(27, Inks.Warrior.Accent, Camp.WoodAxe()),
        .. Coin(28, Inks.Wizard.Accent, Hat()),
        .. Coin(29, Inks.BeastMaster.Accent, Paw().Scaled(.62f).Moved(36, 36).Over(Paw().Scaled(.56f).Moved(0, 2))),
        .. Coin(30, Boss, Signs.Range(), Light),
        .. Coin(31, Inks.Rogue.Accent, Bomb()),
        .. Coin(32, Boss, Camp.Teleport(), Light),
        .. Coin(33, Paper, Common.Respite()),
        .. Coin(34, Inks.BeastMaster.Accent, Camp.SetTrap()),
        .. Coin(35, Inks.Ranger.Accent, Camp.ElvenScout()),
    ];

    static SKPath Dawn() => Join(MenuSigns.Brightness().Scaled(1.1f, 50, 50).Moved(0, 12).Without(Box(-20, 62, 140, 60)),
        Closed("0,68* 100,66* 100,76* 0,78*"));
    static SKPath Shield() => Symmetrical("52,2* 50,2* 30,12 8,14* 10,50 26,80 52,99*");
    static SKPath Hat() => Closed("2,86* 26,76* 36,40 52,2* 62,22 58,30* 66,56 74,75* 98,84* 80,96 50,99 20,96")
        .Without(Closed("28,72* 50,77 72,71* 73,77* 50,83 26,78*"));
    static SKPath Bomb() => Join(Circle(44, 62, 36), Closed("58,22* 72,34* 66,44* 50,30*"), Tube("66,28,4 76,14,4 90,16,3"),
        Closed("92,2* 94,12* 104,16* 94,20* 92,30* 88,20* 80,16* 88,12*"));

    static SKPath Paw() => Join(Closed("50,46 70,56 84,78 74,94 50,88 26,94 16,78 30,56"),
        Oval(14, 46, 11, 15), Oval(36, 22, 12, 17), Oval(64, 22, 12, 17), Oval(86, 46, 11, 15));

    static IEnumerable<Drawing> Coin(int number, SKColor metal, SKPath sign, SKColor? relief = null) =>
    [
        Picture($"ic_A_{number:00}", metal, sign, relief ?? Ink),
        Picture($"ic_A_{number:00}_locked", Off, sign, QuietLine.Towards(Paper, .2f)),
    ];

    static Drawing Picture(string name, SKColor metal, SKPath sign, SKColor relief) =>
        new("Achievements", name, 40, typeof(Achievements), () =>
    {
        var print = new Print(120, 120, 1.6f);
        print.Flat(Circle(60, 60, 52), Ink, 4);
        print.Flat(Circle(60, 60, 52), metal);
        print.Flat(Ring(60, 60, 47, 44.5f), relief, strength: .7f);
        print.Flat(sign.Scaled(.56f).Moved(32, 32), relief);
        return print.Pull(.6f, .5f);
    });
}

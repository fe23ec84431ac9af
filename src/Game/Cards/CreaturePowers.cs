using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;
using static Movra.Logic.PowerTiming;

namespace Movra.Game.View;

/// <summary>When a power works, and the key of the text that says what it does.</summary>
public readonly record struct CreaturePowerData(PowerTiming PowerTiming, string LocalizationKey)
{
    public Text Text => new(this);

    /// <summary>The text in the current language.</summary>
    public override string ToString() => LocalizationHelper.GetCreaturePowerTranslation(PowerTiming, LocalizationKey);
}

/// <summary>What is written on the cards of each kind of creature.</summary>
public static class CreaturePowers
{
    /// <summary>The powers of a creature in the order of its card. One without any has a short line instead.</summary>
    public static IReadOnlyList<CreaturePowerData> Of(CreatureCardData creature) => creature.PowerType switch
    {
        CreaturePowerType.Empty => [new(None, $"LKey_{creature.Name}_Desc")],
        CreaturePowerType.Acolyte => [Power(Reveal, "Acolyte_Reveal"), Power(FirstPosition, "Acolyte")],
        CreaturePowerType.Pyromancer => [Power(Reveal, "Pyromancer_Reveal"), Power(Ongoing, "Pyromancer")],
        var kind => [Power(TimingOf(kind), $"{kind}")],
    };

    static CreaturePowerData Power(PowerTiming timing, string name) => new(timing, $"LKey_Power_{name}");

    static PowerTiming TimingOf(CreaturePowerType kind) => kind switch
    {
        CreaturePowerType.Goblins or CreaturePowerType.Vampire or CreaturePowerType.GraveShifter or CreaturePowerType.GoblinChief
            or CreaturePowerType.WyvernRider or CreaturePowerType.Necromancer => Reveal,
        CreaturePowerType.Fae or CreaturePowerType.Wyvern or CreaturePowerType.EmberDrake or CreaturePowerType.FellBeast
            or CreaturePowerType.Bandit => FirstPosition,
        CreaturePowerType.Treant or CreaturePowerType.Skeletons or CreaturePowerType.WraithLord or CreaturePowerType.Hydra => Defeated,
        CreaturePowerType.Shade or CreaturePowerType.FireSerpent or CreaturePowerType.MetalGolem or CreaturePowerType.ForestGiant
            or CreaturePowerType.ZombieHorde or CreaturePowerType.Lich or CreaturePowerType.Warlord or CreaturePowerType.Werewolf => Ongoing,
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, "Its card doesn't say when this power works."),
    };
}

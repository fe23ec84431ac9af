using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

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
    /// <summary>
    /// The powers of a creature in the order of its card; the text of the last one is named after the creature's kind alone. A creature
    /// without any has a short line instead.
    /// </summary>
    public static IReadOnlyList<CreaturePowerData> Of(CreatureCardData creature) => creature.PowerType.Timings() switch
    {
        [] => [new(PowerTiming.None, $"LKey_{creature.Name}_Desc")],
        [.. var others, var last] =>
        [
            .. others.Select(timing => new CreaturePowerData(timing, $"LKey_Power_{creature.PowerType}_{timing}")),
            new(last, $"LKey_Power_{creature.PowerType}"),
        ],
    };
}

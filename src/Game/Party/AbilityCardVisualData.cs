using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How an ability card looks and what is written on it.</summary>
public sealed class AbilityCardVisualData(AbilityCardType type)
{
    const string ICO_HEALTH_GOLD = "ico_healthG", ICO_HEALTH_BLACK = "ico_healthB", ICO_HEALTH_WHITE = "ico_health";
    const string ICO_FIRE_GOLD = "ico_fireG", ICO_FIRE_BLACK = "ico_fireB", ICO_FIRE_WHITE = "ico_fire";

    public AbilityCardType AbilityCardType => type;
    public Sprite Image => Sprites.Get($"Ability/{$"{type}".Split('_')[^1]}");
    public Text LocalizedTitle => Texts.Of($"AbilityCards/LKey_{type}");

    /// <summary>Written with golden signs.</summary>
    public Text LocalizedDescription => Texts.Of($"AbilityCards/LKey_{type}_Desc");

    public Text LocalizedDescriptionBlackIcons() => new(new OtherIcons(LocalizedDescription, ICO_HEALTH_BLACK, ICO_FIRE_BLACK));
    public Text LocalizedDescriptionWhiteIcons() => new(new OtherIcons(LocalizedDescription, ICO_HEALTH_WHITE, ICO_FIRE_WHITE));

    sealed record OtherIcons(Text Text, string Health, string Fire)
    {
        public override string ToString() => $"{Text}".Replace(ICO_HEALTH_GOLD, Health).Replace(ICO_FIRE_GOLD, Fire);
    }
}

using Movra.Logic;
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
    public string LocalizedTitle => $"AbilityCards/LKey_{type}".GetTranslation();

    /// <summary>Written with golden signs.</summary>
    public string LocalizedDescription => $"AbilityCards/LKey_{type}_Desc".GetTranslation();

    public string LocalizedDescriptionBlackIcons() => WithIcons(ICO_HEALTH_BLACK, ICO_FIRE_BLACK);
    public string LocalizedDescriptionWhiteIcons() => WithIcons(ICO_HEALTH_WHITE, ICO_FIRE_WHITE);

    string WithIcons(string health, string fire) =>
        LocalizedDescription.Replace(ICO_HEALTH_GOLD, health).Replace(ICO_FIRE_GOLD, fire);
}

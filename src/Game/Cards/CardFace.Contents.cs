using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

public static partial class CardFace
{
    /// <summary>A text of a creature's card, and when the power that it tells of works.</summary>
    /// <param name="IsFlavour">Whether it only tells a story; such a line has no paper of its own.</param>
    public readonly record struct Power(PowerTiming Timing, Text Text, bool IsFlavour = false);

    /// <summary>What stands on the card of a creature or a boss; summons have neither health nor attack.</summary>
    /// <param name="Health">0 when the fire decides, which the card shows as a question.</param>
    /// <param name="Tag">Its kind, such as "Undead", and the sign that goes with it.</param>
    public sealed record Creature(string Picture, Text Name, IReadOnlyList<Power> Powers, int? Health, int? Attack,
        (string Sign, Text Name)? Tag = null, bool IsBoss = false)
    {
        public static Creature Summons => new("Creature/Summons", Texts.CreatureCards.Summon_Name,
            [new(PowerTiming.None, Texts.CreatureCards.Summon_Desc1),
                new(PowerTiming.None, Texts.CreatureCards.Summon_Desc2)], Health: null, Attack: null);

        public static Creature Of(CreatureCardData data)
        {
            var tag = data.Tags[^1];
            var isBoss = data.Tags[0] == TagType.Durodadodi;
            return new Creature($"{(isBoss ? "Boss" : "Creature")}/{data.Name}", Texts.Of($"CreatureCards/LKey_{data.Name}"),
                [.. CreaturePowers.Of(data).Select(power => new Power(power.PowerTiming, power.Text, data.PowerType == CreaturePowerType.Empty))], data.BaseHealth, data.BaseAttack,
                ($"{tag}", LocalizationHelper.GetCreatureTagTranslation(tag)), isBoss);
        }
    }

    public sealed record Ability(string Picture, Text Name, Text Text)
    {
        public static Ability Of(AbilityCardType type) => new($"Ability/{$"{type}".Split('_')[^1]}",
            Texts.Of($"AbilityCards/LKey_{type}"), Texts.Of($"AbilityCards/LKey_{type}_Desc"));
    }

    /// <param name="Firewood">How the fire changes on arrival.</param>
    /// <param name="Creatures">How many come to the watch.</param>
    /// <param name="IsFlavour">Whether the text only tells a story.</param>
    public sealed record Location(string Picture, Text Name, Text Text, int Firewood, int Creatures, bool IsRespite, bool IsFlavour)
    {
        public static Location Of(LocationCardData data) => new($"Location/{data.Name}", Texts.Of($"Locations/LKey_{data.Name}"),
            Texts.Of($"Locations/LKey_{data.Name}_Desc"), data.FirewoodModifier, data.CreatureCount,
            data.PositionType == LocationPositionType.Respite, data.PowerType == LocationPowerType.Empty);
    }
}

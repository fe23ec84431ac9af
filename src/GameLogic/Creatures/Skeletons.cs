/*
 * Declares card types for creatures, summons, health modifiers and locations. CreatureCard and
 * SummonCard share IAdversityCard, so a pile or the line can hold both. Ids come from the
 * constructors, and a location also answers from its data object; the other members throw
 * NotImplementedException when they are used.
 */
namespace Movra.Logic.Cards
{
    /// <summary>
    /// Carries just the id, which is what RemoveModifier of the modifier holder asks for. It
    /// defines no equality, so two instances with the same id are still unequal.
    /// </summary>
    public class CreatureCardsHealthModifier(string id)
    {
        public readonly string Id = id;
    }
}

namespace Movra.Logic.Cards
{
    /// <summary>
    /// One object serves as a card in a pile, a holder of perks and a holder of tags. BaseHealth
    /// and EndRoundUpkeep are the only virtual members, so a subclass can't override the others.
    /// </summary>
    public class CreatureCard : IPerksHolder, ITagsHolder, IAdversityCard
    {
        public AdversityCardId Id => throw new NotImplementedException();
        public int TypeId => throw new NotImplementedException();
        /// <summary>
        /// The read-only type gives callers no way to add a die; PutDice and RemoveDice are the
        /// calls for that.
        /// </summary>
        public IReadOnlyList<Dice> Dices => throw new NotImplementedException();
        public int Attack => throw new NotImplementedException();
        public int Damage => throw new NotImplementedException();
        public bool WasAttackedDirectly => throw new NotImplementedException();
        public bool WasTargetedByAbility => throw new NotImplementedException();
        public bool IsRevealed => throw new NotImplementedException();
        public bool TriggeredAllRevealedPower => throw new NotImplementedException();
        public IReadOnlyList<PerkType> Perks => throw new NotImplementedException();
        public IReadOnlyList<TagType> Tags => throw new NotImplementedException();
        public CreaturePowerType Power => throw new NotImplementedException();
        public bool IsPowerActive => throw new NotImplementedException();
        public bool IsDurodadodi => throw new NotImplementedException();
        public int Health => throw new NotImplementedException();
        public int CurrentHealth => throw new NotImplementedException();
        public bool IsDead => throw new NotImplementedException();
        /// <summary>
        /// Virtual, because a kind can derive its health from something else, as the vampire does
        /// from the die it holds.
        /// </summary>
        public virtual int BaseHealth => throw new NotImplementedException();
        /// <summary>
        /// Null is a legal value, so a reader must check before using the adventurer.
        /// </summary>
        public Adventurer? LastAttacker { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

        /// <summary>
        /// The game may be null, as the interface allows for setup. The methods that trigger,
        /// disable or switch powers ask for one that isn't.
        /// </summary>
        public void Reveal(IGameModel? gameModel) => throw new NotImplementedException();
        public void TryTriggerRevealPower(IGameModel gameModel) => throw new NotImplementedException();
        public void Cover() => throw new NotImplementedException();
        /// <summary>
        /// Virtual for kinds that keep state for a round: the fell beast's override calls the base
        /// first and then clears its flag.
        /// </summary>
        public virtual void EndRoundUpkeep() => throw new NotImplementedException();
        public void Upkeep() => throw new NotImplementedException();
        public void MarkRevealedPowerAsUsed() => throw new NotImplementedException();
        public void DisablePower(IGameModel gameModel) => throw new NotImplementedException();
        public void TurnOnOngoingPower(IGameModel gameModel) => throw new NotImplementedException();
        public void TurnOffOngoingPower(IGameModel gameModel) => throw new NotImplementedException();
        public void MakeDamage(int value, bool isDirectAttack, Adventurer attacker) => throw new NotImplementedException();
        public void MarkAsTargetedByAbility() => throw new NotImplementedException();
        public void PutDice(Dice dice) => throw new NotImplementedException();
        public void RemoveDice(Dice dice) => throw new NotImplementedException();
        public void AddPerk(PerkType perk) => throw new NotImplementedException();
        public void RemovePerk(PerkType perk) => throw new NotImplementedException();
        public bool HasPerk(PerkType perk) => throw new NotImplementedException();
        public void AddTag(TagType tag) => throw new NotImplementedException();
        public void RemoveTag(TagType tag) => throw new NotImplementedException();
        public bool HasTag(TagType tag) => throw new NotImplementedException();
    }

    // The kinds that ability cards know by name.
    public class CreatureCardShade : CreatureCard;
    /// <summary>
    /// Like the shade above, it inherits everything and adds nothing, so only a type test tells it
    /// from another creature.
    /// </summary>
    public class CreatureCardFireSerpent : CreatureCard;
}

namespace Movra.Logic.Cards
{
    /// <summary>
    /// Implements the card interface without being a CreatureCard, so it has no health, dice or
    /// tags, and a search that yields creatures can't return it.
    /// </summary>
    public class SummonCard(AdversityCardId id) : IAdversityCard
    {
        public AdversityCardId Id { get; } = id;
        public bool IsRevealed => throw new NotImplementedException();
        public bool TriggeredAllRevealedPower => throw new NotImplementedException();

        public void Reveal(IGameModel? gameModel) => throw new NotImplementedException();
        public void TryTriggerRevealPower(IGameModel gameModel) => throw new NotImplementedException();
        public void Cover() => throw new NotImplementedException();
        public void EndRoundUpkeep() => throw new NotImplementedException();
        public void Upkeep() => throw new NotImplementedException();
        /// <summary>
        /// This mark and the three below are not part of IAdversityCard, so a caller must hold the
        /// card as a SummonCard to set them.
        /// </summary>
        public void MarkAsTargetOfLongShot() => throw new NotImplementedException();
        public void MarkAsTargetOfAnimalSentry() => throw new NotImplementedException();
        public void MarkAsTargetOfBackstab() => throw new NotImplementedException();
        public void MarkAsTargetOfBlindingLight() => throw new NotImplementedException();
    }
}

namespace Movra.Logic.Cards
{
    /// <summary>
    /// Keeps data as a captured constructor parameter and reads it at each access; only the id has
    /// a field of its own.
    /// </summary>
    public class LocationCard(LocationCardId id, LocationCardData data)
    {
        public readonly LocationCardId Id = id;

        public int FirewoodModifier => data.FirewoodModifier;
        public int CreatureCount => data.CreatureCount;
        public LocationPowerType Power => data.PowerType;
        public LocationPositionType PositionType => data.PositionType;
        /// <summary>
        /// Derived from PositionType at each call, so the two can't disagree.
        /// </summary>
        public bool IsRespite => PositionType == LocationPositionType.Respite;

        public void Activate(IGameModel gameModel) => throw new NotImplementedException();
        /// <summary>
        /// Asks for the GameModel class where Activate takes the interface, so a caller with only
        /// an IGameModel can't pass it here.
        /// </summary>
        public void Deactivate(GameModel gameModel) => throw new NotImplementedException();
    }
}

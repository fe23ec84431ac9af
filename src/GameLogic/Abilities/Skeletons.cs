using System.Diagnostics.CodeAnalysis;
namespace Movra.Logic
{
    public class Dice(DiceId id, int maxValue, Randomizer_core randomizer, IDiceResultProvider? diceResultProvider)
    {
        public readonly DiceId Id = id;
        public readonly int MaxValue = maxValue;

        public int Value => throw new NotImplementedException();
        public void Roll() => throw new NotImplementedException($"{randomizer}{diceResultProvider}");
        public void UpgradeValue() => throw new NotImplementedException();
        public void DecreaseValue(int amount) => throw new NotImplementedException();
        public void SetToMaxValue() => throw new NotImplementedException();
    }
}

namespace Movra.Logic
{
    public class Adventurer : IPerksHolder
    {
        public const int DICE_COUNT = 3;
        public const int ACTIVE_CARDS_COUNT = 3;
        public const int MAX_TAMED_CREATURES_COUNT = 2;

        public CampAdventurerSpecialActionType SpecialActionType;
        public ICampPlace? SpecialActionPlace;

        public AdventurerId Id => throw new NotImplementedException();
        public IReadOnlyList<AbilityCard> EquippedAbilityCards => throw new NotImplementedException();
        public IReadOnlyList<AbilityCard> NotEquippedAbilityCards => throw new NotImplementedException();
        public IReadOnlyList<Dice> Dices => throw new NotImplementedException();
        public IReadOnlyList<Dice> ActiveDices => throw new NotImplementedException();
        public IReadOnlyList<Dice> UsedForDirectAttack => throw new NotImplementedException();
        public IReadOnlyList<CreatureCard> TamedCreatures => throw new NotImplementedException();
        public IReadOnlyList<PerkType> Perks => throw new NotImplementedException();
        public int TotalDicesValueSum => throw new NotImplementedException();
        public bool HasAnyActiveDice => throw new NotImplementedException();
        public int HowManyTimesRested => throw new NotImplementedException();
        public bool IsResting => throw new NotImplementedException();
        public bool IsOnWatch => throw new NotImplementedException();
        public int Range => throw new NotImplementedException();
        public bool CanTameMoreCreatures => throw new NotImplementedException();
        public bool IsDead => throw new NotImplementedException();
        public bool HasUnExhaustEquippedAbilityCards() => throw new NotImplementedException();
        public bool HasExhaustedAbilityCards() => throw new NotImplementedException();
        public bool CanSwapExhaustedAbilityCard() => throw new NotImplementedException();
        public int ExhaustedAbilityCardsCount => throw new NotImplementedException();
        public int NotExhaustedAbilityCardsCount => throw new NotImplementedException();

        public void OnAbilityCardStateChanged(AbilityCard card) => throw new NotImplementedException();
        public void Equip(AbilityCard cardToActivate, AbilityCard cardToDeactivate) => throw new NotImplementedException();
        public void Tame(CreatureCard creature) => throw new NotImplementedException();
        public void RemoveFromTamed(CreatureCard creature) => throw new NotImplementedException();
        public void RefreshIsDead() => throw new NotImplementedException();
        public void RollDices() => throw new NotImplementedException();
        public bool IsDiceActive(DiceId id) => throw new NotImplementedException();
        public Dice GetDiceById(DiceId id) => throw new NotImplementedException();
        public Dice? GetActiveDice(DiceId id) => throw new NotImplementedException();
        public Dice? GetLowestValueDice() => throw new NotImplementedException();
        public int GetMinDiceValue(out Dice lowest) => throw new NotImplementedException();
        public Dice? PullOutFromActive(DiceId id, bool wasUsedForDirectAttack) => throw new NotImplementedException();
        public void MarkAllDicesAsUsed() => throw new NotImplementedException();
        public void MoveFromUsedToActive(Dice dice) => throw new NotImplementedException();
        public void SendToRest() => throw new NotImplementedException();
        public void EndRoundUpkeep() => throw new NotImplementedException();
        public void AddPerk(PerkType perk) => throw new NotImplementedException();
        public void RemovePerk(PerkType perk) => throw new NotImplementedException();
        public bool HasPerk(PerkType perk) => throw new NotImplementedException();
    }
}

namespace Movra.Logic.Cards
{
    public abstract class AbilityCard(AbilityCardId id, AbilityCardType type)
    {
        public readonly AbilityCardId Id = id;
        public readonly AbilityCardType Type = type;

        public Dice? Dice => throw new NotImplementedException();
        [MemberNotNullWhen(true, nameof(Dice))] public bool HasDice => throw new NotImplementedException();
        public bool IsExhausted { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

        public virtual PerkType PassivePerk => PerkType.NoType;
        public virtual bool RequireDiceOrExhaustionToTrigger => true;
        public virtual int PossibleUsageCountPerRound => 1;
        public virtual int PossibleUsageCountLeft => 0;

        public virtual bool CanCreatureBeTarget(CreatureCard creature, IGameModel gameModel, out ActionStatus_core status) =>
            throw new NotImplementedException();
        public virtual bool CanSummonCardBeTarget(SummonCard card, IGameModel gameModel, out ActionStatus_core status) =>
            throw new NotImplementedException();
        public virtual bool CanTriggerAbility(IGameModel gameModel, out ActionStatus_core status) => throw new NotImplementedException();
        public virtual void TriggerAbility(Timeline_core timeline, IGameModel gameModel) => throw new NotImplementedException();
        public virtual void PerformAfterCreatureSelection(CreatureCard creature, IGameModel gameModel) => throw new NotImplementedException();
        public virtual void PerformAfterSummonSelection(SummonCard card, IGameModel gameModel) => throw new NotImplementedException();
        public virtual void EndRoundUpkeep() => throw new NotImplementedException();

        public Adventurer GetOwner(IGameModel gameModel) => throw new NotImplementedException();
        public bool CanBeTarget(IAdversityCard? card, IGameModel gameModel, out ActionStatus_core status) => throw new NotImplementedException();
        public void PutDice(Dice dice) => throw new NotImplementedException();
        public void RemoveDice() => throw new NotImplementedException();
    }
}

namespace Movra.Logic.Cards
{
    public class AbilityCardRogue03(AbilityCardId id, AbilityCardType type) : AbilityCard(id, type)
    {
        public bool CanBeDefeated(IAdventurerManager adventurers, CreatureCard creature) => throw new NotImplementedException();
        public void AddRevealedCard(AdversityCardId card) => throw new NotImplementedException();
    }
}

namespace Movra.Logic
{
    public static class GameModelHelper
    {
        public static void DirectAttackCreature(IGameModel gameModel, int baseAttackValue, CreatureCard creature, Adventurer attacker) =>
            throw new NotImplementedException();
    }
}

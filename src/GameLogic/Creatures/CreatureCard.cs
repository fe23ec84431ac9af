/*
 * Holds one creature's state and decides when its power acts. The TryTrigger methods test whether
 * the power is active and then call the virtual Trigger methods, which do nothing here and leave
 * the effect to subclasses. Ongoing effects sit on the creature line: Reveal puts the perk and
 * health modifier there, DisablePower takes them off. Health is worked out at each read and damage
 * is kept apart from it, so a changed modifier can alter whether the creature is dead. Upkeep
 * clears what happened in the round, Cover resets the revealed state.
 */
namespace Movra.Logic.Cards;

/// <summary>A creature. Its kind, a subclass, says what its power does.</summary>
public class CreatureCard : IPerksHolder, ITagsHolder, IAdversityCard
{
    [Saved] readonly ICreatureLineHolder _creatureLineHolder;
    [Saved] bool _wasAttackedDirectly;
    [Saved] bool _wasTargetedByAbility;
    [Saved] bool _isRevealed;
    [Saved] bool _triggeredRevealPower;
    [Saved] readonly List<PerkType> _perks = [];
    [Saved] readonly List<TagType> _tags;
    /// <summary>
    /// While this is false, Health is plain BaseHealth and the TryTrigger methods skip the power.
    /// </summary>
    [Saved] bool _isPowerActive = true;
    [Saved] readonly int _typeId;
    [Saved] readonly AdversityCardId _id;
    [Saved] readonly List<Dice> _dices = [];
    /// <summary>
    /// Adds up without a cap and returns to 0 in Heal.
    /// </summary>
    [Saved] int _damage;
    [Saved] readonly CreaturePowerType _power;
    [Saved] readonly int _baseHealth;
    [Saved] readonly int _baseAttack;

    public CreatureCard(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    {
        _id = id;
        _creatureLineHolder = creatureLineHolder;
        _typeId = data.Id;
        _power = data.PowerType;
        _baseHealth = data.BaseHealth;
        _baseAttack = data.BaseAttack;
        _tags = data.Tags;
    }

    public AdversityCardId Id => _id;
    public int TypeId => _typeId;
    public CreaturePowerType Power => _power;
    public int Attack => _baseAttack;
    public IReadOnlyList<Dice> Dices => _dices;
    public IReadOnlyList<TagType> Tags => _tags;
    public IReadOnlyList<PerkType> Perks => _perks;
    public bool IsDurodadodi => HasTag(TagType.Durodadodi);

    public bool IsRevealed => _isRevealed;
    public bool IsPowerActive => _isPowerActive;
    public bool TriggeredAllRevealedPower => _triggeredRevealPower;

    /// <summary>What the creature can bear as things stand: its base health with all that raises or lowers it.</summary>
    public int Health => _isPowerActive ? CalculateHealth(BaseHealth) : BaseHealth;

    public int Damage => _damage;
    /// <summary>
    /// Stops at 0: health 5 with 7 damage gives 0, not -2.
    /// </summary>
    public int CurrentHealth => Math.Max(0, Health - _damage);
    public bool IsDead => CurrentHealth <= 0;
    public bool WasAttackedDirectly => _wasAttackedDirectly;
    public bool WasTargetedByAbility => _wasTargetedByAbility;

    /// <summary>Whoever hurt it last; none when nobody did.</summary>
    [Saved] public Adventurer? LastAttacker { get; set; }

    protected ICreatureLineHolder Line => _creatureLineHolder;

    // Whether the power fires at that moment. One that only changes the rules, as every ongoing power does, never fires.
    public virtual bool HasRevealPower => _power.Timings().Contains(PowerTiming.Reveal);
    public virtual bool HasDefeatedPower => _power.Timings().Contains(PowerTiming.Defeated);
    public virtual bool Has1stPositionPower => _power.Timings().Contains(PowerTiming.FirstPosition);
    public virtual bool HasOngoingPower => false;

    public virtual bool DependsOnNextCreatureInLine => false;
    public virtual bool ReturnFromGraveyardAtBeginningOfWatchPhase => false;
    public virtual bool GoToEndOfLineIfNotAlone => false;
    public virtual bool IsAvailableThisTurn => true;
    /// <summary>
    /// NoType means that there is no perk to put on the line.
    /// </summary>
    public virtual PerkType OngoingPerk => PerkType.NoType;
    public virtual CreatureCardsHealthModifier? OngoingHealthModifier => null;
    public virtual int BaseHealth => _baseHealth;
    public virtual bool IsShieldForDirectAttack => false;
    public virtual bool IsShieldForCardAbilities => false;

    public virtual void TriggerRevealPower(IGameModel gameModel) { }
    public virtual void TriggerDefeatedPower(IGameModel gameModel) { }
    public virtual void Trigger1stPositionPower(IGameModel gameModel) { }
    public virtual void TriggerActivateOngoingPower(IGameModel gameModel) { }
    public virtual void TriggerDeactivateOngoingPower(IGameModel gameModel) { }

    /// <summary>
    /// Each modifier works on the result of the one before, so their order in the list can matter.
    /// Wounded halves last and rounds down: 7 after the modifiers becomes 3. Health skips this
    /// method while the power is off, so then neither modifiers nor Wounded count.
    /// </summary>
    protected virtual int CalculateHealth(int health)
    {
        var modifiers = _creatureLineHolder.HealthModifiers;
        for (var i = 0; i < modifiers.Count; i++)
            health = modifiers[i].RecalculateHealth(this, health);
        return HasPerk(PerkType.Wounded) ? health / 2 : health;
    }

    public void Reveal(IGameModel? gameModel)
    {
        _isRevealed = true;
        // Without a game model the card is only turned up, and its ongoing power does not reach
        // the line.
        if (gameModel != null)
            TurnOnOngoingPower(gameModel);
    }

    /// <summary>
    /// Resets flags only. A perk or modifier that the creature put on the line stays there until
    /// TurnOffOngoingPower takes it off.
    /// </summary>
    public void Cover()
    {
        _isRevealed = false;
        _triggeredRevealPower = false;
        _isPowerActive = true;
    }

    /// <summary>Takes away the damage and the dice on the creature, but not the memory of what was done to it.</summary>
    public void Heal()
    {
        _damage = 0;
        _dices.Clear();
    }

    /// <summary>Heals the creature and forgets the round; whether it is revealed or robbed of its power stays as it is.</summary>
    public void Upkeep()
    {
        Heal();
        _wasAttackedDirectly = false;
        _wasTargetedByAbility = false;
    }

    /// <summary>
    /// Goes further than Upkeep, which leaves Wounded in place; from here on Health is no longer
    /// halved.
    /// </summary>
    public virtual void EndRoundUpkeep()
    {
        RemovePerk(PerkType.Wounded);
        Upkeep();
    }

    public void TryTriggerRevealPower(IGameModel gameModel)
    {
        // Comes before the checks, so a reveal power that is disabled or blocked counts as used
        // too.
        MarkRevealedPowerAsUsed();
        if (!_isPowerActive)
            return;
        // The blocking perk is spent on one reveal. A creature whose power is off has already
        // returned above, so it does not use the perk up.
        if (_creatureLineHolder.HasPerk(PerkType.BlockNextRevealCreaturePower))
            _creatureLineHolder.RemovePerk(PerkType.BlockNextRevealCreaturePower);
        else
            TriggerRevealPower(gameModel);
    }

    /// <summary>
    /// The result tells whether the power was active, not whether anything happened: a creature
    /// with no defeated power still gives true.
    /// </summary>
    public bool TryTriggerDefeatedPower(IGameModel gameModel)
    {
        if (_isPowerActive)
            TriggerDefeatedPower(gameModel);
        return _isPowerActive;
    }

    public void TryTrigger1stPositionPower(IGameModel gameModel)
    {
        if (_isPowerActive)
            Trigger1stPositionPower(gameModel);
    }

    public void MarkRevealedPowerAsUsed() => _triggeredRevealPower = true;

    public void DisablePower(IGameModel gameModel)
    {
        // Set before the ongoing power goes, so code run by TriggerDeactivateOngoingPower already
        // sees the power as off and Health as BaseHealth.
        _isPowerActive = false;
        TurnOffOngoingPower(gameModel);
    }

    public void TurnOnOngoingPower(IGameModel gameModel)
    {
        if (OngoingPerk != PerkType.NoType)
            _creatureLineHolder.AddPerk(OngoingPerk);
        if (OngoingHealthModifier is { } modifier)
            _creatureLineHolder.AddModifier(modifier);
        // The subclass's own step runs last, when the perk and the modifier are already on the
        // line.
        TriggerActivateOngoingPower(gameModel);
    }

    /// <summary>
    /// Mirrors TurnOnOngoingPower: whatever is added there has to be taken off here, or it would
    /// outlast the creature's power.
    /// </summary>
    public void TurnOffOngoingPower(IGameModel gameModel)
    {
        if (OngoingPerk != PerkType.NoType)
            _creatureLineHolder.RemovePerk(OngoingPerk);
        // The modifier is read anew and removed by its Id, so a subclass must give the same Id
        // here as when the power was turned on.
        if (OngoingHealthModifier is { } modifier)
            _creatureLineHolder.RemoveModifier(modifier.Id);
        TriggerDeactivateOngoingPower(gameModel);
    }

    public void MakeDamage(int value, bool isDirectAttack, Adventurer? attacker)
    {
        _damage += value;
        // Once set, the mark survives later indirect damage until Upkeep clears it.
        _wasAttackedDirectly |= isDirectAttack;
        // Overwritten by each hit, so damage without an attacker sets it back to null.
        LastAttacker = attacker;
    }

    public void MarkAsTargetedByAbility() => _wasTargetedByAbility = true;

    public void PutDice(Dice dice) => _dices.Add(dice);
    public void RemoveDice(Dice dice) => _dices.Remove(dice);

    public void AddPerk(PerkType perk)
    {
        // A perk is held at most once, so one removal is enough to end it, however often it was
        // added.
        if (!HasPerk(perk))
            _perks.Add(perk);
    }

    public void RemovePerk(PerkType perk) => _perks.Remove(perk);
    public bool HasPerk(PerkType perk) => _perks.Contains(perk);

    public void AddTag(TagType tag)
    {
        if (!HasTag(tag))
            _tags.Add(tag);
    }

    public void RemoveTag(TagType tag) => _tags.Remove(tag);
    public bool HasTag(TagType tag) => _tags.Contains(tag);

    public void ModifyFirewood(int value, IFirewood firewood) => firewood.ModifyFirewood(value);

    /// <summary>Asks the player to exhaust one ability card.</summary>
    public void ExhaustAbility(IGameModel gameModel) => gameModel.Timeline.AddEAD(
        new SelectAbilityCardToExhaustEAD(gameModel.TurnOwnerPlayerId, 1, ExhaustAbilitySourceType.CreatureAbility, _id));

    /// <summary>Brings the strongest creatures with the tag back from the graveyard, to stand before this one.</summary>
    public void RestoreFromGraveyard(IGameModel gameModel, TagType tag, int creaturesCount)
    {
        _creatureLineHolder.TryGetCardPositionIndex(this, out var position);
        // Ranks by BaseHealth, so damage, modifiers and Wounded play no part. Creatures with equal
        // health keep the order in which the graveyard gave them.
        var strongest = gameModel.Graveyard.FindCreatureCardsWithTag(tag).OrderByDescending(creature => creature.BaseHealth);
        // ToList settles the choice before the first creature leaves the graveyard. If fewer match
        // than creaturesCount, all of them return; a count of 0 brings none. Each is handed the
        // same position, read once before any card moved.
        foreach (var creature in strongest.Take(creaturesCount).ToList())
            gameModel.CreatureCardsManager.RestoreFromGraveyard(creature, position);
    }
}

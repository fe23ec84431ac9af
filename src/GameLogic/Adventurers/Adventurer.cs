/*
 * Keeps the state of one party member: dice, cards, tamed creatures, perks and rest. The
 * constructor makes the dice, and InitializeAbilityCards must then deal the cards. In a round
 * RollDices fills the active dice, PullOutFromActive takes them out one by one, and EndRoundUpkeep
 * clears what lasts only a round. _dices keeps the dice for good, while _activeDices and
 * _usedForDirectAttack point to the same objects, so a new value shows in each list. Passive cards
 * and other callers feed one list of perks, from which Range is worked out.
 */
namespace Movra.Logic;

/// <summary>A member of the party with three dice, five ability cards, tamed creatures and a place of their own in the camp.</summary>
public class Adventurer : IPerksHolder
{
    public const int DICE_COUNT = 3;
    public const int ACTIVE_CARDS_COUNT = 3;
    public const int MAX_TAMED_CREATURES_COUNT = 2;

    /// <summary>
    /// This and the place below are set only in the constructor and, unlike the private state,
    /// aren't marked Saved.
    /// </summary>
    public readonly CampAdventurerSpecialActionType SpecialActionType;
    public readonly CampPlaceBase? SpecialActionPlace;

    [Saved] readonly AdventurerId _id;
    [Saved] readonly string _name = "";
    [Saved] readonly List<AbilityCard> _equippedAbilityCards = [];
    [Saved] readonly List<AbilityCard> _notEquippedAbilityCards = [];
    [Saved] readonly List<Dice> _dices = [];
    [Saved] readonly List<Dice> _activeDices = [];
    [Saved] readonly List<Dice> _usedForDirectAttack = [];
    [Saved] readonly List<CreatureCard> _tamedCreatures = [];
    [Saved] int _howManyTimesRested;
    [Saved] bool _isResting;
    [Saved] readonly int _range;
    [Saved] readonly List<PerkType> _perks = [];
    [Saved] bool _isDead;

    public Adventurer(int id, int range, int maxDiceValue, CampAdventurerSpecialActionType type, IPlaceValidationStateProvider camp,
        Randomizer_core randomizer, IDiceResultProvider? provider)
    {
        _id = new AdventurerId(id);
        _range = range;
        // The index in the DiceId equals the position in _dices, and GetDiceById depends on that.
        for (var index = 0; index < DICE_COUNT; index++)
            _dices.Add(new Dice(new DiceId(_id, index), maxDiceValue, randomizer, provider));
        SpecialActionType = type;
        SpecialActionPlace = GenerateSpecialActionPlace(type, camp);
    }

    public AdventurerId Id => _id;

    /// <summary>For messages to the developer; players see a translated name.</summary>
    public string Name { get => _name; init => _name = value; }

    public bool IsResting => _isResting;
    public bool IsOnWatch => !_isResting;
    public int HowManyTimesRested => _howManyTimesRested;

    /// <summary>Whether no equipped card was fit at the last <see cref="RefreshIsDead"/>.</summary>
    public bool IsDead => _isDead;

    /// <summary>How many positions of the creature line this adventurer's attacks reach.</summary>
    public int Range => _range + One(PerkType.IncreaseRangeUntilEndOfRound) + One(PerkType.IncreaseRange)
        + One(PerkType.IncreaseDaggerRangeUntilEndOfRound);

    /// <summary>
    /// The rest lasts until EndRoundUpkeep, but the count is never reset here. A second call in the
    /// same round would count twice.
    /// </summary>
    public void SendToRest()
    {
        _isResting = true;
        _howManyTimesRested++;
    }

    /// <summary>
    /// IsDead is a snapshot: exhausting the last fit card doesn't change it until this runs. With
    /// no equipped cards the count of fit ones is 0, so the adventurer counts as dead.
    /// </summary>
    public void RefreshIsDead() => _isDead = !HasUnExhaustEquippedAbilityCards();

    /// <summary>
    /// Resets what belongs to a single round. IncreaseRange stays, as do the rest count and
    /// _usedForDirectAttack, which is emptied only by the next RollDices. The place is null for an
    /// unknown action type, hence the conditional call.
    /// </summary>
    public void EndRoundUpkeep()
    {
        _isResting = false;
        RemovePerk(PerkType.IncreaseRangeUntilEndOfRound);
        RemovePerk(PerkType.IncreaseDaggerRangeUntilEndOfRound);
        foreach (var card in _equippedAbilityCards)
            card.EndRoundUpkeep();
        MarkAllDicesAsUsed();
        SpecialActionPlace?.RemoveAllDices();
    }

    // ---- dice

    public IReadOnlyList<Dice> Dices => _dices;

    /// <summary>The dice still to be used this round.</summary>
    public IReadOnlyList<Dice> ActiveDices => _activeDices;

    public IReadOnlyList<Dice> UsedForDirectAttack => _usedForDirectAttack;
    public bool HasAnyActiveDice => _activeDices.Count > 0;

    /// <summary>What all three dice show together, used or not.</summary>
    public int TotalDicesValueSum
    {
        get
        {
            var sum = 0;
            foreach (var dice in _dices)
                sum += dice.Value;
            return sum;
        }
    }

    /// <summary>
    /// Both lists are emptied first, or a second roll would list a die twice. Afterwards all three
    /// dice are active, in the order of _dices.
    /// </summary>
    public void RollDices()
    {
        _activeDices.Clear();
        _usedForDirectAttack.Clear();
        foreach (var dice in _dices)
        {
            dice.Roll();
            _activeDices.Add(dice);
        }
    }

    /// <summary>
    /// Reads only the index, not the adventurer in the id, and throws when it is outside 0 to 2.
    /// AdventurerManager.GetDiceById checks both before calling.
    /// </summary>
    public Dice GetDiceById(DiceId id) => _dices[id.Index];

    /// <summary>
    /// Compares the whole id, so a used die and another adventurer's die both give null.
    /// </summary>
    public Dice? GetActiveDice(DiceId id)
    {
        foreach (var dice in _activeDices)
            if (dice.Id == id)
                return dice;
        return null;
    }

    public bool IsDiceActive(DiceId id) => GetActiveDice(id) != null;

    /// <summary>The first of the lowest active dice.</summary>
    public Dice? GetLowestValueDice() => Lowest(_activeDices);

    /// <summary>The lowest value among all three dice, used or not.</summary>
    public int GetMinDiceValue(out Dice lowest) => (lowest = Lowest(_dices)!).Value;

    /// <summary>Takes a die out of the active ones; none if it wasn't active.</summary>
    public Dice? PullOutFromActive(DiceId id, bool wasUsedForDirectAttack)
    {
        var dice = GetActiveDice(id);
        if (dice == null)
            return null;
        _activeDices.Remove(dice);
        // A die used for anything else goes into neither list; it stays reachable through _dices
        // alone until the next roll.
        if (wasUsedForDirectAttack)
            _usedForDirectAttack.Add(dice);
        return dice;
    }

    /// <summary>
    /// The die must not be active already, because it is added without a check. It goes to the end
    /// of the list, which matters for ties in GetLowestValueDice.
    /// </summary>
    public void MoveFromUsedToActive(Dice dice)
    {
        _usedForDirectAttack.Remove(dice);
        _activeDices.Add(dice);
    }

    public void MarkAllDicesAsUsed() => _activeDices.Clear();

    /// <summary>
    /// The strict comparison keeps the first of equal dice: for 4, 2, 2 it returns the second die.
    /// An empty list gives null, which can't happen for _dices once the constructor has filled it.
    /// </summary>
    static Dice? Lowest(List<Dice> dices)
    {
        Dice? lowest = null;
        foreach (var dice in dices)
            if (lowest == null || dice.Value < lowest.Value)
                lowest = dice;
        return lowest;
    }

    // ---- ability cards

    public IReadOnlyList<AbilityCard> EquippedAbilityCards => _equippedAbilityCards;
    public IReadOnlyList<AbilityCard> NotEquippedAbilityCards => _notEquippedAbilityCards;

    /// <summary>Deals the cards at the start of a game: the first three are equipped, the third of them exhausted.</summary>
    public void InitializeAbilityCards(List<AbilityCard> cards)
    {
        // With five cards, indexes 0 to 2 are equipped and 3 and 4 are not. The cards are
        // appended, so this is meant to run once per adventurer.
        for (var index = 0; index < cards.Count; index++)
            (index < ACTIVE_CARDS_COUNT ? _equippedAbilityCards : _notEquippedAbilityCards).Add(cards[index]);
        if (_equippedAbilityCards.Count > 0)
            _equippedAbilityCards[^1].IsExhausted = true;
        // Comes after the exhausting above, so the exhausted card gives no passive perk.
        foreach (var card in _equippedAbilityCards)
            RefreshPassivePerk(card);
    }

    /// <summary>Swaps two cards between the equipped and the others; the new card is as exhausted as the old one was.</summary>
    public void Equip(AbilityCard cardToActivate, AbilityCard cardToDeactivate)
    {
        // Both positions are looked up before anything is written, and each card takes over the
        // other's slot. The cards must be in their lists: IndexOf gives -1 for a missing one, and
        // the indexer then throws.
        var equipped = _equippedAbilityCards.IndexOf(cardToDeactivate);
        var other = _notEquippedAbilityCards.IndexOf(cardToActivate);
        _equippedAbilityCards[equipped] = cardToActivate;
        _notEquippedAbilityCards[other] = cardToDeactivate;

        cardToActivate.IsExhausted = cardToDeactivate.IsExhausted;
        cardToDeactivate.IsExhausted = false;
    }

    [Saved] public void OnAbilityCardStateChanged(AbilityCard card) => RefreshPassivePerk(card);

    /// <summary>The perk of a passive card is held while the card is equipped and not exhausted.</summary>
    public void RefreshPassivePerk(AbilityCard card)
    {
        if (card.PassivePerk == PerkType.NoType)
            return;
        // Can be called repeatedly for the same card, since AddPerk ignores a perk already held
        // and RemovePerk one that is missing.
        if (!card.IsExhausted && _equippedAbilityCards.Contains(card))
            AddPerk(card.PassivePerk);
        else
            RemovePerk(card.PassivePerk);
    }

    public int ExhaustedAbilityCardsCount => AbilityCardsCount(true);
    public int NotExhaustedAbilityCardsCount => AbilityCardsCount(false);

    /// <summary>
    /// Counts equipped cards only. Right after a deal of five it gives 1 for exhausted and 2 for
    /// fit.
    /// </summary>
    public int AbilityCardsCount(bool exhausted)
    {
        var count = 0;
        foreach (var card in _equippedAbilityCards)
            if (card.IsExhausted == exhausted)
                count++;
        return count;
    }

    public bool HasExhaustedAbilityCards() => ExhaustedAbilityCardsCount > 0;
    public bool HasUnExhaustEquippedAbilityCards() => NotExhaustedAbilityCardsCount > 0;
    /// <summary>
    /// Needs one card of each kind, so it is false when all three equipped cards are exhausted and
    /// when none is.
    /// </summary>
    public bool CanSwapExhaustedAbilityCard() => HasExhaustedAbilityCards() && HasUnExhaustEquippedAbilityCards();

    /// <summary>No rule lets a player exhaust a card at will.</summary>
    public bool CanExhaustAbilityCard() => false;

    /// <summary>
    /// Stops at the first equipped card that can be triggered and passes on its status. If none
    /// can, the cards' own reasons are replaced by one general status.
    /// </summary>
    public bool CanTriggerAbilityCard(IGameModel gameModel, out ActionStatus_core status)
    {
        foreach (var card in _equippedAbilityCards)
            if (card.CanTriggerAbility(gameModel, out status))
                return true;
        status = ActionStatus.NoValidTargetForAbilityCard;
        return false;
    }

    /// <summary>
    /// Keeps the card's own status when it refuses. A card that isn't equipped gets the general
    /// status, even if the adventurer owns it.
    /// </summary>
    public bool CanTriggerAbilityCard(AbilityCardId id, IGameModel gameModel, out ActionStatus_core status)
    {
        foreach (var card in _equippedAbilityCards)
            if (card.Id == id)
                return card.CanTriggerAbility(gameModel, out status);
        status = ActionStatus.NoValidTargetForAbilityCard;
        return false;
    }

    // ---- tamed creatures

    public IReadOnlyList<CreatureCard> TamedCreatures => _tamedCreatures;
    public bool CanTameMoreCreatures => _tamedCreatures.Count < MAX_TAMED_CREATURES_COUNT;

    /// <summary>
    /// Doesn't check the limit of two; callers ask CanTameMoreCreatures first.
    /// </summary>
    public void Tame(CreatureCard creature) => _tamedCreatures.Add(creature);

    public void RemoveFromTamed(CreatureCard creature)
    {
        if (!_tamedCreatures.Remove(creature))
            DebugLogger_core.LogError("Adventurer.RemoveFromTamed: card is not tamed");
    }

    // ---- perks

    public IReadOnlyList<PerkType> Perks => _perks;

    /// <summary>
    /// Keeps a perk at most once, so two sources of IncreaseRange still add 1 to Range, and a
    /// single RemovePerk ends it.
    /// </summary>
    public void AddPerk(PerkType perk)
    {
        if (!HasPerk(perk))
            _perks.Add(perk);
    }

    public void RemovePerk(PerkType perk) => _perks.Remove(perk);

    public bool HasPerk(PerkType perk) => _perks.Contains(perk);

    int One(PerkType perk) => HasPerk(perk) ? 1 : 0;

    static CampPlaceBase? GenerateSpecialActionPlace(CampAdventurerSpecialActionType type, IPlaceValidationStateProvider camp)
    {
        switch (type)
        {
            case CampAdventurerSpecialActionType.ElvenScout: return new ElvenScoutSpecialActionPlace(camp);
            case CampAdventurerSpecialActionType.SetTrap: return new SetTrapSpecialActionPlace(camp);
            case CampAdventurerSpecialActionType.WoodAxe: return new WoodAxeSpecialActionPlace(camp);
            case CampAdventurerSpecialActionType.Prepared: return new PreparedSpecialActionPlace(camp);
            case CampAdventurerSpecialActionType.Teleport: return new TeleportSpecialActionPlace(camp);
            case CampAdventurerSpecialActionType.Heal: return new HealSpecialActionPlace(camp);
            default:
                // An unknown type is logged and leaves the adventurer without a place, so a new
                // type needs a case here.
                DebugLogger_core.LogError($"GenerateSpecialActionPlace: missing case [{type}]");
                return null;
        }
    }
}

/*
 * Holds the adventurers and answers questions about the party by walking the list. Initialize
 * fills it from the data set, and that order decides which adventurer or die wins a tie. Methods
 * differ in whom they count: some skip resting members, one skips the dead, others take everybody.
 * Lookups by id return null for an unknown adventurer, except GetDiceById, which throws.
 */
namespace Movra.Logic.Cards;

/// <summary>The party, and what is asked of all its members at once.</summary>
public class AdventurerManager : IAdventurerManager
{
    [Saved] readonly List<Adventurer> _adventurers = [];

    public IReadOnlyList<Adventurer> Adventurers => _adventurers;

    /// <summary>
    /// Appends one adventurer per data entry, so a second call would add the party again. Ability
    /// cards aren't dealt here.
    /// </summary>
    public void Initialize(AdventurerDataSet dataSet, IPlaceValidationStateProvider camp, Randomizer_core randomizer,
        IDiceResultProvider? diceResults)
    {
        foreach (var data in dataSet.Set)
            _adventurers.Add(new Adventurer(data.Id, data.Range, data.MaxDiceValue, data.SpecialActionType, camp, randomizer, diceResults)
            {
                Name = data.Name,
            });
    }

    public void EndRoundUpkeep()
    {
        foreach (var adventurer in _adventurers)
            adventurer.EndRoundUpkeep();
    }

    public Adventurer? GetAdventurerById(AdventurerId id)
    {
        foreach (var adventurer in _adventurers)
            if (adventurer.Id == id)
                return adventurer;
        return null;
    }

    /// <summary>
    /// Returns the first in party order if several rest, and null if everybody is on watch.
    /// </summary>
    public Adventurer? GetRestingAdventurer()
    {
        foreach (var adventurer in _adventurers)
            if (adventurer.IsResting)
                return adventurer;
        return null;
    }

    /// <summary>
    /// Builds a new list on each call, and dead adventurers who aren't resting are in it.
    /// </summary>
    public List<Adventurer> GetAdventurersOnWatch() => _adventurers.FindAll(adventurer => adventurer.IsOnWatch);

    /// <summary>How many on watch still have a fit card. When none has, the party is lost.</summary>
    public int AdventurersNotRestingAliveCount()
    {
        var count = 0;
        // Looks at the cards themselves and not at IsDead, so the count is right even before
        // RefreshIsDead has run.
        foreach (var adventurer in _adventurers)
            if (adventurer.IsOnWatch && adventurer.HasUnExhaustEquippedAbilityCards())
                count++;
        return count;
    }

    /// <summary>
    /// Looks only at dice: abilities that need none don't count, while a resting adventurer's
    /// active dice do.
    /// </summary>
    public bool AnyPossibleActionsLeft() => HasAnyActiveDice(takeRestingIntoAccount: true);

    // ---- dice

    public void RollAllDices()
    {
        foreach (var adventurer in _adventurers)
            adventurer.RollDices();
    }

    public bool HasAnyActiveDice(bool takeRestingIntoAccount)
    {
        foreach (var adventurer in _adventurers)
            if (adventurer.HasAnyActiveDice && (takeRestingIntoAccount || adventurer.IsOnWatch))
                return true;
        return false;
    }

    public int ActiveDiceCount()
    {
        var count = 0;
        foreach (var adventurer in _adventurers)
            count += adventurer.ActiveDices.Count;
        return count;
    }

    /// <summary>
    /// Relies on IsDead as of the last RefreshIsDead, so refresh first if cards have been exhausted
    /// since.
    /// </summary>
    public int ActiveDiceCountForNotDeadAdventurers()
    {
        var count = 0;
        foreach (var adventurer in _adventurers)
            if (!adventurer.IsDead)
                count += adventurer.ActiveDices.Count;
        return count;
    }

    /// <summary>
    /// Counts adventurers, not dice, that show the highest active value. With 5, 5 for the first, 6
    /// for the second and 6, 6 for the third it returns 6, a count of 2 and the second's die. With
    /// no active dice it returns 0, 0 and NoId.
    /// </summary>
    public int GetMaxDiceValue(bool includeResting, out int adventurersWithMaxDiceCount, out DiceId maxDiceId)
    {
        var highest = 0;
        adventurersWithMaxDiceCount = 0;
        maxDiceId = DiceId.NoId;
        foreach (var adventurer in _adventurers)
        {
            if (adventurer.IsResting && !includeResting)
                continue;
            // Makes an adventurer with two equal highest dice count once. A higher die restarts
            // the count at 1, which drops everyone counted for the lower value.
            var counted = false;
            foreach (var dice in adventurer.ActiveDices)
            {
                if (dice.Value > highest)
                {
                    highest = dice.Value;
                    maxDiceId = dice.Id;
                    adventurersWithMaxDiceCount = 1;
                    counted = true;
                }
                else if (dice.Value == highest && !counted)
                {
                    adventurersWithMaxDiceCount++;
                    counted = true;
                }
            }
        }
        return highest;
    }

    /// <summary>
    /// Checks the owner and the index from 0 to 2, because ids can come from an action.
    /// PADSystem.IsActionLegal turns the exception into NoDiceSelected.
    /// </summary>
    public Dice GetDiceById(DiceId id) =>
        GetAdventurerById(id.AdventurerId) is { } owner && id.Index is >= 0 and < Adventurer.DICE_COUNT
            ? owner.GetDiceById(id)
            : throw new NotInThisGameException(ActionStatus.NoDiceSelected);

    public List<Dice> GetAllDices()
    {
        var dices = new List<Dice>(_adventurers.Count * Adventurer.DICE_COUNT);
        foreach (var adventurer in _adventurers)
            dices.AddRange(adventurer.Dices);
        return dices;
    }

    /// <summary>
    /// Passing false means the die isn't recorded as used for a direct attack. An unknown
    /// adventurer and an inactive die both give null.
    /// </summary>
    public Dice? PullOutFromActive(DiceId id) => GetAdventurerById(id.AdventurerId)?.PullOutFromActive(id, false);

    // ---- ability cards

    public bool CanTriggerAnyAbilityCard(IGameModel gameModel)
    {
        foreach (var adventurer in _adventurers)
            if (adventurer.CanTriggerAbilityCard(gameModel, out _))
                return true;
        return false;
    }

    public bool CanTriggerAbilityCard(AbilityCardId id, IGameModel gameModel) =>
        GetAdventurerById(id.AdventurerId) is { } owner && owner.CanTriggerAbilityCard(id, gameModel, out _);

    public bool CanExhaustAnyAbilityCard() => false;

    public int ExhaustedAbilityCardsCount()
    {
        var count = 0;
        foreach (var adventurer in _adventurers)
            count += adventurer.ExhaustedAbilityCardsCount;
        return count;
    }
}

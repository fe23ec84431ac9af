namespace Movra.Logic.Cards;

/// <summary>The party.</summary>
public interface IAdventurerManager
{
    IReadOnlyList<Adventurer> Adventurers { get; }
    bool AnyPossibleActionsLeft();

    Adventurer? GetRestingAdventurer();
    List<Adventurer> GetAdventurersOnWatch();

    /// <summary>Adventurers on watch who still hold an unexhausted equipped card. At 0 the game is lost.</summary>
    int AdventurersNotRestingAliveCount();

    bool HasAnyActiveDice(bool takeRestingIntoAccount);
    int ActiveDiceCount();
    int ActiveDiceCountForNotDeadAdventurers();

    /// <summary>The highest value among the active dice, how many adventurers hold it, and the first die that shows it.</summary>
    int GetMaxDiceValue(bool includeResting, out int adventurersWithMaxDiceCount, out DiceId maxDiceId);

    bool CanTriggerAnyAbilityCard(IGameModel gameModel);
    bool CanTriggerAbilityCard(AbilityCardId card, IGameModel gameModel);
    bool CanExhaustAnyAbilityCard();
    int ExhaustedAbilityCardsCount();

    void RollAllDices();
    Adventurer? GetAdventurerById(AdventurerId id);
    Dice GetDiceById(DiceId id);
    List<Dice> GetAllDices();

    /// <summary>Takes the die out of its owner's active dice; none when it wasn't active.</summary>
    Dice? PullOutFromActive(DiceId id);
}

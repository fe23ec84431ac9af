/*
 * Gives rules and cards access to the managers, piles and timeline of a game without tying them to
 * GameModel. Shared helpers such as GameModelHelper take this interface, and it is also a perks
 * holder for effects that last on the game as a whole.
 */
namespace Movra.Logic;

/// <summary>The game as cards, camp places and views see it.</summary>
public interface IGameModel : IPerksHolder
{
    bool IsTutorial { get; }
    bool IsFirstRound { get; }
    int RoundsCount { get; }
    int TurnOwnerPlayerId { get; }
    IFirewood Firewood { get; }
    ICreatureLineHolder CreatureLineHolder { get; }
    IReadOnlyList<Adventurer> Adventurers { get; }
    ICreatureCardsManager CreatureCardsManager { get; }
    IAdventurerManager AdventurerManager { get; }
    ILocationCardsManager LocationCardsManager { get; }
    Timeline_core Timeline { get; }
    Randomizer_core Randomizer { get; }
    ICampManager CampManager { get; }
    IAbilityCardsManager AbilityCardsManager { get; }
    IPlaceValidationStateProvider PlaceValidationStateProvider { get; }
    ICardsPile Graveyard { get; }
    ICardsPile Durodadodi { get; }
    ICardsPile Horde { get; }
    List<Adventurer> RestingAdventurers { get; }
    List<Adventurer> NotRestingAdventurers { get; }

    /// <summary>Moves an active die onto a creature in the line.</summary>
    void StealDice(DiceId dice, AdversityCardId creature);

    /// <summary>
    /// The status is set either way: Ok together with true, otherwise the reason for the refusal.
    /// </summary>
    bool CanAdventurerDirectAttackCreature(Adventurer adventurer, CreatureCard creature, out ActionStatus_core status);
}

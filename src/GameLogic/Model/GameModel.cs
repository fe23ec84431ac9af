namespace Movra.Logic;

public abstract class GameModel : GameModel_core, IGameModel, IGamePhaseProvider
{
    protected GameModel(NewGameData_core newGameData) : base(newGameData) { }

    public GamePhaseType CurrentPhase => throw new NotImplementedException();
    public int RoundNumber => throw new NotImplementedException();
    public bool IsTutorial => throw new NotImplementedException();
    public bool IsFirstRound => throw new NotImplementedException();
    public int RoundsCount => throw new NotImplementedException();
    public IFirewood Firewood => throw new NotImplementedException();
    public ICreatureLineHolder CreatureLineHolder => throw new NotImplementedException();
    public IReadOnlyList<Adventurer> Adventurers => throw new NotImplementedException();
    public ICreatureCardsManager CreatureCardsManager => throw new NotImplementedException();
    public IAdventurerManager AdventurerManager => throw new NotImplementedException();
    public ILocationCardsManager LocationCardsManager => throw new NotImplementedException();
    public ICampManager CampManager => throw new NotImplementedException();
    public IAbilityCardsManager AbilityCardsManager => throw new NotImplementedException();
    public IPlaceValidationStateProvider PlaceValidationStateProvider => throw new NotImplementedException();
    public ICardsPile Graveyard => throw new NotImplementedException();
    public ICardsPile Durodadodi => throw new NotImplementedException();
    public ICardsPile Horde => throw new NotImplementedException();
    public List<Adventurer> RestingAdventurers => throw new NotImplementedException();
    public List<Adventurer> NotRestingAdventurers => throw new NotImplementedException();
    public IReadOnlyList<PerkType> Perks => throw new NotImplementedException();

    public void AddPerk(PerkType perk) => throw new NotImplementedException();
    public void RemovePerk(PerkType perk) => throw new NotImplementedException();
    public bool HasPerk(PerkType perk) => throw new NotImplementedException();
    public void StealDice(DiceId dice, AdversityCardId creature) => throw new NotImplementedException();
    public bool CanAdventurerDirectAttackCreature(Adventurer adventurer, CreatureCard creature, out ActionStatus_core status) =>
        throw new NotImplementedException();

    /// <summary>Lets the creature line take its next step before anything else happens.</summary>
    public void AddTriggerRefreshCreaturesLinePAD() => throw new NotImplementedException();
}

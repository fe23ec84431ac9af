namespace Movra.Tests;

/// <summary>A watch in which one adventurer's only ability meets a chosen line.</summary>
sealed class Skirmish
{
    /// <param name="faceUp">How many cards of the line are revealed, from the front; all of them when not given.</param>
    /// <param name="deck">Further creatures, on top of the deck.</param>
    public Skirmish(AbilityCardType type, List<CreatureCardData> line, int? faceUp = null, List<CreatureCardData>? deck = null)
    {
        var all = TestGame.Data.AdventurerDataSet.Set;
        var owner = all.First(data => data.AbilityCardTypes.Contains(type));
        var others = all.Where(data => data != owner).Take(3).ToList();
        var armed = new AdventurerData
        {
            Id = owner.Id, Range = owner.Range, MaxDiceValue = owner.MaxDiceValue, SpecialActionType = owner.SpecialActionType,
            AbilityCardTypes = [type],
        };
        Game = TestGame
            .Start([.. line, .. deck ?? []], firewood: 5, creaturesInLine: line.Count, summonCards: 0, party: [armed, .. others])
            .ToWatch(resting: new AdventurerId(others[0].Id));
        Card.IsExhausted = false;

        for (var i = 1; i < (faceUp ?? line.Count); i++)
        {
            Game.CreatureLineHolder.Cards[i]!.Reveal(Game);
            (Game.CreatureLineHolder.Cards[i] as CreatureCard)?.MarkRevealedPowerAsUsed();
        }
    }

    public GameModel Game { get; }
    public AbilityCard Card => Game.AbilityCardsManager.AllCards[0];
    public Adventurer Owner => Game.Adventurers[0];
    public ICreatureLineHolder CreatureLine => Game.CreatureLineHolder;
    public List<int> Line => [.. CreatureLine.Cards.Select(card => card!.Id.Index)];
    public List<int> Graveyard => Pile(PileType.Graveyard);

    /// <summary>Why the ability can't be used now; Ok when it can.</summary>
    public ActionStatus_core Refusal
    {
        get
        {
            Card.CanTriggerAbility(Game, out var status);
            return status;
        }
    }

    public static CreatureCardData Foe(int id, int health = 5, params List<TagType> tags) => TestGame.Creature(id, health, tags: tags);

    public static CreatureCardData Foe(int id, CreaturePowerType power) => TestGame.Creature(id, health: 5, power: power);

    /// <summary>Becomes a summon card, the first with the id 200.</summary>
    public static CreatureCardData Summon => TestGame.Creature(CreatureCardsManager.SUMMON_CARDS_PLACEHOLDER_INDEX, health: 1);

    public List<int> Pile(PileType type) => [.. Game.CreatureCardsManager.GetCardsPile(type)!.Cards.Select(card => card.Id.Index)];

    public CreatureCard Creature(int id) => (CreatureCard)Game.CreatureCardsManager.GetCardById(new(id))!;

    public Skirmish Bury(int id)
    {
        Creature(id).Reveal(null);
        Game.CreatureCardsManager.MoveCardToPile(PileType.Remaining, PileType.Graveyard, Creature(id), PileSide.Bottom);
        return this;
    }

    /// <summary>A creature of the deck joins the owner.</summary>
    public Skirmish Tame(int id)
    {
        Game.CreatureCardsManager.MoveCardToPile(PileType.Remaining, PileType.Tamed, Creature(id), PileSide.Bottom);
        Owner.Tame(Creature(id));
        return this;
    }

    /// <summary>Pays with the card itself, if it costs anything.</summary>
    public ActionStatus_core Use() => Game.PerformAction(new TriggerAbilityCardWithoutDicePAD(TestGame.Player, Card.Id));

    public ActionStatus_core UseWithDie() =>
        Game.PerformAction(new TriggerAbilityCardWithDicePAD(TestGame.Player, Owner.ActiveDices[0].Id, Card.Id));

    public ActionStatus_core Choose(int id) => Game.PerformAction(new SelectCreatureCardPAD(TestGame.Player, new(id), Card.Id));

    public ActionStatus_core ChooseFromGraveyard(int id) =>
        Game.PerformAction(new SelectCreatureCardFromGraveyardPAD(TestGame.Player, new(id), Card.Id));

    /// <summary>Uses the ability on these cards, one after the other, and lets the line come to rest.</summary>
    public void UseOn(params int[] ids)
    {
        Assert.Equal(ActionStatus_core.Ok, Use());
        foreach (var id in ids)
            Assert.Equal(ActionStatus_core.Ok, Choose(id));
        Game.Settle();
    }

    /// <summary>A direct attack with the first active die of the adventurer.</summary>
    public void Attack(Adventurer attacker, int id)
    {
        TestGame.Do(Game, new DirectAttackPAD(TestGame.Player, attacker.ActiveDices[0].Id, new(id)));
        Game.Settle();
    }
}

/*
 * Runs a summon card through two reveal steps, one for each call of TryTriggerRevealPower: an
 * event to choose an ability card to exhaust, then the swap for a Durodadodi. Four marks hold what
 * ability cards did to the summon card. The swap either passes them to the player's selection
 * event or applies them at once in Strike, and Upkeep then clears all state so that the card can
 * be used again.
 */
namespace Movra.Logic.Cards;

/// <summary>Revealed in the line it wears an adventurer out, then gives its place to a Durodadodi.</summary>
public class SummonCard(AdversityCardId id) : IAdversityCard
{
    [Saved] bool _wasTargetOfLongShot;
    [Saved] bool _wasTargetOfAnimalSentry;
    [Saved] bool _wasTargetOfBackstab;
    [Saved] bool _wasTargetOfBlindingLight;
    [Saved] readonly AdversityCardId _id = id;
    [Saved] bool _isRevealed;
    [Saved] bool _triggeredExhaustAbilityPower;
    [Saved] bool _triggeredReplaceWithDurodadodiPower;

    public AdversityCardId Id => _id;
    public bool IsRevealed => _isRevealed;
    /// <summary>
    /// Both flags are set only while the swap runs, since its closing Upkeep clears them; after the
    /// second call this is false again.
    /// </summary>
    public bool TriggeredAllRevealedPower => _triggeredExhaustAbilityPower && _triggeredReplaceWithDurodadodiPower;

    /// <summary>
    /// Needs no game, because turning the card up starts no power; that waits for
    /// TryTriggerRevealPower.
    /// </summary>
    public void Reveal(IGameModel? gameModel) => _isRevealed = true;

    // What an ability card did to the summon card befalls the Durodadodi it brings.
    public void MarkAsTargetOfLongShot() => _wasTargetOfLongShot = true;
    public void MarkAsTargetOfAnimalSentry() => _wasTargetOfAnimalSentry = true;
    public void MarkAsTargetOfBackstab() => _wasTargetOfBackstab = true;
    public void MarkAsTargetOfBlindingLight() => _wasTargetOfBlindingLight = true;

    /// <summary>The first call exhausts an ability card, the second summons.</summary>
    public void TryTriggerRevealPower(IGameModel gameModel)
    {
        if (!_triggeredExhaustAbilityPower)
            ExhaustAbility(gameModel);
        else if (!_triggeredReplaceWithDurodadodiPower)
            ReplaceWithDurodadodi(gameModel);
    }

    /// <summary>
    /// Covering is a full reset: the card also forgets its marks and the steps already triggered.
    /// </summary>
    public void Cover() => Upkeep();

    public void Upkeep()
    {
        _isRevealed = false;
        _triggeredExhaustAbilityPower = false;
        _triggeredReplaceWithDurodadodiPower = false;
        _wasTargetOfLongShot = false;
        _wasTargetOfAnimalSentry = false;
        _wasTargetOfBackstab = false;
        _wasTargetOfBlindingLight = false;
    }

    /// <summary>
    /// No state here ends with the round; marks stay until Upkeep or Cover.
    /// </summary>
    public void EndRoundUpkeep() { }

    void ExhaustAbility(IGameModel gameModel)
    {
        // Set as the event is queued, so the next call moves on to the swap without checking what
        // was chosen.
        _triggeredExhaustAbilityPower = true;
        gameModel.Timeline.AddEAD(
            new SelectAbilityCardToExhaustEAD(gameModel.TurnOwnerPlayerId, 1, ExhaustAbilitySourceType.Summon, _id));
    }

    void ReplaceWithDurodadodi(IGameModel gameModel)
    {
        _triggeredReplaceWithDurodadodiPower = true;
        var line = gameModel.CreatureLineHolder;
        // Must be read before the card leaves the line: from index 2, the Durodadodi is sent to
        // index 2.
        line.TryGetCardPositionIndex(this, out var position);
        line.RemoveAdversityCard(this);
        var destination = line.HasPerk(PerkType.ReturnSummonCardToCreatureDeck) ? PileType.Remaining : PileType.Graveyard;
        gameModel.CreatureCardsManager.GetCardsPile(destination)!.AddCreatureCard(this);
        SummonDurodadodiCard(gameModel, position);
        // Must come last, because SummonDurodadodiCard still reads the marks.
        Upkeep();
    }

    void SummonDurodadodiCard(IGameModel gameModel, int position)
    {
        var player = gameModel.TurnOwnerPlayerId;
        // An empty pile loses the game. This is tested before the perk, so the player is never
        // asked to choose from nothing.
        if (gameModel.Durodadodi.CardsCount == 0)
            gameModel.Timeline.AddEAD(new GameOverEAD(player, isVictory: false));
        else if (gameModel.CreatureLineHolder.HasPerk(PerkType.SelectDurodadodiIfSummonCard))
            gameModel.Timeline.AddEAD(new SelectDurodadodiToSummonEAD(player, position, _wasTargetOfLongShot || _wasTargetOfAnimalSentry,
                _wasTargetOfBackstab, _wasTargetOfBlindingLight));
        else if (gameModel.Durodadodi.TryGetFirstCreatureOfPile(out var durodadodi))
        {
            // The card leaves its pile, enters the line and turns face up before Strike, which may
            // defeat it by its id in the line.
            gameModel.Durodadodi.RemoveCreatureCard(durodadodi);
            gameModel.CreatureLineHolder.Insert(position, durodadodi);
            durodadodi.Reveal(gameModel);
            Strike(durodadodi, gameModel);
        }
    }

    void Strike(CreatureCard durodadodi, IGameModel gameModel)
    {
        // The marks are tested one by one, not as alternatives, so several can work on the same
        // Durodadodi.
        if (_wasTargetOfLongShot)
            Defeat(durodadodi, AdventurerId.RangerId, gameModel);
        if (_wasTargetOfAnimalSentry)
            Defeat(durodadodi, AdventurerId.BeastMasterId, gameModel);
        // The mark alone isn't enough: the rogue's card must still be active and must accept this
        // creature. It then records the creature, and nothing is defeated here.
        if (_wasTargetOfBackstab && gameModel.AbilityCardsManager.ActiveCard is AbilityCardRogue03 backstab
            && backstab.CanBeDefeated(gameModel.AdventurerManager, durodadodi))
            backstab.AddRevealedCard(durodadodi.Id);
        if (_wasTargetOfBlindingLight)
            durodadodi.MarkRevealedPowerAsUsed();
    }

    /// <summary>
    /// Credits the adventurer but names no ability card, hence NoId.
    /// </summary>
    static void Defeat(CreatureCard durodadodi, AdventurerId attacker, IGameModel gameModel) => gameModel.CreatureCardsManager
        .DefeatCreatureCardAtLine(durodadodi.Id, gameModel.AdventurerManager.GetAdventurerById(attacker), AbilityCardId.NoId);
}

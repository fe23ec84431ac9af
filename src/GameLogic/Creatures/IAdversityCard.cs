namespace Movra.Logic.Cards;

/// <summary>A card that comes to the watch: a creature or a summon card.</summary>
public interface IAdversityCard
{
    AdversityCardId Id { get; }
    bool IsRevealed { get; }

    /// <summary>Turns the card face up. Without a game, as at setup, its ongoing power stays off.</summary>
    void Reveal(IGameModel? gameModel);

    bool TriggeredAllRevealedPower { get; }
    void TryTriggerRevealPower(IGameModel gameModel);
    void Cover();
    void EndRoundUpkeep();
    void Upkeep();
}

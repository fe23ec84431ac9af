/*
 * Draws a card to position 0 when the front power triggers. A saved flag blocks further draws
 * until EndRoundUpkeep clears it, and IsAvailableThisTurn reports the same flag.
 */
namespace Movra.Logic.Cards;

/// <summary>Calls another creature to the front, once a round.</summary>
public class CreatureCardFellBeast(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    [Saved] bool _didTrigger1stPositionPower;

    public override bool IsAvailableThisTurn => !_didTrigger1stPositionPower;

    public override void Trigger1stPositionPower(IGameModel gameModel)
    {
        if (_didTrigger1stPositionPower)
            return;
        // Set before the draw, so that a trigger during it finds the power already spent.
        _didTrigger1stPositionPower = true;
        gameModel.CreatureCardsManager.DrawCreatureAndAddToLine(0);
    }

    public override void EndRoundUpkeep()
    {
        base.EndRoundUpkeep();
        _didTrigger1stPositionPower = false;
    }
}

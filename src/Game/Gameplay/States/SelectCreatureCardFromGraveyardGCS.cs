/*
 * Filters the graveyard by the tag of the current request and answers with the clicked creature
 * and the id of the card that asked.
 */
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>An ability brings a creature back from the graveyard.</summary>
public class SelectCreatureCardFromGraveyardGCS : GraveyardChoice
{
    /// <summary>
    /// Read on entry by the base class, so the request must already be the first one expected.
    /// </summary>
    protected override TagType Tag => Expected<SelectCreatureCardFromGraveyardEAD>()!.Tag;

    public override void OnCreatureCardGraveyardClicked(CreatureCard creatureCard)
    {
        if (Expected<SelectCreatureCardFromGraveyardEAD>() is { } choice)
            performAction(new SelectCreatureCardFromGraveyardPAD(Player, creatureCard.Id, choice.SourceCardId));
        decideNextState();
    }
}

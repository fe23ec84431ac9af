using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>A rune takes a defeated boss out of the game.</summary>
public class SelectDurodadodiToSealGCS : GraveyardChoice
{
    protected override TagType Tag => TagType.Durodadodi;

    public override void OnCreatureCardGraveyardClicked(CreatureCard creatureCard)
    {
        performActionWithConfirmSound(new SelectDurodadodiToSealPAD(Player, creatureCard.Id));
        RefreshWatchPhase();
        decideNextState();
    }
}

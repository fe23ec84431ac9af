using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

// The great moments of a game.
public partial class AnimationsController
{
    MomentView Moments => _viewControllerManager.MomentView;
    CreatureCardViewsAnimator CardsAnimator => _viewControllerManager.CreatureCardViewsManager.CreatureCardViewsAnimator;

    IAnimationSequenceElement_core GetLastNight(GameModel gameModel)
    {
        var opening = Moments.GetLastNight(gameModel.Horde.CardsCount);
        opening.OnASEStart += _ => PlaySound("SOUND_HORDE_APPEAR");
        return opening;
    }

    /// <summary>Bosses that a summons has called stand in the line already, but nobody has seen them come.</summary>
    AnimationSequence_core GetArrivalOfBosses(GameModel gameModel)
    {
        var sequence = new AnimationSequence_core();
        foreach (var card in gameModel.CreatureLineHolder.Cards)
            if (card is CreatureCard { IsRevealed: true, IsDurodadodi: true } && CardView(card.Id) is { } view && !CardsAnimator.IsInLine(view))
            {
                var arrival = sequence.AddAfterPreviousASEOnFinished(GetArrivalOfBoss(gameModel, view));
                // One that was struck as soon as it came, and came back, has been seen by then.
                sequence.AddStartCondition(arrival, _ => !CardsAnimator.IsInLine(view));
            }
        return sequence;
    }

    /// <summary>From the altar, or from where it lay hidden in the line.</summary>
    IAnimationSequenceElement_core GetArrivalOfBoss(GameModel gameModel, CreatureCardView3D boss)
    {
        var wasHere = CardsAnimator.IsInLine(boss);
        var summons = wasHere ? null : FindSpentSummons(gameModel);
        var sequence = new AnimationSequence_core(new EmptyASE_core(_ =>
        {
            PlaySound("SOUND_REVEAL_DURODADODI");
            var place = summons != null ? CardsAnimator.PlaceOf(summons)
                : _viewControllerManager.CreatureCardsLineView.PlaceOf(boss.Card.Card!);
            CardsAnimator.SetPosition(boss, place, PileType.Line);
        }));
        sequence.AddAfterPreviousASEOnFinished(Moments.GetArrival(boss, wasHere ? null : BossPlace.CardsPlace, summons));
        sequence.OnASEFinished += _ => CardsAnimator.Return(boss);
        return sequence;
    }

    /// <summary>Who is struck in the dark is seen before it falls.</summary>
    static AnimationSequence_core GetUnmasking(CreatureCardView3D card)
    {
        var sequence = new AnimationSequence_core(new EmptyASE_core(_ => (card.Layer, card.IsLookedAt) = (1, true)));
        sequence.AddAfterPreviousASEOnFinished(Instant(), AnimationConsts.UnmaskingDelay);
        return sequence;
    }

    /// <summary>Whoever falls without having stood on the board is seen all the same.</summary>
    IAnimationSequenceElement_core ShowStruck(CreatureCard creature) =>
        Moments.GetStrike(creature, _viewControllerManager.VisualDataCollection.creatureCardVisualDataSet);

    /// <summary>The creature of the horde that left the game last.</summary>
    static CreatureCard? Banished(GameModel gameModel) =>
        gameModel.CreatureCardsManager.GetCardsPile(PileType.RemovedFromGame)!.TryGetFirstCreatureOfPile(out var creature) ? creature : null;

    /// <summary>It has left the line, but still lies there to be seen.</summary>
    CreatureCardView3D? FindSpentSummons(GameModel gameModel)
    {
        foreach (var view in _viewControllerManager.CreatureCardViewsManager.CardViews)
            if (view.Card.Card is SummonCard card && CardsAnimator.IsInLine(view) && !gameModel.CreatureLineHolder.Cards.Contains(card))
                return view;
        return null;
    }
}

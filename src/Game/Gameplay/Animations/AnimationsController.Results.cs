using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Game;

// What followed from an action, and what the player faces after it.
public partial class AnimationsController
{
    public AnimationSequence_core GenerateListOfAnimationsFromRAD(GameModel gameModel, ResultActionData_core? result)
    {
        var sequence = new AnimationSequence_core();
        sequence.AddAfterPreviousASEOnFinished(result switch
        {
            MoveDiceToCampPlaceRAD rad => GetAnimationSequence_MoveDiceToCampPlaceRAD(gameModel, rad),
            CreatureCardHealthChangedRAD rad => GetAnimationSequence_CreatureCardHealthChangedRAD(rad),
            CreatureCardPowerTriggeredRAD { WasBlocked: false } rad => GetAnimationSequence_CreatureCardPowerTriggered(rad),
            CreatureCardDefeatedRAD rad => GetAnimationSequence_CreatureCardDefeatedRAD(gameModel, rad),
            FirewoodChangedRAD { ValueChange: > 0 } => Instant("SOUND_FIREWOOD_INCREASE"),
            FirewoodChangedRAD => Instant("SOUND_FIREWOOD_DECREASE"),
            SpawnHordeRAD { HordeSize: > 0 } => Instant("SOUND_HORDE_APPEAR"),
            NewCreatureAppearedRAD rad when IsBoss(gameModel, rad.CardId) && CardView(rad.CardId) is { } boss =>
                GetArrivalOfBoss(gameModel, boss),
            StealDiceRAD rad => GetAnimationSequence_StealDiceRAD(gameModel, rad),
            RegainDiceRAD rad => GetAnimationSequence_RegainDiceRAD(rad),
            _ => null,
        });
        return sequence;
    }

    public AnimationSequence_core GenerateListOfAnimationsFromEAD(GameModel gameModel, TimelineElement_core? element)
    {
        var sequence = new AnimationSequence_core();
        switch (element?.EAD)
        {
            case SelectAdventurerToStealDiceEAD:
                var delay = gameModel.RoundNumber == 1 ? 0 : AnimationConsts.RollDicesDuration;
                sequence.AddAfterPreviousASEOnFinished(Instant("SOUND_NEGATIVE_EFFECT"), delay);
                break;
            case SelectAbilityCardToExhaustEAD { Source: ExhaustAbilitySourceType.Summon }:
                sequence.AddAfterPreviousASEOnFinished(Instant(), AnimationConsts.SummonCardDelay);
                break;
            case TakeAttackFromCreatureEAD:
                sequence.AddAfterPreviousASEOnFinished(GetAnimationSequence_TakeAttackFromCreature());
                break;
        }
        return sequence;
    }

    public IAnimationSequenceElement_core GetAnimationSequence_TakeAttackFromCreature()
    {
        PlaySound("SOUND_RECIEVE_DAMAGE");
        CameraShake.Play();
        return InstantAfter(AnimationConsts.DamageDelay);
    }

    /// <summary>Dice lie on the runes before these are woken.</summary>
    public IAnimationSequenceElement_core GetAnimationSequence_MoveDiceToCampPlaceRAD(GameModel gameModel, MoveDiceToCampPlaceRAD rad) =>
        rad.CampPlaceType == CampPlaceType.Runes ? Instant() : GetMoveDiceToCampPlaceAnimation(gameModel, rad.DiceId,
            _viewControllerManager.CampView.GetCampPlaceView(rad.CampPlaceType)?.GetDiceView(rad.CampPlaceIndex));

    /// <summary>A trap strikes who has only just come: the face is seen first.</summary>
    public IAnimationSequenceElement_core GetAnimationSequence_CreatureCardHealthChangedRAD(CreatureCardHealthChangedRAD rad)
    {
        if (CardView(rad.CardId) is not { } card)
            return Instant();
        var blow = card.GetDamageAnimation(rad.HealthDifference);
        return card.Card.IsTurningUp ? OnceOver(() => card.Card.IsTurningUp, blow) : blow;
    }

    public IAnimationSequenceElement_core GetAnimationSequence_CreatureCardPowerTriggered(CreatureCardPowerTriggeredRAD rad) =>
        CardView(rad.CardId)?.GetPowerActivationAnimation(rad.PowerTiming) ?? Instant();

    public IAnimationSequenceElement_core GetAnimationSequence_CreatureCardDefeatedRAD(GameModel gameModel, CreatureCardDefeatedRAD rad)
    {
        var sequence = new AnimationSequence_core();
        if (CardView(rad.CardId) is { } card)
        {
            var isBoss = IsBoss(gameModel, rad.CardId);
            if (isBoss && !CardsAnimator.IsInLine(card))
                sequence.AddAfterPreviousASEOnFinished(GetArrivalOfBoss(gameModel, card));
            else if (!card.Card.IsTurnedUp)
                sequence.AddAfterPreviousASEOnFinished(GetUnmasking(card));
            var isGone = !gameModel.CreatureLineHolder.Cards.Contains(card.Card.Card);
            sequence.AddAfterPreviousASEOnFinished(isBoss && isGone ? Moments.GetFall(card) : card.GetDefeatedAnimation());
        }
        var sentry = gameModel.AbilityCardsManager.GetCardByType(AbilityCardType.BeastMaster_03_AnimalSentry);
        if (sentry != null && rad.AbilityCardId.Equals(sentry.Id))
            sequence.AddAfterPreviousASEOnFinished(GetVFXSequence_Animation(gameModel, rad.CardId, sentry.Id));
        return sequence;
    }

    /// <summary>A thief that comes back from its grave takes its place first: the die flies there.</summary>
    public IAnimationSequenceElement_core GetAnimationSequence_StealDiceRAD(GameModel gameModel, StealDiceRAD rad)
    {
        if (CardView(rad.AdversityCardId) is not { } thief)
            return Instant();
        var theft = GetMoveDiceToCampPlaceAnimation(gameModel, rad.DiceId, thief.Card.GetStolenDiceView());
        if (!CardsAnimator.IsLeaving(thief))
            return theft;
        thief.Card.BlockDice = true;
        theft.OnASEStart += _ => thief.Card.BlockDice = false;
        return OnceOver(() => CardsAnimator.IsLeaving(thief), theft);
    }

    public IAnimationSequenceElement_core GetAnimationSequence_RegainDiceRAD(RegainDiceRAD rad)
    {
        if (Adventurers.GetDiceView(rad.DiceId) is not { } own
            || CardView(rad.AdversityCardId)?.Card.GetStolenDiceView() is not { } stolen)
            return Instant();
        var flight = own.GetMoveDiceAnimation(stolen, inverseRotation: false, Eases.InOutSine);
        flight.OnASEStart += _ =>
        {
            Adventurers.RefreshImmediately();
            own.Show();
            stolen.Hide();
        };
        return flight;
    }

    static AnimationSequence_core OnceOver(Func<bool> isWaiting, IAnimationSequenceElement_core step)
    {
        var sequence = new AnimationSequence_core(ASECreator_core.CreateWaitWhileASE(isWaiting));
        sequence.AddAfterPreviousASEOnFinished(step);
        return sequence;
    }

    CreatureCardView3D? CardView(AdversityCardId id) => _viewControllerManager.CreatureCardViewsManager.GetCardViewById(id);

    static bool IsBoss(GameModel gameModel, AdversityCardId id) =>
        gameModel.CreatureCardsManager.GetCardById(id) is CreatureCard card && card.HasTag(TagType.Durodadodi);
}

using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Managers;

namespace Movra.Game;

// What was done, by the player and by the game itself. What begins before the step is returned begins with the whole animation.
public partial class AnimationsController
{
    const float _ANIMATION_DELAY = 0.7f;

    AdventurersView Adventurers => _viewControllerManager.AdventurersView;

    public IAnimationSequenceElement_core GenerateListOfAnimationsFromPAD(GameModel gameModel, TimelineElement_core element) =>
        element.PAD switch
        {
            SelectAdventurerToRestPAD => GetAnimationSequence_SelectAdventurerToRest(),
            SelectAbilityCardsToEquipPAD pad => GetAnimationSequence_SelectAbilityCardsToEquip(pad),
            SwapExhaustedAbilityCardsPAD pad => GetAnimationSequence_SwapAbilityCardsToEquip(pad),
            SelectAbilityCardToHealPAD pad => GetAnimationSequence_SelectAbilityCardToHeal(pad),
            SelectAbilityCardToExhaustPAD => GetAnimationSequence_SimpleAnimationAfterAbilityCardsChanged(),
            BolsterPAD pad => GetAnimationSequence_Bolster(pad),
            TriggerAbilityCardWithoutDicePAD => Instant("SOUND_CARD_EXHAUST"),
            VanquishPAD when Banished(gameModel) is { } banished => ShowStruck(banished),
            StartWatchPhasePAD => StartWatchPhase(),
            StartRoundPAD when gameModel.IsLastRound => GetLastNight(gameModel),
            StartRoundPAD => Instant("SOUND_REVEAL_LOCATION"),
            RollAllDicesPAD => RollAllDices(),
            SelectDurodadodiToSummonPAD pad when gameModel.Graveyard.FindCardWithID(pad.DurodadodiCardId) is CreatureCard struck =>
                ShowStruck(struck),
            SelectCreatureCardPAD pad => GetVFXSequence_Animation(gameModel, pad),
            ActivateLocationPAD => ActivateLocation(gameModel, element.Results),
            CampAdventurerSpecialActionPAD pad => GetAnimationSequence_CampAdventurerSpecialActionPAD(gameModel, pad),
            TriggerAbilityCardWithDicePAD pad => GetAnimationSequence_TriggerAbilityCardWithDicePAD(gameModel, pad),
            _ => Instant(),
        };

    public IAnimationSequenceElement_core GetAnimationSequence_SelectAdventurerToRest() => Instant();

    public IAnimationSequenceElement_core GetAnimationSequence_SelectAbilityCardsToEquip(SelectAbilityCardsToEquipPAD pad) =>
        Adventurers.GetSwapAnimation(pad.CardToActivateId, pad.CardToDeactivateId);

    /// <summary>All cards change their places together.</summary>
    public IAnimationSequenceElement_core GetAnimationSequence_SwapAbilityCardsToEquip(SwapExhaustedAbilityCardsPAD pad)
    {
        var sequence = new AnimationSequence_core();
        foreach (var swap in pad.SwapData)
            sequence.AddAfterPreviousASEOnAnimationStart(Adventurers.GetSwapAnimation(swap.CardToHeal, swap.CardToExhaust));
        return sequence;
    }

    public IAnimationSequenceElement_core GetAnimationSequence_SelectAbilityCardToHeal(SelectAbilityCardToHealPAD pad)
    {
        PlaySound("SOUND_HEAL");
        foreach (var card in pad.AbilityCardIds)
            Adventurers.GetAdventurerView(card.AdventurerId)?.PlayHealAnimation(card);
        return InstantAfter(_ANIMATION_DELAY);
    }

    public IAnimationSequenceElement_core GetAnimationSequence_SimpleAnimationAfterAbilityCardsChanged()
    {
        PlaySound("SOUND_CARD_EXHAUST");
        return Adventurers.GetHealAnimation();
    }

    public IAnimationSequenceElement_core GetAnimationSequence_Bolster(BolsterPAD pad) =>
        Adventurers.ReRollDicesAnimation(pad.DicesToReroll.ToList());

    IAnimationSequenceElement_core StartWatchPhase()
    {
        _viewControllerManager.CreatureCardsLineView.MarkLineAsJustCreated();
        _viewControllerManager.CreatureCardViewsManager.BlockForSeconds(AnimationConsts.RefreshJustCreatedLineDelay);
        return Instant();
    }

    static IAnimationSequenceElement_core RollAllDices() => new EmptyASE_core(_ =>
        FxSingleton_core.Instance.PlayFx("SOUND_DICE_SHAKE_MULTI", _ => PlaySound("SOUND_DICE_ROLL_MULTI")));

    /// <summary>The first location finds the fire as it is. Later ones can't take more wood than there is.</summary>
    public IAnimationSequenceElement_core ActivateLocation(GameModel gameModel, IEnumerable<ResultActionData_core> results)
    {
        if (gameModel.RoundNumber == 1)
            return Instant();
        _viewControllerManager.MapView.Hide();
        return _viewControllerManager.FirewoodOnBoardView.ChangeFireAnimation(
            gameModel.Firewood, results.OfType<FirewoodChangedRAD>().Sum(change => change.ValueChange));
    }

    public IAnimationSequenceElement_core GetAnimationSequence_CampAdventurerSpecialActionPAD(
        GameModel gameModel, CampAdventurerSpecialActionPAD pad) =>
        GetMoveDiceToCampPlaceAnimation(gameModel, pad.DiceId, Adventurers.GetCampAbilityDiceView());

    public IAnimationSequenceElement_core GetAnimationSequence_TriggerAbilityCardWithDicePAD(
        GameModel gameModel, TriggerAbilityCardWithDicePAD pad) =>
        GetMoveDiceToCampPlaceAnimation(gameModel, pad.DiceId, Adventurers.GetAbilityDiceView(pad.AbilityCardId));
}

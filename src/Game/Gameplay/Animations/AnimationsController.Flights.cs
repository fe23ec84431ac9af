using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

// What flies over the board: dice and the beams of adventurers.
public partial class AnimationsController
{
    /// <summary>A die leaves the party's panel for another place.</summary>
    public IAnimationSequenceElement_core GetMoveDiceToCampPlaceAnimation(GameModel gameModel, DiceId diceId, DiceOnBoard? target)
    {
        if (target == null || Adventurers.GetDiceView(diceId) is not { } source)
            return Instant();
        var dice = gameModel.AdventurerManager.GetDiceById(diceId);
        var flight = target.GetMoveDiceAnimation(source, inverseRotation: false);
        flight.OnASEStart += _ =>
        {
            target.Setup(dice);
            source.Hide();
        };
        return flight;
    }

    public IAnimationSequenceElement_core GetVFXSequence_Animation(GameModel gameModel, SelectCreatureCardPAD pad) =>
        GetVFXSequence_Animation(gameModel, pad.AdversityCardId, pad.SourceCardId);

    /// <summary>A beam from the die on an ability card to a creature. It begins with the whole animation.</summary>
    public IAnimationSequenceElement_core GetVFXSequence_Animation(GameModel gameModel, AdversityCardId target, AbilityCardId source)
    {
        if (CardView(target) is { } card && Adventurers.GetAbilityDiceView(source) is { } dice
            && gameModel.AdventurerManager.GetAdventurerById(source.AdventurerId) is { } adventurer)
        {
            _uiVFXService.PlayLaserVFX(dice.Transform.Position, card.Card.Transform.Position, adventurer);
            PlaySound("SOUND_CAMP_ACTION");
        }
        return Instant();
    }

    /// <summary>Rolls dice on the board; from there they fly to the party's panel. Whoever asks for it plays it and then acts.</summary>
    public AnimationSequence_core GetRollDicesAnimation(IReadOnlyList<Dice> dices)
    {
        if (GlobalPrefs_core.Instance.SkipOppnentsAnimations)
            return new(new EmptyASE_core(_ => Adventurers.RefreshImmediately()));
        var (roller, isRolling) = (_viewControllerManager.DiceViewRoller, true);
        var sequence = new AnimationSequence_core(new EmptyASE_core(_ =>
        {
            roller.OnRollAnimationFinish += OnRolled;
            roller.BindModelValuesToAnimationResult();
            roller.RollWhenReady();
        }));
        foreach (var dice in dices)
            Adventurers.GetDiceView(dice.Id)?.Hide();
        var wait = ASECreator_core.CreateWaitWhileASE(() => isRolling);
        wait.OnASEFinished += _ => roller.OnRollAnimationFinish -= OnRolled;
        sequence.AddAfterPreviousASEOnFinished(wait);
        sequence.AddAfterPreviousASEOnFinished(new EmptyASE_core(_ => FlyBack(sequence, dices)), AnimationConsts.MoveDicesAfterRollDelay);
        return sequence;

        void OnRolled() => isRolling = false;
    }

    /// <summary>Adds the flights to the sequence that is playing, one shortly after the other.</summary>
    void FlyBack(AnimationSequence_core sequence, IReadOnlyList<Dice> dices)
    {
        Adventurers.RefreshImmediately();
        foreach (var dice in dices)
        {
            if (Adventurers.GetDiceView(dice.Id) is not { } own || _viewControllerManager.DiceViewRoller.GetDiceViewById(dice.Id) is not { } rolled)
                continue;
            sequence.AddAfterPreviousASEOnAnimationStart(new EmptyASE_core(_ =>
            {
                own.Show(true);
                rolled.SetVisualsVisibility(false);
            }), AnimationConsts.MoveDicesAfterRollNextDiceDelay);
            var flight = sequence.AddAfterPreviousASEOnAnimationStart(
                own.GetMoveDiceAnimation(rolled, inverseRotation: true, Eases.InOutCubic));
            // Dice in flight would be seen over the picture of the location.
            sequence.AddStartCondition(flight, _ => !_viewControllerManager.MapView.IsShown);
        }
    }
}

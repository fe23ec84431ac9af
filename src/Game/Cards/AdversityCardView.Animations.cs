using System.Numerics;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.ControllersAndViews.AnimationSequence.ASEDefinitionsV1;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View.CreatureCards;

// What is done to the creature.
public sealed partial class AdversityCardView
{
    const float Duration = AnimationConsts.DamageAnimationDuration, Pause = AnimationConsts.DamageAnimationDelay;

    int _noddedIn = -1;

    /// <summary>Bloody cuts open over the card, which jerks back, and close again.</summary>
    public IAnimationSequenceElement_core GetDamageAnimation(int damage)
    {
        var sequence = new AnimationSequence_core(Fade(WoundedCanvasGroup, 0, 1));
        sequence.AddAfterPreviousASEOnFinished(Fade(WoundedCanvasGroup, 1, 0), Pause);
        sequence.OnASEStart += _ =>
        {
            FxSingleton_core.Instance.PlayFx(SoundType.DEAL_DAMAGE);
            Refresh();
            WoundedCanvasGroup.Owner.SetActive(true);
            JerkBack();
        };
        sequence.OnASEFinished += _ => WoundedCanvasGroup.Owner.SetActive(false);
        return sequence;
    }

    /// <summary>The card is stamped and burns. It is seen again when it has come to another place.</summary>
    /// <param name="burnsAfter">Seconds until the fire takes it.</param>
    /// <param name="sound">Instead of that of any other creature.</param>
    public IAnimationSequenceElement_core GetDefeatedAnimation(float burnsAfter = Duration, string? sound = null)
    {
        const float stampSize = 3;
        // An ability also strikes who was out of reach for its die.
        InactiveIndicator.SetActive(false);
        var sequence = new AnimationSequence_core(Fade(IsDeadCanvasGroup, 0, 1));
        sequence.AddAfterPreviousASEOnAnimationStart(Element(() => Tween.Value(stampSize, 1, Duration,
            size => IsDeadImage.Transform.LocalScale = new Vector3(size), this).Ease(Eases.InCirc)));
        sequence.AddAfterPreviousASEOnFinished(Fade(IsDeadCanvasGroup, 1, 0), Pause);
        sequence.OnASEStart += _ =>
        {
            _isRefreshLocked = true;
            FxSingleton_core.Instance.PlayFx(sound ?? SoundType.RANDOM_KILL);
            IsDeadCanvasGroup.Owner.SetActive(true);
            _stolenDice?.GetDiceView().FadeDiceLight(Duration);
            Burn(Duration + Pause).Delay(burnsAfter);
        };
        sequence.OnASEFinished += _ =>
        {
            IsDeadCanvasGroup.Owner.SetActive(false);
            HideStolenDice();
            _isRefreshLocked = false;
        };
        return sequence;
    }

    public IAnimationSequenceElement_core GetPowerActivationAnimation(PowerTiming timing)
    {
        PrepareFront();
        var glow = _front!.Powers.GetPowerActivationAnimation(timing);
        glow.OnASEStart += _ => FxSingleton_core.Instance.PlayFx("SOUND_POWER_WAKES");
        return glow;
    }

    /// <summary>Says at once that a press was understood, though it has to wait.</summary>
    public void Nod()
    {
        _noddedIn = Time.Frame;
        JerkBack();
    }

    static IAnimationSequenceElement_core Fade(CanvasGroup group, float from, float to) => Element(() =>
    {
        group.Alpha = from; // the tween begins in the next frame
        return Tween.Value(from, to, Duration, alpha => group.Alpha = alpha, group);
    });

    static IAnimationSequenceElement_core Element(DOTweenASEDelegate maker) => ASECreator_core.Create(maker)!;

    void JerkBack()
    {
        const float way = 0.07f;
        Tween.Play(Duration, share => Transform.LocalScale = new Vector3(1 - way * MathF.Sin(share * MathF.PI)), this);
    }

    void ShakeHead()
    {
        const float time = 0.35f, angle = 5, times = 2;
        if (_flipSequence is { IsPlaying: false } && _noddedIn != Time.Frame)
            Tween.Play(time, share => Angle = angle * (1 - share) * MathF.Sin(share * times * MathF.Tau), this).Ease(Eases.Linear);
    }

    /// <summary>The card burns down. What changes meanwhile is seen when it has come to another place.</summary>
    public Tween Burn(float seconds)
    {
        const float upToItsDie = 0.6f;
        _isRefreshLocked = true;
        return Tween.Value(0, 1, seconds, share =>
        {
            Firelight?.Burnt = share;
            if (share > upToItsDie)
                HideStolenDice();
        }, Firelight).Ease(Eases.Linear);
    }

    void StopBurning()
    {
        if (Firelight is not { } card)
            return;
        Tweens.Kill(card);
        card.Burnt = 0;
    }
}

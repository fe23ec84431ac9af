/*
 * Shares out the animations found below the containers between a running and a resting list. On
 * start it gathers them, sets the looped ones going or switches all off, depending on the quality
 * setting, and then lets Refill draw others at random up to the allowed share. After that the
 * animations drive it: each completion comes back through OnCompleted, which puts an ended effect
 * to rest and refills. Code outside can move whole kinds between the lists by mask.
 */
using System.Collections;
using Movra.Logic;
using Movra.Runtime;
using static Movra.Logic.QualitySettings_core;

namespace Movra.ControllersAndViews;

/// <summary>Chooses how many of the animations that happen now and then go on at once.</summary>
public enum MaxAnimationType { Normal, Alternative }

/// <summary>
/// Keeps the board alive: what is looped always goes on, and of what happens now and then a share, drawn anew each time something ends.
/// Slow devices show none of it.
/// </summary>
public sealed class BoardAnimationManager_core : Component
{
    /// <summary>
    /// A gathered animation is in one of these lists at a time. The second holds those that are off
    /// as well as those that are paused.
    /// </summary>
    readonly List<IBoardAnimation> currentlyAnimatingViews = [], disabledViews = [];
    readonly Random random = new();
    /// <summary>
    /// Negative until Disable stores a share; Enable restores only a value above 0.
    /// </summary>
    float previousMaxOngoingAnimationPercentage = -1;
    int loopedAnimationCount;
    bool onBoardAnimationsSet;

    /// <summary>The animations are looked for on and below these.</summary>
    public List<SceneObject> onBoardAnimationContainers = [];
    public QualitySetting_core disableAnimationOnAndBelow = QualitySetting_core.LOW;
    public float normalMaxOngoingAnimationPercentage = 0.5f, alternativeMaxOngoingAnimationPercentage = 0.3f;

    public MaxAnimationType MaxOngoingAnimationType { get; set; }
    public bool setupCompleted { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float MaxOngoingAnimationPercentage
    {
        get => MaxOngoingAnimationType == MaxAnimationType.Alternative
            ? alternativeMaxOngoingAnimationPercentage
            : normalMaxOngoingAnimationPercentage;
        set
        {
            if (MaxOngoingAnimationType == MaxAnimationType.Alternative)
                alternativeMaxOngoingAnimationPercentage = value;
            else
                normalMaxOngoingAnimationPercentage = value;
        }
    }

    public int getCurrentlyAnimatingCount() => currentlyAnimatingViews.Count;

    /// <summary>Pauses all whose kind is in the mask, and those without one.</summary>
    public void stopAnimations(BoardAnimationType mask) =>
        Move(currentlyAnimatingViews, disabledViews, mask, AnimationState.Paused);

    /// <summary>
    /// Starts all that match, whatever the share allows. If more are running than Refill wants, it
    /// simply adds none.
    /// </summary>
    public void startAnimations(BoardAnimationType mask) =>
        Move(disabledViews, currentlyAnimatingViews, mask, AnimationState.On);

    protected override void OnStarted() => setAnimations();

    void setAnimations()
    {
        // Has to come first, since Enable, Disable and Refill work on the lists it fills.
        Gather();
        if (QualitySettings_core.Instance.QualitySetting > disableAnimationOnAndBelow)
            Enable();
        else
            Disable();
        Refill();
        Run(CompleteSetup());
    }

    void Gather()
    {
        // Guards against entering the animations twice and subscribing to them twice.
        if (onBoardAnimationsSet)
            return;
        onBoardAnimationsSet = true;
        foreach (var animation in onBoardAnimationContainers.SelectMany(container => container.GetAllInChildren<IBoardAnimation>()))
        {
            animation.Setup();
            disabledViews.Add(animation);
            animation.OnMainAnimationCompleted += OnCompleted;
        }
    }

    IEnumerator CompleteSetup()
    {
        yield return Wait.EndOfFrame;
        setupCompleted = true;
    }

    void Enable()
    {
        if (previousMaxOngoingAnimationPercentage > 0)
            MaxOngoingAnimationPercentage = previousMaxOngoingAnimationPercentage;
        loopedAnimationCount = 0;
        foreach (var animation in currentlyAnimatingViews.Concat(disabledViews).OfType<IBoardAdditionalAnimation>())
            animation.PlayAdditionalAnimationFromRandomMoment();
        // Runs backwards because RemoveAt shifts the later items, which have been visited by then.
        for (var i = disabledViews.Count - 1; i >= 0; i--)
            if (disabledViews[i] is var animation && animation.GetMainAnimationType() == AnimationType.Looped)
            {
                animation.PlayMainAnimationFromRandomMoment();
                disabledViews.RemoveAt(i);
                currentlyAnimatingViews.Add(animation);
                loopedAnimationCount++;
            }
    }

    void Disable()
    {
        // Must be read before the next line sets the same property to 0.
        previousMaxOngoingAnimationPercentage = MaxOngoingAnimationPercentage;
        MaxOngoingAnimationPercentage = 0;
        disabledViews.AddRange(currentlyAnimatingViews);
        currentlyAnimatingViews.Clear();
        foreach (var animation in disabledViews)
            animation.SwitchMainAnimationToState(AnimationState.Off);
    }

    void Refill()
    {
        var pool = currentlyAnimatingViews.Count + disabledViews.Count - loopedAnimationCount;
        // Looped animations are outside the share. With 4 looped, 7 others and a share of 0.5 the
        // target is 4 + (int)3.5 = 7, so 3 others run.
        var target = loopedAnimationCount + (int)(MaxOngoingAnimationPercentage * pool);
        for (var missing = target - currentlyAnimatingViews.Count; missing > 0 && disabledViews.Count > 0; missing--)
        {
            var picked = disabledViews[random.Next(disabledViews.Count)];
            // One without a type stays at rest but uses up its draw, so the loop ends even when
            // only such ones are left.
            if (picked.GetMainAnimationType() == AnimationType.NoType)
                continue;
            disabledViews.Remove(picked);
            currentlyAnimatingViews.Add(picked);
            picked.SwitchMainAnimationToState(AnimationState.On);
        }
    }

    void OnCompleted(IBoardAnimation animation)
    {
        // Looped ones stay in the running list. An effect that was paused meanwhile is no longer
        // there, so Remove returns false and it isn't entered twice.
        if (animation.GetMainAnimationType() == AnimationType.Effect && currentlyAnimatingViews.Remove(animation))
            disabledViews.Add(animation);
        Refill();
    }

    static void Move(List<IBoardAnimation> from, List<IBoardAnimation> to, BoardAnimationType mask, AnimationState state)
    {
        // The kinds are compared as bits. A mask of OnBoardCanPause (2) leaves OnBoard (1) alone,
        // as 2 & 1 is 0, while InvalidType (0) matches any mask.
        var matching = from.FindAll(animation => (mask & animation.GetBoardAnimationType()) == animation.GetBoardAnimationType());
        from.RemoveAll(matching.Contains);
        to.AddRange(matching);
        // Switched only after both lists are up to date, so a completion raised by the switch
        // finds them in order.
        foreach (var animation in matching)
            animation.SwitchMainAnimationToState(state);
    }
}

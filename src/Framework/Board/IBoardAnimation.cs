namespace Movra.ControllersAndViews;

/// <summary>Whether an animation of the board happens now and then, or never ends.</summary>
public enum AnimationType { NoType, Effect, Looped }

public enum AnimationState { Absence, Off, On, Paused }

/// <summary>Decides which animations are stopped and started together.</summary>
public enum BoardAnimationType { InvalidType, OnBoard, OnBoardCanPause }

public delegate void OnBoardAnimationEventHandler(IBoardAnimation animation);

/// <summary>Something that moves on the board by itself.</summary>
public interface IBoardAnimation
{
    event OnBoardAnimationEventHandler? OnMainAnimationCompleted;

    AnimationState GetMainAnimationActiveState();
    AnimationType GetMainAnimationType();
    void SwitchMainAnimationToState(AnimationState state);
    void PlayMainAnimationFromRandomMoment();
    BoardAnimationType GetBoardAnimationType();
    string GetName();
    void Setup();
}

/// <summary>For animations with smaller ones beside them.</summary>
public interface IBoardAdditionalAnimation
{
    AnimationState GetAdditionalAnimationState();
    int GetNumberOfAdditionalAnimations();
    void SwitchAdditionalAnimationsToState(AnimationState state);
    void PlayAdditionalAnimationFromRandomMoment();
}

namespace Movra.ControllersAndViews.AnimationSequence;

/// <summary>Calls something once after a time.</summary>
public interface IDelay_core
{
    void SetDelay(float seconds);
    void Kill();
    void Start(Action? onFinished);
    bool IsValid();
}

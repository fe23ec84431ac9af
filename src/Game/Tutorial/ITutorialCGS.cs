namespace Movra.Game;

/// <summary>A state in which only the next step of the tutorial is possible.</summary>
public interface ITutorialCGS
{
    /// <summary>Takes the step by itself.</summary>
    void GoForward();
}

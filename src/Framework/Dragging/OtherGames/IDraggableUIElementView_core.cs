namespace Movra.ControllersAndViews;

/// <summary>What is seen of a thing in the player's hand.</summary>
public interface IDraggableUIElementView_core
{
    /// <param name="count">How many things are in the hand; 0 for a single one.</param>
    void RefreshDraggable(int count);
}

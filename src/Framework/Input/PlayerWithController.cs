namespace Movra.ControllersAndViews;

/// <summary>Which controller a player of the game holds.</summary>
public record PlayerWithController(int PlayerId, int ControllerId)
{
    public int PlayerId { get; set; } = PlayerId;
    public int ControllerId { get; set; } = ControllerId;
}

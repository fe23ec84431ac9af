namespace Movra.Online.Data;

/// <summary>Who of the game came in where.</summary>
public class EndGamePlacesData_core
{
    public int Place;
    public int InGameId;
}

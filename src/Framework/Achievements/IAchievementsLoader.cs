namespace Movra.Managers;

/// <summary>Knows which achievements a game has.</summary>
public interface IAchievementsLoader
{
    List<Achievement_core> GetListOfAchievements();
}

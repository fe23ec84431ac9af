using Movra.Managers;
using Movra.Platform;

namespace Movra.Game;

public sealed class StandardAchievementsLoader : IAchievementsLoader
{
    const string achievementsPath = "Scriptables/Achievements/";
    const string achievementsCollectionName = "AchievementsCollection";

    public List<Achievement_core> GetListOfAchievements() =>
        [.. (Assets.Load<ScriptableAchievementsCollection>(achievementsPath + achievementsCollectionName)?.scriptableAchievements ?? [])
            .Select(entry => new AchievementDefinition(entry))];
}

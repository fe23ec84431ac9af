namespace Movra.Managers;

/// <summary>A window of the menu that opens with it. The menu itself is none of them.</summary>
public enum WindowToLoad
{
    InvalidWindow = -1, MainMenu = 0, Settings = 1, Help = 2, Lobby = 3, Feedback = 4, Achievements = 5, SaveLoadMap = 6,
    SingleGameBasicSettings = 7, AccountSettings = 8, OnlineRoomWindow = 9, Credits = 10, Rulebook = 11, Leaderboard = 12,
    SeasonStatistics = 13, Tutorial = 14,
}

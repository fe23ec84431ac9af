namespace Movra.ControllersAndViews.Online;

/// <summary>Players have no pictures of their own. Each gets the face of an adventurer, the same on every device.</summary>
public static class Faces
{
    static readonly string[] faces = ["Ranger", "Wizard", "Cleric", "Rogue", "Warrior", "BeastMaster"];

    /// <param name="userId">Or the name of a computer player.</param>
    public static string PortraitOf(string userId) => $"Adventurer/{Of(userId)}Portrait";
    public static string ImageOf(string userId) => $"Adventurer/{Of(userId)}Image";

    static string Of(string userId) => faces[userId.Aggregate(0u, (sum, letter) => sum * 31 + letter) % faces.Length];
}

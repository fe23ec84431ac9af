/*
 * Carries one message to the server: LogsSender_core fills it from feedback or a report and makes
 * form fields of it, with empty text for whatever wasn't set.
 */
namespace Movra.Managers;

/// <summary>All that goes to the makers with a player's words.</summary>
public sealed class FeedbackRequestData_core
{
    public string Platform = "";
    public string AppVersion = "";
    public string DeviceModel = "";
    public string NetworkMode = "";
    public string UserTitle = "";
    public string UserMessage = "";
    public string UserID = "";
    public string UserEmail = "";
    public string RoomID = "";

    /// <summary>A saved game.</summary>
    public string GameLog = "";
    public string ConsoleLog = "";
    public string AdditionalInfo = "";
    /// <summary>
    /// No member of FeedbackType is -1, so an unset kind can't pass for a real one.
    /// </summary>
    public int FeedbackType = -1;
    public bool Auto;

    /// <summary>
    /// Leaves out the game, the console log, the additional info, the user's ID and the kind.
    /// </summary>
    public override string ToString() =>
        $"Platfrom: {Platform},\n Version: {AppVersion},\n Device Model: {DeviceModel},\n Network Mode: {NetworkMode},\n Title: {UserTitle}," +
        $"\n Message: {UserMessage},\n Email: {UserEmail},\n Room ID: {RoomID},\n Auto: {Auto}";
}

using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Online.Nakama;

/// <summary>
/// Tells the makers also who writes and from which room, so that they find the game on the server. An address goes with it only if the player
/// gives one.
/// </summary>
public class NakamaLogsSender_core : LogsSender_core
{
    protected override FeedbackRequestData_core createNewFeedbackRequestData(string message, string title, string email,
        GameModelBase_core? model, string save, FeedbackType type, bool includeDiagnosticData)
    {
        var data = base.createNewFeedbackRequestData(message, title, email, model, save, type, includeDiagnosticData);
        var systems = Services.Get<ISystemsProvider_core>();
        data.RoomID = systems?.LobbySystem?.CurrentRoomID ?? "";
        data.UserID = systems?.AuthorizationSystem?.UserID ?? "";
        return data;
    }
}

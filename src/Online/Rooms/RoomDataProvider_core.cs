/*
 * Turns the JSON that the lobby and a player's saved games hold into the room labels and saved
 * rooms shown to the game. The two methods that take text deserialize it and hand the result to
 * the two that take objects, so an override of those serves both ways in. Null stands for data
 * that gives no room.
 */
using Movra.Online.Nakama;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Data.Room;

/// <summary>Serves every game whose rooms say no more than the framework's own.</summary>
public class RoomDataProvider_core(JsonConverter_core jsonConverter) : IRoomDataProvider_core
{
    public virtual IRoomLabel_core? GetRoomDataLabelFromLobbyCastedRoom((string RoomId, string Data) roomIdAndDataTuple) =>
        GetIRoomLabelFromRoomLabel(roomIdAndDataTuple.RoomId, jsonConverter.DeserializeRoomMessage<RoomLabel>(roomIdAndDataTuple.Data));

    public virtual ISavedRoom_core? GetSavedRoomDataFromCastedRoom((string RoomId, string Data) roomIdAndDataTuple) =>
        GetSavedRoomDataFromMatchDataInUserGames(
            roomIdAndDataTuple.RoomId, jsonConverter.DeserializeRoomMessage<MatchDataInUserGames>(roomIdAndDataTuple.Data));

    public virtual IRoomLabel_core? GetIRoomLabelFromRoomLabel(string roomId, RoomLabel? roomLabel) =>
        roomLabel == null ? null : LabelOf(roomId, roomLabel);

    /// <summary>
    /// A game without a label gives null, as there is no room to show. Missing actors stay null
    /// rather than become an empty list.
    /// </summary>
    public virtual ISavedRoom_core? GetSavedRoomDataFromMatchDataInUserGames(string roomId, MatchDataInUserGames? roomDataInUserGames) =>
        roomDataInUserGames is not { label: { } label } game ? null
        : new SavedRoom_core(
            LabelOf(roomId, label), game.actorId, game.currentActors?.ConvertAll(actor => actor.GetTuple()), game.moveLimitTimestamp);

    /// <summary>
    /// Shared by both kinds of room, so their labels can't differ; callers rule out a null label
    /// first.
    /// </summary>
    static RoomLabel_core LabelOf(string roomId, RoomLabel label) => new(
        roomId, label.name, label.customData, label.timeLimit, label.maxPlayers, label.actorsCount, label.passwordProtected,
        label.lobbyState, label.roomType);
}

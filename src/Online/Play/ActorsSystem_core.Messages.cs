/*
 * Applies the room's messages about actors to the shared room state and tells listeners that the
 * seats have changed. OnMatchStateReceived() reads the message for its code, finds the actor where
 * one is needed and passes both to Add, Change or Remove. The actors are altered in place, so
 * whoever reads the room state next sees the result.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Gameplay;

// What the room tells of its seats.
public abstract partial class ActorsSystem_core
{
    public virtual void OnMatchStateReceived(long code, string text)
    {
        // Codes without a case here are ignored. In each case an unreadable message, if it comes
        // out as null, ends the chain before any actor is looked up.
        switch ((RoomOpCode)code)
        {
            case RoomOpCode.ADD_AI_ACTOR:
                if (deserializeRoomMessage<AddAIActorOpData_Response>(text)?.actorData is { } added)
                    Add(added);
                break;
            case RoomOpCode.UPDATE_AI_ACTOR:
                if (deserializeRoomMessage<UpdateAIActorOpData>(text) is { } update
                    && FindOrLog(update.actorId, "Brak aktora o podanym id ({0})") is { } changed)
                    Change(changed, update.actorName, update.actorCustomData, update.playerType);
                break;
            case RoomOpCode.REMOVE_AI_ACTOR:
                if (deserializeRoomMessage<RemoveAIActorOpData>(text) is { } removal
                    && FindOrLog(removal.actorId, "Bład podczas usuwania aktora. Aktor o id {0} nie istnieje!") is { } removed)
                    Remove(removed);
                break;
            case RoomOpCode.UPDATE_ACTOR_PROPERTIES:
                if (deserializeRoomMessage<UpdateActorPropertiesOpData>(text) is { } properties
                    && FindOrLog(properties.actorId, "Bład podczas updatowania aktora. Aktor o id {0} nie istnieje!") is { } actor)
                {
                    // An empty name or missing custom data keeps the old value. Both are set
                    // before the single event, unlike in Change().
                    actor.actorName = string.IsNullOrEmpty(properties.actorName) ? actor.actorName : properties.actorName;
                    actor.actorCustomData = properties.actorCustomData ?? actor.actorCustomData;
                    OnActorsInRoomDataChanged?.Invoke();
                }
                break;
        }
    }

    void Add(ActorData actor)
    {
        if (Actors is not { } actors)
            return;
        // With an id already taken, the actor who sits there stays and the new one is dropped with
        // a log entry.
        if (actors.TryAdd(actor.actorId, actor))
            CountActors();
        else
            DebugLogger_core.LogError($"Actor z danym id ({actor.actorId}) juz istnieje!");
    }

    void Remove(ActorData actor)
    {
        // FindOrLog() has just found the actor in Actors, so it can't be null here.
        Actors!.Remove(actor.actorId);
        CountActors();
    }

    /// <summary>
    /// Keeps the count in the room's label equal to the number of seats, and must therefore run
    /// after the change.
    /// </summary>
    void CountActors()
    {
        if (currentRoomState?.label is { } label)
            label.actorsCount = Actors!.Count;
        OnActorsInRoomDataChanged?.Invoke();
    }

    /// <summary>Each change is announced by itself.</summary>
    void Change(ActorData actor, string? name, ActorCustomData_Core? customData, PlayerType? playerType)
    {
        // A message with name and type raises the event twice, and the first listener call still
        // sees the old type.
        if (!string.IsNullOrEmpty(name))
        {
            actor.actorName = name;
            OnActorsInRoomDataChanged?.Invoke();
        }
        if (customData != null)
        {
            actor.actorCustomData = customData;
            OnActorsInRoomDataChanged?.Invoke();
        }
        if (playerType is { } type)
        {
            actor.playerType = type;
            OnActorsInRoomDataChanged?.Invoke();
        }
    }

    /// <param name="complaint">For an actor who isn't there.</param>
    ActorData? FindOrLog(int actorId, string complaint)
    {
        // Without a room state there is nothing to search, so no complaint is logged.
        if (Actors == null)
            return null;
        var actor = Find(actorId);
        if (actor == null)
            DebugLogger_core.LogError(string.Format(complaint, actorId));
        return actor;
    }
}

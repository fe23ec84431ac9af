/*
 * Lets the controller change the type of a player in mid-game, as an action on the timeline that
 * can be undone. ChangePlayerTypeEADSystem_core puts the offer on the list of expected actions
 * when nothing there has to be waited for. ChangePlayerTypePADSystem_core then checks the
 * performed action, records the old type as a result in the timeline and sets the new one. On
 * undo, PlayerTypeChangedRADSystem_core reads that result and sets the old type again. The systems
 * share no state but the game model, its players and its timeline.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>The controller may change a player's type at any time, without disturbing what is expected.</summary>
public class ChangePlayerTypeEAD_core : ExpectedActionData_core
{
    public ChangePlayerTypeEAD_core() : base(
        LogicConsts_core.ControllerActionPlayerID, SkipStateType_core.CanNotBeSkipped, UndoStateType_core.CanBeUndo,
        IsExpectedVirtual_core.False, AutomationType_core.Never) => AddComponent(new AlwaysLegalTag_core());
}

public class ChangePlayerTypePAD_core : PerformedActionData_core
{
    /// <summary>
    /// The base gets the controller's ID as the one who acts; the player who is changed stands
    /// apart, in PlayerIDToChange.
    /// </summary>
    public ChangePlayerTypePAD_core(int playerId, PlayerType type) : base(LogicConsts_core.ControllerActionPlayerID)
    {
        PlayerIDToChange = playerId;
        TypeToChangeTo = type;
        AddComponent(new AlwaysLegalTag_core());
    }

    [Saved] public int PlayerIDToChange { get; private set; }
    [Saved] public PlayerType TypeToChangeTo { get; private set; }
}

/// <summary>
/// Holds the type from before the change, which is all that UndoResult needs besides the player.
/// </summary>
public class PlayerTypeChangedRAD_core(int playerId, PlayerType previousType) : ResultActionData_core
{
    [Saved] public PlayerType PreviousPlayerType { get; private set; } = previousType;
    [Saved] public int ChangePlayerID { get; private set; } = playerId;
}

public class ChangePlayerTypeEADSystem_core(GameModel_core model) : ExpectedActionsSystem_core(model)
{
    /// <summary>Offers the change whenever nobody has to be waited for.</summary>
    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions)
    {
        if (gameModel.IsTutorialMode())
            return Boolean_core.False;
        // One entry without the tag is enough to hold the offer back, and an offer already on the
        // list isn't doubled. An empty list passes, so the offer is then added and the method
        // returns True.
        foreach (var expected in expectedActions)
            if (expected is ChangePlayerTypeEAD_core || !expected.HasComponentOfType<AlwaysLegalTag_core>())
                return Boolean_core.False;
        expectedActions.Add(new ChangePlayerTypeEAD_core());
        return Boolean_core.True;
    }
}

public class ChangePlayerTypePADSystem_core(Type expectedActionType, GameModel_core model)
    : PerformedActionsSystem_core(expectedActionType, typeof(ChangePlayerTypePAD_core), model)
{
    public override ActionStatus_core IsActionLegal(PerformedActionData_core action)
    {
        var change = (ChangePlayerTypePAD_core)action;
        // What passes here changes the type for certain, so the recorded previous type differs
        // from the new one, as UndoResult expects.
        if (gameModel.GetPlayerType(change.PlayerIDToChange) == change.TypeToChangeTo)
            return ActionStatus_core.PlayerIsAlreadyOfType;
        // PerformAction uses the ID as an index into Players: with 4 players, 0 to 3 pass.
        if (change.PlayerIDToChange < 0 || change.PlayerIDToChange >= gameModel.Players.Count)
            return ActionStatus_core.InvalidPlayerID;
        return ActionStatus_core.Ok;
    }

    /// <summary>The change took the place of an expected action, so that one is put back.</summary>
    public override ActionStatus_core PerformAction(PerformedActionData_core action)
    {
        var change = (ChangePlayerTypePAD_core)action;
        // Null when there is no current action or it has no EAD; nothing is put back then.
        var interrupted = gameModel.Timeline.CurrentAction?.EAD?.GetCopy();
        var player = gameModel.Players[change.PlayerIDToChange];
        // Has to come before SetPlayerType, because it reads the old type from the player. After
        // it, the result would hold the new type and undo would have nothing to restore.
        gameModel.Timeline.AddRADToCurrentAction(new PlayerTypeChangedRAD_core(change.PlayerIDToChange, player.PlayerType));
        player.SetPlayerType(change.TypeToChangeTo);
        if (interrupted != null)
            gameModel.Timeline.AddEAD(interrupted);
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// The type isn't restored here but in PlayerTypeChangedRADSystem_core.UndoResult, from the
    /// recorded result.
    /// </summary>
    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) => ActionStatus_core.Ok;

    public override ActionStatus_core CanActionBeUndo(PerformedActionData_core action) => ActionStatus_core.Ok;
}

public class PlayerTypeChangedRADSystem_core(GameModel_core model) : ResultActionsSystem_core(typeof(PlayerTypeChangedRAD_core), model)
{
    public override ActionStatus_core UndoResult(ResultActionData_core result)
    {
        var change = (PlayerTypeChangedRAD_core)result;
        if (change.ChangePlayerID < 0 || change.ChangePlayerID >= gameModel.Players.Count)
            return ActionStatus_core.InvalidPlayerID;
        var player = gameModel.Players[change.ChangePlayerID];
        // After a change from Human to AIHard the result holds Human: the first undo sets Human, a
        // second one would end here.
        if (player.PlayerType == change.PreviousPlayerType)
            return ActionStatus_core.PlayerIsAlreadyOfType;
        player.SetPlayerType(change.PreviousPlayerType);
        return ActionStatus_core.Ok;
    }
}

using System.Text;

namespace Movra.Logic.ObjectCore;

/// <summary>What one player did in one go, as players of a shared game send it to each other.</summary>
public class MoveInfo_core
{
    public enum MoveInfoType_core { Invalid = 0, AI = 1, Local = 2, NotLocal = 3, Replay = 4 }

    public int PlayerID;
    public List<PerformedActionData_core> Actions = [];
    public MoveInfoType_core MoveInfoType;
    public ActionStatus_core ActionStatus = ActionStatus_core.Ok;

    public MoveInfo_core() { }

    /// <summary>The copy is a move still to be made: its status is Ok again.</summary>
    public MoveInfo_core(MoveInfo_core objectToCopy)
    {
        PlayerID = objectToCopy.PlayerID;
        MoveInfoType = objectToCopy.MoveInfoType;
        Actions = objectToCopy.Actions.GetNotNullCopyOfListOfCustomObjects();
    }

    public MoveInfo_core GetCopy() => new(this);

    public void DebugLog(string? header = null)
    {
        var text = new StringBuilder(header).Append(" MoveInfo: ");
        foreach (var action in Actions)
            if (action != null)
                text.AppendLine(action.GetType().FullName);
        DebugLogger_core.Log(text, DebugLogType.OnlineLogic);
    }
}

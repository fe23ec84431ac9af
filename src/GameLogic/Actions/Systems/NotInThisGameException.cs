namespace Movra.Logic;

/// <summary>An action names an adventurer, a die or a card that isn't in this game. The check of the action refuses it with the status.</summary>
public sealed class NotInThisGameException(ActionStatus_core status) : Exception($"There is no such thing in this game ({status})")
{
    public ActionStatus_core Status => status;
}

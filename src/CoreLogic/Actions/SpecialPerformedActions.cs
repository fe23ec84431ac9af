namespace Movra.Logic.ObjectCore;

// The engine performs these three itself, no system answers them.

/// <summary>The owner skips its current expected action.</summary>
public class SkipPAD_Core(int ownerPlayerId) : PerformedActionData_core(ownerPlayerId);

/// <summary>Closes the owner's current element because all of its expected actions are cancelled.</summary>
public class CancelPAD_Core(int ownerPlayerId) : PerformedActionData_core(ownerPlayerId);

/// <summary>Closes the owner's current element because none of its expected actions has its conditions fulfilled.</summary>
public class ConditionNotFullfilledPAD_Core(int ownerPlayerId) : PerformedActionData_core(ownerPlayerId);

namespace Movra.Logic.ObjectCore;

/// <summary>On an expected action: it is cancelled and can't be answered.</summary>
public class CancelledTag_Core : Component_core;

/// <summary>On an expected action: not all of its conditions hold.</summary>
public class ConditionNotFullfilled_Core : Component_core;

/// <summary>On a performed action: it needs no expected element of its own. On an expected action: nobody waits for it.</summary>
public class AlwaysLegalTag_core : Component_core;

/// <summary>On a timeline element: it was performed without the player.</summary>
public class DoneAutomaticallyTag_Core : Component_core;

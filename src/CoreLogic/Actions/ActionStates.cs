namespace Movra.Logic.ObjectCore;

public enum SkipStateType_core { Invalid = 0, CanBeSkipped = 1, CanNotBeSkipped = 2 }

public enum UndoStateType_core { Invalid = 0, CanBeUndo = 1, CanNotBeUndo = 2, ItDepends = 3 }

public enum IsExpectedVirtual_core { Invalid = 0, True = 1, False = 2 }

/// <summary>A system's answer; Invalid means that it has none.</summary>
public enum Boolean_core { Invalid = 0, True = 1, False = 2 }

namespace Movra.Managers;

/// <summary>How much room the interface has.</summary>
public enum ScreenSizeType { Unknown = 0, Small = 1, Regular = 2 }

public enum CheckForBreakpointRules { Invalid = 0, Check = 1, DontCheck = 2 }

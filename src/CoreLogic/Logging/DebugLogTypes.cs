/*
 * Defines the categories, history modes and developer marks by which DebugLogger_core sorts and
 * filters its lines.
 */
namespace Movra.Logic;

[Flags]
public enum DebugLogType : long
{
    /// <summary>
    /// One bit each, so that types can be joined into the mask that Log tests.
    /// </summary>
    Invalid = 1,
    Untyped = 2,
    View = 4,
    Controller = 8,
    Animation = 16,
    Model = 32,
    Localization = 64,
    OnlineLogic = 128,
    Sound = 256,
    AI = 512,
    UI = 1024,
    Ranked = 2048,
}

public enum SaveLogsMode_core { DISABLED = 0, ALL = 1, WITH_LIMIT = 2 }

/// <summary>Marks the lines that only one member of the team wants to see.</summary>
public enum TestingDeveloper
{
    NoTests = 0,
    /// <summary>
    /// The values run on from 1 without gaps, as they index the logger's histories.
    /// </summary>
    Developer1, Developer2, Developer3, Developer4, Developer5, Developer6, Developer7, Developer8, Developer9,
    Developer10, Developer11, Developer12, Developer13, Developer14, Developer15, Developer16, Developer17, Developer18,
}

public enum DebugLoggerErrorType { UnkownError = 0, GetCopyCalledFromBaseClass = 1, NullParam = 2, ZeroElementList = 3 }

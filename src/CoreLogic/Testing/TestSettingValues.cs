/*
 * Defines the values that the settings asset stores and TestSettings_core returns; in each enum
 * the member numbered 0 is the neutral one, so a field left at its default switches nothing on.
 */
namespace Movra.Logic;

public enum WaitForKeyInAITuns { NONE = 0, FOR_EACH_MOVE = 1, FOR_EACH_TURN = 2 }

public enum DeviceType { Unknown = 0, Handheld = 1, Console = 2, Desktop = 3 }

public enum DisableAutoScroll { NONE = 0, TRUE = 1, FALSE = 2 }

public enum DisableAnimations { NONE = 0, DISABLE_AI_ANIMATIONS = 1, DISABLE_PLAYER_ANIMATIONS = 2, DISABLE_ALL_ANIMATIONS = 3 }

public enum TestAIParameters { NONE = 0, TRUE = 1, FALSE = 2 }

public enum HighContrast { NONE = 0, TRUE = 1, FALSE = 2 }

public enum NullCheckDebugDirection { NONE = 0, LOG = 1, LOGWARNING = 2, LOGERROR = 3 }

public enum LogSoftNullChecks { DONTLOG = 0, LOG = 1 }

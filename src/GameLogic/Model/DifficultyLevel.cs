/*
 * Lists the difficulties of a game; an unset value reads as Invalid.
 */
namespace Movra.Logic;

public enum DifficultyLevel { Invalid, Tutorial, Easy, Normal, Hard, Insane }

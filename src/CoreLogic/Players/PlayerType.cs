/*
 * Gives each player type a bit of its own; Invalid has none.
 */
namespace Movra.Logic.ObjectCore;

[Flags]
public enum PlayerType { Invalid = 0, Human = 1, AIEasy = 2, AIMedium = 4, AIHard = 8, AITest = 16 }

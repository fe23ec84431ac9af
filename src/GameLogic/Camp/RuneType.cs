/*
 * Numbers the runes 1 to 3; CampEnums subtracts 1 for slots.
 */
namespace Movra.Logic.Camp;

public enum RuneType { Invalid, Vanquish, Seal, Bolster }

/*
 * Names the six shared camp places, with Invalid as value 0.
 */
namespace Movra.Logic.Camp;

public enum CampPlaceType { Invalid, ChopWood, Heal, CheckMap, ScoutAhead, Equip, Runes }

/*
 * Names the six special camp actions, with Invalid as value 0.
 */
namespace Movra.Logic.Camp;

public enum CampAdventurerSpecialActionType { Invalid, ElvenScout, SetTrap, WoodAxe, Prepared, Teleport, Heal }

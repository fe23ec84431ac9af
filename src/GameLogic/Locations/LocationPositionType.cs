/*
 * Decides in SetupDecks which deck a location may enter; Invalid enters none.
 */
namespace Movra.Logic.Cards;

public enum LocationPositionType { Invalid, Respite, Regular, Final }

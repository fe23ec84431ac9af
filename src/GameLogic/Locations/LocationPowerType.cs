/*
 * Selects the class LocationCardFactory creates for a location; a member without a case there gets
 * no power.
 */
namespace Movra.Logic.Cards;

public enum LocationPowerType
{
    Empty, FrostCaverns, DarkWoods, GoblinCaves, BarrenPlains, CliffWatch, ForgottenGraveyard, FetidSwamp, UndergroundTomb, WitchsShack,
    ForbiddenTower, RemoteTavern, MountainKeep, SeaFortress, SnowyPass, HiddenTemple, ElvenGrove, SacredCity, AncientCrypt,
    TheWhiteMonolith, LostOutpost,
}

/*
 * Turns the data of a location into the card class that carries its power. The choice rests on
 * PowerType alone; the id and the data pass through unchanged, and the base class keeps the values
 * it needs. LocationCardsManager calls this once for each entry when it fills its list of cards.
 */
namespace Movra.Logic.Cards;

public static class LocationCardFactory
{
    public static LocationCard Create(LocationCardId id, LocationCardData data, IFirewood firewood)
    {
        switch (data.PowerType)
        {
            // A location without a power needs no subclass: the base card still applies its
            // firewood modifier and creature count.
            case LocationPowerType.Empty: return new LocationCard(id, data);
            case LocationPowerType.FrostCaverns: return new LocationCardFrostCaverns(id, data);
            case LocationPowerType.DarkWoods: return new LocationCardDarkWoods(id, data);
            case LocationPowerType.GoblinCaves: return new LocationCardGoblinCaves(id, data);
            // This power reads the fire level to work out its loss, so the card keeps the fire
            // itself.
            case LocationPowerType.BarrenPlains: return new LocationCardBarrenPlains(id, data, firewood);
            case LocationPowerType.CliffWatch: return new LocationCardCliffWatch(id, data);
            case LocationPowerType.ForgottenGraveyard: return new LocationCardForgottenGraveyard(id, data);
            case LocationPowerType.FetidSwamp: return new LocationCardFetidSwamp(id, data);
            case LocationPowerType.UndergroundTomb: return new LocationCardUndergroundTomb(id, data);
            case LocationPowerType.WitchsShack: return new LocationCardWitchsShack(id, data);
            case LocationPowerType.ForbiddenTower: return new LocationCardForbiddenTower(id, data);
            case LocationPowerType.RemoteTavern: return new LocationCardRemoteTavern(id, data);
            case LocationPowerType.MountainKeep: return new LocationCardMountainKeep(id, data);
            case LocationPowerType.SeaFortress: return new LocationCardSeaFortress(id, data);
            case LocationPowerType.SnowyPass: return new LocationCardSnowyPass(id, data);
            case LocationPowerType.HiddenTemple: return new LocationCardHiddenTemple(id, data);
            case LocationPowerType.ElvenGrove: return new LocationCardElvenGrove(id, data);
            case LocationPowerType.SacredCity: return new LocationCardSacredCity(id, data);
            case LocationPowerType.AncientCrypt: return new LocationCardAncientCrypt(id, data);
            case LocationPowerType.TheWhiteMonolith: return new LocationCardTheWhiteMonolith(id, data);
            case LocationPowerType.LostOutpost: return new LocationCardLostOutpost(id, data);
            // A power type without a case is logged and gets the plain card, so the game goes on
            // with the location's numbers but without its power. A new member of the enum needs a
            // case above.
            default:
                DebugLogger_core.LogError($"{nameof(LocationCardFactory)} Unknown power type: [{data.PowerType}]");
                return new LocationCard(id, data);
        }
    }
}

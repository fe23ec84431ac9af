using Movra.Art.Adventurers;

namespace Movra.Art.Board;

/// <summary>The party at the fire, which burns to their right.</summary>
static class PartyAtFire
{
    // finer units than those of other pieces, for faces as in the portraits
    const float Width = 304, Height = 336, Scale = 1.875f;

    [Sprite("Board", Width, Height, scale: Scale)] static void SeatedRanger(Print p) => Seat(p, RangerPictures.Self);
    [Sprite("Board", Width, Height, scale: Scale)] static void SeatedWizard(Print p) => Seat(p, WizardPictures.Self);
    [Sprite("Board", Width, Height, scale: Scale)] static void SeatedWarrior(Print p) => Seat(p, WarriorPictures.Self);
    [Sprite("Board", Width, Height, scale: Scale)] static void SeatedCleric(Print p) => Seat(p, ClericPictures.Self);
    [Sprite("Board", Width, Height, scale: Scale)] static void SeatedRogue(Print p) => Seat(p, RoguePictures.Self);
    [Sprite("Board", Width, Height, scale: Scale)] static void SeatedBeastMaster(Print p) => Seat(p, BeastMasterPictures.Self);

    static void Seat(Print p, Person who)
    {
        p.Inks = who.Inks;
        p.Fire = new(Width * 1.4f, Height * .85f);
        p.Cold = new(-.8f, -.6f);
        p.Reach = 500;
        p.Place(12, 31, .372f);
        p.Sit(who);
    }
}

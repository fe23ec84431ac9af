namespace Movra.Logic.Cards;

public enum CreaturePowerType
{
    Empty, Treant, Fae, Wyvern, EmberDrake, Goblins, Shade, FireSerpent, FellBeast, Bandit, Vampire, MetalGolem, ForestGiant,
    ZombieHorde, GraveShifter, Skeletons, Acolyte, WraithLord, Lich, GoblinChief, WyvernRider, Necromancer, Hydra, Warlord, Werewolf,
    Pyromancer,
}

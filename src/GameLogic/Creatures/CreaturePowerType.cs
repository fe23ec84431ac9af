/*
 * Maps each creature power to the moments at which it works. The switch in Timings can use bare
 * names thanks to the static usings; a power without an arm of its own, such as ForestGiant, falls
 * to the last one and gives [Ongoing].
 */
using static Movra.Logic.Cards.CreaturePowerType;
using static Movra.Logic.PowerTiming;

namespace Movra.Logic.Cards;

/// <summary>
/// A power added here without an arm in Timings counts as ongoing.
/// </summary>
public enum CreaturePowerType
{
    /// <summary>
    /// Empty stands first and so has the value 0, which an unset field holds.
    /// </summary>
    Empty, Treant, Fae, Wyvern, EmberDrake, Goblins, Shade, FireSerpent, FellBeast, Bandit, Vampire, MetalGolem, ForestGiant,
    ZombieHorde, GraveShifter, Skeletons, Acolyte, WraithLord, Lich, GoblinChief, WyvernRider, Necromancer, Hydra, Warlord, Werewolf,
    Pyromancer,
}

public static class CreaturePowerTimings
{
    /// <summary>When a power works, in the order of its card. One that isn't named here works all the while.</summary>
    public static PowerTiming[] Timings(this CreaturePowerType power) => power switch
    {
        Empty => [],
        Goblins or Vampire or GraveShifter or GoblinChief or WyvernRider or Necromancer => [Reveal],
        Fae or Wyvern or EmberDrake or FellBeast or Bandit => [FirstPosition],
        Treant or Skeletons or WraithLord or Hydra => [Defeated],
        Acolyte => [Reveal, FirstPosition],
        Pyromancer => [Reveal, Ongoing],
        _ => [Ongoing],
    };
}

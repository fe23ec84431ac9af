using Movra.Logic;

namespace Movra.Game;

// The keys, under which the player's records are kept as well. Those that no check names are unlocked by a statistic.
public sealed partial class AchievementController
{
    public static class Statistics
    {
        public const string DAMAGE_DEALT = "S_01";
        public const string ENEMIES_DEFEATED = "S_02";
        public const string UNDEAD_DEFEATED_AS_CLERIC = "S_03";
        public const string UNIQUE_LOCATIONS_COUNT = "S_04";

        /// <summary>A bit for each location that was ever visited.</summary>
        public const string LOCATION_MASK = "S_05";
    }

    public static class Achievements
    {
        public const string FINISH_THE_TUTORIAL = "A_01";
        public const string WIN_ANY_REGULAR_GAME = "A_02";
        public const string WIN_ON_NORMAL_DIFFICULTY = "A_03";
        public const string WIN_GAME_AT_HARD_DIFFICULTY = "A_04";
        public const string DEFEAT_25_ENEMIES = "A_05";
        public const string DEFEAT_100_MONSTERS = "A_06";
        public const string DEFEAT_500_MONSTERS = "A_07";
        public const string DEAL_100_DAMAGE = "A_08";
        public const string DEAL_1000_DAMAGE = "A_09";
        public const string DEAL_5000_DAMAGE = "A_10";
        public const string DEFEAT_10_UNDEADS_AS_CLERIC = "A_11";
        public const string PERFORM_5_DIRECT_ATTACKS_AS_WARRIOR = "A_12";
        public const string HAVE_ALL_ADVENTURERS_WITHOUT_WOUNDS = "A_13";
        public const string SURVIVE_WATCH_WITH_ONE_NOT_EXHAUSTED_ADVENTURER = "A_14";
        public const string REACH_ZERO_FIREWOOD_LEVEL = "A_15";
        public const string REACH_MAXIMUM_FIREWOOD_LEVEL = "A_16";
        public const string WIN_GAME_WITH_LOWEST_FIREWOOD_LEVEL = "A_17";
        public const string USE_ALL_RUNES_ON_THE_ALTAR_AT_ONCE = "A_18";
        public const string ROLL_1_ON_ALL_DICE_OF_ONE_ADVENTURER = "A_19";
        public const string WIN_WITHOUT_SENDING_CREATURES_TO_HORDE = "A_20";
        public const string DEFEAT_DURODADODI_WITH_DIRECT_ATTACKS_ONLY = "A_21";
        public const string VISIT_ALL_LOCATIONS_IN_GAMES = "A_22";
        public const string WIN_GAME_WITH_NOT_EXHAUSTED_BEAST_MASTER = "A_23";
        public const string WIN_GAME_WITH_NOT_EXHAUSTED_CLERIC = "A_24";
        public const string WIN_GAME_WITH_NOT_EXHAUSTED_RANGER = "A_25";
        public const string WIN_GAME_WITH_NOT_EXHAUSTED_ROGUE = "A_26";
        public const string WIN_GAME_WITH_NOT_EXHAUSTED_WARRIOR = "A_27";
        public const string WIN_GAME_WITH_NOT_EXHAUSTED_WIZARD = "A_28";
        public const string HAVE_TWO_TAMED_BEASTS_WITH_BEAST_MASTER = "A_29";
        public const string DEFEAT_DURODADODI_WITH_LONG_SHOT = "A_30";
        public const string DEFEAT_CREATURE_WITH_SMOKE_BOMB = "A_31";
        public const string POLYMORPH_DURODADODI = "A_32";
        public const string VISIT_RESPITE_LOCATION = "A_33";
        public const string KILL_ENEMY_WITH_FIRST_POSITION_USING_TRAP = "A_34";
        public const string PUT_6_CREATURES_AT_BOTTOM_OF_DECK_USING_SCOUT = "A_35";

        /// <summary>For a victory with all ability cards of an adventurer exhausted.</summary>
        internal static readonly Dictionary<AdventurerId, string> WinWithExhausted = new()
        {
            [AdventurerId.BeastMasterId] = WIN_GAME_WITH_NOT_EXHAUSTED_BEAST_MASTER,
            [AdventurerId.ClericId] = WIN_GAME_WITH_NOT_EXHAUSTED_CLERIC,
            [AdventurerId.RangerId] = WIN_GAME_WITH_NOT_EXHAUSTED_RANGER,
            [AdventurerId.RogueId] = WIN_GAME_WITH_NOT_EXHAUSTED_ROGUE,
            [AdventurerId.WarriorId] = WIN_GAME_WITH_NOT_EXHAUSTED_WARRIOR,
            [AdventurerId.WizardId] = WIN_GAME_WITH_NOT_EXHAUSTED_WIZARD,
        };
    }
}

/*
 * Builds the two system objects of each action, one for expecting it and one for performing it,
 * and hands them to the action systems as a pair. All of them are given the same GameModel, so
 * they work on one shared game state. The order of the calls carries meaning, so a new pair must
 * be placed with care and not simply added at the end. VirtualCampPhaseEAD and
 * VirtualWatchPhaseEAD have no pair here, since they stand for an open phase and have no performed
 * counterpart.
 */
namespace Movra.Logic;

static class ActionSystemsHelper
{
    /// <summary>Registers every action of the game. The order is that in which a phase offers its choices.</summary>
    public static void InitActionSystems(IActionSystems_core systems, GameModel game)
    {
        // Kept in a variable, unlike the other systems, because it needs a setting before it is
        // registered further down.
        var startGame = new StartGameEADSystem(game);
        // Has to be set on the very object that is registered later; a second StartGameEADSystem
        // would not have it.
        startGame.setUpdateBehaviour(ExpectedActionListUpdatingBehaviour_core.NeverUpdates);

        // The expecting system goes first and the performing one second, and both must belong to
        // the same action, as PADSystem is typed by its EAD and PAD classes.
        systems.AddActionsSystems(new CampAdventurerSpecialActionEADSystem(game), new CampAdventurerSpecialActionPADSystem(game));
        systems.AddActionsSystems(new ChopWoodEADSystem(game), new ChopWoodPADSystem(game));
        systems.AddActionsSystems(new DirectAttackEADSystem(game), new DirectAttackPADSystem(game));
        systems.AddActionsSystems(new TamedCreatureAttackEADSystem(game), new TamedCreatureAttackPADSystem(game));
        // Stands before healing, equipping, checking the map and scouting ahead, so moving it
        // changes where ending the camp falls among the choices of that phase.
        systems.AddActionsSystems(new EndCampPhaseEADSystem(game), new EndCampPhasePADSystem(game));
        systems.AddActionsSystems(new EndRoundEADSystem(game), new EndRoundPADSystem(game));
        // The same holds for the watch: ending it is registered ahead of taking a creature's
        // attack and of using ability cards, but after both kinds of attack.
        systems.AddActionsSystems(new EndWatchPhaseEADSystem(game), new EndWatchPhasePADSystem(game));
        systems.AddActionsSystems(new GameOverEADSystem(game), new GameOverPADSystem(game));
        systems.AddActionsSystems(new PerformBackstabAbilityEADSystem(game), new PerformBackstabAbilityPADSystem(game));
        systems.AddActionsSystems(new SelectAbilityCardToExhaustEADSystem(game), new SelectAbilityCardToExhaustPADSystem(game));
        systems.AddActionsSystems(new SelectAbilityCardToHealEADSystem(game), new SelectAbilityCardToHealPADSystem(game));
        systems.AddActionsSystems(new SelectAdventurerToRestEADSystem(game), new SelectAdventurerToRestPADSystem(game));
        systems.AddActionsSystems(new SelectAdventurerToStealDiceEADSystem(game), new SelectAdventurerToStealDicePADSystem(game));
        systems.AddActionsSystems(new SelectAdventurerToEquipEADSystem(game), new SelectAdventurerToEquipPADSystem(game));
        systems.AddActionsSystems(new SelectCreatureCardEADSystem(game), new SelectCreatureCardPADSystem(game));
        systems.AddActionsSystems(new SelectCreatureCardFromGraveyardEADSystem(game), new SelectCreatureCardFromGraveyardPADSystem(game));
        systems.AddActionsSystems(new SelectDiceToStealEADSystem(game), new SelectDiceToStealPADSystem(game));
        systems.AddActionsSystems(new SelectTamedCreatureEADSystem(game), new SelectTamedCreaturePADSystem(game));
        systems.AddActionsSystems(new StartCampPhaseEADSystem(game), new StartCampPhasePADSystem(game));
        // Uses the object configured at the top. Its place after the end of the round shows that
        // this list does not follow the course of play.
        systems.AddActionsSystems(startGame, new StartGamePADSystem(game));
        systems.AddActionsSystems(new SetupMapDeckEADSystem(game), new SetupMapDeckPADSystem(game));
        systems.AddActionsSystems(new StartRoundEADSystem(game), new StartRoundPADSystem(game));
        systems.AddActionsSystems(new RollAllDicesEADSystem(game), new RollAllDicesPADSystem(game));
        systems.AddActionsSystems(new ActivateLocationEADSystem(game), new ActivateLocationPADSystem(game));
        systems.AddActionsSystems(new StartWatchPhaseEADSystem(game), new StartWatchPhasePADSystem(game));
        systems.AddActionsSystems(new TakeAttackFromCreatureEADSystem(game), new TakeAttackFromCreaturePADSystem(game));
        // Using a card with a die is registered before using one without, so the two keep that
        // order even with other pairs between them.
        systems.AddActionsSystems(new TriggerAbilityCardWithDiceEADSystem(game), new TriggerAbilityCardWithDicePADSystem(game));
        systems.AddActionsSystems(new TriggerCampPhaseEADSystem(game), new TriggerCampPhasePADSystem(game));
        systems.AddActionsSystems(new TriggerWatchPhaseEADSystem(game), new TriggerWatchPhasePADSystem(game));
        systems.AddActionsSystems(new TriggerRefreshCreaturesLineEADSystem(game), new TriggerRefreshCreaturesLinePADSystem(game));
        systems.AddActionsSystems(new TriggerAbilityCardWithoutDiceEADSystem(game), new TriggerAbilityCardWithoutDicePADSystem(game));
        // The remaining camp actions start here, apart from the special action and wood chopping,
        // which are registered at the top.
        systems.AddActionsSystems(new CampHealEADSystem(game), new CampHealPADSystem(game));
        systems.AddActionsSystems(new CampEquipEADSystem(game), new CampEquipPADSystem(game));
        systems.AddActionsSystems(new CheckMapEADSystem(game), new CheckMapPADSystem(game));
        systems.AddActionsSystems(new SwapExhaustedAbilityCardsEADSystem(game), new SwapExhaustedAbilityCardsPADSystem(game));
        systems.AddActionsSystems(new ScoutAheadEADSystem(game), new ScoutAheadPADSystem(game));
        systems.AddActionsSystems(new ElvenScoutEADSystem(game), new ElvenScoutPADSystem(game));
        systems.AddActionsSystems(new SelectAbilityCardsToEquipEADSystem(game), new SelectAbilityCardsToEquipPADSystem(game));
        // The follow-up choices are registered like the main actions; an action needs its own pair
        // even when it only arises from another one.
        systems.AddActionsSystems(new SelectCardsForScoutEADSystem(game), new SelectCardsForScoutPADSystem(game));
        systems.AddActionsSystems(new SelectNextLocationCardEADSystem(game), new SelectNextLocationCardPADSystem(game));
        systems.AddActionsSystems(new SelectDurodadodiToSealEADSystem(game), new SelectDurodadodiToSealPADSystem(game));
        systems.AddActionsSystems(new SelectDurodadodiToSummonEADSystem(game), new SelectDurodadodiToSummonPADSystem(game));
        systems.AddActionsSystems(new UpgradeLowestDiceEADSystem(game), new UpgradeLowestDicePADSystem(game));
        systems.AddActionsSystems(new TriggerRunesEADSystem(game), new TriggerRunesPADSystem(game));
        systems.AddActionsSystems(new VanquishEADSystem(game), new VanquishPADSystem(game));
        // Last in the order. A new action needs its EAD and PAD classes, both system classes and a
        // line in this method.
        systems.AddActionsSystems(new BolsterEADSystem(game), new BolsterPADSystem(game));
    }
}

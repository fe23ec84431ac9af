using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Tells which state of the game answers an expected action.</summary>
public static class CurrentGCSHelper
{
    public static void DecideCurrentState(
        ExpectedActionData_core? ead, IGameplayControllerStateSetter<GameModel, ViewControllerManager> stateSetter)
    {
        Action? enter = ead switch
        {
            SelectCreatureCardEAD => stateSetter.SetNewState<SelectCreatureGCS>,
            SelectCreatureCardFromGraveyardEAD => stateSetter.SetNewState<SelectCreatureCardFromGraveyardGCS>,
            ActivateLocationEAD => stateSetter.SetNewState<ActivateLocationGCS>,
            RollAllDicesEAD => stateSetter.SetNewState<RollAllDicesGCS>,
            VirtualWatchPhaseEAD or TakeAttackFromCreatureEAD => stateSetter.SetNewState<WatchActionGCS>,
            VirtualCampPhaseEAD => stateSetter.SetNewState<CampActionGCS>,
            EndWatchPhaseEAD => stateSetter.SetNewState<EndWatchPhaseGCS>,
            EndCampPhaseEAD => stateSetter.SetNewState<EndCampPhaseGCS>,
            SelectAdventurerToRestEAD or SelectAdventurerToStealDiceEAD => stateSetter.SetNewState<SelectAdventurerGCS>,
            SelectAdventurerToEquipEAD => stateSetter.SetNewState<SelectAdventurerToEquipGCS>,
            SelectDurodadodiToSealEAD => stateSetter.SetNewState<SelectDurodadodiToSealGCS>,
            SelectDurodadodiToSummonEAD => stateSetter.SetNewState<SelectDurodadodiGCS>,
            SelectDiceToStealEAD => stateSetter.SetNewState<SelectDiceToStealGCS>,
            SelectTamedCreatureEAD => stateSetter.SetNewState<SelectTamedCreatureGCS>,
            TriggerRefreshCreaturesLineEAD => stateSetter.SetNewState<TriggerRefreshCreaturesLineGCS>,
            SelectAbilityCardToExhaustEAD => stateSetter.SetNewState<SelectAbilityCardToExhaustGCS>,
            SelectAbilityCardToHealEAD => stateSetter.SetNewState<SelectAbilityCardToHealGCS>,
            SelectNextLocationCardEAD => stateSetter.SetNewState<CheckMapGCS>,
            GameOverEAD => stateSetter.SetNewState<GameOverGCS>,
            SwapExhaustedAbilityCardsEAD => stateSetter.SetNewState<SwapExhaustedAbilityCardsGCS>,
            PerformBackstabAbilityEAD => stateSetter.SetNewState<PerformBackstabAbilityGCS>,
            UpgradeLowestDiceEAD => stateSetter.SetNewState<UpgradeLowestDiceGCS>,
            SelectCardsForScoutEAD => stateSetter.SetNewState<ScoutAheadGCS>,
            ElvenScoutEAD => stateSetter.SetNewState<ElvenScoutGCS>,
            SelectAbilityCardsToEquipEAD => stateSetter.SetNewState<SelectAbilityCardsToEquipGCS>,
            BolsterEAD => stateSetter.SetNewState<BolsterGCS>,
            _ => null,
        };
        if (enter != null)
            enter();
        else
            Platform.DevConsole.LogError(
                $"{nameof(CurrentGCSHelper)}{nameof(DecideCurrentState)}: Missing case: [{ead?.GetType().FullName}]");
    }
}

using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using static Movra.Game.StepButton;
using static Movra.Game.View.HintPositionType;
using static Movra.Game.Ways;
using At = Movra.Game.WorldPositionType;

namespace Movra.Game;

/// <summary>What the button in the lower right corner is for while a question waits.</summary>
public enum StepButton { NoButton, Confirm, EndPhase }

/// <summary>
/// How the player gets to see the rest of the board: by the buttons that lead to other places, by the eye beside a choice that covers the
/// board, or not at all. While the game goes on by itself, the buttons stay as they are.
/// </summary>
public enum Ways { Open, Eye, Closed, Unchanged }

/// <summary>
/// How the board puts to the player what the game expects. Each kind has one row below; what its hint says is in <see cref="HintTexts"/>.
/// </summary>
/// <param name="Enter">Enters the state that takes the answer.</param>
public sealed record Question(Action<IGameplayControllerStateSetter<GameModel, ViewControllerManager>>? Enter, StepButton Button, Ways Ways)
{
    /// <summary>Stands for what has no row.</summary>
    public static readonly Question Unknown = new(null, EndPhase, Open);

    /// <summary>High where the choice fills the window.</summary>
    public HintPositionType Hint { get; init; } = Low;

    /// <summary>Where the camera goes; without one, to where the phase is played.</summary>
    public WorldPositionType? Place { get; init; }

    public bool HidesStatusBar { get; init; }

    public static Question Of(ExpectedActionData_core? expected) => expected switch
    {
        // the round
        ActivateLocationEAD => new(To<ActivateLocationGCS>, Confirm, Closed) { Place = At.Camp, HidesStatusBar = true },
        RollAllDicesEAD => new(To<RollAllDicesGCS>, NoButton, Closed) { Hint = VeryLow },
        SelectAdventurerToRestEAD => new(To<SelectAdventurerGCS>, Confirm, Closed),
        VirtualCampPhaseEAD => new(To<CampActionGCS>, EndPhase, Open),
        EndCampPhaseEAD => new(To<EndCampPhaseGCS>, EndPhase, Open),
        VirtualWatchPhaseEAD or TakeAttackFromCreatureEAD => new(To<WatchActionGCS>, EndPhase, Open),
        TriggerRefreshCreaturesLineEAD => new(To<TriggerRefreshCreaturesLineGCS>, EndPhase, Unchanged),
        EndWatchPhaseEAD => new(To<EndWatchPhaseGCS>, EndPhase, Open),
        GameOverEAD => new(To<GameOverGCS>, NoButton, Closed) { Place = At.MenuSecondary },

        // the party
        SelectAbilityCardToExhaustEAD => new(To<SelectAbilityCardToExhaustGCS>, Confirm, Eye),
        SelectAbilityCardToHealEAD => new(To<SelectAbilityCardToHealGCS>, Confirm, Eye),
        SwapExhaustedAbilityCardsEAD => new(To<SwapExhaustedAbilityCardsGCS>, Confirm, Eye),
        SelectAdventurerToEquipEAD => new(To<SelectAdventurerToEquipGCS>, Confirm, Eye),
        SelectAbilityCardsToEquipEAD => new(To<SelectAbilityCardsToEquipGCS>, Confirm, Eye) { Hint = High, HidesStatusBar = true },
        SelectAdventurerToStealDiceEAD => new(To<SelectAdventurerGCS>, Confirm, Eye),
        SelectDiceToStealEAD => new(To<SelectDiceToStealGCS>, Confirm, Open),
        UpgradeLowestDiceEAD => new(To<UpgradeLowestDiceGCS>, Confirm, Open),
        BolsterEAD => new(To<BolsterGCS>, Confirm, Open) { Place = At.SelectAdventurerPlace },
        SelectTamedCreatureEAD => new(To<SelectTamedCreatureGCS>, NoButton, Open),

        // creatures and locations
        SelectCreatureCardEAD => new(To<SelectCreatureGCS>, NoButton, Open),
        PerformBackstabAbilityEAD => new(To<PerformBackstabAbilityGCS>, Confirm, Open),
        SelectCreatureCardFromGraveyardEAD =>
            new(To<SelectCreatureCardFromGraveyardGCS>, NoButton, Open) { Hint = VeryLow, Place = At.Graveyard },
        SelectDurodadodiToSealEAD => new(To<SelectDurodadodiToSealGCS>, NoButton, Eye) { Hint = VeryLow, Place = At.Graveyard },
        SelectDurodadodiToSummonEAD =>
            new(To<SelectDurodadodiGCS>, Confirm, Eye) { Hint = High, Place = At.Durodadodi, HidesStatusBar = true },
        SelectCardsForScoutEAD => new(To<ScoutAheadGCS>, Confirm, Eye) { Hint = High, HidesStatusBar = true },
        ElvenScoutEAD => new(To<ElvenScoutGCS>, Confirm, Eye) { Hint = High, HidesStatusBar = true },
        SelectNextLocationCardEAD => new(To<CheckMapGCS>, Confirm, Eye) { Hint = High },
        _ => Unknown,
    };

    static void To<T>(IGameplayControllerStateSetter<GameModel, ViewControllerManager> setter) where T : GameplayControllerState, new() =>
        setter.SetNewState<T>();
}

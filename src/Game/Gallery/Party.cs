/*
 * Shows the party's panel on a game that has been played forward to a watch phase. The public
 * methods differ only in the state they begin with, whether unequipped cards are shown, and
 * whether one adventurer stands alone. The panel reads what to show from a Shown object; clicks
 * and buttons replace the data in it through Change, which then asks for a refresh. The game
 * itself is not moved on by them.
 */
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.Players;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The party's panel with a real game in each of its states. Whatever is clicked or dragged can be chosen.</summary>
static class Party
{
    public static void BuildWatch(SceneObject stage) => Build(stage, AbilityVisibilityStateType.ShowSelectedAdventurerAbilityCardSlots);
    public static void BuildRest(SceneObject stage) => Build(stage, AbilityVisibilityStateType.ShowCampAbilityDetails, withUnequipped: true);
    public static void BuildExhaust(SceneObject stage) => Build(stage, AbilityVisibilityStateType.ShowAbilityCardDetails);

    public static void BuildCamp(SceneObject stage) => Build(stage, AbilityVisibilityStateType.ShowCampAbility, alone: true);

    public static void BuildEquip(SceneObject stage) =>
        Build(stage, AbilityVisibilityStateType.ShowAbilityCardDetails, withUnequipped: true, alone: true);

    static void Build(SceneObject stage, AbilityVisibilityStateType first, bool withUnequipped = false, bool alone = false)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Camp);
        var screen = MainCanvasManager.BuildScreen("Party");
        screen.Get<Canvas>()!.Kind = CanvasKind.Camera;
        var game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 3);
        var player = new SensiblePlayer();
        // Plays legal moves until both hold: round 4 has been reached and the first thing expected
        // is a watch phase. An earlier watch phase does not end the loop, nor does round 4 in
        // another phase.
        while (game.RoundNumber < 4 || game.GetFirstExpected() is not VirtualWatchPhaseEAD)
            game.PerformAction(player.Choose(game, LegalMoves.Find(game)));

        var (party, data) = (AdventurersView.Build(screen), new VisualDataCollection());
        // The second adventurer is the selected one in both cases; when alone, that same one is
        // also the whole list.
        var shown = new Shown
        {
            VisibleElementsData = new(alone ? [game.Adventurers[1]] : game.Adventurers, game.Adventurers[1], first, withUnequipped),
        };
        var perks = PerksPanel.Build(party.Foot, screen);
        perks.Initialize(data.perkVisualDataSet);
        // The perks are given to the game directly, and before OnGameStateChanged, so that the
        // panel finds them when it reads the game.
        game.AddPerk(PerkType.ChopWoodBoost);
        game.AddPerk(PerkType.UpgradeLowestDice);
        perks.OnGameStateChanged(game);
        party.Initialize(shown, data.adventurersVisualDataSet, data.abilityCardVisualDataSet);
        Routines.After(0, () => party.Setup(game), linkedTo: screen);
        party.EventAdventurerClicked += adventurer => Change(now => new VisibleElementsData(adventurer, now));
        // The new array takes the place of the old, so at most one die is marked: clicking a
        // second one drops the first.
        party.EventDiceClicked += dice => Change(now => now with { MarkedDices = [dice] });
        party.EventTamedCreatureClicked += (creature, _) => Change(now => now with { MarkedTamedCreature = creature });
        // The card is both selected and marked, and the two are set in one change so that no
        // refresh sees them apart.
        party.EventAbilityCardClicked += card => Change(now => now with { SelectedAbilityCard = card, MarkedAbilityCards = [card] });
        foreach (var state in Enum.GetValues<AbilityVisibilityStateType>())
            OnTheBoard.AddButton(panel, $"{state}", () => Change(now => now with { AbilityVisibilityState = state }));
        // Turns the present setting round, so a second click hides the unequipped cards again.
        OnTheBoard.AddButton(panel, "All cards", () => Change(now => now with { ShowUnequippedCards = !now.ShowUnequippedCards }));

        // Takes the present data, stores what the function makes of it and only then asks for the
        // refresh; the other way round, the panel could draw the old data. The functions return a
        // new value and leave the one they are given as it was.
        void Change(Func<VisibleElementsData, VisibleElementsData> change)
        {
            shown.VisibleElementsData = change(shown.VisibleElementsData);
            party.RequestedRefresh();
        }
    }

    /// <summary>
    /// Holds the data to show and answers what is active. Most answers are fixed, so that nearly
    /// everything can be clicked without a real choice pending.
    /// </summary>
    sealed class Shown : IViewsStateProvider
    {
        public VisibleElementsData VisibleElementsData { get; set; }

        public bool IsActivationEffectNegative => false;
        public bool IsCampSpecialActionActive => true;
        public bool IsDiceActive(Dice dice) => true;
        /// <summary>
        /// One who has rested once is still active; after the second rest the answer is no.
        /// </summary>
        public bool IsAdventurerActive(Adventurer adventurer) => adventurer.HowManyTimesRested < 2;
        public bool IsTamedCreatureActive(CreatureCard creatureCard) => true;
        public InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => InteractiveElementStateType.Default;
        /// <summary>
        /// Only a card that is not yet exhausted can offer to be exhausted.
        /// </summary>
        public bool IsExhaustOptionActive(AbilityCard card) => !card.IsExhausted;
        public bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => false;
    }
}

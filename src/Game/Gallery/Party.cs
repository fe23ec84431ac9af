using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The party's panel with a real game, and nobody who answers to what is clicked.</summary>
static class Party
{
    public static void Build(SceneObject stage)
    {
        OnTheBoard.Build(stage, BoardView.Watch, BoardView.Camp);
        var screen = Ui.Screen("Party");
        screen.Get<Canvas>()!.Kind = CanvasKind.Camera;
        var game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 3);
        var player = new SensiblePlayer();
        while (game.GetFirstExpected() is not VirtualWatchPhaseEAD)
            game.PerformAction(player.Choose(game, LegalMoves.Find(game)));
        var provider = new Shown(game);
        var panel = AdventurersView.Build(screen);
        var data = new VisualDataCollection();
        panel.Initialize(provider, data.adventurersVisualDataSet, data.abilityCardVisualDataSet);
        panel.Setup(game);
        panel.EventAdventurerClicked += adventurer =>
        {
            provider.VisibleElementsData = new VisibleElementsData(adventurer, provider.VisibleElementsData);
            panel.RequestedRefresh();
        };
    }

    sealed class Shown(GameModel game) : IViewsStateProvider
    {
        public VisibleElementsData VisibleElementsData { get; set; } = new(game.Adventurers, game.Adventurers[0],
            AbilityVisibilityStateType.ShowSelectedAdventurerAbilityCardSlots, showUnequippedCards: false);

        public bool IsActivationEffectNegative => false;
        public bool IsCampSpecialActionActive => true;
        public bool IsDiceActive(Dice dice) => true;
        public bool IsTamedCreatureActive(CreatureCard creatureCard) => true;
        public InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => InteractiveElementStateType.Default;
        public bool IsExhaustOptionActive(AbilityCard card) => true;
        public bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => false;
    }
}

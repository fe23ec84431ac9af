using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The creatures of a real game, which the computer plays move by move.</summary>
static class WatchOnTheBoard
{
    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Graveyard);
        var model = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(seed: 5);
        var player = new SensiblePlayer();
        PlayToNight(1);

        var (line, graveyard) = (CreatureCardsLineView.Build(), GraveyardView.Build());
        var cards = CreatureCardViewsManager.Build();
        var flights = CreatureCardUIAnimationController.Build(stage);
        cards.Initialize(model.CreaturesDeck.AllCards, model, line, graveyard, new VisualDataCollection(), flights);
        var steps = cards.Owner.Add<RefreshCreatureLineController>();
        steps.Activate(model.CreatureLineHolder);
        steps.EventShouldRefreshCreatureLine += () => Show(Move);
        ShowNight();

        OnTheBoard.AddButton(panel, "Next move", () => Show(Move));
        OnTheBoard.AddButton(panel, "Next night", () =>
        {
            PlayToNight(model.RoundNumber + 1);
            ShowNight();
        });

        void ShowNight()
        {
            line.MarkLineAsJustCreated();
            cards.RequestRefresh();
            steps.ExecuteNextStep(useLongDelay: true);
        }

        void Show(Action move)
        {
            move();
            cards.RequestRefresh();
            if (model.GetFirstExpected() is TriggerRefreshCreaturesLineEAD)
                steps.ExecuteNextStep(useLongDelay: false);
        }

        void PlayToNight(int number)
        {
            while (!model.IsOver && (model.RoundNumber < number || model.GetFirstExpected() is not TriggerRefreshCreaturesLineEAD))
                Move();
        }

        void Move()
        {
            if (LegalMoves.Find(model) is { Count: > 0 } moves)
                model.PerformAction(player.Choose(model, moves));
        }
    }
}

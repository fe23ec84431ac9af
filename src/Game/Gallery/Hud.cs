using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Everything round the board follows a real game, which plays on at the press of a button.</summary>
static class Hud
{
    const int Seed = 7;

    public static void Build(SceneObject stage)
    {
        NightCamp.Build();
        var (status, hints, confirm) = (GameStatusPresenter.Build(stage), HintView.Build(stage), ConfirmEndPhaseView.Build(stage));
        var game = new Simulation(GameData.Regular, DifficultyLevel.Normal).Create(Seed);
        var player = new SensiblePlayer();
        var steps = Ui.Column(stage, "Steps", spacing: 7, new Padding(18)).OnPlate("Panel").Fitted(horizontal: Fit.Unconstrained);
        steps.Rect.Place(0, 0.5f, 12, 0, 220, 0);
        OnTheBoard.AddButton(steps, "Next move", () => Move());
        OnTheBoard.AddButton(steps, "Next choice", () =>
        {
            var before = game.GetFirstExpected()?.GetType();
            while (Move() && game.GetFirstExpected()?.GetType() == before) ;
        });
        OnTheBoard.AddButton(steps, "Refuse", () => hints.OnWarningTriggered(ActionStatus.CreatureNotInRange));
        OnTheBoard.AddButton(steps, "Something missing", () => confirm.NeedToSelectSthBeforeConfirm = true);
        var fire = FirewoodOverlayView.Build(stage);
        OnTheBoard.AddButton(steps, "The fire alone", () => fire.Show(game.Firewood));
        OnTheBoard.AddButton(steps, "It burns down", () => fire.ChangeFireAnimation(game.Firewood, -2).Play(0));
        Routines.After(0, Refresh);

        bool Move()
        {
            if (LegalMoves.Find(game) is not { Count: > 0 } moves)
                return false;
            hints.OnTryAction(game.GetFirstExpected(), moves[0], ActionStatus_core.Ok);
            game.PerformAction(player.Choose(game, moves));
            Refresh();
            return true;
        }

        void Refresh()
        {
            status.OnGameStateChanged(game);
            hints.OnGameStateChanged(game);
            hints.ShowHUD();
            confirm.NeedToSelectSthBeforeConfirm = false;
            confirm.Refresh(true, WorldPositionType.Watch, game);
        }
    }
}

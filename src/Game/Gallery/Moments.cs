/*
 * Plays the arrival, the fall, the strike and the last night on a card table, from buttons or from
 * scripted steps. All four are local functions that share one boss card and one moment view. The
 * steps wait for the view to stop playing before they start the next moment, while the buttons
 * start theirs at once.
 */
using Movra.Game.View;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The great moments of a game, one after the other.</summary>
static class Moments
{
    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch);
        var table = new CardTable(stage, night: 3);
        var moments = MomentView.Build(stage, new SceneObject("Board"));
        // The boss is looked up by the id of the first card in the model's pile, so view and model
        // speak of the same card.
        var boss = table.Cards.GetCardViewById(((CreatureCard)table.Model.Durodadodi.Cards[0]!).Id)!;
        OnTheBoard.AddButton(panel, "A boss comes", Come);
        OnTheBoard.AddButton(panel, "It falls", Fall);
        OnTheBoard.AddButton(panel, "Struck in the dark", Strike);
        OnTheBoard.AddButton(panel, "The last night", Announce);
        Steps.On(stage)
            .Do("a boss comes", Come).Until("it stands in the line", () => !moments.IsPlaying)
            .Do("it falls", Fall).Until("it has burnt", () => !moments.IsPlaying)
            .Do("the last night", Announce).Until("it has been announced", () => !moments.IsPlaying);

        void Come()
        {
            var animator = table.Cards.CreatureCardViewsAnimator;
            // The boss is set on the place of the line's first creature and turned face up before
            // its arrival is asked for.
            animator.SetPosition(boss, table.Line.PlaceOf(table.Model.CreatureLineHolder.Cards[0]!), PileType.Line);
            boss.Card.ShowFaceUp((CreatureCard)boss.Card.Card!, new());
            moments.GetArrival(boss, BossPlace.CardsPlace, summons: null).Play(0);
        }

        void Fall() => moments.GetFall(boss).Play(0);
        void Strike() => moments.GetStrike((CreatureCard)boss.Card.Card!, new()).Play(0);
        void Announce() => moments.GetLastNight(table.Model.Horde.CardsCount).Play(0);
    }
}

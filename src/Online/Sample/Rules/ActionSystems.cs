/*
 * Carries out the rules, with one system for each pair of expected and performed action.
 * SamplePADSystem casts the action and hands it to IsLegal or Perform of the system derived from
 * it. Beginning a round queues all its choices and throws and then the next beginning, so the game
 * runs on by itself until GameOverEAD is queued instead.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Online.Sample;

sealed class BeginRoundPADSystem(SampleGameModel model) : SamplePADSystem<BeginRoundEAD, BeginRoundPAD>(model)
{
    public override PerformedActionData_core GetAutomaticAction(ExpectedActionData_core expected) => new BeginRoundPAD();

    protected override void Perform(BeginRoundPAD action)
    {
        // The wood of the last round is not cleared on this path, which is why HasJustEndedRound
        // also asks IsOver.
        if (model.CurrentRoundNumber == SampleGameModel.LastRound)
        {
            model.Timeline.AddEAD(new GameOverEAD());
            return;
        }
        var players = model.Players.Select(player => player.Id).ToList();
        // The first throw moves on one seat each round. With three players the fifth round takes 4
        // % 3 = 1, so they throw in the order 1, 2, 0.
        var first = model.CurrentRoundNumber++ % players.Count;
        foreach (var hand in model.Hands)
            hand.BeginRound();
        // The order carries the rules: IsWoodRevealed reads the turn type, so InSeries may come
        // only after all choices, and BeginRoundEAD stands last because it clears the wood the
        // throws need.
        model.Timeline.AddListOfEAD(
        [
            new ChangeCurrentTurnTypeEAD_core(LogicConsts_core.ControllerActionPlayerID, TurnType_core.Parallel),
            .. players.Select(player => new ChooseWoodEAD(player)),
            new ChangeCurrentTurnTypeEAD_core(LogicConsts_core.ControllerActionPlayerID, TurnType_core.InSeries),
            .. players[first..].Concat(players[..first]).Select(player => new ThrowDiceEAD(player)),
            new BeginRoundEAD(),
        ]);
    }
}

sealed class ChooseWoodPADSystem(SampleGameModel model) : SamplePADSystem<ChooseWoodEAD, ChooseWoodPAD>(model)
{
    /// <summary>
    /// None would leave the player counted as not having chosen, and an enum can also hold numbers
    /// that have no name.
    /// </summary>
    protected override bool IsLegal(ChooseWoodPAD action) => action.Wood is Wood.Twig or Wood.Branch or Wood.Log;

    protected override void Perform(ChooseWoodPAD action)
    {
        model.Hand(action.OwnerPlayerId).Wood = action.Wood;
        if (model.Hands.All(hand => hand.Wood != Wood.None))
            foreach (var hand in model.Hands)
                hand.TakeUpDice();
    }

    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action)
    {
        // None marks a player who has yet to choose, so the check in Perform waits for this one
        // again.
        model.Hand(action.OwnerPlayerId).Wood = Wood.None;
        return ActionStatus_core.Ok;
    }
}

sealed class ThrowDicePADSystem(SampleGameModel model) : SamplePADSystem<ThrowDiceEAD, ThrowDicePAD>(model)
{
    /// <summary>Each throw of the game has dice of its own, the same for all who look on.</summary>
    protected override void Perform(ThrowDicePAD action)
    {
        var hand = model.Hand(action.OwnerPlayerId);
        // With ids from 0 to 3 no two throws of a game share a number: player 3 in round 2 gets
        // 11, player 0 in round 3 gets 12.
        var throwNumber = model.CurrentRoundNumber * SampleGameModel.MostPlayers + hand.Id;
        var dice = model.Randomizer.RandomListInRange(1, 7, (int)hand.Wood, throwNumber);
        // Throw drops the bonus along with the dice if two are equal. The only Log gets 13 for 4,
        // 5 and 2, but 0 for 4, 4 and 1.
        hand.Throw(dice, model.IsOnlyOneWith(hand.Wood) ? SampleGameModel.EmbersForTheOnlyOne : 0);
    }
}

sealed class GameOverPADSystem(SampleGameModel model) : SamplePADSystem<GameOverEAD, GameOverPAD>(model)
{
    /// <summary>
    /// As nobody can perform it, GameOverEAD stays the first thing expected, and IsOver stays true.
    /// </summary>
    protected override bool IsLegal(GameOverPAD action) => false;
    protected override void Perform(GameOverPAD action) { }
}

/// <summary>The list of what a player can do never changes by itself.</summary>
sealed class SteadyEADSystem : ExpectedActionsSystem_core
{
    public SteadyEADSystem(GameModel_core model) : base(model) => setUpdateBehaviour(ExpectedActionListUpdatingBehaviour_core.NeverUpdates);

    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions) => Boolean_core.False;
}

abstract class SamplePADSystem<TExpected, TPerformed>(SampleGameModel model)
    : PerformedActionsSystem_core(typeof(TExpected), typeof(TPerformed), model)
    where TExpected : ExpectedActionData_core where TPerformed : PerformedActionData_core
{
    protected readonly SampleGameModel model = model;

    protected virtual bool IsLegal(TPerformed action) => true;
    protected abstract void Perform(TPerformed action);

    public override ActionStatus_core IsActionLegal(PerformedActionData_core action) =>
        IsLegal((TPerformed)action) ? ActionStatus_core.Ok : ActionStatus_core.InvalidEnumValue;

    /// <summary>
    /// Legality is not checked here; IsActionLegal has to be asked before.
    /// </summary>
    public override ActionStatus_core PerformAction(PerformedActionData_core action)
    {
        Perform((TPerformed)action);
        return ActionStatus_core.Ok;
    }

    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) => ActionStatus_core.ActionCannotBeUndo;
    public override ActionStatus_core CanActionBeUndo(PerformedActionData_core action) => ActionStatus_core.ActionCannotBeUndo;
}

/*
 * Checks when the AI helper calculates moves, when it hands them over and which errors it reports.
 * Calculator stands for the real thinking: the base class calls requestMoveForPlayer, and Answer
 * plays the next expected step on the copy and reports it, at once or when the test calls it. The
 * base class keeps moves found ahead until RequestMoveInfoForPlayer asks for them, and _moves
 * gathers what its event hands out. AiThreadRunning tells whether a calculation is open.
 */
using Movra.AIHelper;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online;

namespace Movra.Tests;

public sealed class AIHelperTests : EngineTest
{
    const int Human = 0, Computer = 1;

    /// <summary>Makes the next step its move, at once or when the test says so.</summary>
    sealed class Calculator : AIHelperWithEarlyCalculations_core
    {
        (int Player, GameModel_core Copy) _asked;

        public bool AnswersAtOnce;

        protected override void requestMoveForPlayer(int playerId, GameModel_core copy)
        {
            (_asked, AiThreadRunning) = ((playerId, copy), true);
            if (AnswersAtOnce)
                Answer();
        }

        public void Answer()
        {
            var move = ((Step)_asked.Copy.GetFirstExpected()!).Name;
            ((StepModel)_asked.Copy).Do(move, _asked.Player);
            // Cleared before the report, because the report may lead straight to the next request,
            // which sets the flag again.
            AiThreadRunning = false;
            invokeOnAIPlayerTurnCalculationReady(this, _asked.Player, move);
        }
    }

    /// <summary>
    /// Builds a provider whose room says whether this device is the master.
    /// </summary>
    static ISystemsProvider_core Room(bool isMaster)
    {
        var room = Fake.Of<IRoomSystem_core>((nameof(IRoomSystem_core.IsLocalPlayerMasterClient), () => isMaster));
        return Fake.Of<ISystemsProvider_core>((nameof(ISystemsProvider_core.RoomSystem), () => room));
    }

    readonly Calculator _calculator;
    readonly List<object> _moves = [];

    public AIHelperTests()
    {
        _calculator = new SceneObject("AI").Add<Calculator>();
        _calculator.OnAIPlayerTurnCalculationReady += (_, _, move) => _moves.Add(move);
    }

    public override void Dispose()
    {
        // Some tests make their model the current one, which is static and would outlive them.
        GameModelBase_core.CleanInstance();
        base.Dispose();
    }

    [Fact]
    public void Moves_are_calculated_ahead_and_handed_over_one_by_one()
    {
        var model = new StepModel(new Step("a", Computer), new Step("b", Computer), new Step("c", Human));
        _calculator.NotifyOnMadeMove(model);
        // The first answer finds "a", the second "b". Then it is the turn of the human, so the
        // calculation stops. The model still expects the three steps, since the work is done on
        // copies.
        _calculator.Answer();
        _calculator.Answer();
        Assert.False(_calculator.AiThreadRunning);
        Assert.Equal("a b c", model.Expected);
        // The same state again starts nothing new, as its moves are known already.
        _calculator.NotifyOnMadeMove(model);
        Assert.False(_calculator.AiThreadRunning);

        _calculator.RequestMoveInfoForPlayer(Computer);
        // A move found ahead is not handed over inside the request but in a later frame, one move
        // for a request.
        Assert.Empty(_moves);
        Frames(2);
        Assert.Equal(["a"], _moves);
        _calculator.RequestMoveInfoForPlayer(Computer);
        Frames(2);
        Assert.Equal(["a", "b"], _moves);
    }

    [Fact]
    public void Whoever_waits_gets_the_move_as_soon_as_it_is_found()
    {
        // No move has been notified here, so the helper has to find the model as the current one.
        new StepModel(new Step("a", Computer), new Step("b", Human)).SetThisInstanceAsCurrent();
        _calculator.RequestMoveInfoForPlayer(Computer);
        // A second request during the calculation must not lead to a second "a". This time the
        // move comes with the answer, without a frame.
        _calculator.RequestMoveInfoForPlayer(Computer);
        Assert.Empty(_moves);
        _calculator.Answer();
        Assert.Equal(["a"], _moves);
    }

    [Fact]
    public void A_long_row_of_quick_answers_is_no_trouble()
    {
        // Answers come inside the request, so a helper that asked for the next move from within
        // the last report would nest thousands of calls deep.
        const int Moves = 3000;
        _calculator.AnswersAtOnce = true;
        new StepModel([.. Enumerable.Range(0, Moves).Select(i => new Step($"{i}", Computer))]).SetThisInstanceAsCurrent();
        for (var i = 0; i < 3; i++)
            _calculator.RequestMoveInfoForPlayer(Computer);
        Frames(2);
        Assert.Equal(["0", "1", "2"], _moves);
    }

    [Theory]
    [InlineData(GameNetworkMode.Local, TutorialMode.Disabled, null, true)]
    [InlineData(GameNetworkMode.Local, TutorialMode.Enabled, null, false)]
    [InlineData(GameNetworkMode.Online, TutorialMode.Disabled, null, false)]
    [InlineData(GameNetworkMode.Online, TutorialMode.Disabled, false, false)]
    [InlineData(GameNetworkMode.Online, TutorialMode.Disabled, true, true)]
    public void Only_one_device_calculates_and_no_tutorial_does(
        GameNetworkMode network, TutorialMode tutorial, bool? isMaster, bool calculates)
    {
        // Null means that there is no provider. A local game calculates without one; an online
        // game needs a room in which this device is the master.
        _calculator.systemsProvider = isMaster is { } master ? Room(master) : null;
        var data = new NewGameData_core { GameNetworkMode = network, TutorialData = new() { TutorialMode = tutorial } };
        _calculator.NotifyOnMadeMove(new StepModel(data, new Step("a", Computer)));
        Assert.Equal(calculates, _calculator.AiThreadRunning);
    }

    [Fact]
    public void An_error_is_sent_once()
    {
        var sender = new AIHelperLogSender_core();
        var error = new InvalidOperationException("no way out");
        // Twenty threads log the same error together. Once it is sent, logging it again asks for
        // no new report, but a different error does.
        Parallel.For(0, 20, _ => sender.LogAIError(error));
        Assert.True(sender.ShouldAutologBeSent());
        sender.OnAutologSent();
        sender.LogAIError(error);
        Assert.False(sender.ShouldAutologBeSent());
        sender.LogAIError(new InvalidOperationException("another"));
        Assert.True(sender.ShouldAutologBeSent());
    }
}

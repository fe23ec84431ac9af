using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// Rolls the dice on the board. A throw is played ahead of time in a world of its own, until every die lies flat, and recorded; the roll
/// then shows the recording, with each die turned so that it ends on the value that the rules have drawn.
/// </summary>
public sealed class DiceViewRoller : Component
{
    const int MAX_SIMULATIONS_PER_FRAME = 75;
    const double LongestBakeOfAFrame = 0.004;
    const int MostAttempts = 1000, StepsOfAnAttempt = 250, NotAsleep = 9000;
    const int AttemptsForSpread = 20;
    const float Apart = 0.56f;
    const float LongestRoll = 1000 / 60f, LongestWaitForBake = 210 / 60f;

    readonly List<List<RecordStepData>> _recordedData = [];
    readonly List<PhysicDice> _dices = [];
    readonly Stopwatch _sinceWait = Stopwatch.StartNew();
    IReadOnlyList<Dice> _diceModels = [];
    Routine? _baking, _rolling;
    double _lastStep;
    int _recordFrameIndex, _simulationIterationCounter, _unsettled;
    bool _recordPlay, _isDuringBaking, _boundDuringBaking;

    /// <summary>Raised once for each roll, when it has been shown.</summary>
    public Action? OnRollAnimationFinish;

    /// <summary>Where the throws are tried out. It ends with the roller.</summary>
    public PhysicsWorld World { get; set; } = null!;

    /// <summary>Where the dice are thrown from, one place for each; their forward is the direction.</summary>
    public List<Transform> RollingPositions { get; } = [];

    /// <summary>Makes the object of a die for a shape.</summary>
    public Func<DieShape, SceneObject, PhysicDice> Template { get; set; } = null!;

    public bool IsRolling => _recordPlay;

    /// <summary>Sets the dice to roll next and prepares their throw.</summary>
    public void Initialize(IReadOnlyList<Dice> dices)
    {
        _diceModels = dices;
        BakeRoll(immediately: false);
    }

    /// <summary>Prepares the next throw, over several frames unless it is needed immediately.</summary>
    public void BakeRoll(bool immediately)
    {
        _baking?.Stop();
        _recordPlay = false;
        _isDuringBaking = true;
        _boundDuringBaking = false;
        _baking = Routines.Run(Bake(immediately), linkedTo: Owner);
    }

    /// <summary>Lets the known throw end on the values that the dice have now.</summary>
    public void BindModelValuesToAnimationResult()
    {
        _boundDuringBaking = _isDuringBaking;
        for (var i = 0; i < _dices.Count; i++)
            _dices[i].PrepareResultChange(_diceModels[i].Value);
    }

    public void RollWhenReady()
    {
        if (_isDuringBaking)
            _rolling = Run(WaitForBakeAndRoll());
        else
            Roll();
    }

    public void Roll()
    {
        _recordFrameIndex = 0;
        foreach (var dice in _dices)
            dice.SetVisualsVisibility(true);
        _recordPlay = true;
        _rolling = Run(WaitForEndOfAnimation());
    }

    /// <summary>Calls a roll off, also one that waits for its throw. Nobody is told of an end.</summary>
    public void StopRoll()
    {
        _rolling?.Stop();
        (_recordPlay, OnRollAnimationFinish) = (false, null);
        foreach (var dice in _dices)
            dice.SetVisualsVisibility(false);
    }

    public PhysicDice? GetDiceViewById(DiceId id) => _dices.Find(dice => dice.DiceModel.Id.Equals(id));

    protected override void OnFixedStep()
    {
        if (!_recordPlay)
            return;
        _lastStep = Time.Now;
        if (_recordFrameIndex < _recordedData.Count)
            _recordFrameIndex++;
        else
        {
            Show(_recordedData[^1], _recordedData[^1], 1);
            (_recordPlay, _recordFrameIndex) = (false, 0);
        }
    }

    /// <summary>Frames and steps have different lengths: between two steps the dice are on their way from one to the next.</summary>
    protected override void OnLateUpdate()
    {
        if (_recordPlay && _recordFrameIndex > 0)
            Show(_recordedData[Math.Max(0, _recordFrameIndex - 2)], _recordedData[_recordFrameIndex - 1],
                (float)(Time.Now - _lastStep) / Time.FixedDelta);
    }

    void Show(List<RecordStepData> before, List<RecordStepData> now, float share)
    {
        for (var i = 0; i < _dices.Count; i++)
            _dices[i].PlaySimulationStep(RecordStepData.Between(before[i], now[i], share));
    }

    protected override void OnDestroyed() => World.Dispose();

    IEnumerator Bake(bool immediately)
    {
        _simulationIterationCounter = 0;
        for (var attempt = 0; attempt < MostAttempts; attempt++)
        {
            yield return Attempt(immediately);
            if (_unsettled == 0 && (AreApart() || attempt >= AttemptsForSpread))
                break;
        }
        foreach (var dice in _dices)
        {
            dice.SetCurrentValueAsExpected();
            dice.ResetPhysics();
        }
        _isDuringBaking = false;
        // Values that were bound while the throw was still open hold for the throw that was found.
        if (_boundDuringBaking)
            BindModelValuesToAnimationResult();
    }

    IEnumerator Attempt(bool immediately)
    {
        RebuildDices();
        _recordedData.Clear();
        _recordFrameIndex = 0;
        foreach (var dice in _dices)
            dice.SetVisualsVisibility(false);
        foreach (var dice in _dices)
            dice.Roll();
        World.Step(Time.FixedDelta);

        _unsettled = NotAsleep;
        for (var step = 0; step < StepsOfAnAttempt; step++)
        {
            var enough = _simulationIterationCounter == MAX_SIMULATIONS_PER_FRAME || _sinceWait.Elapsed.TotalSeconds > LongestBakeOfAFrame;
            if (enough && !immediately)
            {
                _simulationIterationCounter = 0;
                yield return null;
                _sinceWait.Restart();
            }
            World.Step(Time.FixedDelta);
            _simulationIterationCounter++;
            _recordedData.Add([.. _dices.Select(dice => dice.GetSimulationStepData())]);
            if (_dices.TrueForAll(dice => dice.IsSleeping))
            {
                _unsettled = 0;
                break;
            }
        }
        _unsettled += _dices.Count(dice => !dice.Valid || !dice.IsOnTable);
    }

    /// <summary>Whether no die hides much of another one.</summary>
    bool AreApart()
    {
        for (var i = 0; i < _dices.Count; i++)
            for (var j = 0; j < i; j++)
                if (Vector3.Distance(_recordedData[^1][i].position, _recordedData[^1][j].position) < Apart)
                    return false;
        return true;
    }

    void RebuildDices()
    {
        foreach (var dice in _dices)
            dice.Owner.DestroyNow();
        _dices.Clear();
        for (var i = 0; i < _diceModels.Count; i++)
        {
            var from = RollingPositions[i];
            var dice = Template(DieShape.For(_diceModels[i].MaxValue), from.Parent?.Owner ?? Owner);
            (dice.Transform.Position, dice.Transform.Rotation) = (from.Position, from.Rotation);
            dice.Initialize(_diceModels[i]);
            _dices.Add(dice);
        }
    }

    IEnumerator WaitForBakeAndRoll()
    {
        // However fast the game goes, a throw takes as long to prepare.
        for (var end = Time.RealNow + LongestWaitForBake; _isDuringBaking && Time.RealNow < end;)
            yield return null;
        if (_isDuringBaking)
            FinishBake();
        Roll();
    }

    /// <summary>When the machine is too busy to prepare a throw in time, one long frame is better than dice that stop in the air.</summary>
    void FinishBake()
    {
        var bound = _boundDuringBaking;
        BakeRoll(immediately: true);
        if (bound)
            BindModelValuesToAnimationResult();
    }

    IEnumerator WaitForEndOfAnimation()
    {
        var end = Time.Now + LongestRoll;
        while ((_recordPlay || _isDuringBaking) && Time.Now < end)
            yield return null;
        if (Time.Now >= end)
            DebugLogger_core.LogError("DiceViewRoller: _waitForEndOfAnimation watchdog triggered");
        OnRollAnimationFinish?.Invoke();
    }
}

using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

/// <summary>The smallest game: steps that run whatever the test wrote into them, and one number that they may change.</summary>
class StepModel : GameModel_core
{
    public const int Player = 0;

    public int Value;
    public Func<List<ExpectedActionData_core>, Boolean_core> UpdateExpected = _ => Boolean_core.False;
    public readonly List<string> Performed = [];

    public StepModel(params ExpectedActionData_core[] steps) : this(new NewGameData_core(), steps) { }

    public StepModel(NewGameData_core data, params ExpectedActionData_core[] steps) : base(data)
    {
        InitPlayers();
        Timeline.AddListOfEAD(steps);
    }

    StepModel(StepModel source) : base(source) { }

    public override GameModelBase_core GetCopy() => new StepModel(this);

    public string Expected => string.Join(" ", Timeline.ExpectedActions.Select(element => Name(element.EAD)));
    public string Done => string.Join(" ", Timeline.DoneActions.Select(element => Name(element.EAD)));

    public ActionStatus_core Do(string name = "", int owner = Player) => PerformAction(new StepPAD(owner, name));

    public void Change(int amount)
    {
        Timeline.AddRADToCurrentAction(new ValueChangedRAD(Value));
        Value += amount;
    }

    protected override void InitPlayers() =>
        Players = new(Enumerable.Range(0, 3).Select(id => (Player_core)new TestPlayer(id)).ToArray());

    protected override void initTimeline() => Timeline = new(alwaysAddCopyOfEad: false);

    protected override void initActionSystems()
    {
        base.initActionSystems();
        actionSystems.AddActionsSystems(new StepEADSystem(this), new StepPADSystem(this));
        actionSystems.AddResultSystem(new ValueChangedRADSystem(this));
    }

    static string Name(ExpectedActionData_core? expected) => expected is Step step ? step.Name : expected?.GetType().Name ?? "";
}

class TestPlayer : Player_core
{
    public TestPlayer(int id) : base(id, id == 0 ? PlayerType.Human : PlayerType.AIEasy, $"Player {id}") { }
    TestPlayer(TestPlayer source) : base(source) { }
    public override Player_core GetCopy() => new TestPlayer(this);
}

class Step(string name, int owner = StepModel.Player, AutomationType_core automation = AutomationType_core.Never) : ExpectedActionData_core(
    owner, SkipStateType_core.CanBeSkipped, UndoStateType_core.CanBeUndo, IsExpectedVirtual_core.False, automation)
{
    public readonly string Name = name;

    public Action<StepModel>? Effect { get; init; }
    public ActionStatus_core Answer { get; init; } = ActionStatus_core.Ok;
    public ActionStatus_core UndoAnswer { get; init; } = ActionStatus_core.Ok;
    public UndoStateType_core Undo { init => CanBeUndo = value; }
    public SkipStateType_core Skip { init => CanBeSkipped = value; }
    public bool Virtual { init => IsVirtual = value ? IsExpectedVirtual_core.True : IsExpectedVirtual_core.False; }

    public Step With(params Component_core[] components)
    {
        AddComponents([.. components]);
        return this;
    }
}

class StepPAD(int owner, string name = "") : PerformedActionData_core(owner)
{
    public readonly string Name = name;
}

class ValueChangedRAD(int previous) : ResultActionData_core
{
    public readonly int Previous = previous;
}

class StepEADSystem(StepModel model) : ExpectedActionsSystem_core(model)
{
    public override Boolean_core UpdateExpectedActionsList(List<ExpectedActionData_core> expectedActions) =>
        model.UpdateExpected(expectedActions);
}

class StepPADSystem(StepModel model) : PerformedActionsSystem_core(typeof(Step), typeof(StepPAD), model)
{
    Step Current => (Step)model.Timeline.CurrentAction!.EAD!;

    public override ActionStatus_core IsActionLegal(PerformedActionData_core action) =>
        ((StepPAD)action).Name == "illegal" ? ActionStatus_core.InvalidEnumValue : ActionStatus_core.Ok;

    public override ActionStatus_core PerformAction(PerformedActionData_core action)
    {
        model.Performed.Add(((StepPAD)action).Name);
        Current.Effect?.Invoke(model);
        return Current.Answer;
    }

    public override ActionStatus_core UndoPerformAction(PerformedActionData_core action) => Current.UndoAnswer;

    public override ActionStatus_core CanActionBeUndo(PerformedActionData_core action) =>
        ((StepPAD)action).Name == "final" ? ActionStatus_core.UnknownError : ActionStatus_core.Ok;

    public override PerformedActionData_core? GetAutomaticAction(ExpectedActionData_core expected) =>
        base.GetAutomaticAction(expected) ?? new StepPAD(expected.OwnerPlayerId, ((Step)expected).Name);
}

class ValueChangedRADSystem(StepModel model) : ResultActionsSystem_core(typeof(ValueChangedRAD), model)
{
    public override ActionStatus_core UndoResult(ResultActionData_core result)
    {
        model.Value = ((ValueChangedRAD)result).Previous;
        return ActionStatus_core.Ok;
    }
}

class Condition(bool isFulfilled) : ConditionComponent_core
{
    public bool IsFulfilled = isFulfilled;
    public override bool IsConditionFulfilled(GameModel_core model) => IsFulfilled;
}

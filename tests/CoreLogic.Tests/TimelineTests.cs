using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class TimelineTests
{
    readonly Timeline_core _timeline = new(alwaysAddCopyOfEad: false);

    [Fact]
    public void Actions_are_inserted_where_they_are_asked_for()
    {
        _timeline.AddEAD(new Step("x"));
        _timeline.AddListOfEAD([new Step("a"), new Step("b"), new Step("c")]);
        Assert.Equal("a4 b3 c2 x1", Expected);

        _timeline.InsertEADAfterTimelineElementOfId(new Step("d"), 3);
        _timeline.InsertListOfEADAfterTimelineElementOfId([new Step("e"), new Step("f")], 99);
        Assert.True(_timeline.AddEADAfterFirstOccurenceOfExpectedAction<Step>(new Other("g")));
        Assert.True(_timeline.AddEADBeforeFirstOccurenceOfExpectedAction<Other>(new Step("h")));
        Assert.False(_timeline.AddEADBeforeFirstOccurenceOfExpectedAction<TutorialDummyEAD_core>(new Step("i")));
        Assert.Equal("a4 h9 g8 e6 f7 b3 d5 c2 x1", Expected);
    }

    [Fact]
    public void An_unknown_element_in_an_empty_timeline_means_the_first_place()
    {
        _timeline.InsertEADAfterTimelineElementOfId(new Step("a"), 99);
        Assert.Equal("a1", Expected);
    }

    [Fact]
    public void Ids_of_undone_insertions_are_used_again()
    {
        _timeline.AddEAD(new Step("a"));
        _timeline.AddEAD(new Step("b"));
        Assert.Equal(ActionStatus_core.Ok, _timeline.UndoAddEAD(2));
        Assert.Equal(ActionStatus_core.Unknown, _timeline.UndoAddEAD(2));
        _timeline.AddEAD(new Step("c"));
        _timeline.AddEAD(new Step("d"));
        Assert.Equal("d3 c2 a1", Expected);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Actions_are_stored_as_they_are_or_as_copies(bool alwaysCopy)
    {
        var timeline = new Timeline_core(alwaysCopy);
        var step = new Step("a", automation: AutomationType_core.StaticAutomatic);
        timeline.AddEAD(step);
        Assert.Equal(!alwaysCopy, ReferenceEquals(step, timeline.GetFirstExpected()));
        Assert.Equal(step.AutomationType, timeline.GetFirstExpected()!.AutomationType);
    }

    [Fact]
    public void Only_insertions_of_a_performance_are_recorded()
    {
        _timeline.AddEAD(new Step("a"));
        Assert.Equal(ActionStatus_core.NoCurrentActionOnTimeline, _timeline.AddRADToCurrentAction(new ValueChangedRAD(0)));
        _timeline.MoveExpectedActionToCurrent(new StepPAD(0));
        _timeline.AddEAD(new Other("b"));
        var inserted = Assert.IsType<ActionInsertedToTimelineRAD_core>(Assert.Single(_timeline.CurrentAction!.Results));
        Assert.Equal((2, typeof(Other)), (inserted.ElementId, inserted.ExpectedType));
    }

    [Fact]
    public void A_performance_without_an_element_is_refused()
    {
        _timeline.AddEAD(new Step("a"));
        Assert.Equal(ActionStatus_core.NoCurrentActionOnTimeline, _timeline.MoveExpectedActionToCurrent(new StepPAD(owner: 5)));
        Assert.Equal("a1", Expected);
        Assert.Null(_timeline.CurrentAction);
    }

    [Fact]
    public void Queries_by_type_stop_where_they_should()
    {
        // Oldest first; the number is the owner.
        Done(new Step("a", 0), new Other("b", 1), new Step("c", 1), new Step("d", 0));
        Done(new Other("e", 0), new Step("f", 0), new Step("g", 0));
        _timeline.AddListOfEAD([new Step("h", 0), new Step("i", 1), new Other("j", 0), new Step("k", 0)]);

        Assert.Equal("h j k", Names(_timeline.GetExpectedTimelineElementOfExpectedType<Step>(0)));
        Assert.Equal("h i j", Names(_timeline.GetExpectedTimelineElementOfExpectedTypeUntilU<Step, Other>(-1)));
        Assert.Equal(1, _timeline.GetIndexOfFistEADOfType<Step>(1));
        Assert.Equal(-1, _timeline.GetIndexOfFistEADOfType<Other>(1));

        Assert.Equal("e b", Names(_timeline.GetDoneTimelineElementOfExpectedType<Other>(-1)));
        Assert.Equal("g f e d", Names(_timeline.GetDoneTimelineElementOfExpectedTypeUntilOtherAction<Step>(0)));
        Assert.Equal("g f e d c", Names(_timeline.GetAllDoneActionsUntilTIncludingT<StepPAD>(1)));
        Assert.Equal("g f e d", Names(_timeline.GetGetDoneActionOfTypeExpectedTypeTUntilU<StepPAD, StepPAD>(0)));
        Assert.Equal("g f e", Names(_timeline.GetGetDoneTimelineElementOfTypeExpectedTypeTUntilU<Step, Other>(0)));
        Assert.Equal("g f e d", Names(_timeline.GetGetDoneTimelineElementOfTypeExpectedTypeTUntilU<Step, TutorialDummyEAD_core>(0)));

        Assert.Equal("e", Name(_timeline.GetLastDoneTimelineElementWithEADOfTypeTBeforeTypeG<Other, TutorialDummyEAD_core>()));
        Assert.Null(_timeline.GetLastDoneTimelineElementWithEADOfTypeTBeforeTypeG<Other, Step>());
        Assert.Equal("c", Name(_timeline.GetLastDoneOfType<StepPAD>(1)));
        Assert.Equal("g", Name(_timeline.GetLastDoneOfType<StepPAD>(-1)));
        Assert.Null(_timeline.GetLastDoneOfTypeForPlayer<StepPAD>(-1));
        Assert.Null(_timeline.GetLastDoneOfType<PerformedActionData_core>(0));
        Assert.Equal("g", Name(_timeline.GetLastDoneActionWithCertainPAD(new StepPAD(3))));
        Assert.Equal(4 + 1, _timeline.GetSoroundingActionsOfTypeCount<Step>(0));

        Assert.Equal("d", Name(_timeline.GetLastDoneTimelineElement(0, 3)));
        Assert.Equal("c", Name(_timeline.GetLastDoneTimelineElement(1, 0)));
        Assert.Null(_timeline.GetLastDoneTimelineElement(1, 2));
        Assert.Null(_timeline.GetLastDoneTimelineElement(0, 7));
        Assert.Null(_timeline.GetLastDoneTimelineElement(0, -1));
    }

    [Fact]
    public void Other_players_end_a_search_in_series_but_not_in_parallel()
    {
        Done(new Step("a", 0), new Step("b", 1), new Step("c", 0));
        Assert.Equal("c", Names(_timeline.GetGetDoneTimelineElementOfTypeExpectedTypeTUntilU<Step, Other>(0)));
        Done(new ChangeCurrentTurnTypeEAD_core(9999, TurnType_core.InSeries));
        Assert.Equal("c a", Names(_timeline.GetGetDoneTimelineElementOfTypeExpectedTypeTUntilU<Step, Other>(0)));
    }

    string Expected => string.Join(" ", _timeline.ExpectedActions.Select(element => Name(element) + element.Id));

    void Done(params ExpectedActionData_core[] expected)
    {
        foreach (var action in expected)
        {
            _timeline.AddEAD(action);
            _timeline.MoveExpectedActionToCurrent(new StepPAD(action.OwnerPlayerId));
            _timeline.MoveCurrentActionToDone();
        }
    }

    static string Names(List<TimelineElement_core> elements) => string.Join(" ", elements.Select(Name));

    static string? Name(TimelineElement_core? element) => (element?.EAD as Step)?.Name;

    class Other(string name, int owner = 0) : Step(name, owner);
}

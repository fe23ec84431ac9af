/*
 * Guards the copying and look-up rules of MovraList_core and of the components that a Step
 * carries. The tests build small lists, copy them and then compare either values or references,
 * because a shallow copy can hold equal values and still share its elements. The later tests put
 * components on a Step with With and read them back by type.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Tests;

public class ModelListTests
{
    [Fact]
    public void Elements_that_can_copy_themselves_are_copied()
    {
        // The null between the two components must survive the copy in its place.
        Component_core?[] components = [new AutomationTypeComponent_core(AutomationType_core.Never), null, new CancelledTag_Core()];
        var list = new MovraList_core<Component_core?>(components);

        var copy = list.GetCopy();
        ((AutomationTypeComponent_core)copy[0]!).AutomationType = AutomationType_core.StaticAutomatic;

        Assert.Equal(AutomationType_core.Never, ((AutomationTypeComponent_core)list[0]!).AutomationType);
        Assert.Null(copy[1]);
        Assert.IsType<CancelledTag_Core>(copy[2]);
        // ToList hands out the list's own elements, while GetDeepCopyAsList makes new ones.
        Assert.Same(list[2], list.ToList()[2]);
        Assert.NotSame(list[2], list.GetDeepCopyAsList()[2]);
    }

    [Fact]
    public void Values_are_copied_as_they_are()
    {
        var list = new MovraList_core<int>(new[] { 3, 1, 3 });
        // The comparison runs inside During, so the empty result also proves that copying plain
        // values writes nothing to the developer log.
        Assert.Empty(DeveloperLog.During(() => Assert.Equal([3, 1, 3], list.GetCopy())));
        Assert.Equal((0, -1, 2), (list.IndexOf(3), list.IndexOf(7), list.CountWithPredicate(value => value > 1)));
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(0, 0)]
    [InlineData(-2, 0)]
    public void A_list_can_begin_with_default_elements(int maxValues, int count) =>
        Assert.Equal(new string?[count], new MovraList_core<string?>(maxValues));

    [Fact]
    public void A_copied_choice_does_not_share_the_chosen_action()
    {
        var choice = new Step("choice").With(new ConcreteExpected_core(new Step("concrete")));
        var copy = choice.GetCopy();
        Assert.NotSame(
            choice.GetFirstComponentOfType<ConcreteExpected_core>()!.Expected,
            copy.GetFirstComponentOfType<ConcreteExpected_core>()!.Expected);
    }

    [Fact]
    public void Only_one_look_up_asks_for_the_exact_class()
    {
        var step = new Step("a").With(new Condition(true), new CancelledTag_Core(), new CancelledTag_Core());
        // HasComponentOfType wants the exact class and so misses the Condition, which
        // GetFirstComponentOfType accepts as a ConditionComponent_core.
        Assert.False(step.HasComponentOfType<ConditionComponent_core>());
        Assert.NotNull(step.GetFirstComponentOfType<ConditionComponent_core>());

        step.RemoveComponent(step.GetFirstComponentOfType<CancelledTag_Core>());
        // Removal goes by reference: this new tag is not on the step, so of two tags one is left.
        step.RemoveComponent(new CancelledTag_Core());
        Assert.Equal(1, step.GetCompomentsCount<CancelledTag_Core>());
    }
}

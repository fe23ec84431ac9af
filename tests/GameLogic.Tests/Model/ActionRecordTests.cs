/*
 * Guards the action and result records of the game assembly through reflection. All builds one
 * instance of each subclass with arguments from Sample; one test then compares the skippable,
 * automatic and virtual actions with fixed lists, and the other checks that GetCopy yields an
 * equal but separate record. A new record class is therefore picked up without being registered
 * here, and may need its name or the count updated.
 */
using System.Collections;
using System.Reflection;

namespace Movra.Tests;

public class ActionRecordTests
{
    /// <summary>
    /// Both lists must stay in alphabetical order, because Names sorts what it is compared with.
    /// </summary>
    static readonly string[] Skippable = ["BolsterEAD", "CheckMapEAD", "ScoutAheadEAD", "SelectDurodadodiToSealEAD"];

    static readonly string[] Automatic =
    [
        "EndRoundEAD", "SetupMapDeckEAD", "StartCampPhaseEAD", "StartRoundEAD", "StartWatchPhaseEAD", "TriggerCampPhaseEAD",
        "TriggerWatchPhaseEAD", "VanquishEAD",
    ];

    [Fact]
    public void Only_some_expected_actions_can_be_skipped_or_happen_by_themselves()
    {
        var expected = All<GameEAD>();

        // The count changes with each added or removed GameEAD subclass, which prompts a decision
        // about the lists as well.
        Assert.Equal(48, expected.Count);
        Assert.Equal(Skippable, Names(expected.Where(action => action.CanBeSkipped == SkipStateType_core.CanBeSkipped)));
        Assert.Equal(Automatic, Names(expected.Where(action => action.AutomationType == AutomationType_core.StaticAutomatic)));
        Assert.DoesNotContain(expected, action => action.AutomationType == AutomationType_core.Invalid);
        Assert.Equal(["VirtualCampPhaseEAD", "VirtualWatchPhaseEAD"],
            Names(expected.Where(action => action.IsVirtual == IsExpectedVirtual_core.True)));
    }

    [Fact]
    public void Every_record_copies_all_it_holds()
    {
        foreach (var action in All<GameEAD>())
            AssertCopied(action, action.GetCopy());
        foreach (var action in All<GamePAD>())
            AssertCopied(action, action.GetCopy());
        foreach (var result in All<ResultActionData_core>())
            AssertCopied(result, result.GetCopy());
    }

    /// <summary>
    /// Equal values alone would also pass for a shallow copy, so components are compared by
    /// reference: none may be shared between the two records.
    /// </summary>
    static void AssertCopied(Entity_core original, Entity_core copy)
    {
        Assert.NotSame(original, copy);
        Assert.Equal(original.GetType(), copy.GetType());
        Assert.Equal(Values(original), Values(copy));
        foreach (var component in original.Components)
            Assert.DoesNotContain(copy.Components, other => ReferenceEquals(component, other));
    }

    /// <summary>
    /// Components is left out here because AssertCopied examines it separately, by identity.
    /// </summary>
    static List<object?> Values(Entity_core record) =>
    [
        .. record.GetType().GetFields().Select(field => field.GetValue(record)),
        .. record.GetType().GetProperties().Where(property => property.Name != "Components").Select(property => property.GetValue(record)),
    ];

    static IEnumerable<string> Names(IEnumerable<GameEAD> actions) => actions.Select(action => action.GetType().Name).Order();

    /// <summary>One of every class, each with other values.</summary>
    static List<T> All<T>() => typeof(GameModel).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)))
        .Select(type => type.GetConstructors().Single())
        .Select(constructor => (T)constructor.Invoke([.. constructor.GetParameters().Select(Sample)])).ToList();

    /// <summary>
    /// Numbers and ids depend on the position, so two int parameters get 3 and 4 and a copy that
    /// swaps them is noticed. Booleans and enums get a value other than their default, which
    /// exposes a forgotten one. Interfaces become an empty List of their type argument. Any other
    /// type must be a collection that can be created without arguments, so a new kind of parameter
    /// needs its own branch.
    /// </summary>
    static object? Sample(ParameterInfo parameter, int position)
    {
        var type = parameter.ParameterType;
        return type == typeof(int) ? position + 3
            : type == typeof(bool) ? true
            : type.IsEnum ? Enum.ToObject(type, 1)
            : type == typeof(AdventurerId) ? new AdventurerId(position + 1)
            : type == typeof(DiceId) ? new DiceId(new(position + 1), 2)
            : type == typeof(AbilityCardId) ? new AbilityCardId(new(position + 1), 4)
            : type == typeof(AdversityCardId) ? new AdversityCardId(position + 20)
            : type == typeof(LocationCardId) ? new LocationCardId(position + 7)
            : type.IsInterface ? Activator.CreateInstance(typeof(List<>).MakeGenericType(type.GetGenericArguments()))
            : Assert.IsAssignableFrom<IEnumerable>(Activator.CreateInstance(type));
    }
}

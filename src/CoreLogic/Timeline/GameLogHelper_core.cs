/*
 * Turns timeline elements into readable text by reflection, so new action classes need no logging
 * code of their own. The two Log methods choose the elements and write one message each. Describe
 * puts the class name before the values, and GetElementValueDescription and DescribeField then
 * call each other to go down through nested objects. The depth falls by one at each nested object
 * or list item until it reaches zero.
 */
using System.Collections;
using System.Reflection;
using System.Text;

namespace Movra.Logic.ObjectCore;

/// <summary>Writes the timeline to the developer log, every record with the values of its fields.</summary>
public class GameLogHelper_core(GameModel_core gameModel)
{
    const int MaxDepth = 5;

    public virtual void LogExpected(bool ignoreLists)
    {
        var text = new StringBuilder("Expected:");
        foreach (var element in gameModel.Timeline.ExpectedActions)
            text.AppendLine().Append(Describe(element.EAD!, ignoreLists, MaxDepth)).Append($" PlayerID: {element.EAD!.OwnerPlayerId}");
        DebugLogger_core.LogInfo(text.ToString());
    }

    /// <summary>Logs the newest done elements, all of them for -1.</summary>
    public virtual void LogLastDone(int howMany, bool includeResults, bool ignoreLists)
    {
        if (gameModel.Timeline.DoneActions is not { } done)
            return;
        var text = new StringBuilder("Done actions: ").AppendLine();
        // With 10 done elements, 3 starts at index 7, while 20 is clamped to index 0 and logs all
        // 10.
        for (var i = howMany == -1 ? 0 : Math.Max(0, done.Count - howMany); i < done.Count; i++)
            text.AppendLine(GetTimelineElementDescription(done[i], includeResults, ignoreLists, MaxDepth));
        DebugLogger_core.LogInfo(text.ToString());
    }

    public virtual string GetTimelineElementDescription(
        TimelineElement_core timelineElement, bool includeResults, bool ignoreLists, int maxReccusionValue)
    {
        var text = new StringBuilder();
        if (timelineElement.EAD is { } expected)
            text.Append("Expected: ").Append(Describe(expected, ignoreLists, maxReccusionValue));
        // An element moved to done by MoveExpectedActionsToDone was never performed, so this half
        // can be missing.
        if (timelineElement.PAD is { } performed)
            text.AppendLine().Append("Performed: ").Append(Describe(performed, ignoreLists, maxReccusionValue));
        if (includeResults)
            foreach (var result in timelineElement.Results)
                text.AppendLine().Append(" - ").Append(Describe(result, ignoreLists, maxReccusionValue));
        return text.ToString();
    }

    public virtual string GetElementValueDescription(object element, bool ignoreLists, int maxReccusionValue)
    {
        if (element is string text)
            return text;
        if (element is Type type)
            return type.FullName ?? "ERROR: Full_name not found";
        // No visited objects are remembered, so the depth limit is what ends the recursion when
        // objects refer to each other. From a depth of 5, five levels are expanded, and an object
        // on the sixth is shown by its ToString.
        if (element is ValueType || maxReccusionValue <= 0)
            return element.ToString() ?? "";
        var fields = FieldsOf(element.GetType())
            .Select(field => $"{NameOf(field)}: {DescribeField(field, element, ignoreLists, maxReccusionValue)}");
        return $"{{{string.Join(", ", fields)}}}";
    }

    /// <summary>Also those of the base classes, which hide theirs.</summary>
    static IEnumerable<FieldInfo> FieldsOf(Type? type) => type == null ? [] :
        type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Concat(FieldsOf(type.BaseType));

    string Describe(object record, bool ignoreLists, int depth) =>
        record.GetType().FullName + GetElementValueDescription(record, ignoreLists, depth);

    /// <summary>
    /// The string case must stand before the list cases, because a string is also an IEnumerable
    /// and would be split into characters. With ignoreLists a list shows just the declared type of
    /// its field.
    /// </summary>
    string DescribeField(FieldInfo field, object owner, bool ignoreLists, int depth) => field.GetValue(owner) switch
    {
        null => "NULL",
        string text => text,
        IEnumerable when ignoreLists => field.FieldType.Name,
        IEnumerable items =>
            $"{{{string.Join(", ", items.Cast<object>().Select(item => GetElementValueDescription(item, false, depth - 1)))}}}",
        var value => GetElementValueDescription(value, ignoreLists, depth - 1),
    };

    /// <summary>A field that stores a property goes by the property's name, any other by its type and name.</summary>
    static string NameOf(FieldInfo field)
    {
        // The text is the field's type and name, such as "Int32 <ElementId>k__BackingField", from
        // which the part between the brackets, "ElementId", is cut. For "Int32 lastUsedId" IndexOf
        // gives -1, start becomes 0 and the whole text is returned.
        var text = field.ToString()!;
        int start = text.IndexOf('<') + 1, end = text.LastIndexOf('>');
        return start > 0 && end > start ? text[start..end] : text;
    }
}

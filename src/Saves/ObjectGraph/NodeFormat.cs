using System.Collections;
using System.Collections.Concurrent;
using System.Collections.ObjectModel;
using System.Runtime.CompilerServices;

namespace Movra.Saves.ObjectGraph;

/// <summary>How the objects of one class stand in a stream, each as a node of its own.</summary>
abstract class NodeFormat(Type type)
{
    static readonly ConcurrentDictionary<Type, NodeFormat?> All = new();

    /// <summary>The format for an object's class, or the plain list's for the many kinds of collections that a list can stand for.</summary>
    public static NodeFormat Of<T>(T value) where T : class
    {
        var type = value.GetType();
        return For(type) ?? (ElementTypeOf(type) is { } element && typeof(List<>).MakeGenericType(element) is var list
                && list.IsAssignableTo(typeof(T)) ? For(list) : null)
            ?? throw new NotSupportedException($"A {type} can't be saved.");
    }

    /// <summary>Null when objects of the type are never made from a stream.</summary>
    public static NodeFormat? For(Type type) => All.GetOrAdd(type, Create);

    public void Write(GraphWriter writer, EntryName name, int id, object value)
    {
        writer.StartNode(Entry.ReferenceNode, name, type);
        writer.Value(id);
        writer.Enter();
        WriteContent(writer, value);
        writer.Leave();
        writer.Mark(Entry.EndOfNode);
    }

    public object Read(GraphReader reader)
    {
        reader.Enter();
        var value = ReadContent(reader);
        reader.Leave();
        return value;
    }

    protected abstract void WriteContent(GraphWriter writer, object value);

    /// <summary>Makes the object, has the reader remember it, and reads up to the end of its node.</summary>
    protected abstract object ReadContent(GraphReader reader);

    static NodeFormat? Create(Type type)
    {
        if (type.IsAbstract || type.IsValueType || type.ContainsGenericParameters || !SavedTypes.Contains(type))
            return null;
        if (type.IsArray)
        {
            var element = type.GetElementType()!;
            return Make(ValueFormat.IsNumber(element) ? typeof(NumberArrayNode<>) : typeof(ArrayNode<>), element);
        }
        if (type.IsSubclassOf(typeof(Delegate)))
            return Make(typeof(DelegateNode<>), type);
        if (SavedTypes.IsModel(type))
            return IsListOfTheLibrary(type) ? null : new ObjectNode(type);
        if (!type.IsGenericType)
            return null;

        var definition = type.GetGenericTypeDefinition();
        var arguments = type.GetGenericArguments();
        return definition == typeof(List<>) ? Make(typeof(ListNode<>), arguments)
            : definition == typeof(HashSet<>) ? Make(typeof(SetNode<>), arguments)
            : definition == typeof(ReadOnlyCollection<>) ? Make(typeof(ReadOnlyNode<>), arguments)
            : definition == typeof(Dictionary<,>) ? Make(typeof(DictionaryNode<,>), arguments)
            : null;
    }

    static NodeFormat Make(Type format, params Type[] arguments) =>
        (NodeFormat)Activator.CreateInstance(format.MakeGenericType(arguments))!;

    /// <summary>A class derived from one of its lists, whose elements are no members that could be saved.</summary>
    static bool IsListOfTheLibrary(Type type) =>
        SavedTypes.IsModel(type) ? IsListOfTheLibrary(type.BaseType!) : type.IsAssignableTo(typeof(IEnumerable));

    static Type? ElementTypeOf(Type type) => type.GetInterfaces()
        .FirstOrDefault(face => face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IReadOnlyCollection<>))
        ?.GetGenericArguments()[0];
}

/// <summary>An object of the model: its members by name.</summary>
sealed class ObjectNode(Type type) : NodeFormat(type)
{
    readonly Type _type = type;
    readonly SavedMembers _members = SavedMembers.Of(type);

    protected override void WriteContent(GraphWriter writer, object value) => _members.Write(writer, value);

    protected override object ReadContent(GraphReader reader)
    {
        var value = RuntimeHelpers.GetUninitializedObject(_type);
        reader.Remember(value);
        _members.Read(reader, value);
        return value;
    }
}

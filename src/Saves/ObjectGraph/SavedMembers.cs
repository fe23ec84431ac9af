using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using Movra.Platform;

namespace Movra.Saves.ObjectGraph;

/// <summary>What a class saves, in order: its base's members first, then its own properties, then its own fields.</summary>
/// <remarks>
/// Saved are public fields and whatever bears <see cref="SavedAttribute"/>; a property needs a getter and a setter too.
/// A name that a base class has taken is saved as "Class+Name".
/// A stream has to hold every member, under its name or a <see cref="FormerNameAttribute"/>, unless the member says what it
/// is otherwise: see <see cref="IfMissingAttribute"/>.
/// </remarks>
sealed class SavedMembers
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, SavedMembers> All = new();

    readonly SavedMember[] _members;
    readonly Dictionary<string, int> _byName;

    SavedMembers(Type type)
    {
        SavedMember[] inherited = type.BaseType is { } parent && parent != typeof(object) && parent != typeof(ValueType)
            ? Of(parent)._members
            : [];
        var taken = inherited.Select(member => member.Name).ToHashSet();
        _members = [.. inherited, .. OwnMembers(type).Select(member => SavedMember.Create(member, NameFor(member)))];
        _byName = _members.Index()
            .SelectMany(entry => entry.Item.Names, (entry, name) => (Name: name, entry.Index))
            .ToDictionary(entry => entry.Name, entry => entry.Index);

        string NameFor(MemberInfo member) => taken.Contains(member.Name) ? $"{type.Name}+{member.Name}" : member.Name;
    }

    public static SavedMembers Of(Type type) => All.GetOrAdd(type, type => new SavedMembers(type));

    public void Write(GraphWriter writer, object owner)
    {
        foreach (var member in _members)
            member.Write(writer, owner);
    }

    /// <summary>Reads up to the end of the owner's node. Entries that match no member are skipped.</summary>
    public void Read(GraphReader reader, object owner)
    {
        Span<bool> found = stackalloc bool[_members.Length];
        var expected = 0;
        for (var entry = reader.NextEntry(out var named); entry != Entry.EndOfNode; entry = reader.NextEntry(out named))
        {
            if (!named || FindNext(reader, expected) is not (>= 0 and var index))
            {
                reader.Skip(entry);
                continue;
            }
            _members[index].Read(reader, entry, owner);
            found[index] = true;
            expected = index + 1;
        }
        for (var i = 0; i < found.Length; i++)
            if (!found[i])
                _members[i].SetMissing(owner);
    }

    /// <summary>The member whose name comes next, or -1. Written by the same version, members come in order.</summary>
    int FindNext(GraphReader reader, int expected)
    {
        if (expected < _members.Length && reader.TryName(_members[expected].EntryName))
            return expected;
        return _byName.GetValueOrDefault(reader.Text(), -1);
    }

    static IEnumerable<MemberInfo> OwnMembers(Type type) =>
    [
        .. type.GetProperties(Declared).Where(IsSaved).OrderBy(property => property.MetadataToken),
        .. type.GetFields(Declared).Where(IsSaved).OrderBy(field => field.MetadataToken),
    ];

    static bool IsSaved(PropertyInfo property) =>
        property.IsDefined(typeof(SavedAttribute), inherit: false) && property is { CanRead: true, CanWrite: true };

    static bool IsSaved(FieldInfo field) =>
        field.IsDefined(typeof(SavedAttribute)) || (field.IsPublic && !field.IsDefined(typeof(NotSavedAttribute)));
}

abstract class SavedMember(MemberInfo member, string name)
{
    static readonly NullabilityInfoContext Nullability = new();

    public string Name => name;

    public IEnumerable<string> Names => [name, .. member.GetCustomAttributes<FormerNameAttribute>().Select(former => former.Name)];

    public EntryName EntryName { get; } = new(name);

    public abstract void Write(GraphWriter writer, object owner);

    public abstract void Read(GraphReader reader, Entry entry, object owner);

    /// <summary>Gives the member the value that it names for streams without it.</summary>
    public abstract void SetMissing(object owner);

    public static SavedMember Create(MemberInfo member, string name)
    {
        var (type, nullability) = member switch
        {
            FieldInfo field => (field.FieldType, NullabilityOf(() => Nullability.Create(field))),
            PropertyInfo property => (property.PropertyType, NullabilityOf(() => Nullability.Create(property))),
            _ => throw new ArgumentException(member.ToString()),
        };
        var canBeNull = type.IsValueType || nullability != NullabilityState.NotNull;
        return (SavedMember)Activator.CreateInstance(typeof(SavedMember<>).MakeGenericType(type), member, name, canBeNull)!;
    }

    static NullabilityState NullabilityOf(Func<NullabilityInfo> read)
    {
        lock (Nullability)
            return read().ReadState;
    }
}

sealed class SavedMember<T>(MemberInfo member, string name, bool canBeNull) : SavedMember(member, name)
{
    readonly IfMissingAttribute? _ifMissing = member.GetCustomAttribute<IfMissingAttribute>();
    readonly ValueFormat<T> _format = ValueFormat<T>.Instance;
    readonly Func<object, T> _get = Accessors.Getter<T>(member);
    readonly Action<object, T> _set = Accessors.Setter<T>(member);

    public override void Write(GraphWriter writer, object owner)
    {
        var start = writer.Written.Length;
        _format.Write(writer, EntryName, _get(owner));
        // Whoever reads it would take it for damage.
        if (!canBeNull && writer.Written[start] == (byte)Entry.Null)
            throw new NotSupportedException($"A {owner.GetType()} can't be saved: its {Name} may not be null, and would be.");
    }

    public override void Read(GraphReader reader, Entry entry, object owner)
    {
        var value = _format.Read(reader, entry);
        _set(owner, value is null && !canBeNull ? throw GraphReader.Damaged() : value);
    }

    public override void SetMissing(object owner) => _set(owner, _ifMissing != null ? ToMember(_ifMissing.Value) : throw GraphReader.OtherVersion());

    /// <summary>The 0 that stands for a long or a float was written as an int.</summary>
    static T ToMember(object? value)
    {
        var type = Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T);
        return value is IConvertible && ValueFormat.IsNumber(type) ? (T)Convert.ChangeType(value, type) : (T)value!;
    }
}

/// <summary>Compiled access to members whatever their visibility, to read-only fields too.</summary>
static class Accessors
{
    public static Func<object, T> Getter<T>(MemberInfo member)
    {
        var method = NewMethod(member, typeof(T), typeof(object));
        var code = method.GetILGenerator();
        LoadOwner(code, member);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Ldfld, field);
        else
            code.Emit(OpCodes.Call, ((PropertyInfo)member).GetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, T>>();
    }

    public static Action<object, T> Setter<T>(MemberInfo member)
    {
        var method = NewMethod(member, typeof(void), typeof(object), typeof(T));
        var code = method.GetILGenerator();
        LoadOwner(code, member);
        code.Emit(OpCodes.Ldarg_1);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Stfld, field);
        else
            code.Emit(OpCodes.Call, ((PropertyInfo)member).SetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, T>>();
    }

    static DynamicMethod NewMethod(MemberInfo member, Type result, params Type[] parameters) =>
        new(member.Name, result, parameters, member.Module, skipVisibility: true);

    static void LoadOwner(ILGenerator code, MemberInfo member)
    {
        code.Emit(OpCodes.Ldarg_0);
        if (member.DeclaringType!.IsValueType)
            code.Emit(OpCodes.Unbox, member.DeclaringType);
    }
}

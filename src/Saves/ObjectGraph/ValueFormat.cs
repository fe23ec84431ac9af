/*
 * Gives each declared type one format object that writes and reads its values. Create chooses it,
 * All keeps it for lookups by runtime type, and ValueFormat<T>.Instance holds it for typed calls
 * without boxing. Formats with contents pass them on: structs to SavedMembers, nullables to the
 * format of the inner type, references to NodeFormat and the reader's ReadObject. The caller of
 * Read has already taken the entry, so a format checks its kind and then consumes just what its
 * Write produced; otherwise the entries after it would be misread.
 */
using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Movra.Saves.ObjectGraph;

/// <summary>How the values of a declared type stand in a stream.</summary>
abstract class ValueFormat
{
    /// <summary>
    /// Types written as one raw value under a kind of their own. IsNumber goes by this table too,
    /// so char and Guid count as numbers, while bool and enumerations don't.
    /// </summary>
    static readonly Dictionary<Type, Entry> Numbers = new()
    {
        [typeof(sbyte)] = Entry.SByte, [typeof(byte)] = Entry.Byte, [typeof(short)] = Entry.Int16, [typeof(ushort)] = Entry.UInt16,
        [typeof(int)] = Entry.Int32, [typeof(uint)] = Entry.UInt32, [typeof(long)] = Entry.Int64, [typeof(ulong)] = Entry.UInt64,
        [typeof(float)] = Entry.Single, [typeof(double)] = Entry.Double, [typeof(decimal)] = Entry.Decimal,
        [typeof(char)] = Entry.Char, [typeof(Guid)] = Entry.Guid,
    };

    static readonly ConcurrentDictionary<Type, ValueFormat> All = new();

    public static ValueFormat Of(Type type) => All.GetOrAdd(type, Create);

    public static bool IsNumber(Type type) => Numbers.ContainsKey(type);

    public abstract void WriteBoxed(GraphWriter writer, EntryName name, object? value);

    public abstract object? ReadBoxed(GraphReader reader, Entry entry);

    /// <summary>
    /// The order matters: enumerations and nullables are value types and would end as StructFormat,
    /// and delegates, string, Type and object would end as ReferenceFormat. So DayOfWeek gets
    /// EnumFormat&lt;DayOfWeek&gt;, and int? gets NullableFormat&lt;int&gt;.
    /// </summary>
    static ValueFormat Create(Type type)
    {
        if (type == typeof(bool))
            return new BooleanFormat();
        if (type == typeof(string))
            return new TextFormat();
        if (type == typeof(Type))
            return new TypeFormat();
        if (type == typeof(object))
            return new ObjectFormat();
        if (Numbers.TryGetValue(type, out var entry))
            return Make(typeof(NumberFormat<>), type, entry);
        if (type.IsEnum)
            return Make(typeof(EnumFormat<>), type);
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return Make(typeof(NullableFormat<>), inner);
        if (type.IsSubclassOf(typeof(Delegate)))
            return Make(typeof(DelegateFormat<>), type);
        return Make(type.IsValueType ? typeof(StructFormat<>) : typeof(ReferenceFormat<>), type);
    }

    /// <summary>
    /// The values become constructor arguments: for int this makes NumberFormat&lt;int&gt; with
    /// Entry.Int32.
    /// </summary>
    static ValueFormat Make(Type format, Type argument, params object[] values) =>
        (ValueFormat)Activator.CreateInstance(format.MakeGenericType(argument), values)!;
}

abstract class ValueFormat<T> : ValueFormat
{
    /// <summary>
    /// One field per T. Threads that race to fill it store the same object, since Of returns the
    /// one kept in All.
    /// </summary>
    static ValueFormat<T>? _instance;

    public static ValueFormat<T> Instance => _instance ??= (ValueFormat<T>)Of(typeof(T));

    public abstract void Write(GraphWriter writer, EntryName name, T value);

    /// <summary>Reads the value whose entry has just begun.</summary>
    public abstract T Read(GraphReader reader, Entry entry);

    /// <summary>
    /// For a T that can't be null, a null value fails here on unboxing.
    /// </summary>
    public override void WriteBoxed(GraphWriter writer, EntryName name, object? value) => Write(writer, name, (T)value!);

    public override object? ReadBoxed(GraphReader reader, Entry entry) => Read(reader, entry);
}

sealed class NumberFormat<T>(Entry kind) : ValueFormat<T> where T : unmanaged
{
    public override void Write(GraphWriter writer, EntryName name, T value)
    {
        writer.Begin(kind, name);
        writer.Value(value);
    }

    /// <summary>
    /// The kind has to match exactly, without widening: an Int32 entry read for a long counts as
    /// damage.
    /// </summary>
    public override T Read(GraphReader reader, Entry entry) => entry == kind ? reader.Value<T>() : throw GraphReader.Damaged();
}

sealed class BooleanFormat : ValueFormat<bool>
{
    public override void Write(GraphWriter writer, EntryName name, bool value)
    {
        writer.Begin(Entry.Boolean, name);
        writer.Value((byte)(value ? 1 : 0));
    }

    /// <summary>
    /// A byte other than 0 or 1 is refused rather than taken for true.
    /// </summary>
    public override bool Read(GraphReader reader, Entry entry) =>
        entry == Entry.Boolean && reader.Value<byte>() is var value and <= 1 ? value == 1 : throw GraphReader.Damaged();
}

sealed class TextFormat : ValueFormat<string?>
{
    public override void Write(GraphWriter writer, EntryName name, string? value)
    {
        writer.Begin(value == null ? Entry.Null : Entry.String, name);
        if (value != null)
            writer.Text(value);
    }

    /// <summary>
    /// Null is accepted here even for members that may not be null; SavedMember&lt;T&gt;.Read
    /// refuses it afterwards.
    /// </summary>
    public override string? Read(GraphReader reader, Entry entry) => entry switch
    {
        Entry.String => reader.Text(),
        Entry.Null => null,
        _ => throw GraphReader.Damaged(),
    };
}

/// <summary>A type as a value is written as its qualified name.</summary>
sealed class TypeFormat : ValueFormat<Type?>
{
    public override void Write(GraphWriter writer, EntryName name, Type? value) =>
        ValueFormat<string?>.Instance.Write(writer, name, value == null ? null : SavedTypes.NameOf(value));

    /// <summary>
    /// A well-formed text that leads to no type is reported as another version, not as damage.
    /// </summary>
    public override Type? Read(GraphReader reader, Entry entry) => ValueFormat<string?>.Instance.Read(reader, entry) is { } name
        ? SavedTypes.Find(name) ?? throw GraphReader.OtherVersion()
        : null;
}

/// <summary>Enumerations are 64 bits wide whatever their own width.</summary>
sealed class EnumFormat<T> : ValueFormat<T> where T : unmanaged, Enum
{
    static readonly bool IsFlags = typeof(T).IsDefined(typeof(FlagsAttribute), inherit: false);
    /// <summary>
    /// Long is not listed because eight-byte values keep their bits as they are, signed or not.
    /// </summary>
    static readonly bool IsSigned = Type.GetTypeCode(typeof(T)) is TypeCode.SByte or TypeCode.Int16 or TypeCode.Int32;

    public override void Write(GraphWriter writer, EntryName name, T value)
    {
        writer.Begin(Entry.UInt64, name);
        writer.Value(ToNumber(value));
    }

    public override T Read(GraphReader reader, Entry entry)
    {
        if (entry != Entry.UInt64)
            throw GraphReader.Damaged();
        var number = reader.Value<ulong>();
        // Narrowing drops the upper bits, so the value is widened again and compared. For an int
        // enumeration, 0x1_0000_0001 narrows to 1, widens to 1 and is refused, while -1, written
        // as 64 set bits, comes back unchanged. Flags need only fit the width, since combinations
        // have no names of their own.
        var value = FromNumber(number);
        // Zero is what an unset member holds, named or not.
        var isKnown = number == 0 || (ToNumber(value) == number && (IsFlags || Enum.IsDefined(value)));
        return isKnown ? value : throw GraphReader.Damaged();
    }

    static ulong ToNumber(T value) => Unsafe.SizeOf<T>() switch
    {
        1 => IsSigned ? (ulong)Unsafe.BitCast<T, sbyte>(value) : Unsafe.BitCast<T, byte>(value),
        2 => IsSigned ? (ulong)Unsafe.BitCast<T, short>(value) : Unsafe.BitCast<T, ushort>(value),
        4 => IsSigned ? (ulong)Unsafe.BitCast<T, int>(value) : Unsafe.BitCast<T, uint>(value),
        _ => Unsafe.BitCast<T, ulong>(value),
    };

    static T FromNumber(ulong number) => Unsafe.SizeOf<T>() switch
    {
        1 => Unsafe.BitCast<byte, T>((byte)number),
        2 => Unsafe.BitCast<ushort, T>((ushort)number),
        4 => Unsafe.BitCast<uint, T>((uint)number),
        _ => Unsafe.BitCast<ulong, T>(number),
    };
}

/// <summary>A node around the value or around an unnamed null.</summary>
sealed class NullableFormat<T> : ValueFormat<T?> where T : struct
{
    public override void Write(GraphWriter writer, EntryName name, T? value)
    {
        // The node names T?, not T, and Read insists on that. An int? of 5 is a node holding an
        // unnamed Int32 entry; a null one holds an unnamed Null entry.
        writer.StartNode(Entry.StructNode, name, typeof(T?));
        if (value is { } present)
            ValueFormat<T>.Instance.Write(writer, default, present);
        else
            writer.Begin(Entry.Null, default);
        writer.Mark(Entry.EndOfNode);
    }

    public override T? Read(GraphReader reader, Entry entry)
    {
        if (entry != Entry.StructNode || reader.NodeType() != typeof(T?))
            throw GraphReader.Damaged();
        entry = reader.NextElement();
        T? value = entry == Entry.Null ? null : ValueFormat<T>.Instance.Read(reader, entry);
        reader.Expect(Entry.EndOfNode);
        return value;
    }
}

/// <summary>A node with the value's members.</summary>
sealed class StructFormat<T> : ValueFormat<T> where T : struct
{
    static readonly SavedMembers Members = SavedMembers.Of(typeof(T));

    public override void Write(GraphWriter writer, EntryName name, T value)
    {
        writer.StartNode(Entry.StructNode, name, typeof(T));
        Members.Write(writer, value);
        writer.Mark(Entry.EndOfNode);
    }

    public override T Read(GraphReader reader, Entry entry)
    {
        if (entry != Entry.StructNode || reader.NodeType() != typeof(T))
            throw GraphReader.Damaged();
        // Boxed once, so that the setters, which unbox to an address, all write into the same
        // copy. With a T variable each call would box a fresh copy and the members read would be
        // lost.
        object value = default(T);
        Members.Read(reader, value);
        return (T)value;
    }
}

/// <summary>An object by reference: its own node the first time, its number afterwards. Behind an interface may stand a value.</summary>
sealed class ReferenceFormat<T> : ValueFormat<T?> where T : class
{
    public override void Write(GraphWriter writer, EntryName name, T? value)
    {
        // T can be an interface that a struct implements. Such a value has no identity to refer
        // to, so it goes to ObjectFormat, which records its type.
        if (value is ValueType)
            ValueFormat<object?>.Instance.Write(writer, name, value);
        else
            WriteReference(writer, name, value);
    }

    /// <summary>
    /// Static and apart from Write, so that ObjectFormat can use it directly for any object that is
    /// neither a string nor a value.
    /// </summary>
    public static void WriteReference(GraphWriter writer, EntryName name, T? value)
    {
        if (value == null)
            writer.Begin(Entry.Null, name);
        else if (!writer.TryWriteAgain(name, value, out var id))
            NodeFormat.Of(value).Write(writer, name, id, value);
    }

    public override T? Read(GraphReader reader, Entry entry) =>
        entry != Entry.StructNode ? ReadReference(reader, entry)
        : ValueFormat<object?>.Instance.Read(reader, entry) as T ?? throw GraphReader.Damaged();

    /// <summary>
    /// An object that exists but isn't a T is damage; a null passes.
    /// </summary>
    public static T? ReadReference(GraphReader reader, Entry entry) => reader.ReadObject(entry) switch
    {
        null => null,
        T value => value,
        _ => throw GraphReader.Damaged(),
    };
}

/// <summary>A member declared as any object. A number or another value type stands in a node that names its type.</summary>
sealed class ObjectFormat : ValueFormat<object?>
{
    public override void Write(GraphWriter writer, EntryName name, object? value)
    {
        if (value is string)
            ValueFormat<string?>.Instance.WriteBoxed(writer, name, value);
        else if (value is ValueType)
        {
            // GetType on a boxed value never yields a nullable type, so an int? of 5 held as
            // object is stored as int: a node naming int around an unnamed Int32 entry. A struct
            // gets a second node inside this one, written by its StructFormat.
            writer.StartNode(Entry.StructNode, name, value.GetType());
            writer.Enter();
            Of(value.GetType()).WriteBoxed(writer, default, value);
            writer.Leave();
            writer.Mark(Entry.EndOfNode);
        }
        else
            ReferenceFormat<object>.WriteReference(writer, name, value);
    }

    public override object? Read(GraphReader reader, Entry entry)
    {
        if (entry == Entry.String)
            return reader.Text();
        if (entry != Entry.StructNode)
            return reader.ReadObject(entry);
        // Refuses a node without a type, or with a class, before the type picks the format that
        // reads the contents.
        if (reader.NodeType() is not { IsValueType: true } type)
            throw GraphReader.Damaged();
        reader.Enter();
        var value = Of(type).ReadBoxed(reader, reader.NextElement());
        reader.Leave();
        reader.SkipTo(Entry.EndOfNode); // over the seal, when it is the root
        return value;
    }
}

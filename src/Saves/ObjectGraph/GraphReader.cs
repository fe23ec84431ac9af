using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Movra.Saves.ObjectGraph;

/// <summary>Reads entries from bytes that may be damaged or hostile: every length is checked against what is left.</summary>
sealed class GraphReader(byte[] bytes)
{
    /// <summary>Stands for an object that was skipped or isn't made yet, so that the numbers of the others stay right.</summary>
    static readonly object Unavailable = new();

    readonly List<object> _objects = [];
    readonly List<Type?> _types = [];
    readonly List<Action> _lastSteps = [];
    int _position;
    int _depth;

    // Every element takes at least one byte, so honest arrays together never announce more elements than the stream has bytes.
    long _elementsLeft = bytes.Length;

    public bool AtEnd => _position == bytes.Length;

    /// <summary>The kind of the next entry. The name of a named one comes next.</summary>
    public Entry NextEntry(out bool named)
    {
        var code = Take(1)[0];
        named = code is >= 1 and <= 4 or >= 9 and <= 46 ? (code & 1) == 1 : code == (byte)Entry.ExternalReferenceByText;
        var paired = code is 2 or 4 or 51 or >= 10 and <= 46 && !named;
        return (Entry)(paired ? code - 1 : code);
    }

    /// <summary>The next entry where no name can stand: in arrays and nullable values.</summary>
    public Entry NextElement()
    {
        var entry = NextEntry(out var named);
        if (named)
            Text();
        return entry;
    }

    public void Expect(Entry expected)
    {
        if (NextEntry(out _) != expected)
            throw Damaged();
    }

    public T Value<T>() where T : unmanaged => Unsafe.ReadUnaligned<T>(in Take(Unsafe.SizeOf<T>())[0]);

    public ReadOnlySpan<byte> Bytes(int count) => Take(count);

    public string Text()
    {
        var wide = Value<byte>() switch { 0 => false, 1 => true, _ => throw Damaged() };
        var count = Value<int>();
        if (count < 0 || count > bytes.Length)
            throw Damaged();
        return wide ? new string(MemoryMarshal.Cast<byte, char>(Take(2 * count))) : Encoding.Latin1.GetString(Take(count));
    }

    /// <summary>Steps over the name if it is the given one.</summary>
    public bool TryName(EntryName name)
    {
        var encoded = name.Encoded;
        if (!bytes.AsSpan(_position).StartsWith(encoded))
            return false;
        _position += encoded.Length;
        return true;
    }

    public int ArrayCount()
    {
        var count = Value<long>();
        _elementsLeft -= count;
        if (count < 0 || _elementsLeft < 0)
            throw Damaged();
        return (int)count;
    }

    /// <summary>The type of a node that has just begun, null when it names none.</summary>
    public Type? NodeType() => NextEntry(out _) switch
    {
        Entry.Null => null,
        Entry.TypeId => KnownType(Value<int>()) ?? throw OtherVersion(),
        Entry.TypeName => NewType() ?? throw OtherVersion(),
        _ => throw Damaged(),
    };

    /// <summary>An object, of whatever class the stream names, for the entry that has just begun.</summary>
    public object? ReadObject(Entry entry)
    {
        switch (entry)
        {
            case Entry.Null:
                return null;
            case Entry.InternalReference:
                var known = Value<int>();
                if (known < 0 || known >= _objects.Count)
                    throw Damaged();
                return _objects[known] != Unavailable ? _objects[known] : throw OtherVersion();
            case Entry.ReferenceNode:
                var format = NodeFormat.For(NodeType() ?? throw Damaged()) ?? throw Damaged();
                ExpectNewId();
                return format.Read(this);
            default:
                throw Damaged();
        }
    }

    /// <summary>Gives an object its number. It has to happen before its members are read, for they may refer to it.</summary>
    public void Remember(object value) => _objects.Add(value);

    /// <summary>Remembers an object that can only be made once its content is known.</summary>
    public int RememberLater()
    {
        _objects.Add(Unavailable);
        return _objects.Count - 1;
    }

    public void Remember(object value, int id) => _objects[id] = value;

    /// <summary>Leaves something until every object has all its members: before, it may not yet be known which are equal.</summary>
    public void DoLast(Action step) => _lastSteps.Add(step);

    public void Finish() => _lastSteps.ForEach(step => step());

    public T ReadNamed<T>(EntryName name) => TryReadNamed<T>(name, out var value) ? value : throw Damaged();

    /// <summary>Reads the next entry if it has the given name, else stays before it.</summary>
    public bool TryReadNamed<T>(EntryName name, [MaybeNullWhen(false)] out T value)
    {
        var start = _position;
        var entry = NextEntry(out var named);
        if (named && TryName(name))
        {
            value = ValueFormat<T>.Instance.Read(this, entry);
            return true;
        }
        _position = start;
        value = default;
        return false;
    }

    public void Enter()
    {
        if (++_depth > ObjectGraphFormat.MaxDepth)
            throw Damaged();
    }

    public void Leave() => _depth--;

    /// <summary>Steps over the value of an entry that has just begun and that nobody here knows.</summary>
    public void Skip(Entry entry)
    {
        switch (entry)
        {
            case Entry.ReferenceNode or Entry.StructNode:
                SkipType();
                if (entry == Entry.ReferenceNode)
                {
                    ExpectNewId();
                    RememberLater();
                }
                SkipTo(Entry.EndOfNode);
                break;
            case Entry.StartOfArray:
                ArrayCount();
                SkipTo(Entry.EndOfArray);
                break;
            case Entry.PrimitiveArray:
                Take(checked(Value<int>() * Value<int>()));
                break;
            case Entry.String or Entry.ExternalReferenceByText:
                Text();
                break;
            case Entry.Null:
                break;
            default:
                Take(SizeOf(entry));
                break;
        }
    }

    public static ObjectGraphException Damaged() => new("The bytes are damaged.");

    public static ObjectGraphException OtherVersion() => new("Another version of the game wrote the bytes.") { IsOtherVersion = true };

    void ExpectNewId()
    {
        if (Value<int>() != _objects.Count)
            throw Damaged();
    }

    public void SkipTo(Entry end)
    {
        Enter();
        for (var entry = NextElement(); entry != end; entry = NextElement())
            Skip(entry);
        Leave();
    }

    void SkipType()
    {
        switch (NextEntry(out _))
        {
            case Entry.TypeName:
                NewType();
                break;
            case Entry.TypeId:
                KnownType(Value<int>());
                break;
            case Entry.Null:
                break;
            default:
                throw Damaged();
        }
    }

    Type? NewType()
    {
        if (Value<int>() != _types.Count)
            throw Damaged();
        _types.Add(SavedTypes.Find(Text()));
        return _types[^1];
    }

    Type? KnownType(int id) => id >= 0 && id < _types.Count ? _types[id] : throw Damaged();

    static int SizeOf(Entry entry) => entry switch
    {
        Entry.SByte or Entry.Byte or Entry.Boolean => 1,
        Entry.Int16 or Entry.UInt16 or Entry.Char => 2,
        Entry.Int32 or Entry.UInt32 or Entry.Single or Entry.InternalReference or Entry.ExternalReferenceByIndex => 4,
        Entry.Int64 or Entry.UInt64 or Entry.Double => 8,
        Entry.Decimal or Entry.Guid or Entry.ExternalReferenceByGuid => 16,
        _ => throw Damaged(),
    };

    ReadOnlySpan<byte> Take(int count)
    {
        if ((uint)count > (uint)(bytes.Length - _position))
            throw Damaged();
        _position += count;
        return bytes.AsSpan(_position - count, count);
    }
}

using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Movra.Saves.ObjectGraph;

/// <summary>Writes entries into one growing buffer and numbers the objects and types it meets.</summary>
sealed class GraphWriter
{
    const int MaxKeptBytes = 1 << 24;

    readonly Dictionary<object, int> _objects = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Type, int> _types = [];
    byte[] _bytes = new byte[1 << 16];
    int _length;
    int _depth;

    public ReadOnlySpan<byte> Written => _bytes.AsSpan(0, _length);

    /// <summary>Forgets everything written, so that the next stream starts its numbers at 0.</summary>
    public void Clear()
    {
        _objects.Clear();
        _types.Clear();
        _length = 0;
        _depth = 0;
        if (_bytes.Length > MaxKeptBytes)
            _bytes = new byte[1 << 16];
    }

    /// <summary>Begins an entry: the kind, then the name when there is one.</summary>
    public void Begin(Entry entry, EntryName name)
    {
        var encoded = name.Encoded;
        var target = Reserve(1 + encoded.Length);
        target[0] = encoded.Length > 0 ? (byte)entry : (byte)(entry + 1);
        encoded.CopyTo(target[1..]);
    }

    public void TakeBackLastByte() => _length--;

    public void Mark(Entry entry) => Reserve(1)[0] = (byte)entry;

    public void Value<T>(T value) where T : unmanaged => Unsafe.WriteUnaligned(ref Reserve(Unsafe.SizeOf<T>())[0], value);

    public void Text(string text) => EntryName.Encode(text, Reserve(EntryName.SizeOf(text)));

    public void Bytes(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Reserve(bytes.Length));

    public void StartNode(Entry entry, EntryName name, Type type)
    {
        Begin(entry, name);
        ref var id = ref CollectionsMarshal.GetValueRefOrAddDefault(_types, type, out var known);
        if (known)
        {
            Mark(Entry.TypeId);
            Value(id);
            return;
        }
        id = _types.Count - 1;
        Mark(Entry.TypeName);
        Value(id);
        Text(SavedTypes.NameOf(type));
    }

    /// <summary>Writes a reference to an object that is in the stream already; otherwise gives it the next number.</summary>
    public bool TryWriteAgain(EntryName name, object value, out int id)
    {
        ref var stored = ref CollectionsMarshal.GetValueRefOrAddDefault(_objects, value, out var known);
        if (!known)
            stored = _objects.Count - 1;
        id = stored;
        if (known)
        {
            Begin(Entry.InternalReference, name);
            Value(id);
        }
        return known;
    }

    public void Enter()
    {
        if (++_depth > ObjectGraphFormat.MaxDepth)
            throw new NotSupportedException("The objects are nested too deeply to be read again.");
    }

    public void Leave() => _depth--;

    Span<byte> Reserve(int count)
    {
        if (_bytes.Length - _length < count)
            Array.Resize(ref _bytes, Math.Max(_bytes.Length * 2, _length + count));
        _length += count;
        return _bytes.AsSpan(_length - count, count);
    }
}

/// <summary>An entry's name in its encoded form: a flag for two bytes per character, the count, the characters.</summary>
readonly struct EntryName(string text)
{
    readonly byte[]? _encoded = Encode(text);

    public ReadOnlySpan<byte> Encoded => _encoded;

    public static int SizeOf(string text) => 5 + 2 * text.Length;

    public static void Encode(string text, Span<byte> target)
    {
        target[0] = 1;
        BinaryPrimitives.WriteInt32LittleEndian(target[1..], text.Length);
        MemoryMarshal.AsBytes(text.AsSpan()).CopyTo(target[5..]);
    }

    static byte[] Encode(string text)
    {
        var encoded = new byte[SizeOf(text)];
        Encode(text, encoded);
        return encoded;
    }
}

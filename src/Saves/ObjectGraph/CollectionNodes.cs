/*
 * Writes and reads the library's collections as parts of an object graph. Each WriteContent has a
 * ReadContent that expects the same entries in the same order, so a change to one needs the same
 * change in the other. CollectionNode holds the shared loop, and its subclasses only supply the
 * empty collection and a way to add to it. Number arrays and dictionaries have layouts of their
 * own, and KeyComparer decides how sets and dictionaries deal with comparers and with keys that
 * are objects.
 */
using System.Collections.ObjectModel;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Movra.Saves.ObjectGraph;

/// <summary>A collection of the library: one array of its elements.</summary>
abstract class CollectionNode<T>(Type type) : NodeFormat(type)
{
    static readonly ValueFormat<T> Element = ValueFormat<T>.Instance;

    protected override void WriteContent(GraphWriter writer, object value)
    {
        var elements = (IReadOnlyCollection<T>)value;
        writer.Mark(Entry.StartOfArray);
        // The count precedes the elements, so that reading can create an array of the right length
        // first.
        writer.Value((long)elements.Count);
        foreach (var element in elements)
            Element.Write(writer, default, element);
        writer.Mark(Entry.EndOfArray);
    }

    protected override object ReadContent(GraphReader reader)
    {
        reader.Expect(Entry.StartOfArray);
        var count = reader.ArrayCount();
        var collection = Create(count, out var add);
        // Remembered while still empty, because an element may refer back to the collection that
        // holds it.
        reader.Remember(collection);
        for (var i = 0; i < count; i++)
        {
            // Declared inside the loop, so that each delayed add captures its own element.
            var element = Element.Read(reader, reader.NextElement());
            if (NeedsWholeElements)
                reader.DoLast(() => add(element));
            else
                add(element);
        }
        reader.Expect(Entry.EndOfArray);
        reader.Expect(Entry.EndOfNode);
        return collection;
    }

    /// <summary>
    /// True where adding hashes the element, which has to wait until its members are read. A list
    /// or array only stores the reference, so it can take an object that is still being filled.
    /// </summary>
    protected virtual bool NeedsWholeElements => false;

    protected abstract object Create(int count, out Action<T> add);
}

sealed class ListNode<T>() : CollectionNode<T>(typeof(List<T>))
{
    protected override object Create(int count, out Action<T> add)
    {
        var list = new List<T>(count);
        add = list.Add;
        return list;
    }
}

sealed class ReadOnlyNode<T>() : CollectionNode<T>(typeof(ReadOnlyCollection<T>))
{
    protected override object Create(int count, out Action<T> add)
    {
        var list = new List<T>(count);
        add = list.Add;
        // AsReadOnly wraps the list without copying it, so elements added later through the list
        // show up in the result.
        return list.AsReadOnly();
    }
}

sealed class SetNode<T>() : CollectionNode<T>(typeof(HashSet<T>))
{
    protected override bool NeedsWholeElements => KeyComparer.NeedsWhole<T>();

    protected override object Create(int count, out Action<T> add)
    {
        var set = new HashSet<T>();
        // A repeated element is dropped without an error, as HashSet.Add only answers false.
        add = element => set.Add(element);
        return set;
    }

    protected override void WriteContent(GraphWriter writer, object value)
    {
        // The entries written for a set have no place for a comparer, so one that differs is
        // refused before any content is written.
        if (!KeyComparer.IsUsual(((HashSet<T>)value).Comparer))
            throw new NotSupportedException($"A {value.GetType()} with a comparer of its own can't be saved.");
        base.WriteContent(writer, value);
    }
}

sealed class ArrayNode<T>() : CollectionNode<T>(typeof(T[]))
{
    protected override object Create(int count, out Action<T> add)
    {
        var array = new T[count];
        // Captured by add, so it survives between calls: three elements go to indexes 0, 1 and 2.
        var next = 0;
        add = element => array[next++] = element;
        return array;
    }
}

/// <summary>An array of numbers: their bytes as they are.</summary>
sealed class NumberArrayNode<T>() : NodeFormat(typeof(T[])) where T : unmanaged
{
    protected override void WriteContent(GraphWriter writer, object value)
    {
        var numbers = (T[])value;
        writer.Mark(Entry.PrimitiveArray);
        // An int, where the other collections write their count as a long; three ints give 3, then
        // 4, then 12 bytes.
        writer.Value(numbers.Length);
        writer.Value(Unsafe.SizeOf<T>());
        writer.Bytes(MemoryMarshal.AsBytes(numbers.AsSpan()));
    }

    protected override object ReadContent(GraphReader reader)
    {
        reader.Expect(Entry.PrimitiveArray);
        var count = reader.Value<int>();
        // Elements of another size would be cut at the wrong places.
        if (reader.Value<int>() != Unsafe.SizeOf<T>())
            throw GraphReader.Damaged();
        // Checked, so that a huge count throws instead of wrapping: 536,870,912 ints would need
        // 2,147,483,648 bytes, one more than an int holds.
        var numbers = MemoryMarshal.Cast<byte, T>(reader.Bytes(checked(count * Unsafe.SizeOf<T>()))).ToArray();
        // This can wait until the array is full, since numbers refer to nothing.
        reader.Remember(numbers);
        reader.Expect(Entry.EndOfNode);
        return numbers;
    }
}

/// <summary>A dictionary: its comparer unless that is the usual one, and an array of nameless nodes with a key and a value each.</summary>
sealed class DictionaryNode<TKey, TValue>() : NodeFormat(typeof(Dictionary<TKey, TValue>)) where TKey : notnull
{
    static readonly EntryName ComparerName = new("comparer");
    static readonly EntryName KeyName = new("$k");
    static readonly EntryName ValueName = new("$v");

    protected override void WriteContent(GraphWriter writer, object value)
    {
        var dictionary = (Dictionary<TKey, TValue>)value;
        if (!KeyComparer.IsUsual(dictionary.Comparer))
            ValueFormat<object?>.Instance.Write(writer, ComparerName, KeyComparer.ToSaved(dictionary.Comparer));
        writer.Mark(Entry.StartOfArray);
        writer.Value((long)dictionary.Count);
        foreach (var (key, item) in dictionary)
        {
            writer.Begin(Entry.StructNode, default);
            writer.Begin(Entry.Null, default);
            ValueFormat<TKey>.Instance.Write(writer, KeyName, key);
            ValueFormat<TValue>.Instance.Write(writer, ValueName, item);
            writer.Mark(Entry.EndOfNode);
        }
        writer.Mark(Entry.EndOfArray);
    }

    protected override object ReadContent(GraphReader reader)
    {
        // The dictionary can't be created before its comparer is read, and that may be an object
        // with an id of its own. So the dictionary's id is reserved first and filled in
        // afterwards.
        var id = reader.RememberLater();
        var comparer = reader.TryReadNamed<object?>(ComparerName, out var saved) ? KeyComparer.FromSaved<TKey>(saved) : null;
        var dictionary = new Dictionary<TKey, TValue>(comparer);
        reader.Remember(dictionary, id);
        reader.Expect(Entry.StartOfArray);
        for (var left = reader.ArrayCount(); left > 0; left--)
        {
            reader.Expect(Entry.StructNode);
            reader.Expect(Entry.Null);
            var key = reader.ReadNamed<TKey>(KeyName);
            var item = reader.ReadNamed<TValue>(ValueName);
            // A key hashed before its members are read would be filed under the wrong hash, and
            // later lookups would miss it. Either way, a repeated key throws.
            if (KeyComparer.NeedsWhole<TKey>())
                reader.DoLast(() => dictionary.Add(key, item));
            else
                dictionary.Add(key, item);
            reader.Expect(Entry.EndOfNode);
        }
        reader.Expect(Entry.EndOfArray);
        reader.Expect(Entry.EndOfNode);
        return dictionary;
    }
}

/// <summary>One of the model's own stands in the stream like any object; that of the library for texts, by its name.</summary>
static class KeyComparer
{
    const string IgnoresCase = nameof(StringComparer.OrdinalIgnoreCase);

    /// <summary>Whether keys are objects, which may be equal by members that are read later.</summary>
    public static bool NeedsWhole<T>() => !typeof(T).IsValueType && typeof(T) != typeof(string);

    /// <summary>
    /// Default equality of strings is ordinal too, so StringComparer.Ordinal can be left out and
    /// come back as the default with the same keys matching.
    /// </summary>
    public static bool IsUsual<T>(IEqualityComparer<T> comparer) =>
        comparer.Equals(EqualityComparer<T>.Default) || comparer == StringComparer.Ordinal;

    public static object ToSaved(object comparer) => comparer == StringComparer.OrdinalIgnoreCase ? IgnoresCase : comparer;

    /// <summary>
    /// The cast also checks the key type: the saved name "OrdinalIgnoreCase" fits string keys, but
    /// with int keys it counts as damage, as does a saved null.
    /// </summary>
    public static IEqualityComparer<T> FromSaved<T>(object? saved) =>
        (saved is IgnoresCase ? StringComparer.OrdinalIgnoreCase : saved) as IEqualityComparer<T> ?? throw GraphReader.Damaged();
}

/*
 * Parses a qualified type name by recursive descent over one cursor, _position, which only Skip
 * and ReadUntil move. ReadName calls itself for each generic argument and looks the type up last,
 * because the module's name ends the text. The cursor is never reset, so an instance serves one
 * Read.
 */
namespace Movra.Saves.ObjectGraph;

/// <summary>Reads the names that <see cref="SavedTypes.NameOf"/> writes, and finds their types on the closed list.</summary>
sealed class TypeNameReader(string text)
{
    const int MaxNesting = 8;

    int _position;

    public Type? Read() => ReadName(MaxNesting) is { } type && _position == text.Length ? type : null;

    Type? ReadName(int nesting)
    {
        // The outermost name starts at 8, so a ninth level gets 0 and the whole name is refused.
        if (nesting == 0)
            return null;
        var name = ReadUntil("[,");
        var arguments = new List<Type>();
        if (Skip("[["))
        {
            do
            {
                if (ReadName(nesting - 1) is not { } argument || !Skip("]"))
                    return null;
                arguments.Add(argument);
            }
            while (Skip(",["));
            if (!Skip("]"))
                return null;
        }
        var arrays = 0;
        while (Skip("[]"))
            arrays++;
        if (!Skip(", ") || SavedTypes.FindDeclared(name, module: ReadUntil("],")) is not { } type)
            return null;
        // An open generic such as List`1 named without arguments is refused, as are arguments on a
        // plain type.
        if (arguments.Count != (type.IsGenericTypeDefinition ? type.GetGenericArguments().Length : 0))
            return null;
        var found = arguments.Count > 0 ? HeldTypes.FindGeneric(type, arguments) : type;
        // Each "[]" wraps the type once more.
        for (; arrays > 0 && found != null; arrays--)
            found = HeldTypes.FindArray(found);
        return found;
    }

    bool Skip(string expected)
    {
        if (string.CompareOrdinal(text, _position, expected, 0, expected.Length) != 0)
            return false;
        _position += expected.Length;
        return true;
    }

    string ReadUntil(string closing)
    {
        var length = text.AsSpan(_position).IndexOfAny(closing);
        var start = _position;
        _position = length < 0 ? text.Length : start + length;
        return text[start.._position];
    }
}

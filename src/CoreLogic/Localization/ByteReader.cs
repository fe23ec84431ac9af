using System.Text;

namespace Movra.Logic;

/// <summary>Splits comma-separated text into records and their cells.</summary>
/// <remarks>
/// A cell in double quotes may hold commas, doubled quotes and line breaks; a backslash and an n stand for a line break
/// anywhere. Empty lines don't count, nor does a comma that ends a record.
/// </remarks>
public sealed class ByteReader(string text)
{
    int _position;

    public ByteReader(byte[] bytes) : this(Encoding.UTF8.GetString(bytes)) { }

    /// <summary>The next record, or nothing at the end. An open quote there leaves no record either.</summary>
    public List<string>? ReadCSV()
    {
        if (!SkipToText())
            return null;
        var cells = new List<string>();
        var cell = new StringBuilder();
        var isQuoted = false;
        while (true)
        {
            if (_position == text.Length || text[_position] is '\n' or '\r')
            {
                if (!isQuoted)
                {
                    if (cell.Length > 0)
                        cells.Add(cell.ToString());
                    return cells;
                }
                if (!SkipToText())
                    return null;
                cell.Append('\n');
            }

            var character = text[_position++];
            var next = _position < text.Length ? text[_position] : '\0';
            if (character == '\\' && next == 'n')
            {
                cell.Append('\n');
                _position++;
            }
            else if (character == '"' && !isQuoted)
            {
                cell.Clear();
                isQuoted = true;
            }
            else if (character == '"' && next == '"')
            {
                cell.Append('"');
                _position++;
            }
            else if (character == '"' || (character == ',' && !isQuoted))
            {
                cells.Add(cell.ToString());
                cell.Clear();
                if (isQuoted && next == ',')
                    _position++;
                isQuoted = false;
            }
            else
                cell.Append(character);
        }
    }

    /// <summary>Steps over line ends and other control characters. False at the end of the text.</summary>
    bool SkipToText()
    {
        while (_position < text.Length && text[_position] < ' ')
            _position++;
        return _position < text.Length;
    }
}

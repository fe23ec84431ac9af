namespace Movra.Runtime;

/// <summary>A text that is being written: the caret, the selection, and what keys do to them.</summary>
public sealed class TextEditor
{
    public string Text { get; private set; } = "";

    /// <summary>Before which character one writes, and where the selection began.</summary>
    public int Caret { get; private set; }
    public int Anchor { get; private set; }

    /// <summary>0 is without end.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>Says which letter may stand at a place; '\0' is none.</summary>
    public Func<string, int, char, char>? Filter { get; set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selection => Text[Start..End];

    public void SetText(string text)
    {
        Text = CharacterLimit > 0 && text.Length > CharacterLimit ? text[..CharacterLimit] : text;
        MoveTo(Caret, select: Caret != Anchor);
        Anchor = Math.Min(Anchor, Text.Length);
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void MoveTo(int caret, bool select)
    {
        Caret = Math.Clamp(caret, 0, Text.Length);
        if (!select)
            Anchor = Caret;
    }

    /// <summary>Moves by a letter or a word; a selection is first left at its end.</summary>
    public void Move(int way, bool byWord, bool select)
    {
        if (!select && Caret != Anchor && !byWord)
            MoveTo(way < 0 ? Start : End, select: false);
        else
            MoveTo(byWord ? NextWord(way) : NextLetter(way), select);
    }

    /// <summary>Writes letters in place of the selection.</summary>
    public void Insert(string letters)
    {
        Delete();
        foreach (var letter in letters)
        {
            var allowed = Filter?.Invoke(Text, Caret, letter) ?? letter;
            if (allowed == '\0' || CharacterLimit > 0 && Text.Length >= CharacterLimit)
                continue;
            Text = Text.Insert(Caret, allowed.ToString());
            MoveTo(Caret + 1, select: false);
        }
    }

    /// <summary>Takes away the selection, or else what lies between the caret and the next letter or word.</summary>
    public void Delete(int way = 0, bool byWord = false)
    {
        if (Caret == Anchor && way != 0)
            Anchor = byWord ? NextWord(way) : NextLetter(way);
        var start = Start;
        Text = Text.Remove(start, End - start);
        MoveTo(start, select: false);
    }

    /// <summary>Two halves of one letter are never parted.</summary>
    int NextLetter(int way)
    {
        var next = Math.Clamp(Caret + way, 0, Text.Length);
        return next > 0 && next < Text.Length && char.IsLowSurrogate(Text[next]) ? next + way : next;
    }

    int NextWord(int way)
    {
        var at = Caret;
        bool IsGap(int index) => !char.IsLetterOrDigit(Text[index]);
        if (way < 0)
        {
            while (at > 0 && IsGap(at - 1))
                at--;
            while (at > 0 && !IsGap(at - 1))
                at--;
            return at;
        }
        while (at < Text.Length && !IsGap(at))
            at++;
        while (at < Text.Length && IsGap(at))
            at++;
        return at;
    }
}

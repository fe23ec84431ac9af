using System.Numerics;
using System.Text;
using SkiaSharp;
using Topten.RichTextKit;

namespace Movra.Runtime;

/// <summary>A line of a text: its first character and the one after its last, and its place from the upper left corner, y down.</summary>
public readonly record struct TextLineArea(int Start, int End, float Left, float Top, float Width, float Height, float Baseline);

/// <summary>A text shaped and broken into lines. Places are measured from its upper left corner, y down.</summary>
public sealed class TextLayout
{
    /// <summary>Keeps the room of a picture among the letters; lines don't break behind it.</summary>
    internal const string IconSpace = "\u00A0";

    /// <summary>Lines stand at the same distance whatever fonts the letters come from. Capitals are in the middle of a line.</summary>
    const float Ascent = 0.95f, Descent = 0.25f, CapitalMiddle = 0.35f;

    /// <summary>Letters may reach this far beyond their line, as a share of their size.</summary>
    internal const float Overhang = 0.2f;

    /// <summary>Shows as a hyphen where a line breaks, and keeps a line from breaking.</summary>
    const char SoftHyphen = '\u00AD', WordJoiner = '\u2060';

    const string Hyphen = "-";

    /// <summary>Below this size the strokes of title faces run together.</summary>
    const float SmallestTitle = 30;

    const int Bold = 700, Regular = 400;

    /// <summary>The letters to draw. They are counted by code points, and joiners stand among them.</summary>
    readonly TextBlock _block = new() { FontMapper = Fonts.Mapper, Alignment = TextAlignment.Left };

    /// <summary>Which character of <see cref="Text"/> each code point of the block belongs to.</summary>
    readonly List<int> _characters = [];
    readonly List<TextPiece> _pieces;
    readonly TextStyle _style;
    readonly TextLineArea[] _lines;

    /// <param name="width">Where lines break; without it only at line ends.</param>
    /// <param name="findIcon">Finds the pictures by what their tags say; without it they are named by atlas and name.</param>
    public TextLayout(string text, TextStyle style, float? width = null, Func<string, Sprite>? findIcon = null)
    {
        _style = style;
        _pieces = RichText.Parse(Mend(text.Replace("\r", "")), style, findIcon ?? Sprites.Get);
        Text = string.Concat(_pieces.Select(piece => piece.Text));
        _block.MaxWidth = width;
        FillBlock(keepWords: width != null);
        if (width != null && Fonts.Language == "ja" && _block.Lines.Count > 1)
            KeepPhrases();
        if (width != null && _block.Lines.Any(EndsWithHyphen))
            _block.MaxWidth = width - HyphenWidth;
        HasColours = style.Outline > 0 || _pieces.Exists(piece => piece.Colour != null)
            || _block.FontRuns.Any(run => Fonts.HasColours(run.Typeface));
        _lines = PlaceLines(width);
        Bounds = _lines.Length == 0 ? new Area(0, 0, 0, style.Size * (Ascent + Descent)) : Area.FromCorners(
            new Vector2(_lines.Min(line => line.Left), 0),
            new Vector2(_lines.Max(line => line.Left + line.Width), _lines[^1].Top + _lines[^1].Height));
    }

    /// <summary>The letters that are seen, without tags. A picture counts as one.</summary>
    public string Text { get; }
    public Vector2 Size => Bounds.Size;

    /// <summary>Where the letters are: further right than 0 when they are not aligned to the left.</summary>
    public Area Bounds { get; }
    public IReadOnlyList<TextLineArea> Lines => _lines;

    /// <summary>Whether parts of the text have colours of their own.</summary>
    public bool HasColours { get; }

    /// <summary>Whether a word is too long for a line and goes on in the next. Chinese and Japanese may break anywhere.</summary>
    public bool SplitsWords
    {
        get
        {
            bool IsInWord(int at) => at < Text.Length && char.IsLetterOrDigit(Text[at]) && (Text[at] < Fonts.FirstEastern || IsKorean(Text[at]));
            return _lines.Any(line => line.Start > 0 && IsInWord(line.Start - 1) && IsInWord(line.Start));
        }
    }

    /// <summary>The room of one character: x and width are its own, y and height those of its line.</summary>
    public Area CharacterArea(int character)
    {
        var (left, right) = (CaretAt(character), CaretAt(character + 1));
        return new Area(left.X, left.Y, right.Y == left.Y ? right.X - left.X : 0, left.Height);
    }

    /// <summary>Where the caret stands before a character.</summary>
    public Area CaretAt(int character)
    {
        if (_lines.Length == 0)
            return new Area(0, 0, 0, Size.Y);
        character = Math.Clamp(character, 0, Text.Length);
        var index = Array.FindLastIndex(_lines, line => character >= line.Start);
        var line = _lines[index];
        var point = PointAt(character);
        var x = _block.Lines[index].Runs.LastOrDefault(run => point >= run.Start)?.GetXCoordOfCodePointIndex(point) ?? 0;
        return new Area(line.Left + x, line.Top, 0, line.Height);
    }

    /// <summary>The character before which a caret set at this place stands.</summary>
    public int CharacterAt(Vector2 place)
    {
        if (_lines.Length == 0)
            return 0;
        var index = Array.FindIndex(_lines, line => place.Y < line.Top + line.Height);
        var line = _lines[index < 0 ? _lines.Length - 1 : index];
        var best = line.Start;
        for (var character = line.Start; character <= line.End; character++)
            if (MathF.Abs(CaretAt(character).X - place.X) < MathF.Abs(CaretAt(best).X - place.X) && CaretAt(character).Y == line.Top)
                best = character;
        return best;
    }

    /// <summary>The pictures among the letters, in their order.</summary>
    public (Sprite Sprite, Area Area, Vector4? Colour)[] Icons => field ??= [.. PlaceIcons()];

    public void Paint(SKCanvas canvas, float x, float y, Vector4 colour)
    {
        using var paint = new SKPaint { IsAntialias = true };
        using var outline = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = _style.Outline * 2, Color = _style.OutlineColour.ToSkia(),
        };
        // All outlines lie below all letters.
        for (var pass = _style.Outline > 0 ? 0 : 1; pass < 2; pass++)
            for (var i = 0; i < _lines.Length; i++)
                foreach (var run in _block.Lines[i].Runs)
                {
                    var piece = PieceAt(run.Start);
                    if (piece.Icon != null || run.Glyphs.Length == 0)
                        continue;
                    paint.Color = (piece.Colour ?? colour).ToSkia();
                    if (Fonts.HasColours(run.Typeface))
                    {
                        if (pass == 1)
                            PaintPictures(canvas, run, x + _lines[i].Left, y + _lines[i].Baseline, _block.Lines[i], paint);
                        continue;
                    }
                    using var letters = LettersOf(run, x + _lines[i].Left, y + _lines[i].Baseline, _block.Lines[i]);
                    canvas.DrawPath(letters, pass == 0 ? outline : paint);
                }
    }

    /// <summary>Japanese may break anywhere, but reads better where a new word begins. That is never worth another line.</summary>
    void KeepPhrases()
    {
        var count = _block.Lines.Count;
        FillBlock(keepWords: true, keepPhrases: true);
        if (_block.Lines.Count > count || _block.Lines.Any(line => IsWithinPhrase(CharacterOf(line.Start))))
            FillBlock(keepWords: true);
    }

    void FillBlock(bool keepWords, bool keepPhrases = false)
    {
        _block.Clear();
        _characters.Clear();
        var at = 0;
        foreach (var piece in _pieces)
            foreach (var (text, face) in Fonts.Split(piece.Text, CutOf(piece)))
            {
                var letters = new StringBuilder(text.Length);
                foreach (var letter in text.EnumerateRunes())
                {
                    if (keepWords && (IsWithinKoreanWord(at) || IsNearEasternEnd(at) || IsAfterShortStart(at)) || keepPhrases && IsWithinPhrase(at))
                        Add(new Rune(WordJoiner));
                    Add(IsApostrophe(at) ? new Rune('’') : letter);
                    at += letter.Utf16SequenceLength;
                }
                _block.AddText(letters.ToString(), StyleOf(piece, face));

                void Add(Rune letter)
                {
                    letters.Append(letter.ToString());
                    _characters.Add(at);
                }
            }
    }

    /// <summary>Texts are written with the sign that keyboards have.</summary>
    bool IsApostrophe(int at) => at > 0 && Text[at] == '\'' && char.IsLetterOrDigit(Text[at - 1]);

    /// <summary>"E-Mail" and "＋1" stay whole.</summary>
    bool IsAfterShortStart(int at) => at > 0 && (Text[at - 1] is '＋' or '－' && char.IsDigit(Text[at])
        || at > 1 && Text[at - 1] == '-' && char.IsLetter(Text[at - 2]) && (at == 2 || !char.IsLetterOrDigit(Text[at - 3])));

    /// <summary>Korean has blanks between its words, but line breaking takes each syllable for one.</summary>
    bool IsWithinKoreanWord(int at) => at > 0 && (IsKorean(Text[at - 1]) || IsKorean(Text[at]))
        && char.IsLetterOrDigit(Text[at - 1]) && char.IsLetterOrDigit(Text[at]);

    /// <summary>Endings and particles follow their word in hiragana, counters their number.</summary>
    bool IsWithinPhrase(int at) => at > 0 && char.IsLetterOrDigit(Text[at - 1]) && char.IsLetterOrDigit(Text[at])
        && (IsHiragana(Text[at]) || char.IsDigit(Text[at - 1]) || !IsHiragana(Text[at - 1]) && IsKatakana(Text[at - 1]) == IsKatakana(Text[at]));

    /// <summary>Chinese and Japanese break anywhere, but a single letter on the last line looks lost: the last ones stay together.</summary>
    bool IsNearEasternEnd(int at)
    {
        const int together = 3;
        var end = Text.IndexOf('\n', at);
        return at > 0 && (end < 0 ? Text.Length : end) - at is > 0 and < together && Text[at - 1] >= Fonts.FirstEastern && Text[at] >= Fonts.FirstEastern;
    }

    static bool IsHiragana(char letter) => letter is >= '\u3041' and <= '\u309F';
    static bool IsKatakana(char letter) => letter is >= '\u30A0' and <= '\u30FF';
    static bool IsKorean(char letter) => letter is >= '\uAC00' and <= '\uD7A3';

    int PointAt(int character)
    {
        var point = _characters.BinarySearch(character);
        return point < 0 ? ~point : point;
    }

    int CharacterOf(int point) => point < _characters.Count ? _characters[point] : Text.Length;

    bool EndsWithHyphen(TextLine line) => line.End > line.Start && line.End < _characters.Count && Text[_characters[line.End - 1]] == SoftHyphen;

    TextLineArea[] PlaceLines(float? width)
    {
        var result = new TextLineArea[_block.Lines.Count];
        var room = width ?? _block.MeasuredWidth;
        var top = 0f;
        for (var i = 0; i < result.Length; i++)
        {
            var line = _block.Lines[i];
            var size = line.Runs.Count == 0 ? _style.Size : line.Runs.Max(run => run.Style.FontSize);
            var height = size * (Ascent + Descent) * (i == 0 ? 1 : _style.LineSpacing);
            var lineWidth = line.Width + (EndsWithHyphen(line) ? HyphenWidth : 0);
            var left = _style.Alignment switch
            {
                TextAlign.Left => 0,
                TextAlign.Centre => (room - lineWidth) / 2,
                _ => room - lineWidth,
            };
            result[i] = new TextLineArea(CharacterOf(line.Start), CharacterOf(line.End),
                left, top, lineWidth, height, top + height - size * Descent);
            top += height;
        }
        return result;
    }

    /// <summary>Half a letter, which a text that was cut may end with, can't be shaped.</summary>
    static string Mend(string text) => text.Any(char.IsSurrogate) ? Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(text)) : text;

    FontCut CutOf(TextPiece piece) => new(piece.Bold, piece.Italic, _style.Title && piece.Size >= SmallestTitle);

    FaceStyle StyleOf(TextPiece piece, SKTypeface face) => new(face)
    {
        FontFamily = "",
        FontSize = piece.Size,
        FontWeight = piece.Bold ? Bold : Regular,
        FontItalic = piece.Italic,
        LetterSpacing = piece.Icon != null ? IconWidth(piece) - SpaceWidth(piece) : _style.LetterSpacing * piece.Size,
    };

    static float IconHeight(TextPiece piece) => piece.Size * 1.05f;
    static float IconWidth(TextPiece piece) => IconHeight(piece) * piece.Icon!.Size.X / piece.Icon.Size.Y;

    float SpaceWidth(TextPiece piece) => WidthOf(IconSpace, piece.Size, CutOf(piece));

    float HyphenWidth => WidthOf(Hyphen, _style.Size, new FontCut(_style.Bold, _style.Italic, Title: false));

    static float WidthOf(string sign, float size, FontCut cut)
    {
        using var font = new SKFont(Fonts.Split(sign, cut).Single().Face, size);
        return font.MeasureText(sign);
    }

    TextPiece PieceAt(int codePoint)
    {
        var character = _characters[codePoint];
        foreach (var piece in _pieces)
            if ((character -= piece.Text.Length) < 0)
                return piece;
        return _pieces[^1];
    }

    /// <summary>Letters that are pictures have no outlines to cut.</summary>
    static void PaintPictures(SKCanvas canvas, FontRun run, float x, float y, TextLine line, SKPaint paint)
    {
        using var font = new SKFont(run.Typeface, run.Style.FontSize);
        using var letters = new SKTextBlobBuilder();
        letters.AddPositionedRun(run.Glyphs.AsSpan(), font, run.GlyphPositions.AsSpan());
        using var blob = letters.Build();
        canvas.DrawText(blob, x, y - line.YCoord - line.BaseLine, paint);
    }

    /// <summary>The outlines of a run's letters.</summary>
    SKPath LettersOf(FontRun run, float x, float y, TextLine line)
    {
        using var font = new SKFont(run.Typeface, run.Style.FontSize)
        {
            LinearMetrics = true, Subpixel = true, Embolden = run.Style.FontWeight >= Bold && run.Typeface.FontWeight < 600,
        };
        using var letters = new SKPathBuilder();
        for (var i = 0; i < run.Glyphs.Length; i++)
            if (!IsUnseen(Text[_characters[run.Clusters[i]]]))
                Add(run.Glyphs[i], run.GlyphPositions[i].X, run.GlyphPositions[i].Y - line.YCoord - line.BaseLine);
        if (run.End == line.End && EndsWithHyphen(line))
            Add(font.GetGlyph(Hyphen[0]), line.Width, 0);
        var clean = letters.Detach();
        if (_style.Roughness <= 0)
            return clean;
        using (clean)
            return Roughen(clean, run.Style.FontSize);

        void Add(ushort glyph, float right, float down)
        {
            using var letter = font.GetGlyphPath(glyph);
            if (letter != null)
                letters.AddPath(letter, x + right, y + down);
        }
    }

    /// <summary>No face has line ends and tabs: they would show as the box that stands for a missing letter.</summary>
    static bool IsUnseen(char letter) => char.IsControl(letter) || letter is '\u2028' or '\u2029';

    /// <summary>Cuts the outlines anew in short straight strokes that stray a little, as a knife does.</summary>
    SKPath Roughen(SKPath letters, float size)
    {
        const float stroke = 0.1f, stray = 0.011f;
        using var effect = SKPathEffect.CreateDiscrete(size * stroke, size * stray * _style.Roughness, 5);
        using var paint = new SKPaint { PathEffect = effect };
        using var rough = new SKPathBuilder();
        return paint.GetFillPath(letters, rough) ? rough.Detach() : new SKPath(letters);
    }

    IEnumerable<(Sprite Sprite, Area Area, Vector4? Colour)> PlaceIcons()
    {
        var character = 0;
        foreach (var piece in _pieces)
        {
            if (piece.Icon is { } icon)
            {
                var line = _lines[Array.FindLastIndex(_lines, line => character >= line.Start)];
                var top = line.Baseline - piece.Size * CapitalMiddle - IconHeight(piece) / 2;
                yield return (icon, new Area(CaretAt(character).X, top, IconWidth(piece), IconHeight(piece)), piece.Colour);
            }
            character += piece.Text.Length;
        }
    }
}

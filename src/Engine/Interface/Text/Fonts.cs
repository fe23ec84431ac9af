using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using Movra.Platform;
using SkiaSharp;
using Topten.RichTextKit;

namespace Movra.Runtime;

/// <summary>A cut of the game's lettering. Titles are always bold.</summary>
readonly record struct FontCut(bool Bold, bool Italic, bool Title);

/// <summary>The game's own faces, from "content/fonts", and whatever the system has for letters they lack.</summary>
public static class Fonts
{
    internal const char FirstEastern = '\u2E80';

    /// <summary>Han letters look different from land to land, so each has a face of its own, and one for titles.</summary>
    static readonly Dictionary<string, (string Face, string Title)> Eastern = new()
    {
        ["ja"] = ("NotoSerifJP", "ReggaeOne-Regular.ttf"),
        ["ko"] = ("NotoSerifKR", "NotoSerifKR-Black.otf"),
        ["zh-Hans"] = ("NotoSerifSC", "NotoSerifSC-Black.otf"),
        ["zh-Hant"] = ("NotoSerifTC", "NotoSerifTC-Black.otf"),
    };

    /// <summary>CBDT, COLR, SVG and sbix: a face with one of these tables brings its letters as coloured pictures.</summary>
    static readonly uint[] ColourTables = [0x43424454, 0x434F4C52, 0x53564720, 0x73626978];

    static readonly ConcurrentDictionary<string, SKTypeface?> Files = [];
    static readonly ConcurrentDictionary<SKTypeface, bool> Coloured = [];
    static readonly ConcurrentDictionary<(int Letter, FontCut Cut, bool IsEastern, string Language), SKTypeface> Faces = [];

    // Each letter already has the face that is to draw it.
    static Fonts() => FontFallback.CharacterMatcher = new NoOtherFace();

    /// <summary>The language of the texts, such as "ja" or "zh-Hans". Texts laid out before keep their look.</summary>
    public static string Language { get; set; } = "en";

    internal static FontMapper Mapper { get; } = new FaceMapper();

    /// <summary>Stretches of a text with the face for each.</summary>
    internal static IEnumerable<(string Text, SKTypeface Face)> Split(string text, FontCut cut)
    {
        var (start, at) = (0, 0);
        SKTypeface? current = null;
        foreach (var letter in text.EnumerateRunes())
        {
            // Accents and joiners belong to the letter before them.
            var face = current != null && IsPartOfLetter(letter) ? current
                : Faces.GetOrAdd((letter.Value, cut, IsEasternSign(text, at), Language), static wanted =>
                    Find(wanted.Letter, wanted.Cut, wanted.IsEastern, wanted.Language));
            if (current != null && face != current)
            {
                yield return (text[start..at], current);
                start = at;
            }
            current = face;
            at += letter.Utf16SequenceLength;
        }
        if (current != null)
            yield return (text[start..], current);
    }

    /// <summary>Whether the letters of a face have colours of their own, as emoji do.</summary>
    internal static bool HasColours(SKTypeface face) =>
        Coloured.GetOrAdd(face, static face => face.GetTableTags().Intersect(ColourTables).Any());

    static SKTypeface Find(int letter, FontCut cut, bool isEastern, string language)
    {
        if (!isEastern && letter < FirstEastern && Has(Western(cut), letter))
            return Western(cut);
        var style = cut.Bold ? "Bold" : "Regular";
        foreach (var (face, title) in Eastern.OrderBy(entry => entry.Key != language).Select(entry => entry.Value))
            foreach (var file in (string[])(cut.Title ? [title, $"{face}-{style}.otf"] : [$"{face}-{style}.otf"]))
                if (Load(file) is { } own && Has(own, letter))
                    return own;
        var found = SKFontManager.Default.MatchCharacter(null, cut.Bold ? SKFontStyle.Bold : SKFontStyle.Normal, [language], letter);
        if (found == null && letter >= ' ')
            DevConsole.LogWarning($"No font has the letter {new Rune(letter)} (U+{letter:X4}).");
        return found ?? Western(cut);
    }

    static SKTypeface Western(FontCut cut) => Load((cut.Bold, cut.Italic) switch
    {
        (false, false) => "Domitian-Roman.otf",
        (true, false) => "Domitian-Bold.otf",
        (false, true) => "Domitian-Italic.otf",
        _ => "Domitian-BoldItalic.otf",
    }) ?? SKTypeface.Default;

    static SKTypeface? Load(string file) => Files.GetOrAdd(file, static file =>
    {
        var face = SKTypeface.FromFile(Path.Combine(Assets.Folder, "fonts", file));
        if (face == null)
            DevConsole.LogError($"The font {file} can't be read.");
        return face;
    });

    static bool Has(SKTypeface face, int letter)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(letter);
    }

    static bool IsPartOfLetter(Rune letter) => Rune.GetUnicodeCategory(letter)
        is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format;

    /// <summary>
    /// Whether a sign that Western texts have too is to look as Chinese and Japanese write it, wide and in the middle of the line.
    /// Between Western letters, as in "Anna’s", it stays.
    /// </summary>
    static bool IsEasternSign(string text, int at)
    {
        bool IsWestern(int other) => other >= 0 && other < text.Length && text[other] < FirstEastern && char.IsLetterOrDigit(text[other]);
        return text[at] is '“' or '”' or '‘' or '’' or '—' or '…' or '·' && Language is "ja" or "zh-Hans" or "zh-Hant"
            && !(IsWestern(at - 1) && IsWestern(at + 1));
    }

    sealed class FaceMapper : FontMapper
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => ((FaceStyle)style).Face;
    }

    sealed class NoOtherFace : ICharacterMatcher
    {
        public SKTypeface MatchCharacter(string family, int weight, int width, SKFontStyleSlant slant, string[] languages, int letter) => null!;
    }
}

/// <summary>A style that says which face it is set in.</summary>
sealed class FaceStyle(SKTypeface face) : Style
{
    public SKTypeface Face => face;
}

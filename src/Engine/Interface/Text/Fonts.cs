using System.Collections.Concurrent;
using Movra.Platform;
using SkiaSharp;
using Topten.RichTextKit;

namespace Movra.Runtime;

/// <summary>The faces of the game's lettering, and whatever the system has for letters they lack.</summary>
public static class Fonts
{
    /// <summary>One cut of a face that many systems carry under different names, then anything with serifs.</summary>
    static readonly string[] Families = ["P052", "Palatino Linotype", "Palatino", "Book Antiqua", "URW Palladio L", "Georgia", "serif"];

    /// <summary>Han letters look different from land to land, so each asks for its own fonts first.</summary>
    static readonly Dictionary<string, string[]> EasternFamilies = new()
    {
        ["ja"] = ["Noto Serif CJK JP", "Source Han Serif", "Yu Mincho", "Hiragino Mincho ProN", "MS Mincho"],
        ["ko"] = ["Noto Serif CJK KR", "Source Han Serif K", "Batang", "AppleMyungjo"],
        ["zh-Hans"] = ["Noto Serif CJK SC", "Source Han Serif SC", "SimSun", "Songti SC"],
        ["zh-Hant"] = ["Noto Serif CJK TC", "Source Han Serif TC", "PMingLiU", "Songti TC"],
    };

    static readonly ConcurrentDictionary<(bool Bold, bool Italic), SKTypeface> Faces = [];
    static readonly ConcurrentDictionary<(int Letter, bool Bold, string Language), SKTypeface?> Others = [];

    static Fonts() => FontFallback.CharacterMatcher = new Matcher();

    /// <summary>The language of the texts, such as "ja" or "zh-Hans". Texts laid out before keep their look.</summary>
    public static string Language { get; set; } = "en";

    internal static FontMapper Mapper { get; } = new FaceMapper();

    internal static SKTypeface Face(bool bold, bool italic) => Faces.GetOrAdd((bold, italic), static wanted =>
    {
        foreach (var family in Families)
            if (Find(family, wanted.Bold, wanted.Italic) is { } face)
                return face;
        DevConsole.LogWarning("No font with serifs was found; the system's plain one is used.");
        return SKTypeface.Default;
    });

    static SKTypeface? FaceFor(int letter, bool bold) => Others.GetOrAdd((letter, bold, Language), static wanted =>
    {
        var languages = EasternFamilies.ContainsKey(wanted.Language)
            ? EasternFamilies.Keys.OrderBy(language => language != wanted.Language) : EasternFamilies.Keys.AsEnumerable();
        foreach (var family in languages.SelectMany(language => EasternFamilies[language]))
            if (Find(family, wanted.Bold, italic: false) is { } face && Has(face, wanted.Letter))
                return face;
        var found = SKFontManager.Default.MatchCharacter(null, Style(wanted.Bold, italic: false), [wanted.Language], wanted.Letter);
        if (found == null && wanted.Letter >= ' ')
            DevConsole.LogWarning($"No font has the letter {char.ConvertFromUtf32(wanted.Letter)} (U+{wanted.Letter:X4}).");
        return found;
    });

    /// <summary>The system may answer with quite another face: only one of the name that was asked for counts.</summary>
    static SKTypeface? Find(string family, bool bold, bool italic)
    {
        var face = SKFontManager.Default.MatchFamily(family, Style(bold, italic));
        return face != null && (family == "serif" || face.FamilyName == family) ? face : null;
    }

    static bool Has(SKTypeface face, int letter)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(letter);
    }

    static SKFontStyle Style(bool bold, bool italic) => new(bold ? SKFontStyleWeight.Bold : SKFontStyleWeight.Normal,
        SKFontStyleWidth.Normal, italic ? SKFontStyleSlant.Italic : SKFontStyleSlant.Upright);

    sealed class FaceMapper : FontMapper
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
            Face(style.FontWeight >= 600, style.FontItalic);
    }

    sealed class Matcher : ICharacterMatcher
    {
        public SKTypeface MatchCharacter(string family, int weight, int width, SKFontStyleSlant slant, string[] languages, int letter) =>
            FaceFor(letter, weight >= 600)!;
    }
}

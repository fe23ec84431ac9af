/*
 * Checks how TextLayout reads tags, breaks lines, finds letters and draws, and how a Label fits
 * its text to a box. Layouts are made directly with a shared style of size 20, and some are
 * painted into small bitmaps whose pixels are compared. The language is global state in Fonts, so
 * a test sets it before it makes a layout and Dispose sets it back to English.
 */
using Movra.Platform;
using SkiaSharp;

namespace Movra.Tests;

public sealed class TextTests : IDisposable
{
    static readonly TextStyle Style = new() { Size = 20 };

    /// <summary>
    /// Known tags vanish even when they are unpaired or carry bad values, while unknown or
    /// unfinished ones stay as text. The lt tag writes an opening angle bracket that does not begin
    /// a tag itself.
    /// </summary>
    [Theory]
    [InlineData("a <b>bold</b> word", "a bold word")]
    [InlineData("closed</i></b> too often", "closed too often")]
    [InlineData("<b><color=#FF0000>never closed", "never closed")]
    [InlineData("<size=0><size=-5%><size=NaN%><size=99999><color=red><color=#12>bad values", "bad values")]
    [InlineData("a < b and <you> > c <", "a < b and <you> > c <")]
    [InlineData("<color=#FFFFFFFF> with a gap</color>", " with a gap")]
    [InlineData("<color=", "<color=")]
    [InlineData("<b><lt>b>, typed</b>", "<b>, typed")]
    [InlineData("", "")]
    [InlineData("\n\n", "\n\n")]
    public void Damaged_tags_do_no_harm(string source, string shown)
    {
        var layout = new TextLayout(source, Style, width: 80);
        using var bitmap = new SKBitmap(200, 200);
        using var canvas = new SKCanvas(bitmap);
        layout.Paint(canvas, 0, 0, Colours.Light);
        // Goes one past the last letter on purpose, since the place behind the text must have an
        // area too, even in an empty text. The narrow width makes longer texts wrap.
        for (var letter = 0; letter <= layout.Text.Length; letter++)
            layout.CharacterArea(letter);
        Assert.Equal(shown, layout.Text);
    }

    [Fact]
    public void Line_ends_and_tabs_are_not_drawn()
    {
        // Signs without a shape would show up as boxes if they were drawn, and the pictures would
        // differ.
        Assert.Equal(Pixels("ab"), Pixels("ab\t\n\n"));

        static SKColor[] Pixels(string text)
        {
            using var bitmap = new SKBitmap(60, 60);
            using var canvas = new SKCanvas(bitmap);
            // Starts from a transparent picture, so that differences can only come from the text.
            canvas.Clear();
            new TextLayout(text, Style).Paint(canvas, 0, 0, Colours.Light);
            return bitmap.Pixels;
        }
    }

    [Fact]
    public void Letters_that_only_a_font_in_colour_has_are_seen()
    {
        using var bitmap = new SKBitmap(60, 60);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        new TextLayout("🔥", Style).Paint(canvas, 0, 0, Colours.Light);
        Assert.Contains(bitmap.Pixels, pixel => pixel.Alpha > 0);
    }

    [Fact]
    public void Letters_have_places_and_lines_keep_their_distance_in_every_script()
    {
        // The space at the break stays with the first line as its letter 3, so "d" is letter 4 and
        // starts the second line at x = 0.
        var layout = new TextLayout("abc de", Style, width: 40);
        Assert.Equal(["abc ", "de"], layout.Lines.Select(line => layout.Text[line.Start..line.End]));
        var (b, d) = (layout.CharacterArea(1), layout.CharacterArea(4));
        Assert.Equal(layout.CharacterArea(0).Width, b.X, 0.01f);
        Assert.Equal((0, layout.Lines[1].Top), (d.X, d.Y));
        Assert.Equal(4, layout.CharacterAt(new(1, d.Y + 2)));
        // A point far to the right of a line gives the last letter of that line, here the space,
        // and not the first of the next.
        Assert.Equal(3, layout.CharacterAt(new(100, 2)));

        // Both texts have two lines. Their heights must agree although the scripts may need
        // different fonts.
        Assert.Equal(new TextLayout("火を\nabc", Style).Size.Y, new TextLayout("abc\nабв", Style).Size.Y, 0.01f);
    }

    [Theory]
    [InlineData("en", "Höhlen\u00ADbär", 80, "Höhlen\u00AD|bär")]
    [InlineData("en", "by E-Mail", 70, "by |E-Mail")]
    [InlineData("ko", "능력 <b>카드</b>가 2개를", 65, "능력 |카드가 |2개를")]
    [InlineData("ja", "焚き火を絶やすな。", 65, "焚き火|を絶や|すな。")]
    [InlineData("ja", "森の体力＋1。", 105, "森の体力|＋1。")]
    [InlineData("ja", "焚き火が消えた。", 145, "焚き火が|消えた。")]
    public void Lines_break_where_the_language_breaks_them(string language, string source, float width, string lines)
    {
        // The language has to be set before the layout is made. The upright bars in the expected
        // text mark the breaks and are not part of it; the soft hyphen and spaces stay at the end
        // of their line.
        UseLanguage(language);
        var layout = new TextLayout(source, Style, width);
        Assert.Equal(lines.Split('|'), layout.Lines.Select(line => layout.Text[line.Start..line.End]));
        Assert.False(layout.SplitsWords);
        Assert.All(layout.Lines, line => Assert.InRange(line.Width, 1, width));
    }

    [Fact]
    public void Signs_are_as_wide_as_their_language_writes_them()
    {
        var name = new TextLayout("Anna’s", Style).Size;
        UseLanguage("zh-Hans");
        // Five signs, quotation marks and dots included, at size 20 each make 100. The apostrophe
        // in a Latin name must stay narrow in Chinese too, so its size is compared with the one
        // measured in English.
        Assert.Equal(100, new TextLayout("“召唤”…", Style).Size.X, 1f);
        Assert.Equal(name, new TextLayout("Anna’s", Style).Size);
    }

    /// <summary>The Eastern faces are cut down, and the player's system may have no other.</summary>
    [Fact]
    public void The_games_own_faces_have_every_letter_of_its_texts()
    {
        // The pattern takes both ttf and otf files.
        var fonts = Files("fonts", "*.?tf").Select(file => new SKFont(SKTypeface.FromFile(file))).ToList();
        // Runes are used and not chars, so that a letter made of two chars is looked up as one.
        var letters = Files("texts", "*.csv").SelectMany(File.ReadLines).SelectMany(line => line.EnumerateRunes()).Distinct();
        // Missing letters are joined into a text, so a failure shows which ones they are.
        Assert.Equal("", string.Concat(letters.Where(letter => !fonts.Any(font => font.ContainsGlyph(letter.Value)))));

        static string[] Files(string folder, string pattern) => Directory.GetFiles(Path.Combine(Assets.Folder, folder), pattern);
    }

    [Fact]
    public void A_text_finds_the_largest_size_that_fits_without_splitting_words()
    {
        var label = new SceneObject("label", flat: true).Add<Label>(it =>
        {
            (it.Text, it.BestFit, it.MinSize, it.MaxSize) = ("Extraordinarily long", true, 5, 60);
            it.Rect.SetSize(new(100, 100));
        });
        var fitted = label.Setting;
        Assert.False(fitted.SplitsWords);
        Assert.InRange(fitted.Size.X, 80, 101);
        // One size larger splits the long word, which proves that the fitted size is the largest.
        // The half unit added to the width of 100 leaves room for rounding.
        Assert.True(new TextLayout(label.Text, Style with { Size = label.FittedSize + 1 }, 100.5f).SplitsWords);
    }

    /// <summary>
    /// The language is static and would otherwise reach the next test.
    /// </summary>
    public void Dispose() => UseLanguage("en");

    static void UseLanguage(string language) => Fonts.Language = language;
}

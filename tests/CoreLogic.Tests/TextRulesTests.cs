using Movra.Texts;

namespace Movra.Tests;

public class TextRulesTests
{
    /// <summary>
    /// Tags must be known, closed and properly nested, though an icon needs no closing tag.
    /// Placeholders are a number or a name in square brackets, so "{fire}" is refused.
    /// </summary>
    [Theory]
    [InlineData("The <b>fire</b> loses {0}.", true)]
    [InlineData("{[Count]} <color=#FFDE88>left <b>here</b></color> <icon=Icons/health>", true)]
    [InlineData("<b>fire", false)]
    [InlineData("fire</b>", false)]
    [InlineData("<b><i>fire</b></i>", false)]
    [InlineData("<blink>fire</blink>", false)]
    [InlineData("a < b", false)]
    [InlineData("{0", false)]
    [InlineData("{fire}", false)]
    public void A_text_that_would_fail_on_a_screen_is_refused(string text, bool isFine) =>
        Assert.Equal(isFine, TextRules.FaultOf(text) == null);

    [Fact]
    public void Faults_are_told_with_their_lines()
    {
        var file = new TextFile("texts/Camp.csv", """
            Key,English,Polish
            LKey_A,{0} and {1},{1} i {0}
            LKey_B,{0} burns,pali się

            LKey_A,again
            LKey_C,,coś
            """);
        Assert.Equal([3, 5, 6], TextRules.Check(file).Select(fault => fault.Line));
    }

    [Theory]
    [InlineData("Key,English,polish", "", 1, "polish")]
    [InlineData("Key,English,ChineseSimplified", "", 1, "Chinese-Simplified")]
    [InlineData("Key,English,French,German", "LKey_B,Quick,Vifs,Rapides,Schnell", 2, "5 cells for 4 columns")]
    [InlineData("Key,English,French,German", "LKey_B,\"Quick, cold\",Vifs, froids,Schnell", 2, "comma")]
    [InlineData("Key,English,French,German", "LKey_B,\"Quick, cold,Vifs", 2, "quote")]
    [InlineData("Key,English,French,German", "LKey_B,A \"quick\" one", 2, "quote")]
    [InlineData("Key,English,French,German", "LKey_B_Desc,Short,\"Douze lettres et bien plus, trop pour cette carte\"", 2, "45")]
    public void A_broken_table_is_refused_where_it_is_broken(string header, string row, int line, string about)
    {
        var file = new TextFile("texts/CreatureCards.csv", $"{header}\r\n{row}\r\nLKey_Next,Next\r\n");
        var fault = Assert.Single(TextRules.Check(file));
        Assert.Equal(line, fault.Line);
        Assert.Contains(about, fault.Fault);
        // The row after the broken one is still read properly, so even an unclosed quotation mark
        // does not swallow the rest of the table.
        Assert.Equal("Next", file.Rows[^1].English);
    }

    [Fact]
    public void A_language_is_offered_only_with_every_text()
    {
        var file = new TextFile("texts/Camp.csv", """
            Key,English,Notes,Polish,German
            LKey_LocalizationVersion,7
            LKey_A,Fire,,Ogień,Feuer
            LKey_B,Camp,Button,Obóz
            LKey_C,Watch,Button
            """);
        Assert.Empty(TextRules.Check(file, "English"));
        Assert.Equal([5], TextRules.Check(file, "English", "Polish").Select(fault => fault.Line));
        Assert.Equal([4, 5], TextRules.Check(file, "English", "Polish", "German").Select(fault => fault.Line));
    }

    [Fact]
    public void Notes_are_no_translation()
    {
        var file = new TextFile("texts/Camp.csv", "Key,English,Notes,Polish\nLKey_A,{0} burns,{0} is a <name>,{0} płonie\n");
        // The notes hold a placeholder and an unknown tag, yet raise no fault, and they do not
        // appear among the translations.
        Assert.Empty(TextRules.Check(file));
        Assert.Equal(["{0} płonie"], file.Rows[0].Translations);
    }

    /// <summary>
    /// A key without a category takes it from its own name, here "Core". A bare prefix, or a key
    /// with a placeholder in it, names no definite text and gives null.
    /// </summary>
    [Theory]
    [InlineData("LKey_Core_OK", "Core/LKey_Core_OK")]
    [InlineData("Game/LKey_Victory", "Game/LKey_Victory")]
    [InlineData("LKey_Core_Loading...", "Core/LKey_Core_Loading...")]
    [InlineData("Hint/LKey_", null)]
    [InlineData("LKey_Tag_{0}", null)]
    [InlineData("a word", null)]
    public void Keys_are_found_in_code(string text, string? term) => Assert.Equal(term, TextRules.TermIn(text));
}

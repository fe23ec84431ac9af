using System.Numerics;
using Movra.Game.View;

namespace Movra.Tests;

public class DigitTests : InterfaceTest
{
    readonly PlayerFiles _files = new();
    readonly ImageNumber _number;
    readonly List<Image> _places;

    public DigitTests()
    {
        foreach (var name in (string[])[.. Enumerable.Range(0, 10).Select(digit => $"{digit}"), "plus"])
            _files.AddContent($"art/UI/number_card_{name}.png", "");
        _places = [.. Enumerable.Range(0, 6).Select(place => Box($"{place}", place * 20, 0, 20, 20).Get<Image>()!)];
        _number = Screen.Add<ImageNumber>(number => number.NumberImages = _places);
    }

    [Theory]
    [InlineData("12", "12")]
    [InlineData("5&7", "5 7")]
    [InlineData("+3", "s3")]
    [InlineData("1(2)3", "1 2 3")]
    public void Places_of_characters_without_a_picture_stay_empty(string text, string shown)
    {
        _number.SetText("888888");
        _number.SetText(text);
        Assert.Equal(shown, string.Concat(_places.Take(text.Length).Select(place => place.Owner.ActiveSelf ? place.Sprite!.Name[^1] : ' ')));
        Assert.All(_places.Skip(text.Length), place => Assert.False(place.Owner.ActiveSelf));
    }

    [Fact]
    public void What_stands_in_brackets_has_its_own_colour()
    {
        var (plain, other) = (new Vector4(1, 0, 0, 1), new Vector4(0, 1, 0, 1));
        _number.SetText("1(2)3");
        _number.SetColors(plain, other);
        Assert.Equal([plain, other, plain], new[] { 0, 2, 4 }.Select(place => _places[place].Colour));
    }

    [Fact]
    public void A_number_that_is_too_long_leaves_the_one_before()
    {
        _number.SetNumber(42);
        _number.SetNumber(1234567);
        Assert.Equal("42", string.Concat(_places.Where(place => place.Owner.ActiveSelf).Select(place => place.Sprite!.Name[^1])));
    }

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }
}

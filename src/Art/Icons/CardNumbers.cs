namespace Movra.Art.Icons;

/// <summary>The digits and signs of the numbers on cards: white, and all as high as the game expects.</summary>
static class CardNumbers
{
    const int Height = 102;
    const float Size = 126, Foot = 93, Margin = 4;

    [Drawings]
    static IEnumerable<Drawing> All() =>
    [
        .. Enumerable.Range(0, 10).Select(digit => Number($"{digit}", Letter($"{digit}"))),
        Number("plus", ConfirmButtons.Plus().Scaled(.62f).Moved(0, 24)),
        Number("minus", Shape.Closed("2,44* 52,46* 51,63* 1,61*")),
        Number("slash", Letter("/")),
        Number("question", Letter("?")),
        Number("x", Letter("x")),
    ];

    static SKPath Letter(string text) => Lettering.Word(text, 0, Foot, Size, align: 0).Grown(2.5f);

    static Drawing Number(string name, SKPath sign) => new("UI", "number_card_" + name, 20, typeof(CardNumbers), () =>
    {
        var print = new Print(sign.Bounds.Width + Margin * 2, Height);
        print.Flat(sign.Moved(Margin - sign.Bounds.Left, 0), SKColors.White);
        return print.Pull(.8f, specks: 0);
    });
}

namespace Movra.Art.Icons;

/// <summary>The digits and signs of the numbers on cards: white, and all as high as the game expects.</summary>
static class CardNumbers
{
    const int Height = 102;
    const float Size = 126, Foot = 93, Margin = 4;

    [Drawings]
    static IEnumerable<Drawing> All() =>
        from sign in new[]
        {
            "0", "1", "2", "3", "4", "5", "6", "7", "8", "9", "+ plus", "- minus", "/ slash", "? question", "x x",
        }
        let parts = sign.Split(' ')
        select new Drawing("UI", "number_card_" + parts[^1], 20, typeof(CardNumbers), () => Draw(parts[0]));

    static SKBitmap Draw(string text)
    {
        var sign = Lettering.Word(text, 0, Foot, Size, align: 0).Grown(2.5f);
        var print = new Print(sign.Bounds.Width + Margin * 2, Height);
        print.Flat(sign.Moved(Margin - sign.Bounds.Left, 0), SKColors.White);
        return print.Pull(.8f, specks: 0);
    }
}

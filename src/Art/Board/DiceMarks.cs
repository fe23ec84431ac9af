namespace Movra.Art.Board;

/// <summary>
/// The signs on the dice, sixteen cells in one picture: the pips 1 to 6, then the numerals 1 to 8 for triangular sides. Red is the mark,
/// green the worn edge, blue the ink round a mark.
/// </summary>
static class DiceMarks
{
    const int Columns = 4;
    const float Cell = 256;

    const float InkWidth = 11;

    static readonly SKColor Mark = new(255, 0, 0), Edge = new(0, 255, 0), Round = new(0, 0, 255);

    [Sprite("Board", Columns * Cell, Columns * Cell, "DiceMarks", scale: 1)]
    static void Draw(Print p)
    {
        p.Fill(SKColors.Black);
        for (int pips = 1; pips <= 6; pips++) Cut(Pips(pips).Moved(Left(pips - 1), Top(pips - 1)));
        for (int number = 1; number <= 8; number++)
        {
            var (left, top) = (Left(number + 5), Top(number + 5));
            var side = Shape.Closed("128,10* 246,228* 10,228*").Moved(left, top);
            p.Flat(side, Edge);
            p.Flat(side.Scaled(.9f, left + 128, top + 155), SKColors.Black);
            var numeral = Lettering.Word($"{number}", left + 128, top + 194, 146);
            // a six upside down is a nine, so it gets a line
            Cut(number == 6 ? numeral.With(Shape.Box(left + 96, top + 203, 64, 11)) : numeral);
        }

        void Cut(SKPath mark)
        {
            p.Flat(mark, Round, InkWidth);
            p.Flat(mark, Mark);
        }
    }

    /// <summary>For the ten sides, like kites, of the die of tamed creatures: 1 to 9 and a paw, all in ink.</summary>
    [Sprite("Board", Columns * Cell, Columns * Cell, "TamedMarks", scale: 1)]
    static void DrawTamed(Print p)
    {
        p.Fill(SKColors.Black);
        for (int number = 1; number <= 10; number++)
        {
            var (left, top) = (Left(number - 1), Top(number - 1));
            var side = Shape.Closed("128,4* 226,206* 128,252* 30,206*").Moved(left, top);
            p.Flat(side, Edge);
            p.Flat(side.Scaled(.9f, left + 128, top + 160), SKColors.Black);
            p.Flat(number < 10 ? Lettering.Word($"{number}", left + 128, top + 212, 150) : Paw.Moved(left + 128, top + 160), Round);
            if (number is 6 or 9) p.Flat(Shape.Box(left + 96, top + 218, 64, 9), Round);
        }
    }

    static SKPath Paw => Shape.Closed("0,-8 34,18 30,44 0,40 -30,44 -34,18")
        .With(Shape.Oval(-44, -12, 12, 17)).With(Shape.Oval(-16, -34, 13, 19))
        .With(Shape.Oval(16, -34, 13, 19)).With(Shape.Oval(44, -12, 12, 17));

    static float Left(int cell) => cell % Columns * Cell;
    static float Top(int cell) => cell / Columns * Cell;

    static SKPath Pips(int count)
    {
        (int X, int Y)[] places = count switch
        {
            1 => [(0, 0)],
            2 => [(-1, -1), (1, 1)],
            3 => [(-1, -1), (0, 0), (1, 1)],
            4 => [(-1, -1), (1, -1), (-1, 1), (1, 1)],
            5 => [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)],
            _ => [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)],
        };
        return Shape.Join(places.Select(place => Shape.Circle(128 + place.X * 62, 128 + place.Y * 62, 24)));
    }
}

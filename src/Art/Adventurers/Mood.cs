namespace Movra.Art.Adventurers;

/// <summary>How an adventurer feels: it shows in eyes and mouth.</summary>
enum Mood { Watchful, Glad, Spent }

static class Moods
{
    /// <summary>An eye in profile that looks right, 60 wide, round (x, y).</summary>
    /// <param name="brow">How heavy the brow is.</param>
    public static void Glance(this Print p, float x, float y, Mood mood, float brow = 10)
    {
        using var _ = p.Place(x, y);
        if (mood == Mood.Spent)
        {
            p.Ink("-30,0 -4,14 24,4", 9);
            p.Ink("-36,-14 -6,-20 28,-8", brow);
            return;
        }
        p.Flat("-30,9* -4,-10 25,-5* 14,14 -10,17", p.Inks.Ink);
        p.Flat("-14,8* 0,-1 17,1* 8,12 -4,13", p.Inks.Light);
        p.Flat("8,-2* 15,5 9,13* 2,6", p.Inks.Ink);
        p.Ink(mood == Mood.Glad ? "-36,-18 -6,-32 30,-24" : "-36,-12 -8,-26 30,-14", brow);
    }
}

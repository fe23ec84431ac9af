/*
 * Draws the word as one outline joined from the letter shapes, shades it by the distance to a
 * jagged ember line, and lays a glowing crack along that line. The two sprites, Free and OnWood,
 * differ only in their background and in where they put the word; both go through Draw. Line is
 * the one source for the height of the embers, so that the shading in Draw and the crack in Crack
 * stay on each other.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Title;

/// <summary>The name of the game in letters of charred wood. A line of embers has eaten its way through them.</summary>
static class Logo
{
    const string Atlas = "Title";
    const float Width = 1240, Height = 300, Cap = 190, Embers = Cap / 2, Spacing = 6;

    /// <summary>Letters 190 high with their foot at 190, and how far the next one stands.</summary>
    static readonly Dictionary<char, (string Shape, float Advance)> Letters = new()
    {
        ['E'] = ("""
            2,-2* 104,2* 108,44* 92,32* 48,31* 47,78* 84,74* 90,68* 90,122* 84,114* 47,112* 48,159* 96,158*
            112,142* 107,190* 0,192* 8,160 9,30
            """, 118),
        ['M'] = ("""
            6,-2* 46,0* 84,102* 122,-2* 164,0* 160,30 162,160 170,190* 118,192* 124,160 122,74* 86,168* 74,166* 44,76* 42,160 48,192*
            0,190* 8,160 12,30
            """, 178),
        ['B'] = ("""
            2,0* 62,-2 98,14 102,50 90,78 74,90* 100,100 112,134 102,170 70,190 0,192* 8,160 9,30
            | 47,30* 47,78* 60,76 66,54 60,32 | 47,112* 47,161* 64,160 74,138 64,114
            """, 122),
        ['R'] = ("""
            2,0* 66,-2 102,18 106,54 92,90 78,100* 128,190* 78,194* 47,118* 47,160 54,192* 0,190* 8,160 9,30
            | 47,31* 47,86* 62,84 69,58 62,34
            """, 128),
        ['L'] = ("2,0* 56,-2* 48,30 47,156* 88,156* 104,138* 101,190* 0,192* 8,160 9,30", 110),
        ['I'] = ("2,0* 56,-2* 49,30 49,160 56,192* 0,190* 8,160 9,30", 68),
        ['N'] = ("2,0* 46,-2* 116,106* 116,30 109,0* 156,-2* 150,30 150,194* 124,194* 46,78* 47,160 54,192* 0,190* 8,160 9,30", 166),
    };

    [Sprite(Atlas, Width, Height, "Logo", 1.5f)]
    static void Free(Print p) => Draw(p, p.Middle, 54);

    /// <summary>The name on a split plank, for places where something lies behind it.</summary>
    [Sprite(Atlas, 1440, 360, "LogoOnWood", 1.5f)]
    static void OnWood(Print p)
    {
        const float middle = 180;
        var plank = Shape.Closed("""
            60,40* 500,28* 980,36* 1396,26* 1370,70* 1426,104* 1376,136* 1412,190* 1366,214* 1420,262* 1360,330*
            900,324* 460,334* 40,326* 84,284* 22,250* 70,214* 30,160* 74,130* 20,92*
            """);
        p.Inked(plank, Window, 9);
        p.Lines(plank, (x, y) => y + 30 * (Noise.At(x * .004f, y * .014f, 5) - .5f),
            (_, y) => .5f - MathF.Abs(y - middle) / 400, 13, (_, _, _) => QuietLine, .5f);
        // Embers is 95, so the word starts at 85 and its ember line runs along the middle of the
        // plank, at 180.
        Draw(p, p.Middle, middle - Embers);
    }

    /// <summary>The name, with the middle of its upper edge at (x, y).</summary>
    public static void Draw(Print p, float x, float y, float scale = 1)
    {
        // Each character needs an entry in Letters, else the lookup throws.
        const string name = "EMBERLINE";
        // The last letter has no gap after it, and 10 more come off its advance. The nine advances
        // make 1126 and the gaps 54, so width is 1180 - 6 - 10 = 1164.
        var width = name.Sum(letter => Letters[letter].Advance + Spacing) - Spacing - 10;
        using var _ = p.Place(x - width / 2 * scale, y, scale);
        var word = Shape.Build(path =>
        {
            float at = 0;
            foreach (var letter in name)
            {
                path.AddPath(Shape.Closed(Letters[letter].Shape).Moved(at, 0));
                at += Letters[letter].Advance + Spacing;
            }
        });
        p.Inked(word, Ash, 11);
        var toPage = (X: x - width / 2 * scale, Y: y);
        // These functions are given places on the page, so they take off toPage and divide by
        // scale to get back to the units of Line. Light is 1.42 on the ember line and loses 1 for
        // each 88 units: 95 units away, .34 is left.
        p.Lines(word, (px, py) => (px - toPage.X) / scale + 12 * (Noise.At(px * .01f, py * .02f, 4) - .5f),
            (px, py) => 1.42f - MathF.Abs((py - toPage.Y) / scale - Line((px - toPage.X) / scale)) / 88,
            12 * scale, (px, _, light) => light + .3f * Noise.At(px * .11f, 2, 6) > .76f ? Light : Amber, .5f, .92f);
        // Comes after the word, to lie on top of it, and while the placing above still holds,
        // since Crack counts in the units of the letters.
        Crack(p, width);
    }

    static readonly SKColor Ash = Rgb(0x4A1C1A);

    /// <summary>How high the embers glow at x: they run in short straight lines, as cracks do.</summary>
    static float Line(float x)
    {
        const float stretch = 23;
        // Floor, because a cast alone would round towards zero and give a wrong piece left of the
        // word, where the crack begins at -46.
        var piece = (int)MathF.Floor(x / stretch);
        return Embers + float.Lerp(Off(piece), Off(piece + 1), x / stretch - piece);

        // Even corners swing nearly twice as far as odd ones. The 500 keeps the number positive
        // for corners before the word: -2 becomes 498.
        static float Off(int corner) => (Noise.Of(corner + 500) - .5f) * (corner % 2 == 0 ? 17 : 9);
    }

    static void Crack(Print p, float width)
    {
        // Three steps make one piece of Line, and 46 is two pieces, so the points fall on its
        // corners and don't cut them off.
        const float step = 23f / 3, beyond = 46;
        // From wide to narrow, each colour over the one before, which leaves a rim of it showing.
        foreach (var (colour, thick) in new[] { (Ink, 11f), (Blood, 6.4f), (Amber, 4.6f), (Light, 2.2f) })
        {
            var above = new List<SKPoint>();
            var below = new List<SKPoint>();
            for (var x = -beyond; x <= width + beyond; x += step)
            {
                // Runs from 0 at either tip to 1 at 90 units from it, so the crack ends in points:
                // at x = -1 it is half as thick.
                var end = Math.Clamp(MathF.Min(x + beyond, width + beyond - x) / 90, 0, 1);
                // The noise depends on x alone, so all four colours swell at the same places and
                // stay inside each other.
                var half = end * thick * (.7f + .6f * Noise.Of((int)(x / step) + 90));
                above.Add(new(x, Line(x) - half));
                below.Add(new(x, Line(x) + half));
            }
            // The outline runs along the upper edge and back along the lower one; without the turn
            // it would cross itself.
            below.Reverse();
            p.Flat(Shape.Polygon([.. above, .. below]), colour);
        }
    }
}

namespace Movra.Art.Kit;

/// <summary>Outlines of trees, to be filled flat or carved.</summary>
public static class Trees
{
    /// <summary>A conifer that stands on its foot at (x, foot).</summary>
    public static SKPath Pine(float x, float foot, float height, int seed)
    {
        var random = new Random(seed);
        var right = new List<SKPoint> { new(x, foot - height) };
        var left = new List<SKPoint>();
        var tiers = (int)(height / 24) + 3;
        for (var i = 1; i <= tiers; i++)
        {
            float y = foot - height + height * .94f * i / tiers, widest = height * .2f * i / tiers;
            AddTier(right, widest * (.75f + .5f * random.NextSingle()));
            AddTier(left, -widest * (.75f + .5f * random.NextSingle()));

            void AddTier(List<SKPoint> side, float reach)
            {
                side.Add(new(x + reach, y + 5));
                side.Add(new(x + reach * .45f, y - 3));
            }
        }
        left.Reverse();
        var skirt = foot - height * .06f;
        return Shape.Polygon([.. right, new(x + 4, skirt), new(x + 5, foot), new(x - 5, foot), new(x - 4, skirt), .. left]);
    }

    /// <summary>A leafless tree about 300 wide and 330 high that stands on its foot at (0, 0).</summary>
    public static SKPath Bare() => Shape.Tube("""
        0,10,30 -4,-50,18 10,-130,15 -6,-200,12 12,-270,7 4,-330,0 | -40,14,8 -14,-6,14 0,-40,8 | 44,12,7 16,-8,13 4,-40,8 |
        4,-110,11 60,-160,8 90,-220,6 150,-250,0 | 84,-210,6 90,-260,4 74,-300,0 | 0,-170,10 -60,-200,7 -96,-250,5 -150,-262,0 |
        -90,-242,5 -92,-290,0 | 6,-230,7 44,-270,4 52,-320,0
        """);
}

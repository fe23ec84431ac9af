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
        int tiers = (int)(height / 24) + 3;
        for (int i = 1; i <= tiers; i++)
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
        float skirt = foot - height * .06f;
        return Shape.Polygon([.. right, new(x + 4, skirt), new(x + 5, foot), new(x - 5, foot), new(x - 4, skirt), .. left]);
    }
}

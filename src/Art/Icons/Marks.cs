using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>What signs are put together from.</summary>
static class Marks
{
    const float Gap = 6; // seen as one pixel and a half when a sign is 24 high

    /// <summary>A symmetrical shape of which only the left half is given; it should reach a little over the middle, 50.</summary>
    public static SKPath Symmetrical(string leftHalf)
    {
        var half = Closed(leftHalf);
        return half.With(half.Stretched(-1, 1, 50, 0));
    }

    /// <summary>Lays a shape over another, with a cut between them.</summary>
    public static SKPath Over(this SKPath above, SKPath below) => below.Without(above.Grown(Gap)).With(above);

    // small marks in the lower right corner that tell how much

    public static SKPath More(this SKPath sign) => ConfirmButtons.Plus().Scaled(.46f).Moved(54, 54).Over(sign);
    public static SKPath Less(this SKPath sign) => Closed("56,70* 98,68* 97,84* 57,86*").Over(sign);
    public static SKPath Chosen(this SKPath sign) => ConfirmButtons.Tick().Scaled(.5f).Moved(50, 50).Over(sign);
}

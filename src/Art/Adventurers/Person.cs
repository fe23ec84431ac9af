namespace Movra.Art.Adventurers;

/// <summary>
/// What makes an adventurer known again in every picture. Body and head are drawn in the coordinates of the portrait, 480 x 480; the body
/// goes on below it.
/// </summary>
sealed record Person(Inks Inks)
{
    public required Action<Print> Body { get; init; }
    public required Action<Print, Mood> Head { get; init; }
    /// <summary>What they carry, upright, gripped at 0, 0.</summary>
    public required Action<Print> Emblem { get; init; }
    public Cut Sleeve { get; init; } = new() { Bend = .4f, Solid = 1.1f, Rim = 1.8f, Gain = .9f, Halo = 6 };
}

using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A row of logs that lights up from its beginning, as a bar does that is filled.</summary>
/// <param name="slots">Each takes the same share of the bar; an empty one belongs to an eye.</param>
sealed class FirewoodBar(IReadOnlyList<Image?> slots, float beginning, float shareOfSlot)
{
    float _fillAmount = -1;

    /// <summary>0 to 1.</summary>
    public float FillAmount
    {
        get => _fillAmount;
        set
        {
            _fillAmount = value;
            for (var i = 0; i < slots.Count; i++)
                slots[i]?.FillAmount = (value - beginning) / shareOfSlot - i;
        }
    }
}

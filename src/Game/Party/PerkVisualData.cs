using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The sign of a lasting effect, and what it does.</summary>
public sealed class PerkVisualData(PerkType type)
{
    public PerkType Type => type;
    public Sprite Image => Sprites.Get($"Perk/{type}");
    public Text LocalizedDescription => Texts.Of($"Perks/LKey_{type}");
}

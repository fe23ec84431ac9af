using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>One power on the card of a creature.</summary>
public sealed class CreatureCardPowerView : Component
{
    const float SizeWhenActivated = 1.1f;
    static readonly Vector4 Available = Colours.White, Unavailable = new(0.9f, 0.9f, 0.9f, 1);

    bool _isActivated, _isAvailable = true;

    public PowerTiming PowerTiming { get; set; }
    public Image BackgroundImage { get; set; } = null!;
    public SceneObject Glow { get; set; } = null!;

    /// <summary>Whether the power works just now, for all to see.</summary>
    public bool IsActivated
    {
        set
        {
            _isActivated = value;
            Glow.SetActive(value);
            Transform.LocalScale = new Vector3(value ? SizeWhenActivated : 1);
            Recolour();
        }
    }

    public bool IsAvailableThisTurn
    {
        set
        {
            _isAvailable = value;
            Recolour();
        }
    }

    void Recolour() => BackgroundImage.Colour = _isAvailable || _isActivated ? Available : Unavailable;
}

using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Waves of light that run once over a healed card. The effect begins when its object is switched on, and switches it off.</summary>
public sealed class HealAnimationController : Component
{
    const int WaveCount = 2;
    const float WaveDuration = 0.45f;

    Image _image = null!;
    double _animationEndTime;

    /// <summary>Over the whole of a card, switched off.</summary>
    public static SceneObject Build(SceneObject card)
    {
        var effect = Ui.Picture(card, "UI/Note", keepAspect: false).Owner;
        effect.Add<HealAnimationController>();
        effect.SetActive(false);
        return effect;
    }

    protected override void OnCreated() => _image = Owner.Get<Image>()!;

    protected override void OnEnabled()
    {
        _animationEndTime = Time.Now + WaveCount * WaveDuration;
        _image.Material = new Material(Shaders.Get("heal", vertices: "canvas")) { Blend = Blend.Alpha, Cull = Cull.None, DepthWrite = false };
    }

    protected override void OnUpdate()
    {
        var left = (float)(_animationEndTime - Time.Now) / WaveDuration;
        _image.Material!.Values["wave"] = new Vector4(WaveCount - left, 0, 0, 0);
        if (left <= 0)
            Owner.SetActive(false);
    }

    /// <summary>A card that is put away in the middle of it doesn't begin anew when it is seen again.</summary>
    protected override void OnDisabled() => Owner.SetActive(false);
}

using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A light that goes out when its panel is nearly gone.</summary>
public sealed class DisableLightOnCanvasGropuFade : I3DObjectWithCanvasGroupSupport
{
    const float _disableLightThreshold = 0.1f;

    Light? _light;

    public override void OnAlphaChange(float alpha)
    {
        _light ??= Owner.Get<Light>();
        _light?.Enabled = alpha >= _disableLightThreshold;
    }
}

/// <summary>A mesh that takes the alpha of its panel.</summary>
public sealed class MeshRendererWithCanvasGroupSupport : I3DObjectWithCanvasGroupSupport
{
    MeshRenderer? meshRenderer;

    protected override void OnCreated()
    {
        base.OnCreated();
        meshRenderer = Owner.Get<MeshRenderer>();
    }

    public override void OnAlphaChange(float alpha)
    {
        meshRenderer?.Material.Values["opacity"] = new Vector4(alpha);
    }
}

/// <summary>The line round a mesh, which fades with its panel.</summary>
public sealed class Outline3DWithCanvasGroupSupport : I3DObjectWithCanvasGroupSupport
{
    Vector4 _color = Vector4.One;
    float _width = 2, alpha = 1;
    MeshOutline? _outline;

    public MeshOutline? Outline => _outline ??= Owner.Get<MeshOutline>();

    public float OutlineWidth
    {
        get => _width;
        set
        {
            _width = value;
            Outline?.Width = value;
        }
    }

    public Vector4 OutlineColor
    {
        get => _color;
        set
        {
            _color = value;
            UpdateColor();
        }
    }

    public void UpdateColor() => Outline?.Colour = _color.Fade(alpha);

    public override void OnAlphaChange(float alpha)
    {
        this.alpha = alpha;
        UpdateColor();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        OutlineWidth = _width;
        UpdateColor();
    }
}
